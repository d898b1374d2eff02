/*
 * Keeps the last SC_10350 whole and answers from it what is wished for, how far the progress has
 * come and how many free draws remain. Prices and packs come from the tables instead, so they can
 * be read before any message has arrived. The gifts in the message go on to the base class, which
 * the packs' order and state also come from.
 */
import { registered } from '@/layer/classes';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { type PackState, WishDrawVo } from '../wishes/WishDrawVo';
import type * as messages from './FaBaoChouJiang.messages';

declare module '@/layer/classes' {
  interface Classes {
    FaBaoChouJiangVo: typeof FaBaoChouJiangVo;
  }
}

/**
 * The row of fblz_251 from which both prices are read.
 */
const PRICES = 101;

/** What the server last said of the draw of artefacts. */
@registered
export class FaBaoChouJiangVo extends WishDrawVo {
  protected readonly sysId = UIConstEnum.FaBaoChouJiang;
  protected readonly dots = {
    freeDraw: ReddotEnum.FaBaochouJiang_meireimianfei,
    tenDraws: ReddotEnum.FaBaochouJiang_Ten,
    freePack: ReddotEnum.FaBaochouJiang_mianfeilibao,
  };
  fabaoChoujiangInfo: Of<typeof messages.SC_10350> | undefined;

  /**
   * The new message replaces the former one entirely, nothing is merged. The packs must be set in
   * the same step, or their counts would lag behind the rest.
   */
  initData(info: Of<typeof messages.SC_10350>): void {
    this.fabaoChoujiangInfo = info;
    this.setlibaoData(info.weaponGiftInfo);
  }

  getData(): Of<typeof messages.SC_10350> | undefined {
    return this.fabaoChoujiangInfo;
  }

  /** 0 while nothing is wished for. */
  getxinyuanFabao(): number {
    return this.fabaoChoujiangInfo?.wishWeaPonId ?? 0;
  }

  /**
   * Reads as 0 before the first message, just as when no free draw is left.
   */
  get freeNum(): number {
    return this.fabaoChoujiangInfo?.freeNum ?? 0;
  }

  get priceOfOne(): GoodsList {
    return this.getChoujiangCfg().dcxh;
  }

  get priceOfTen(): GoodsList {
    return this.getChoujiangCfg().scxh;
  }

  getChoujiangCfg(): Row<'fblz_251'> {
    return rowIn(Config.fblz_251, PRICES);
  }

  getFaBaoLibaoItemState(giftId: number): PackState {
    return this.stateOf(Config.fblzlb_251[giftId]);
  }

  /**
   * The base class decides the order and is given the id of each pack as a key.
   */
  getFaBaoLibaoArr() {
    return this.sorted(this.packs, ({ id }) => id);
  }

  protected get packs() {
    return Object.values(Config.fblzlb_251);
  }
}
