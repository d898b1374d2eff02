/*
 * Keeps the server's last word on the spirit draw and answers the windows' questions by joining it
 * with the table rows of the period. The controller writes to it, and views read from it after an
 * event. Picks for the own wish are held apart from the server's info, since they may not have
 * been sent yet. Before the first message the period is 0, which has no row, so lists come out
 * empty and counts as 0.
 */
import { registered } from '@/layer/classes';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { type PackState, WishDrawVo } from '../wishes/WishDrawVo';
import { packOf } from './packOf';
import type * as messages from './YuanShengChoujiang.messages';

declare module '@/layer/classes' {
  interface Classes {
    YuanShengChoujiangVo: typeof YuanShengChoujiangVo;
  }
}

/** The wishes of a period. The player puts the second one together. */
export enum Wish {
  First = 1,
  Own,
  Last,
}

/** What the server last said of the draw of spirits. */
@registered
export class YuanShengChoujiangVo extends WishDrawVo {
  protected readonly sysId = UIConstEnum.YuanShengChoujiang;
  protected readonly dots = {
    freeDraw: ReddotEnum.yuanshenbaojian_meireimianfei,
    tenDraws: ReddotEnum.yuanshenbaojian_Ten,
    freePack: ReddotEnum.yuanshenbaojian_mianfeilibao,
  };
  yuanshengChoujiangInfo: Of<typeof messages.SC_10190> | undefined;
  /** The items that are picked for the own wish, which the server may not know yet. */
  selectedid = new Set<number>();

  initData(info: Of<typeof messages.SC_10190>): void {
    this.yuanshengChoujiangInfo = info;
    this.setlibaoData(info.giftInfo);
    // Picks that were not sent are lost here, for instance when a new day's info arrives. The new
    // set keeps later picks out of the stored message.
    this.selectedid = new Set(info.itemId);
  }

  get freeNum(): number {
    return this.yuanshengChoujiangInfo?.freeNum ?? 0;
  }

  get priceOfOne(): GoodsList {
    return this.getChoujiangCfg().single_item_loss;
  }

  get priceOfTen(): GoodsList {
    return this.getChoujiangCfg().multi_item_loss;
  }

  getChoujiangCfg(): Row<'Y_119'> {
    return rowIn(Config.Y_119, 1);
  }

  getCurqs(): number {
    return this.yuanshengChoujiangInfo?.qs ?? 0;
  }

  getCurCfgInfoByqs(): Row<'Y_121'> | undefined {
    return Config.Y_121[this.getCurqs()];
  }

  getCurJindu(): number {
    return this.yuanshengChoujiangInfo?.selectProgress ?? 0;
  }

  getCfgItemInfoByQs(wish: Wish): GoodsList {
    const { csys = [], zxys = [] } = this.getCurCfgInfoByqs() ?? {};
    if (wish === Wish.Own) return zxys;
    // csys has two entries for the wishes 1 and 3, so Last is at place 1 and not 2. slice keeps
    // the result a list, which is empty if the entry is absent.
    return wish === Wish.First ? csys.slice(0, 1) : csys.slice(1, 2);
  }

  /** False while nothing is wished for. */
  getCurSeleitemInfo(): GoodsList | false {
    const wish = this.yuanshengChoujiangInfo?.selectIndex;
    // Both a selectIndex of 0 and absent info give false.
    return !!wish && this.getCfgItemInfoByQs(wish);
  }

  /** How many items the own wish takes. */
  get picksNeeded(): number {
    return this.getCurCfgInfoByqs()?.zxcs ?? 0;
  }

  addChooseItem(id: number): void {
    this.selectedid.add(id);
  }

  clearchooseItem(): void {
    this.selectedid.clear();
  }

  chooseItemNum(): number {
    return this.selectedid.size;
  }

  getChooseItemArr(): number[] {
    // Spreading makes a copy, so the set keeps the order of picking. The comparison is needed
    // because a plain sort compares numbers as text and would put 10 before 9.
    return [...this.selectedid].sort((a, b) => a - b);
  }

  getYuanShenLibaoItemState(giftId: number): PackState {
    const row = Config.Y_122[giftId];
    // An id without a row hands undefined on to stateOf, and packOf is not called.
    return this.stateOf(row && packOf(row));
  }

  getYuanShenLibaoArr() {
    return this.sorted(this.packs, ({ giftId }) => giftId);
  }

  /**
   * Rows of both periods are in the table, and just those of the current one pass: in period 2 the
   * ids 21, 22 and 23.
   */
  protected get packs() {
    return Object.values(Config.Y_122)
      .filter(({ qs }) => qs === this.getCurqs())
      .map(packOf);
  }
}
