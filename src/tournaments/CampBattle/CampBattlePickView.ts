/*
 * Lets the player compare the two teams of a match and back one of them, with a countdown that
 * closes the pop-up when betting ends. Opening fixes a list of match indexes and a page in it; the
 * shown match is looked up from these in the controller's data at each use, so it is never out of
 * step with the store. Server events and page turns both end in refresh, which redraws the sides,
 * the support bar and the buttons. A bet is just sent from here, and its effect shows with the
 * next event.
 */
import type { enemybuzhenPrepares } from '@/battle/BuZhen/enemybuzhenPrepares';
import type { playerbuzhenPrepares } from '@/battle/BuZhen/playerbuzhenPrepares';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { EverySecond } from '@/core/time/EverySecond';
import { ServerTime } from '@/core/time/ServerTime';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIText } from '@/layer/text/UIText';
import type { UIObject } from '@/layer/tree/UIObject';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { BetBtn } from './BetBtn';
import type { CampBattleData, CampTeamData } from './CampBattle.messages';
import type * as CampBattle from './CampBattle.pkg';
import { FINAL, ROUNDS } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';
import { Constant } from './constants';

/**
 * The amount sent with a bet. Constant.BetPrice is separate and serves the cost check and the
 * price on the buttons.
 */
const STAKE = 50;
const highlighted = (text: string) => HtmlUtil.color(text, ColorUtil.GREEN);

interface Opening {
  /** One match, or all of the round. */
  readonly index?: number;
  /**
   * Takes precedence over index when it is not zero. With neither given, match 0 is shown.
   */
  readonly all?: number;
}

/** What shows a side of the match. */
interface Side {
  readonly head: HeadCom;
  /**
   * Either this or none is visible, depending on whether the side has a team.
   */
  readonly known: UIObject;
  readonly none: UIObject;
  readonly name: UIText;
  readonly power: UIText;
  /**
   * The two sides use different components, and both are filled through setData1.
   */
  readonly seats: playerbuzhenPrepares | enemybuzhenPrepares;
  readonly count: UIText;
  readonly bet: BetBtn;
  /**
   * Takes the place of the bet button once the player has backed this side.
   */
  readonly backed: UIObject;
}

const store = () => CampBattleCtrl.gInst();
const tell = (text: string) => ViewMgr.gInst().showTips(text);

