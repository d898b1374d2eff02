/*
 * Lists the picked buffs held by `XiXingZhiLuVo`, or a hint when there are none. It keeps no copy:
 * `open` draws what is there, and the event that `XiXingZhiLuCtrl` raises on SC_20008 draws it
 * again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { XiXingZhiLuVo } from './XiXingZhiLuVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** The buffs that the player has picked in this run. */
@OrvaneViewReg(UIConstEnum.XiXingZhiLuGainpre, LayerType.tipsLayer)
export class XiXingZhiLuGainpreview extends component<typeof XiXingZhilu.XiXingZhiLuGainpreview>(
  'XiXingZhilu',
  'XiXingZhiLuGainpreview',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xxzlTuiJianYuLanBuffShow_up, this.#draw, this);
  }

  #draw(): void {
    const picked = XiXingZhiLuVo.gInst().getYulanBuffInfo();
    // The hint and the list exclude each other, so both are set at every draw; a pick that arrives
    // while the screen is open swaps them.
    this.emptyTip.visible = !picked.length;
    this.list_showBuff.visible = picked.length > 0;
    this.list_showBuff.show(picked, (row, id) => row.setData(id));
  }
}
