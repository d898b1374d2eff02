/*
 * Holds the last full message about the packs and works out from it what to list, which dots to
 * light and whether a paid pack is left. A later count for a single pack is written into that same
 * message, so the next reader finds it there. The state of a pack is not stored but derived from
 * its count and its table row each time.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { TableUtil } from '@/core/utils/TableUtil';
import type { GiftInfo } from '@/draws/YuanShengChoujiang/YuanShengChoujiang.messages';
import { findInstance, registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import { withRows } from '@/tables/withRows';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { SC_10170 } from './MeiZhouMeiReXiangou.messages';
import { PackTerm } from './PackTerm';

declare module '@/layer/classes' {
  interface Classes {
    MeiZhouMeiReXiangouVo: typeof MeiZhouMeiReXiangouVo;
  }
}

type Gift = Of<typeof GiftInfo>;
type Pack = Row<'xglb_232'>;

/**
 * The numbers serve twice: as the page index in the row, and as the sort key that puts free packs
 * before paid and sold-out ones.
 */
export enum PackState {
  Free,
  Paid,
  SoldOut,
}

export interface ShownGift extends Gift {
  readonly row: Pack;
  readonly LingquState: PackState;
}

/** How often the player has taken the packs of this week and this month. */
@registered
export class MeiZhouMeiReXiangouVo extends Singleton {
  /**
   * Null until the first message arrives; the lists then read as empty.
   */
  xiangouInfo: SC_10170 | null = null;

  setData(message: SC_10170): void {
    this.xiangouInfo = message;
  }

  getZhouGiftArr(): readonly Gift[] {
    return this.xiangouInfo?.weekGiftInfo ?? [];
  }

  getMeiyueGiftArr(): readonly Gift[] {
    return this.xiangouInfo?.monthGiftInfo ?? [];
  }

  getZhouGiftSortArr(): ShownGift[] {
    return shown(this.getZhouGiftArr());
  }

  getMeiyueGiftSortArr(): ShownGift[] {
    return shown(this.getMeiyueGiftArr());
  }

  /**
   * Replaces the count instead of adding to it, so the same message heard twice does no harm. An
   * id that is not in its list is passed over.
   */
  upDateInfobyId({ giftId, buyNum }: Gift): void {
    const term = Config.xglb_232[giftId]?.lx;
    const gifts = term === PackTerm.Week ? this.getZhouGiftArr() : this.getMeiyueGiftArr();
    const gift = gifts.find((one) => one.giftId === giftId);
    if (gift) gift.buyNum = buyNum;
  }

  upRed(): void {
    if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.MeiZhouMeiYueXianGou)) return;
    // Only a free pack lights the dot of its tab; a paid one that is left does not.
    ReddotMgr.setValue(ReddotEnum.MeiZhouMeiYueXG_Zhou, hasPack(this.getZhouGiftArr(), PackState.Free));
    ReddotMgr.setValue(ReddotEnum.MeiZhouMeiYueXG_Yue, hasPack(this.getMeiyueGiftArr(), PackState.Free));
  }

  /** Whether nothing is left that costs money. */
  checkAllBuy(): boolean {
    // This is true as well before the first message, since there is no paid pack to find in empty
    // lists.
    return !hasPack([...this.getZhouGiftArr(), ...this.getMeiyueGiftArr()], PackState.Paid);
  }
}

function packsOf(gifts: readonly Gift[]) {
  return withRows(gifts, Config.xglb_232, ({ giftId }) => giftId);
}

function hasPack(gifts: readonly Gift[], state: PackState): boolean {
  return packsOf(gifts).some(([gift, row]) => stateOf(gift, row) === state);
}

function stateOf({ buyNum }: Gift, { xgcs, czsp }: Pack): PackState {
  // The limit is tested first, so that a paid pack no longer offers its price once it is reached:
  // pack 102 with a limit of 3 is Paid at 2 and SoldOut at 3.
  if (buyNum >= xgcs) return PackState.SoldOut;
  return czsp ? PackState.Paid : PackState.Free;
}

/** What is free comes first, what is sold out last. */
function shown(gifts: readonly Gift[]): ShownGift[] {
  const rows = packsOf(gifts)
    .filter(([, row]) => isWanted(row))
    .map(([gift, row]) => ({ ...gift, row, LingquState: stateOf(gift, row) }));
  // With asc false the smaller value comes first here. Packs in the same state follow their ids,
  // so once 101 is taken the order is 102 to 105, then 101.
  return TableUtil.sortByMap(rows, [
    { key: 'LingquState', asc: false },
    { key: 'giftId', asc: false },
  ]);
}

function isWanted({ item }: Pack): boolean {
  const bonds = findInstance('XianYuanVo');
  // A pack counts as wanted when no XianYuanVo is found to ask.
  return bonds?.getIsShowGift(item) ?? true;
}
