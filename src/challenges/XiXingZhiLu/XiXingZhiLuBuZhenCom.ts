/*
 * Shows the condition and picture of the stage to be challenged next, and how many seats of the
 * current team are filled against the limit. `open` draws everything once; after that the two
 * formation events redraw the count alone, since the stage texts do not depend on the formation.
 * The button opens the recommended lineups.
 */
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { XiXingZhiLuVo } from './XiXingZhiLuVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

declare module '@/layer/classes' {
  interface Classes {
    XiXingZhiLuBuZhenCom: typeof XiXingZhiLuBuZhenCom;
  }
}

/** What the next stage asks for, on the formation screen. */
@registered
export class XiXingZhiLuBuZhenCom extends component<typeof XiXingZhilu.XiXingZhiLuBuZhenCom>(
  'XiXingZhilu',
  'XiXingZhiLuBuZhenCom',
) {
  override onConstruct(): void {
    this.btn_tjzr.onClick(() => ViewMgr.open(UIConstEnum.XiXingZhiLuRecommend));
  }

  open(): void {
    const stage = Config.xxzl_216[XiXingZhiLuVo.gInst().getChallengeGuankaId()];
    this.txt_desc2.text = stage?.jcms;
    // Without a table row the picture is left as it was.
    if (stage) CommonManager.setXiXingzhiluIcon(this.img_desc, stage.pic);
    this.#drawCount();
  }

  /**
   * Called with true and with false. The handler and its owner are the same both times, so that
   * the second call names the very registration the first one made.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.BuzhenseleList_update, this.#drawCount, this);
    GameWorld.control.register(on, MsgType.BuzhenforOtherView_Up, this.#drawCount, this);
  }

  #drawCount(): void {
    const formations = BuzhenVo.gInst();
    // The team is read anew at each draw, so the count follows a switch to another team. Three
    // keys in `seats` with a limit of 5 read 3/5.
    const team = formations.getCurTeamID();
    const seats = formations.getSelfBuzhenByTypeAndTeamId(BuzhenType.XiXingzhilu, team);
    const count = `${Object.keys(seats).length}/${XiXingZhiLuVo.gInst().xixingZhiluBuzhenLimitNum()}`;
    this.txt_desc1.text = `条件:上阵${StringUtil.formatColorString(count, ColorUtil.GREED)}级位异兽`;
  }
}
