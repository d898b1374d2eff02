/*
 * Gives access to the keyboard object among the host's globals, but only in a mini-game with one
 * particular platform name.
 */
import * as ComConst from '@/core/enums/ComConst';
import { host } from '@/layer/host/currentHost';
import { LoginParams } from './LoginParams';
import { Platform } from './Platform';

/** The keyboard of a mini-game host, through the maker's service object. */
export interface MiniGameKeyboard {
  onKeyboardInput(): void;
  onKeyboardConfirm(done: (result: { value: string }) => void): void;
  offKeyboardConfirm(): void;
}

export function miniGameKeyboard(): MiniGameKeyboard | undefined {
  const isHost =
    Platform.gInst().isMiniGame && LoginParams.gInst().platformName === ComConst.platformName.bytedance_kova;
  // The cast checks nothing at run time. Callers must expect undefined, both on other platforms
  // and where the host lacks the object.
  return isHost ? (host().globals.SDK_kq as MiniGameKeyboard | undefined) : undefined;
}
