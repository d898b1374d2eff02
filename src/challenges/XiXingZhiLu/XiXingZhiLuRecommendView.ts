/*
 * Asks for the lineups of the stage to be challenged next and lists the answer. The request does
 * not return it: `XiXingZhiLuCtrl` stores the message in `XiXingZhiLuVo` and raises an event, and
 * that event draws the list.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { XiXingZhiLuCtrl } from './XiXingZhiLuCtrl';
import { XiXingZhiLuVo } from './XiXingZhiLuVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** With which pets and buffs others have cleared the next stage. */
@OrvaneViewReg(UIConstEnum.XiXingZhiLuRecommend, LayerType.tipsLayer)
export class XiXingZhiLuRecommendView extends component<typeof XiXingZhilu.XiXingZhiLuRecommendView>(
  'XiXingZhilu',
  'XiXingZhiLuRecommendView',
) {
  open(): void {
    XiXingZhiLuCtrl.gInst().CS20009(XiXingZhiLuVo.gInst().getChallengeGuankaId());
    // Draws the answer already held, if there is one, without waiting for the new one.
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xixizhiluTuiJianZhenrong_up, this.#draw, this);
  }

  #draw(): void {
    const lineups = XiXingZhiLuVo.gInst().tuijianZhenRong?.lineup;
    // Before the first answer there is nothing to show, and the list is left untouched.
    if (lineups) this.list_tjzr.show(lineups, (row, lineup) => row.setData(lineup));
  }
}
