import { inParallel } from '../assets/inParallel';
import type { Picture } from './Picture';
import { Pictures } from './Pictures';

/** The names of all sprites that layouts show, at whatever depth. What lies in a bundle comes when it is shown. */
export function spritesIn(layouts: unknown): string[] {
  return textsUnder(['sprite', 'icon', 'url'], layouts).map((name) => name.replace('ui://', ''));
}

/** The components that layouts are put together from, as "Package/Component". */
export function componentsIn(layouts: unknown): string[] {
  return textsUnder(['item'], layouts);
}

function textsUnder(keys: readonly string[], layouts: unknown): string[] {
  if (!layouts || typeof layouts !== 'object' || 'bundle' in layouts) return [];
  return Object.entries(layouts).flatMap(([key, value]) =>
    typeof value === 'string' && keys.includes(key) ? [value] : textsUnder(keys, value),
  );
}

export function picturesNamed(sprites: readonly string[]): Set<Picture> {
  return new Set(sprites.flatMap((name) => Pictures.gInst().find(name) ?? []));
}

/** Answers when all have come or failed: within the call if they are loaded already. */
export function loadPictures(pictures: ReadonlySet<Picture>, done: () => void): void {
  inParallel(pictures, (picture, end) => picture.load(end), done);
}
