/*
 * Builds what the purchase window gets for a fund: its name, charge id, whether it is owned, and
 * two merged lists of goods. Daily funds find their rows by kind, the growth fund by stage. The
 * rewards and the ownership are getters that work out their value on each read, while name and
 * charge id are fixed when the offer is made.
 */
import { DBRecord } from '@/tables/DBRecord';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { FundCtrl } from './FundCtrl';
import { FundType } from './FundType';

/** What a fund brings, at once and in all. */
export interface FundOffer {
  readonly name: string;
  readonly reward1: readonly AnyItem[];
  readonly reward2: readonly AnyItem[];
  readonly chargeId: number;
  readonly isBought: boolean;
}

const WORDS: Readonly<Record<FundType, string>> = {
  [FundType.none]: '',
  [FundType.super]: '超值',
  [FundType.luxury]: '豪华',
  [FundType.grow]: '成长',
};

export function getFundBuyData(kind: FundType, stage = 1): FundOffer {
  const goods = () => (kind === FundType.grow ? growthOf(stage) : daysOf(kind));
  return {
    name: `购买${WORDS[kind]}基金`,
    chargeId: FundCtrl.gInst().getChargeId(kind, stage),
    get isBought() {
      return FundCtrl.gInst().checkIsBuy(kind, stage);
    },
    // Another day may come while the offer stands.
    get reward1() {
      return merged(goods()[0]);
    },
    get reward2() {
      return merged(goods()[1]);
    },
  };
}

function daysOf(jjlx: FundType): [GoodsList, GoodsList] {
  const rows = DBRecord.fetchKvs('czhhjj_238', { jjlx });
  return [
    rows.filter((row) => FundCtrl.gInst().hasCome(row)).flatMap(({ reward }) => reward),
    rows.flatMap(({ reward }) => reward),
  ];
}

function growthOf(js: number): [GoodsList, GoodsList] {
  const { freeList = [] } = FundCtrl.gInst().FundMap.get(FundType.grow) ?? {};
  const rows = DBRecord.fetchKvs('czjj_239', { js });
  // A free reward already claimed is left out, while the paid one counts for each reached level;
  // the total below takes both from all levels, claimed or not.
  const atOnce = rows
    .filter((row) => FundCtrl.gInst().isReached(row))
    .flatMap(({ id, reward1, reward2 }) => [...(freeList.includes(id) ? [] : reward1), ...reward2]);
  return [atOnce, rows.flatMap(({ reward1, reward2 }) => [...reward2, ...reward1])];
}

const merged = (goods: GoodsList) => CommonUtils.combinItemData(CommonUtils.makeItemListArr(goods));
