/*
 * Shows the stages and star boxes of one chapter and starts the battle for a stage. The chapter is
 * the one named on opening, or else the one the player has reached. A Choice holds the stage in
 * focus: a tapped stage stays there until a fight is reported, and otherwise the next stage worth
 * fighting is taken. The enlarged row, the scroll position and the challenge button all go by this
 * focus.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { Choice } from '@/ui/framework/view/Choice';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type { TabEntry } from '@/ui/widgets/tabs/TableComponent';
import { ChallengeStateEnum } from './ChallengeStateEnum';
import { challengeStage } from './challengeStage';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { Progress, ZhuluzhizhanVo } from './ZhuluzhizhanVo';

const RULES = 2001;
/**
 * Handed to ZhuluzhizhanRewardPre, where any page but 0 means the stages that lack stars.
 */
const MAKE_UP = 1;

/** The stages of a chapter climb from the foot of the list; its stars open three boxes. */
@OrvaneViewReg(UIConstEnum.Zhuluzhizhan)
export class ZhuluzhizhanView extends component<typeof Zhuluzhizhan.ZhuluzhizhanView>(
  'Zhuluzhizhan',
  'ZhuluzhizhanView',
) {
  /** Named by whoever opens the map for it. */
  #wanted: number | undefined;
  /**
   * In the order of the rows, the last stage of the chapter first.
   */
  #stages: readonly number[] = [];
  /** The stage that the button fights. */
  readonly #focus = new Choice(
    this,
    () => this.#next,
    (stage) => this.#stages.includes(stage),
  );

  override onConstruct(): void {
    this.btn_challenge.onClick(() => this.#challenge(this.#focus.value));
    this.help_buxing.onClick(() => ViewMgr.open(UIConstEnum.ZhuluzhizhanRewardPre, MAKE_UP));
    this.help_btn.onClick(() => RuleView.showRule(RULES));
    this.btn_rank.onClick(() => ViewMgr.open(UIConstEnum.rank_zhuolu));
    // The chapter is read at the tap, as it can change while the map is open if none was named.
    for (const box of this.#boxes)
      box.onClick(() => ViewMgr.open(UIConstEnum.ZhuluzhizhanTargetReward, this.#chapter));
  }

  open({ agrs }: Pick<TabEntry, 'agrs'>): void {
    this.#wanted = agrs as number | undefined;
    this.refresh();
  }

  refresh(): void {
    this.#drawStages();
    this.#drawBoxes();
  }

  registerEvent(on: boolean): void {
    // Raised when a won stage is reported, and the only event here that drops the player's choice.
    GameWorld.control.register(on, MsgType.zhuoluzhizhanInfo_update, this.#goOn, this);
    GameWorld.control.register(on, MsgType.zhuoluzhizhanBoxReward_update, this.#drawBoxes, this);
    ReddotMgr.registerEvent(on, ReddotEnum.zhuoluzhizhan_meireRed, this.help_buxing.redImg);
  }

  get #boxes() {
    // In the order in which the boxes of a chapter are listed, since #drawBoxes pairs the two.
    return [this.com_box0, this.com_box1, this.com_box2];
  }

  get #chapter(): number {
    return this.#wanted ?? ZhuluzhizhanVo.gInst().getChallengeZhangjie();
  }

  get #next(): number {
    const war = ZhuluzhizhanVo.gInst();
    // The list runs backwards, so findLast gives the earliest stage that lacks stars: with 1003,
    // 1002, 1001 and only 1001 complete it is 1002. If no chapter was named, or the named one
    // lacks nothing, the next stage of the war is used.
    const unfinished = this.#wanted ? this.#stages.findLast((stage) => war.lacksStars(stage)) : undefined;
    return unfinished ?? war.getChallengeGuankaId();
  }

  /** After a fight. */
  #goOn(): void {
    // Must come before the drawing, which marks and scrolls to the focus and would otherwise show
    // the stage just fought.
    this.#focus.forget();
    this.refresh();
  }

  #drawStages(): void {
    // Set before the focus is read below, because both the check of a choice and #next go by this
    // list. toReversed makes a copy and leaves the list held by ZhuluzhizhanVo in its order.
    this.#stages = ZhuluzhizhanVo.gInst().getConfigZhangjieInfo(this.#chapter).toReversed();
    this.list_guanka.show(this.#stages, (row, stage) =>
      row.setData(stage, stage === this.#focus.value, () => this.#choose(stage)),
    );
    // The focus can lie outside a named chapter; indexOf then gives -1, and the list goes to its
    // top.
    this.list_guanka.scrollTo(Math.max(0, this.#stages.indexOf(this.#focus.value)));
  }

  #drawBoxes(): void {
    const war = ZhuluzhizhanVo.gInst();
    const stars = war.getZhangjieStar(this.#chapter);
    this.txt_zhangjiestar.text = stars;
    Object.assign(this.bar_starjindu, { max: war.getZhangjieMaxStar(this.#chapter), value: stars });
    const boxes = war.getConfigZhangBoxReward(this.#chapter);
    fillParts(this.#boxes, boxes, ({ txt_num, c1 }, box) => {
      txt_num.text = rowIn(Config.zlzjjl_222, box).star;
      // The claim state is used as the page number, so the pages of c1 have to follow the values
      // of ClaimState.
      c1.selectedIndex = war.getBoxRewardState(box);
    });
  }

  #choose(stage: number): void {
    // The choice is stored even if the stage turns out to be locked or complete. The redraw then
    // moves the enlargement to the new row.
    this.#focus.value = stage;
    this.list_guanka.redraw();
    // Scrolls only when the battle screen was opened, and to the row above the stage: row 5
    // scrolls to 4, row 0 stays at 0.
    if (this.#challenge(stage)) this.list_guanka.scrollTo(Math.max(0, this.#stages.indexOf(stage) - 1), true);
  }

  /**
   * Tells whether the stage was really taken on. A locked stage and one with all its stars are
   * each answered with a tip and false.
   */
  #challenge(stage: number): boolean {
    const war = ZhuluzhizhanVo.gInst();
    if (war.getGuankaState(stage) === Progress.Locked) ViewMgr.gInst().showTips('前置关卡未通关');
    else if (!war.lacksStars(stage)) ViewMgr.gInst().showTips('已达到3星,无需重复挑战');
    else {
      // Tells the result screen to go on with the war afterwards instead of repeating the stage
      // for its stars.
      war.challengeState = ChallengeStateEnum.putong;
      challengeStage(stage);
      return true;
    }
    return false;
  }
}
