import * as ComConst from '@/core/enums/ComConst';
import { LoginParams } from '@/core/start/LoginParams';
import { miniGameKeyboard } from '@/core/start/miniGameKeyboard';

/** Whether the review of a mini-game must not see what this guards. */
export function isIosHide(): boolean {
  const { platform, isWhitePlayer, audit_state } = LoginParams.gInst();
  const { wechat_kova, bytedance_kova } = ComConst.platformName;
  return (platform === wechat_kova || platform === bytedance_kova) && !isWhitePlayer && audit_state === 1;
}

/** Called when a text field is touched: hosts with a keyboard of their own begin to listen to it. */
export function onTextBegin(): void {
  miniGameKeyboard()?.onKeyboardInput();
}

/** Gives the text that the host's keyboard has confirmed, or nothing where there is no such keyboard. */
export function onTextEnd(callback: (text?: string) => void): void {
  const keyboard = miniGameKeyboard();
  if (!keyboard) {
    callback();
    return;
  }
  keyboard.onKeyboardConfirm(({ value }) => {
    callback(value);
    keyboard.offKeyboardConfirm();
  });
}
