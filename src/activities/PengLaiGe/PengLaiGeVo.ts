/*
 * Keeps the latest server messages about building, targets, exchange and ranking, and works out
 * from them and the tables what can be shown or claimed. The update methods replace stored state;
 * the getters join it with the table rows of the matching period; the methods that begin with up
 * hand conditions to lightDot for the red dots. Two results are cached as a side effect of
 * getters: the target counters by getGeRenmubiaoSortArr, and buyCountMap by getDuihuanCengshu.
 * Whoever reads those fields has to call the getter first.
 */
import { registered } from '@/layer/classes';
import type { KeyLongValue } from '@/protocol/structs';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState, prizeState } from '@/ui/widgets/items/PrizeState';
import { Constant } from './constants';
import { ImmortalSearch } from './ImmortalSearch';
import type * as messages from './PengLaiGe.messages';
import type { PengLaiMsg } from './PengLaiGe.messages';
import { periodOf } from './periodOf';

const MOST_NEWS = 50;
const FLOORS_ON_SHOW = 3;
const MANY = 10;

/** How a gift stands, in the order in which they are listed. */
export enum GiftState {
  Free,
  Paid,
  SoldOut,
}

/**
 * Both target tables get the same extra field, so byState can sort the rows of either.
 */
type Target<Name extends 'plgrmb_263' | 'plqfmb_263'> = Row<Name> & { readonly LingquState: PrizeState };

/** What the server has told of the Penglai pavilion. Each part of the event has a period of its own. */
@registered
export class PengLaiGeVo extends ImmortalSearch {
  jianzhaoInfo: Partial<messages.SC_31870> = {};
  /** The oldest first. */
  msgList: PengLaiMsg[] = [];
  giftMap = new Map<number, number>();
  geRenMubiaoInfo: Partial<messages.SC_31872> = {};
  /** Of the present round, as they were when its targets were looked at last. */
  geRenMubiaoTaskNum = 0;
  geRenMubiaoTaskFinishNum = 0;
  quanfuMubiaoInfo: Partial<messages.SC_31874> = {};
  duiHuanActId = 0;
  convertMap = new Map<number, number>();
  /** How much was taken of each layer, when the layers were looked at last. */
  readonly buyCountMap = new Map<number, number>();

  /**
   * The whole state of the building part: counts and news from before are dropped, not merged.
   */
  updateBuildData(record: messages.SC_31870): void {
    this.jianzhaoInfo = record;
    this.msgList = record.msgList;
    this.giftMap = countsOf(record.giftMap);
  }

  addNewMessage(news: PengLaiMsg): void {
    // A new array is made, so the list inside the stored message stays as it came. With 50 held,
    // the 51st pushes out the oldest, at the front.
    this.msgList = [...this.msgList, news].slice(-MOST_NEWS);
  }

  updatePersonalTargetData(record: messages.SC_31872): void {
    this.geRenMubiaoInfo = record;
  }

  updateServerTargetData(record: messages.SC_31874): void {
    this.quanfuMubiaoInfo = record;
  }

  updateConvertData(actId: number, pairs: readonly KeyLongValue[]): void {
    this.duiHuanActId = actId;
    this.convertMap = countsOf(pairs);
  }

  updateRankData({ page, myRank, rankList: ranks }: messages.SC_31858): void {
    // The list goes on under the name ranks. The page number goes with it, because a page that
    // comes again replaces its old places.
    this.saveRankListInfo({ page, myRank, ranks });
  }

  getPLGJianZhaoQs(): number {
    return periodOf(this.jianzhaoInfo.actId);
  }

  getGeRenMibiaoQs(): number {
    return periodOf(this.geRenMubiaoInfo.actId);
  }

  getQuanfuMubiaoQs(): number {
    return periodOf(this.quanfuMubiaoInfo.actId);
  }

  getDuihuanQs(): number {
    return periodOf(this.duiHuanActId);
  }

  getCurFloor(): number {
    return this.jianzhaoInfo.curFloor ?? 0;
  }

  getCurMyBuildCount(): number {
    return this.jianzhaoInfo.curBuildTime ?? 0;
  }

  /** The floors on show; 0 where there is none yet. */
  getFloorArray(highest: number): number[] {
    // For a highest floor of 4 this is 2, giving 2, 3, 4. For 2 it is held at 1, giving 1, 2 and a
    // 0 for the floor not yet built.
    const lowest = Math.max(1, highest - FLOORS_ON_SHOW + 1);
    return Array.from({ length: FLOORS_ON_SHOW }, (_, index) =>
      lowest + index <= highest ? lowest + index : 0,
    );
  }

