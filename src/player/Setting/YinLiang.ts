/*
 * Shows both volumes as percentages and applies them only on confirming. The values then go to the
 * server and, as fractions, to the sound manager, which saves them. Moving a bar changes nothing
 * else, so cancelling just closes and the next opening reads the sound manager again.
 */
import { pro_433_key } from '@/core/enums/ComConst';
import { MainManager } from '@/core/start/MainManager';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Setting from './Setting.pkg';
import { SetttingController } from './SetttingController';

/** Sets how loud music and effects are. */
@OrvaneViewReg(UIConstEnum.YinLiang, LayerType.tipsLayer)
export class YinLiang extends component<typeof Setting.YinLiang>('Setting', 'YinLiang') {
  override onConstruct(): void {
    this.confirmBtn.on(UIEvent.CLICK, this.#confirm, this);
    this.cancelBtn.on(UIEvent.CLICK, this.#leave, this);
  }

  open(): void {
    const { volumeMusic, volumeEffect } = MainManager.gInst().soundManager;
    // Rounding keeps the bar whole: 0.29 * 100 gives 28.999999999999996, which becomes 29.
    this.yinYueBar.value = Math.round(volumeMusic * 100);
    this.yinXiaoBar.value = Math.round(volumeEffect * 100);
  }

  #confirm(): void {
    this.#leave();
    // Read after the dialog was told to close, so the bars must still hold their values then.
    const [music, effects] = [this.yinYueBar.value, this.yinXiaoBar.value];
    SetttingController.gInst().CS_433({ key: pro_433_key.yiliang, value: music });
    SetttingController.gInst().CS_433({ key: pro_433_key.yinxiao, value: effects });
    const { soundManager } = MainManager.gInst();
    // The bar's 20 becomes 0.2 here, while the server was sent 20.
    soundManager.volumeMusic = music / 100;
    soundManager.volumeEffect = effects / 100;
    // Comes last, so that both new volumes are in what is saved.
    soundManager.save();
  }

  #leave(): void {
    ViewMgr.close(UIConstEnum.YinLiang);
  }
}
