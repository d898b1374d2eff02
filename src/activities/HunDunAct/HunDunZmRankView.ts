/*
 * Shows one of two rankings, by draws or by damage, on two pages: who holds the places, and what
 * the brackets bring. The activity given to `open` picks the ranking; `rankingByDraws` and
 * `rankingByDamage` bring both into the one shape `Ranking`, from which the pages are drawn. The
 * entries live in the controller: `refresh` asks the server for them, and the view redraws on
 * `hundunAct_update`.
 */
import { showPlaceNumber } from '@/arenas/Ladder/showPlace';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { isStillOn } from '../container/isStillOn';
import type { ChaosRankStrut } from './HunDunAct.messages';
import type * as HunDunAct from './HunDunAct.pkg';
import { HunDunActCtrl } from './HunDunActCtrl';

/**
 * The part that rows of both ranking tables have in common for this view.
 */
interface Tier {
  readonly pm: readonly number[];
  readonly reward: GoodsList;
  /** So many draws it takes. */
  readonly sbcs?: number;
}

/** What one of the two rankings shows. */
interface Ranking {
  readonly title: string;
  /** What it counts. */
  readonly count: string;
  /**
   * Keyed by place, counted from 1; places nobody holds are missing.
   */
  readonly entries: ReadonlyMap<number, ChaosRankStrut>;
  readonly place: number;
  readonly value: number;
  /** Of each place, and as a list. */
  readonly places: readonly (Tier | undefined)[];
  readonly tiers: readonly Tier[];
}

const store = () => HunDunActCtrl.gInst();

/** Who has drawn most, or done most damage, and what the places bring. */
@OrvaneViewReg(UIConstEnum.hundun_zhaohuan_rank, LayerType.tipsLayer)
export class HunDunZmRankView extends component<typeof HunDunAct.HunDunZmRankView>(
  'HunDunAct',
  'HunDunZmRankView',
) {
  /**
   * `open` must set it first: title, period and choice of ranking all read it.
   */
  #activity!: CustomActVo;

  static checkOpen(activity?: CustomActVo): boolean {
    return isStillOn(activity?.getIsOpen());
  }

  override onConstruct(): void {
    this.tab.on(UIEvent.STATE_CHANGED, this.#turn, this);
  }

  open(activity: CustomActVo): void {
    this.#activity = activity;
    this.baseBg.title = this.#ranking.title;
    this.tab.selectedPage = 'ranks';
    // Draws what the controller already holds; the answer to `refresh` then brings a second
    // drawing.
    this.#draw();
    this.refresh();
  }

  refresh(): void {
    const { qishu } = this.#activity;
    if (this.#isOfDraws) store().CS_23509(qishu);
    else store().CS_23515(qishu);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.hundunAct_update, this.#draw, this);
  }

  get #isOfDraws(): boolean {
    // Opened for recruiting, the view ranks draws; for another system, damage.
    return this.#activity.sysId === UIConstEnum.hundun_zhaohuan;
  }

  get #ranking(): Ranking {
    const { qishu } = this.#activity;
    return this.#isOfDraws ? rankingByDraws(qishu) : rankingByDamage(qishu);
  }

  #turn(): void {
    // The pages list different rows, so a turn starts at the top; a redraw after an update skips
    // this step.
    this.list.scroll.toStart();
    this.#draw();
  }

  #draw(): void {
    const ranking = this.#ranking;
    if (this.tab.selectedPage === 'ranks') this.#drawPlaces(ranking);
    else this.#drawRewards(ranking);
    showPlaceNumber(this.ownItem, ranking.place);
  }

  #drawPlaces({ entries, places, place, value, count }: Ranking): void {
    this.titleLb2.text = count;
    // One row for each place, held or not. Index 2 looks up place 3; without an entry the row gets
    // no player and shows the draws needed in place of a count. `??` lets a count of 0 stand.
    this.list.show(places, (row, tier, index) => {
      const entry = entries.get(index + 1);
      row.showRank(index + 1, entry?.player, entry?.num ?? needOf(tier));
    });
    this.ownItem.showOwn(place, value);
  }

  #drawRewards({ tiers, place }: Ranking): void {
    this.titleLb2.text = '';
    // Here real places are compared, both ends included: place 5 falls in `pm` [4, 10]. Without a
    // match the own row gets an empty reward.
    const own = tiers.find(({ pm: [first = 0, last = 0] }) => first <= place && place <= last);
    this.list.show(tiers, (row, { pm, reward }) => row.showBracket(pm, reward));
    this.ownItem.showOwnReward(place, own?.reward ?? []);
  }
}

/**
 * Empty for a tier whose `sbcs` is missing or 0.
 */
const needOf = (tier: Tier | undefined) => (tier?.sbcs ? `本轮招募次数\n需达${tier.sbcs}` : '');

function rankingByDraws(period: number): Ranking {
  // Read anew at each drawing, since an answer replaces the map in the controller.
  const { zmRankMap: entries, zmMyRank: place, zmNum: value } = store();
  const [places, tiers] = [store().getZmRankCfgData(period), store().getZmTiers(period)];
  return { title: '招募排名', count: '招募次数', entries, place, value, places, tiers };
}

/**
 * The same shape from the trial's fields, so the drawing methods needn't know which ranking they
 * show.
 */
function rankingByDamage(period: number): Ranking {
  const { trialRankMap: entries, trialMyRank: place, trialDmg: value } = store();
  const [places, tiers] = [store().getSlRankCfgData(period), store().getSlTiers(period)];
  return { title: '试炼排名', count: '试炼伤害', entries, place, value, places, tiers };
}