  getBuyGiftCount(id: number): number {
    return this.giftMap.get(id) ?? 0;
  }

  getPLGLibaoItemState(id: number): GiftState {
    const gift = Config.plglb_263[id];
    // A gift without a row counts as Paid, so it can't light the dot for free gifts.
    if (!gift) return GiftState.Paid;
    // Checked before the price, so a free gift that has been taken up to its limit is SoldOut and
    // no longer Free.
    if (this.getBuyGiftCount(id) >= gift.xgcs) return GiftState.SoldOut;
    return gift.czsp || gift.cost.length ? GiftState.Paid : GiftState.Free;
  }

  getPLGLibaoArr(): (Row<'plglb_263'> & { readonly state: GiftState })[] {
    // The state is worked out once for each row and then sorted by its enum value, so free gifts
    // lead and sold out ones end the list. Equal states go by giftId.
    return DBRecord.fetchKvs('plglb_263', { qs: this.getPLGJianZhaoQs() })
      .map((gift) => ({ ...gift, state: this.getPLGLibaoItemState(gift.id) }))
      .sort((a, b) => a.state - b.state || a.giftId - b.giftId);
  }

  get round(): number {
    // Not ??, because a round of 0 has to become 1 as well.
    return this.geRenMubiaoInfo.round || 1;
  }

  /** The targets of the round. */
  getGeRenmubiaoSortArr(): Target<'plgrmb_263'>[] {
    const { perRewardIds = [] } = this.geRenMubiaoInfo;
    // The builds come with SC_31870, but the claimed ids and the round with SC_31872, so the
    // states are right once both have arrived.
    const built = this.getCurMyBuildCount();
    const rows = DBRecord.fetchKvs('plgrmb_263', { qs: this.getGeRenMibiaoQs(), lc: this.round });
    const targets = rows.map((row) => {
      return { ...row, LingquState: prizeState(perRewardIds.includes(row.ID), built >= row.ljcs) };
    });
    this.geRenMubiaoTaskNum = targets.length;
    // Claimed targets count as finished too; otherwise the round's own reward would stop being due
    // as soon as one target was claimed.
    this.geRenMubiaoTaskFinishNum = targets.filter(
      ({ LingquState }) => LingquState !== PrizeState.Open,
    ).length;
    return targets.sort(byState);
  }

  /** What the whole round brings. */
  getZonglunciReward(): Row<'pllcdj_263'> | undefined {
    return DBRecord.fetchKvs('pllcdj_263', { qs: this.getGeRenMibiaoQs(), lc: this.round })[0];
  }

  getQuanFumubiaoSortArr(): Target<'plqfmb_263'>[] {
    const { serverFloor = 0, serverRewardIds = [] } = this.quanfuMubiaoInfo;
    return DBRecord.fetchKvs('plqfmb_263', { qs: this.getQuanfuMubiaoQs() })
      .map((row) => ({
        ...row,
        LingquState: prizeState(serverRewardIds.includes(row.ID), serverFloor >= row.qfcs),
      }))
      .sort(byState);
  }

  getPLGRankDataByConfig(): Row<'plgph_263'>[] {
    return DBRecord.fetchKvs('plgph_263', { qs: this.getPLGJianZhaoQs() });
  }

  /** What a place brings. */
  getcfgRankRaward(place: number): Row<'plgph_263'> | undefined {
    // Both ends belong to the range: a row with 4 and 10 covers the places 4 to 10. Undefined
    // comes back when no row covers the place.
    return this.getPLGRankDataByConfig().find(
      ({ pm: [first = 0, last = 0] }) => first <= place && place <= last,
    );
  }

  /** The offers of the exchange by layer. */
  getDuihuanItemArr(): Row<'plgdh_263'>[][] {
    const offers = DBRecord.fetchKvs('plgdh_263', { qs: this.getDuihuanQs() });
    // Layers count from 1 in the table and from 0 in the array. There is one entry for each quota,
    // so a layer without offers gives an empty list and keeps the later ones in position.
    return this.quotas.map((_, index) => offers.filter(({ dhcs }) => dhcs === index + 1));
  }

  getBuyCount(id: number): number {
    return this.convertMap.get(id) ?? 0;
  }

  /** How much has to be taken of each layer until the next one opens; 0 for the last. */
  get quotas(): readonly number[] {
    return CommonUtils.getConstCfg(Constant.Quotas)?.other[0] ?? [];
  }

