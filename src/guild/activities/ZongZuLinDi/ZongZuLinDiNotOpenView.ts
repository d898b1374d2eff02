/*
 * Fills the screen shown between seasons with a figure, the rules and a button for the last
 * standings. The button does not open the standings itself: it calls the controller, and the
 * dialog opens when the update for the last ranking arrives. Until then the click has no visible
 * effect here.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Season } from './Season';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';

const ELDER = 106501;
const RULES = 1207;

/** Between two seasons: the rules, and the last standings. */
@OrvaneViewReg(UIConstEnum.ZongZuLinDi_NotOpen)
export class ZongZuLinDiNotOpenView extends component<typeof ZongZuLinDi.ZongZuLinDiNotOpenView>(
  'ZongZuLinDi',
  'ZongZuLinDiNotOpenView',
) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'ZongZuLingdiNoOpenBg');
    this.btn_rank.onClick(() => ZongZuLinDiCtrl.gInst().CG21317());
  }

  open(): void {
    // ELDER is a row in the table of constants; the id of the figure is the number found there.
    this.spineComp.setLiHui({ id: CommonUtils.getConstNum(ELDER) });
    this.txt_desc.text = Config.shuoming_603[RULES]?.neirong;
  }

  registerEvent(on: boolean): void {
    // A function of the module, so registering and unregistering name the same handler, and it
    // needs no view.
    GameWorld.control.register(on, MsgType.ZongZuLinDiLastRankUpdate, openRankView);
  }
}

function openRankView(): void {
  // Page 0 is the best player; the guild standings are one tab further.
  ViewMgr.open(UIConstEnum.ZongZuLinDi_MVP, { way: Season.Last, page: 0 });
}
