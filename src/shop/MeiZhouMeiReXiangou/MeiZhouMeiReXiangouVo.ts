import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { TableUtil } from '@/core/utils/TableUtil';
import type { GiftInfo } from '@/draws/YuanShengChoujiang/YuanShengChoujiang.messages';
import { findInstance, registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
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

export enum PackState {
  Free,
  Paid,
  SoldOut,
}

export interface ShownGift extends Gift {
  readonly LingquState: PackState;
}

/** How often the player has taken the packs of this week and this month. */
@registered
export class MeiZhouMeiReXiangouVo extends Singleton {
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

  upDateInfobyId({ giftId, buyNum }: Gift): void {
    const term = Config.xglb_232[giftId]?.lx;
    const gifts = term === PackTerm.Week ? this.getZhouGiftArr() : this.getMeiyueGiftArr();
    const gift = gifts.find((one) => one.giftId === giftId);
    if (gift) gift.buyNum = buyNum;
  }

  upRed(): void {
    if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.MeiZhouMeiYueXianGou)) return;
    const isFree = (gift: Gift) => stateOf(gift) === PackState.Free;
    ReddotMgr.setValue(ReddotEnum.MeiZhouMeiYueXG_Zhou, this.getZhouGiftArr().some(isFree));
    ReddotMgr.setValue(ReddotEnum.MeiZhouMeiYueXG_Yue, this.getMeiyueGiftArr().some(isFree));
  }

  /** Whether nothing is left that costs money. */
  checkAllBuy(): boolean {
    const gifts = [...this.getZhouGiftArr(), ...this.getMeiyueGiftArr()];
    return !gifts.some((gift) => stateOf(gift) === PackState.Paid);
  }
}

function stateOf({ giftId, buyNum }: Gift): PackState {
  const { xgcs, czsp } = Config.xglb_232[giftId];
  if (buyNum >= xgcs) return PackState.SoldOut;
  return czsp ? PackState.Paid : PackState.Free;
}

/** What is free comes first, what is sold out last. */
function shown(gifts: readonly Gift[]): ShownGift[] {
  const rows = gifts
    .filter(({ giftId }) => isWanted(Config.xglb_232[giftId]))
    .map((gift) => ({ ...gift, LingquState: stateOf(gift) }));
  return TableUtil.sortByMap(rows, [
    { key: 'LingquState', asc: false },
    { key: 'giftId', asc: false },
  ]);
}

function isWanted({ item }: Row<'xglb_232'>): boolean {
  const bonds = findInstance('XianYuanVo');
  return bonds?.getIsShowGift(item) ?? true;
}