  /** How many layers are open. */
  getDuihuanCengshu(): number {
    const { quotas, buyCountMap } = this;
    // The first layer is open from the start, even when nothing was taken.
    let open = 1;
    // Emptied in place, as the map is summed up afresh from convertMap at each call.
    buyCountMap.clear();
    // Goes by rising id because a later layer overwrites what an earlier one has opened. This
    // needs ids that rise with the layers.
    for (const [id, count] of [...this.convertMap].sort(([a], [b]) => a - b)) {
      const layer = Config.plgdh_263[id]?.dhcs;
      if (!layer) continue;
      const taken = (buyCountMap.get(layer) ?? 0) + count;
      buyCountMap.set(layer, taken);
      // Taken 5 of layer 1 with a quota of 5 opens layer 2. A layer without a quota has Infinity
      // to reach and opens nothing, and the last layer can't open one beyond the end.
      if (taken >= (quotas[layer - 1] ?? Infinity)) open = Math.min(layer + 1, quotas.length);
    }
    return open;
  }

  /** The player can build many times at once. */
  upJianZaoRed(): void {
    lightDot(UIConstEnum.PengLaiGe_Ta, ReddotEnum.penglaige_jianzaoTenCost_red, () =>
      CommonUtils.checkCost(buildCost(MANY)),
    );
  }

  upZhuliLibaoRed(): void {
    lightDot(UIConstEnum.PengLaiGe_LiBao, ReddotEnum.penglaige_zhulilibao_red, () =>
      this.getPLGLibaoArr().some(({ state }) => state === GiftState.Free),
    );
  }

  upGeRenMubiaoRed(): void {
    lightDot(UIConstEnum.PengLaiGe_PersonalTarget, ReddotEnum.penglaige_gerenmubiao_red, () => {
      // Has to run before isRoundDue, which compares the counters that this call refreshes.
      const targets = this.getGeRenmubiaoSortArr();
      return targets.some(({ LingquState }) => LingquState === PrizeState.Ready) || this.isRoundDue;
    });
  }

  /** All targets of the round are reached, and its own reward waits. */
  get isRoundDue(): boolean {
    const reward = this.getZonglunciReward();
    // At least 1 is demanded, so a round without targets, or one not looked at yet, is not done: 0
    // finished is less than 1.
    const isDone = this.geRenMubiaoTaskFinishNum >= Math.max(1, this.geRenMubiaoTaskNum);
    return isDone && !!reward && !this.geRenMubiaoInfo.perRewardIds?.includes(reward.ID);
  }

  upQuanfuMubiaoRed(): void {
    lightDot(UIConstEnum.PengLaiGe_ServerTarget, ReddotEnum.penglaige_quanfumubiao_red, () =>
      this.getQuanFumubiaoSortArr().some(({ LingquState }) => LingquState === PrizeState.Ready),
    );
  }

  /** An offer can be paid, in a layer that still counts. */
  upduihuanRed(): void {
    lightDot(UIConstEnum.PengLaiGe_DuiHuan, ReddotEnum.penglaige_duihuan_red, () => {
      // Called for its side effect: it fills buyCountMap, which is read below.
      this.getDuihuanCengshu();
      return this.getDuihuanItemArr().some((offers, index) => {
        // The last layer has a quota of 0, and 0 < 0 is false, so its offers never light the dot.
        const isFilling = (this.buyCountMap.get(index + 1) ?? 0) < (this.quotas[index] ?? 0);
        return isFilling && offers.some((offer) => this.#canTake(offer));
      });
    });
  }

  #canTake({ ID, cost, dhsx }: Row<'plgdh_263'>): boolean {
    // dhsx is the limit for one offer: at a limit of 3, a count of 2 leaves one more and a count
    // of 3 none.
    return this.getBuyCount(ID) < dhsx && CommonUtils.canPay(cost);
  }
}

/** What it costs to build so many times. */
export function buildCost(times: number) {
  const cost = CommonUtils.getConstItems(Constant.BuildCost);
  // Counts are changed in place, so this holds as long as getConstItems hands out new items at
  // each call. A count of 2 for one build becomes 20 for ten.
  for (const item of cost) item.count *= times;
  return cost;
}

function countsOf(pairs: readonly KeyLongValue[]): Map<number, number> {
  // If a key comes twice, the later value wins; the two are not added.
  return new Map(pairs.map(({ key, value }) => [key, value]));
}

function byState(
  a: { LingquState: PrizeState; ID: number },
  b: { LingquState: PrizeState; ID: number },
): number {
  return a.LingquState - b.LingquState || a.ID - b.ID;
}
