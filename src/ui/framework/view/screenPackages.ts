import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import { UIPackages } from '@/layer/layout/UIPackages';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { ScreenClass } from './Screen';

/** Loads what a screen is made of, and counts its packages; answers within the call when all of it is there. */
export function loadPackages(screen: ScreenClass, done: () => void): void {
  const entries = [screen.pkg, ...(screen.uiRes ?? [])];
  MainManager.gInst().resManager.loadFguiByPathArr(ModuleDef.GAME_fgui, entries, null, () =>
    UIPackages.gInst().loadPictures(screen.URL, done),
  );
}

/** Fetches what a screen shows, before the player opens it. */
export function fetchScreen(screen: ScreenClass): void {
  loadPackages(screen, () => releasePackages(screen));
}

/** Takes one use off each package. The last one removes it, unless all screens share it. */
export function releasePackages(screen: ScreenClass): void {
  const { resManager } = MainManager.gInst();
  for (const entry of [...(screen.uiRes ?? []), screen.pkg]) {
    if (entry.includes('#')) continue;
    resManager.removePkgNum(entry);
    if (!CommonManager.isCommon(entry) && resManager.getPkgNum(entry) === 0) UIPackages.gInst().remove(entry);
  }
}
