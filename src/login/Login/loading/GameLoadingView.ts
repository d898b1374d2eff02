/*
 * Shows how far the loading has come, as a bar and a line of text. Each login_loading_update
 * message carries a LoadingProgress to showPro, which moves the bar and replaces the text. The
 * listener lives from open to close, so messages sent outside that time are not shown.
 */
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Login from '../Login.pkg';
import { fillScreen } from '../screen/fillScreen';
import { loginBackground } from '../screen/loginBackground';

/** How much of the way into the game is done. */
export interface LoadingProgress {
  /** From 0 to 1. */
  readonly per: number;
  readonly tips: string;
}

const FULL = 100;
const SECONDS = 0.2;

/** Stands while the tables and the shared packages load. */
@OrvaneViewReg(UIConstEnum.login_loading)
export class GameLoadingView extends component<typeof Login.GameLoadingView>('Login', 'GameLoadingView') {
  open(): void {
    CommonManager.setBg(this.bg, loginBackground());
    // A tween left from an earlier showing would otherwise overwrite the 0 set next.
    stopTweens(this.bar0);
    this.bar0.value = 0;
    this.txtProp.text = '';
    MsgCenter.on(MsgType.login_loading_update, this.showPro, this);
  }

  close(): void {
    MsgCenter.off(MsgType.login_loading_update, this.showPro, this);
  }

  resize(): void {
    fillScreen(this, this.figures);
  }

  showPro({ per, tips }: LoadingProgress): void {
    // Ends the former movement, so that two tweens don't pull at one value. A per of 0.35 then
    // takes the bar to 35.
    stopTweens(this.bar0);
    tween(this.bar0).to({ value: FULL * per }, SECONDS);
    this.txtProp.text = tips;
  }
}
