/*
 * Draws the knockout bracket of the chosen group or of the finals, with the rankings below and the
 * time line above. The data lives in the controller: the view asks for it, hears an event when it
 * has come, and redraws from what is stored. `#draw` picks the rounds for the current page, and
 * `#drawRounds` sets heads, lines and champion from them. Each head keeps its match record, which
 * the buttons between the heads read later, so a record can be asked for once its heads are drawn.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EverySecond } from '@/core/time/EverySecond';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { drawWays } from '../Bracket/drawWays';
import { FINAL_ROUNDS, GROUP_ROUNDS, type Round } from './slots';
import { timeLineOf } from './timeLineOf';
import type { PkInfo } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';
import { BracketPage, WanJieBaZhuCtrl } from './WanJieBaZhuCtrl';
import type { WanJieBaZhuHead } from './WanJieBaZhuHead';
import { RULES } from './WanJieBaZhuView';

const GROUPS = ['A组', 'B组', 'C组', 'D组'];
const RANKS = ['战区排名', '个人排名'];
/**
 * A fighter with a `winNum` of 2 has won his match and goes through.
 */
const [ZONES, THROUGH] = [0, 2];

const store = () => WanJieBaZhuCtrl.gInst();

/** The bracket of a group, and that of the finals; below it the rankings. */
@OrvaneViewReg(UIConstEnum.wanjiebazhu_taotai)
export class WanJieBaZhuTaoView extends component<typeof WanJieBaZhu.WanJieBaZhuTaoView>(
  'WanJieBaZhu',
  'WanJieBaZhuTaoView',
) {
  /**
   * Runs between `open` and `close`; left running, it would go on drawing the time of a closed
   * window.
   */
  readonly #everySecond = new EverySecond(() => this.#showTime());
  /** Whether he stays at the group that he has chosen, when new matches come. */
  #isStaying = false;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'wanjiebazhuBg2');
    for (const [tabs, titles] of [
      [this.groupList, GROUPS],
      [this.rankTabList, RANKS],
    ] as const) {
      tabs.show(titles, (tab, title) => {
        tab.title = title;
        // The titles share the width evenly: four groups take a quarter each, two rankings a half.
        tab.setSize(tabs.width / titles.length, tabs.height);
      });
    }
    // Another group is drawn from the stored answer, without a request, since that answer holds
    // all groups.
    this.groupList.on(UIEvent.CLICK_ITEM, this.#draw, this);
    this.rankTabList.on(UIEvent.CLICK_ITEM, () => {
      this.rankList.scroll.toStart();
      this.#showRanks();
    });
    this.leftZhezhao.on(UIEvent.CLICK, this.#ask, this);
    this.rightZhezhao.on(UIEvent.CLICK, this.#ask, this);
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.functions.guessBtn.onClick(() => ViewMgr.open(UIConstEnum.wanjiebazhu_guess));
    this.functions.rewardBtn.onClick(() => ViewMgr.open(UIConstEnum.wanjiebazhu_reward));
    // Group ids count from 1, so the third tab, index 2, asks for group 3.
    this.functions.groupBtn.onClick(() => store().CS_10393(this.#group + 1));
    for (const { button, heads, round } of this.#records)
      button.onClick(() => this.#showRecord(heads, round));
  }

  open(page: BracketPage): void {
    this.page.selectedIndex = page;
    this.groupList.selectedIndex = this.rankTabList.selectedIndex = 0;
    // Cleared because `#showTime` keeps the former title when there is no new line.
    this.timeLb.title = '';
    this.#everySecond.start();
    this.#showTime();
    this.#draw();
    store().CS_10391();
    store().CS_10373();
  }

  close(): void {
    this.#everySecond.stop();
  }

  refresh(): void {
    // Set before asking: the next bracket answer then leaves the chosen group alone and uses the
    // flag up.
    this.#isStaying = true;
    store().CS_10391();
    this.#ask();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.wanjiebazhu_compete_update, this.#showOwnGroup, this);
    control.register(on, MsgType.wanjiebazhu_rank_update, this.#showRanks, this);
    control.register(on, MsgType.wanjiebazhu_time_update, this.#ask, this);
    // The state has changed to the finals, so the page turns by itself and their matches are asked
    // for.
    control.register(on, MsgType.wanjiebazhu_juesai_update, this.#turnToFinals, this);
    ReddotMgr.registerEvent(on, ReddotEnum.wanjiebazhu_guess, this.functions.guessBtn.redImg);
  }

  get #group(): number {
    return this.groupList.selectedIndex;
  }

  get #isFinals(): boolean {
    return this.page.selectedIndex === BracketPage.Finals;
  }

  /** The heads of the groups, round by round. */
  get #groupHeads(): readonly (readonly WanJieBaZhuHead[])[] {
    const { WanJieBaZhuHead1, WanJieBaZhuHead2, WanJieBaZhuHead3, WanJieBaZhuHead4 } = this;
    const { WanJieBaZhuHead5, WanJieBaZhuHead6, WanJieBaZhuHead7, WanJieBaZhuHead8 } = this;
    const { WanJieBaZhuHead9, WanJieBaZhuHead10, WanJieBaZhuHead11, WanJieBaZhuHead12 } = this;
    return [
      [
        ...[WanJieBaZhuHead1, WanJieBaZhuHead2, WanJieBaZhuHead3, WanJieBaZhuHead4],
        ...[WanJieBaZhuHead5, WanJieBaZhuHead6, WanJieBaZhuHead7, WanJieBaZhuHead8],
      ],
      [WanJieBaZhuHead9, WanJieBaZhuHead10, WanJieBaZhuHead11, WanJieBaZhuHead12],
      [this.WanJieBaZhuHead13, this.WanJieBaZhuHead14],
    ];
  }

  get #finalHeads(): readonly (readonly WanJieBaZhuHead[])[] {
    return [
      [this.jueItem1, this.jueItem2, this.jueItem3, this.jueItem4],
      [this.jueItem5, this.jueItem6],
    ];
  }

  /** The buttons that show how a match went, each between its two fighters. */
  get #records() {
    // Ordered like the heads, by round and then by match; `pair` finds the heads by these
    // positions alone.
    const groupButtons = [
      [this.searchBtn1, this.searchBtn2, this.searchBtn3, this.searchBtn4],
      [this.searchBtn5, this.searchBtn6],
      [this.searchBtn7],
    ];
    const finalButtons = [[this.searchBtn8, this.searchBtn9], [this.searchBtn10]];
    const pair = (rounds: readonly (readonly WanJieBaZhuHead[])[], buttons: typeof groupButtons) =>
      buttons.flatMap((ofRound, round) =>
        ofRound.map((button, match) => {
          // Match m has the heads 2m and 2m + 1: the second button of the first group round has
          // `match` 1, takes `slice(2, 4)`, thus heads 3 and 4, and sends round 1.
          return { button, round: round + 1, heads: rounds[round]?.slice(2 * match, 2 * match + 2) ?? [] };
        }),
      );
    return [...pair(this.#groupHeads, groupButtons), ...pair(this.#finalHeads, finalButtons)];
  }

  #showTime(): void {
    this.timeLb.title = timeLineOf(store()) ?? this.timeLb.title;
  }

  #ask(): void {
    if (this.#isFinals) store().CS_10375();
    else store().CS_10373();
  }

  #turnToFinals(): void {
    this.page.selectedIndex = BracketPage.Finals;
    this.#ask();
  }

  #showOwnGroup(): void {
    // Without the flag, a new answer moves the view to the player's own group.
    if (!this.#isStaying) this.groupList.selectedIndex = store().isjoin;
    this.#isStaying = false;
    this.#draw();
  }

  #draw(): void {
    const { SC_10374Data, SC_10376Data } = store();
    if (this.#isFinals) {
      const rounds = (SC_10376Data?.finalRoundInfo ?? []).map(({ pkInfo }) => pkInfo);
      this.#drawRounds(FINAL_ROUNDS, this.#finalHeads, this.jueItem7, rounds);
    } else {
      // A round in which the group is absent becomes an empty list, so its heads are emptied and
      // the later rounds keep their positions.
      const rounds = (SC_10374Data?.roundInfo ?? []).map(
        ({ fightGroupInfo }) => fightGroupInfo[this.#group]?.pkInfo ?? [],
      );
      this.#drawRounds(GROUP_ROUNDS, this.#groupHeads, this.WanJieBaZhuHead15, rounds);
    }
  }

  #drawRounds(
    places: readonly Round[],
    heads: readonly (readonly WanJieBaZhuHead[])[],
    champion: WanJieBaZhuHead,
    rounds: readonly (readonly PkInfo[])[],
  ): void {
    // Slot, head and fighter are matched by position. Two fighters per match are assumed: the
    // second match fills indexes 2 and 3, and a match with one player would shift those after it.
    const ways = places.flatMap((slots, round) => {
      const fighters = fightersIn(rounds[round]);
      return slots.map(({ at, way }, index) => {
        const fighter = fighters[index];
        // Called without a fighter too, which empties the head and drops its old record. The first
        // half of the slots is the left side: of eight, indexes 0 to 3.
        heads[round]?.[index]?.setData(fighter?.player, fighter, index < slots.length / 2);
        // An empty slot still gives its line, but not as won.
        return { corners: [at, ...way], isWon: fighter?.player.winNum === THROUGH };
      });
    });
    drawWays(this.ways, ways);
    // The champion is whoever has gone through in the last round of `places`; until then the head
    // is drawn empty.
    const winner = fightersIn(rounds[places.length - 1]).find(({ player }) => player.winNum === THROUGH);
    champion.crown(winner?.player, winner);
  }

  #showRecord([first, second]: readonly WanJieBaZhuHead[], round: number): void {
    // Both heads must hold a fighter, or there was no match to show. They share one match, so the
    // first one's `pkId` is enough.
    if (first?.record && second?.record)
      store().CS_10387(this.page.selectedIndex + 1, round, this.#group + 1, first.record.pkId);
    else ViewMgr.gInst().showTips('没有可查看的录像');
  }

  #showRanks(): void {
    // Both rankings come in one answer, so a change of tab redraws without asking.
    const { zonePointRankInfo, heroPointRankInfo } = store();
    const isZones = this.rankTabList.selectedIndex === ZONES;
    const ranks = isZones ? zonePointRankInfo : heroPointRankInfo;
    this.noneLb.visible = !ranks.length;
    this.rankList.show<{ point: number; zoneid?: number; name?: string }>(ranks, (row, entry, index) =>
      row.setData(entry, index),
    );
  }
}

/** Everybody in a round, match by match. */
function fightersIn(matches: readonly PkInfo[] = []) {
  // Each player is paired with the id of his match, because the heads need it and the player's own
  // data is passed apart from it. No matches give an empty list.
  return matches.flatMap(({ pkId, playerInfo }) => playerInfo.map((player) => ({ pkId, player })));
}
