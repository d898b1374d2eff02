/*
 * Runs the sign-up screen: it shows the camp the player has been put in, the beast that goes with
 * it and the time left. Camp, sign-up flag and stage are read from CampBattleCtrl at each refresh,
 * so the view keeps no copy that could go stale. Opening sends a request and draws at once what is
 * already known; the registered events then draw it again. When the stage calls for another
 * screen, the transition mask leads away from this one.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as CampBattle from './CampBattle.pkg';
import { EStatus } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';
import { showCamp } from './showCamp';

const BEASTS = 210_013;
const RULES = 2702;
const { campBattle, campBattleAward, campBattleLineup } = UIConstEnum;

/** Signs the player up for the camp in which he is strongest. */
@OrvaneViewReg(campBattle)
export class CampBattleSignUpView extends component<typeof CampBattle.CampBattleSignUpView>(
  'CampBattle',
  'CampBattleSignUpView',
) {
  readonly #countdown = new Countdown((seconds) => this.#showTime(seconds));

  override onConstruct(): void {
    this.topItem.form.selectedPage = 'money';
    CommonManager.setBg(this.bg, 'CampBattle1');
    this.btn_sign.onClick(() => CampBattleCtrl.gInst().CS_31651());
    this.btn_award.onClick(() => ViewMgr.open(campBattleAward));
    this.btn_zuiqiang.onClick(() => ViewMgr.open(campBattleLineup));
    this.help_btn.onClick(() => RuleView.showRule(RULES));
  }

  open(): void {
    // lead() makes the mask visible and nothing else in this view hides it, so each opening has
    // to.
    this.transitionMask.visible = false;
    this.btn_sign.checkNotice = true;
    CampBattleCtrl.gInst().CS_31667();
    this.refresh();
  }

  close(): void {
    this.#countdown.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.campBattleSignUp, this.refresh, this);
    GameWorld.control.register(on, MsgType.campBattle_stage, this.#followStage, this);
  }

  refresh(): void {
    const { camp, is_sign_camp, stage } = CampBattleCtrl.gInst();
    this.img_sign.visible = is_sign_camp > 0;
    this.btn_sign.visible = !is_sign_camp && stage?.stage === EStatus.signUpIng;
    showCamp(this.campImg, camp);
    this.#showBeast(camp);
    const field = HtmlUtil.color(`${CommonUtils.getZhenyinName(camp)}赛区`, ColorUtil.GREED1);
    this.lab_desc.text = `已根据您的最强阵容，分配至${field}`;
    this.#countdown.startUntil(stage?.stageEnd ?? 0);
  }

  #showBeast(camp: number): void {
    // An entry reads camp, id, percent, x and y. A percent of 80 gives a scale of 0.8, and a
    // missing one gives full size. For a camp without an entry the beast stays as it was.
    const entry = CommonUtils.getConstCfg(BEASTS)?.other.find(([one]) => one === camp);
    if (!entry) return;
    const [, id = 0, percent = 100, x = 0, y = 0] = entry;
    const scale = percent / 100;
    this.spineComp.setData({ id, scaleX: scale, scaleY: scale, posX: x, posY: y });
  }

  #showTime(seconds: number): void {
    const isOpen = CampBattleCtrl.gInst().stage?.stage === EStatus.signUpIng;
    // refresh() starts the countdown in whatever stage it is, so outside sign-up the first call
    // stops it again and leaves the closing text standing.
    if (!isOpen) this.#countdown.stop();
    const left = HtmlUtil.color(DateUtil.formatUsedTime1(seconds), ColorUtil.GREED1);
    this.lab_time.title = isOpen ? `报名倒计时:${left}` : '报名已结束,可在淘汰赛时候进入观看';
  }

  #followStage(): void {
    // Refreshed even if the mask follows, so the sign button is gone as soon as sign-up is over.
    this.refresh();
    if (CampBattleCtrl.gInst().screen !== campBattle) this.transitionMask.lead(campBattle);
  }
}