/** Bets on a match of the knock-out, whose teams it shows. */
@OrvaneViewReg(UIConstEnum.campBattlePick, LayerType.tipsLayer)
export class CampBattlePickView extends component<typeof CampBattle.CampBattlePickView>(
  'CampBattle',
  'CampBattlePickView',
) {
  static readonly uiRes = ['BuZhen', 'JieSuan'];

  /** The matches to page through, and the shown one's place among them. */
  #matches: readonly number[] = [];
  #page = 0;
  /**
   * Runs from open to close and may itself close the pop-up through #showTime.
   */
  readonly #everySecond = new EverySecond(() => this.#showTime());

  override onConstruct(): void {
    this.btn_left.onClick(() => this.#turn(-1));
    this.btn_right.onClick(() => this.#turn(1));
    this.btn_vote1.onClick(() => this.#bet(1));
    this.btn_vote2.onClick(() => this.#bet(2));
  }

  open({ index = 0, all }: Opening): void {
    const ofRound = ROUNDS[store().round.type]?.matches ?? [];
    // Leaves out matches for which getJueSaiData already finds something, but keeps the final in
    // any case.
    const drawn = ofRound.filter((one) => one === FINAL || !store().getJueSaiData(one));
    // Fixed until the next opening, so the pages do not shift while the player turns them. The
    // list can be empty, and then #index falls back to 0.
    this.#matches = all ? drawn : [index];
    this.#page = 0;
    this.btn_left.visible = this.btn_right.visible = Boolean(all);
    showPrize(this.res1, this.lab_win_num, Constant.BetWon);
    showPrize(this.res2, this.lab_fail_num, Constant.BetLost);
    this.#everySecond.start();
    this.refresh();
    // Comes last because it closes the pop-up at once if the match can no longer be bet on.
    this.#showTime();
  }

  close(): void {
    this.#everySecond.stop();
  }

  registerEvent(on: boolean): void {
    for (const event of [MsgType.campBattle_vote, MsgType.campBattle_eliminate])
      GameWorld.control.register(on, event, this.refresh, this);
  }

  /**
   * Redraws from the store without touching the page, so it can run at any time while the pop-up
   * is open.
   */
  refresh(): void {
    const match = this.#match;
    const counts = this.#sides.map(({ team, side }) => {
      showSide(side, team);
      return team?.supportNum ?? 0;
    });
    const [first = 0, second = 0] = counts;
    // With no supporters on either side the bar is split in half, which also avoids dividing by
    // zero.
    const share = first + second ? first / (first + second) : 0.5;
    // The full extent comes from laidOut, since the bar's own width is overwritten below and would
    // shrink further at each refresh.
    const { x, width } = this.img_support_1.laidOut;
    // With 30 and 10 supporters the share is 0.75. A bar at x 100 and 400 wide then has its middle
    // at 400: the first part is 300 wide and the second 100.
    const middle = x + width * share;
    this.img_support_1.width = middle - x;
    this.img_support_2.x = middle;
    this.img_support_2.width = x + width - middle;
    // Half its width is taken off so that the tongue is centred on the border.
    this.tongue.x = middle - this.tongue.width / 2;
    // A true answer disables both bet buttons, and so does a missing match.
    const isOver = match ? store().getCurStageIsVote(match.type) : true;
    for (const { side } of this.#sides) side.bet.enabled = !isOver;
    this.lab_match.text = `进行中:${highlighted(ROUNDS[store().round.type]?.name ?? '')}`;
  }

  /**
   * Falls back to match 0 when the list is empty.
   */
  get #index(): number {
    return this.#matches[this.#page] ?? 0;
  }

  get #match(): CampBattleData | undefined {
    return store().juesaiData?.battleData[this.#index];
  }

  /**
   * Pairs each team with the controls on its side, first team first. The pairs are built anew at
   * each access, so the teams are those now in the store.
   */
  get #sides(): readonly { readonly team: CampTeamData | null | undefined; readonly side: Side }[] {
    const one = { head: this.head1, known: this.group_head1, none: this.lab_null1, name: this.lab_name1 };
    const two = { head: this.head2, known: this.group_head2, none: this.lab_null2, name: this.lab_name2 };
    const first = { power: this.lab_power1, seats: this.playerList1, count: this.lab_count1 };
    const second = { power: this.lab_power2, seats: this.enemyList, count: this.lab_count2 };
    const match = this.#match;
    return [
      { team: match?.oneTeam, side: { ...one, ...first, bet: this.btn_vote1, backed: this.img_vote1 } },
      { team: match?.twoTeam, side: { ...two, ...second, bet: this.btn_vote2, backed: this.img_vote2 } },
    ];
  }

  #turn(by: 1 | -1): void {
    // Reading past either end gives undefined, which stops the turn. With 4 matches, page 3 has no
    // next and page 0 no previous one.
    if (this.#matches[this.#page + by] === undefined) {
      tell('已是最后一页');
      return;
    }
    this.#page += by;
    this.refresh();
  }

  /** What can no longer be bet on closes the pop-up. */
  #showTime(): void {
    const { type, deadline } = store().round;
    // A match outside the current round counts as having no time left, whatever the deadline.
    const left = ROUNDS[type]?.matches.includes(this.#index) ? deadline - ServerTime.gInst().serverTime : 0;
    const text = left > 0 ? DateUtil.formatUsedTime2(left) : '已结束';
    this.lab_time.text = `押注倒计时:${highlighted(text)}`;
    if (left <= 0) ViewMgr.close(UIConstEnum.campBattlePick);
  }

  #bet(side: 1 | 2): void {
    const match = this.#match;
    // Just the other side needs checking for an earlier bet, because showSide hides the button of
    // a side that is already backed.
    const other = side === 1 ? match?.twoTeam : match?.oneTeam;
    // The first item alone is the price, the same one that showSide puts on the button.
    if (!match || !CommonUtils.checkCost(CommonUtils.getConstItems(Constant.BetPrice).slice(0, 1), true))
      return;
    // Checked again at the click, since the match may have been decided after the buttons were
    // drawn.
    if (match.result) tell('当前阶段下注已结束');
    else if (other?.mySupport) tell('当前已有下注');
    else store().CS_31659(this.#index, STAKE, side);
  }
}

/**
 * Sets each control of a side whether or not there is a team, so paging to an empty side leaves
 * nothing of the last one.
 */
function showSide(side: Side, team: CampTeamData | null | undefined): void {
  const player = team?.baseInfo;
  side.known.visible = Boolean(team);
  side.none.visible = !team;
  side.head.setData2(player?.head, player?.headIcon, player?.level);
  side.name.text = player?.name;
  // A team without fight data reads as 0.
  side.power.text = `战力 ${StringUtil.convertNumber(team?.team?.npc?.fight ?? 0)}`;
  side.seats.setData1(team?.team);
  side.count.text = `支持人数:${team?.supportNum ?? 0}`;
  side.backed.visible = Boolean(team?.mySupport);
  // Needs a team that the player has not backed; whether the button can be pressed is up to
  // refresh.
  side.bet.visible = Boolean(team) && !team?.mySupport;
  side.bet.setPrice(CommonUtils.getConstItems(Constant.BetPrice)[0]);
}

/**
 * Shows the first item of the constant. If there is none, the picture is cleared and the label
 * gets no text.
 */
function showPrize(image: UILoader, label: UIText, constant: number): void {
  const [prize] = CommonUtils.getConstItems(constant);
  CommonManager.setItemIconUrl(image, prize?.cfg?.icon ?? '');
  label.text = prize && `${prize.cfg?.name} ${prize.count}`;
}
