/*
 * Shows the rulers of the four camps between two battles and gives access to the bracket, the
 * awards and the rules. Opening draws from the data at hand and sends two requests; later events
 * redraw the rulers or decide whether the bracket button appears. A stage event can also make the
 * view give way to another screen.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as CampBattle from './CampBattle.pkg';
import { CampBattleCtrl } from './CampBattleCtrl';
import { makeWay } from './makeWay';
import { nextSignUp } from './nextSignUp';

const RULES = 2702;
const { campBattleAward, campBattleEliminate, campBattleResult } = UIConstEnum;

/** Who rules the four camps until the next battle. */
@OrvaneViewReg(campBattleResult)
export class CampBattleResultView extends component<typeof CampBattle.CampBattleResultView>(
  'CampBattle',
  'CampBattleResultView',
) {
  override onConstruct(): void {
    this.topItem.form.selectedPage = 'money';
    CommonManager.setBg(this.bg, 'CampBattle4');
    // The bracket is opened with isHide set, as a look back in which no bets are placed.
    this.btn_champion.onClick(() => ViewMgr.open(campBattleEliminate, { isHide: true, tabIndex: 0 }));
    this.btn_award.onClick(() => ViewMgr.open(campBattleAward));
    this.help_btn.onClick(() => RuleView.showRule(RULES));
  }

  open(): void {
    // Hidden until an eliminate event shows that there is a bracket to look at.
    this.btn_champion.visible = false;
    this.refresh();
  }

  refresh(): void {
    this.lab_time.title = nextSignUp();
    // Drawn before the requests, so known rulers are visible while the answers are on their way.
    this.#showRulers();
    CampBattleCtrl.gInst().CS_31657();
    CampBattleCtrl.gInst().CS_31663();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.campBattle_eliminate, this.#showWay, this);
    GameWorld.control.register(on, MsgType.campBattle_winner, this.#showRulers, this);
    GameWorld.control.register(on, MsgType.campBattle_stage, this.#followStage, this);
  }

  #showWay(): void {
    const { juesaiData } = CampBattleCtrl.gInst();
    // A non-empty list of matches or a non-zero camp is enough. With no data at all the button
    // stays hidden.
    this.btn_champion.visible = Boolean(juesaiData?.battleData.length || juesaiData?.camp);
  }

  #showRulers(): void {
    // Camp numbers start at 1, so the index is raised by one.
    for (const [index, item] of [this.item_1, this.item_2, this.item_3, this.item_4].entries())
      item.setData(index + 1);
  }

  #followStage(): void {
    // The controller decides which screen belongs to the stage. As long as it is this one, a stage
    // event changes nothing here.
    if (CampBattleCtrl.gInst().screen !== campBattleResult) makeWay(campBattleResult);
  }
}
