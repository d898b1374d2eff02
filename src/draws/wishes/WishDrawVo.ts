/*
 * Counts how often each pack was taken and works out from that, and from the prices and free draws
 * that a subclass supplies, which red dots are lit. The counts come in whole through setlibaoData
 * or one at a time through uplibaoData. Neither touches the dots, so a caller that wants them
 * brought up to date calls upRed or the method of the single dot afterwards.
 */
import { Singleton } from '@/layer/run';
import type { GoodsList } from '@/tables/GoodsList';
import type { Pack } from '@/tables/Pack';
import type { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import type { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

/**
 * The order of the values matters: sorted subtracts them, so Free comes first and SoldOut last.
 */
export enum PackState {
  Free,
  ForSale,
  SoldOut,
}

interface Dots {
  readonly freeDraw: ReddotEnum;
  readonly tenDraws: ReddotEnum;
  readonly freePack: ReddotEnum;
}

/** What the draws with a wish have in common: their packs and their red dots. */
export abstract class WishDrawVo extends Singleton {
  protected abstract readonly sysId: UIConstEnum;
  protected abstract readonly dots: Dots;
  /** Those that are offered now, in the order of their table. */
  protected abstract readonly packs: readonly Pack[];
  abstract readonly freeNum: number;
  abstract readonly priceOfOne: GoodsList;
  abstract readonly priceOfTen: GoodsList;
  /** How often each pack was taken. */
  lingquMap = new Map<number, number>();

  /**
   * Replaces all counts, so a pack missing from the list counts as 0 again. If an id occurs twice,
   * its last entry holds.
   */
  setlibaoData(taken: readonly { readonly giftId: number; readonly buyNum: number }[]): void {
    this.lingquMap = new Map(taken.map(({ giftId, buyNum }) => [giftId, buyNum]));
  }

  /**
   * The count is the new total and is not added to the old one.
   */
  uplibaoData(giftId: number, count: number): void {
    this.lingquMap.set(giftId, count);
  }

  getLibaoGouMaiNum(giftId: number): number {
    return this.lingquMap.get(giftId) ?? 0;
  }

  upRed(): void {
    this.mianfecishuRed();
    this.tenCountRed();
    this.mianfeilibaoRed();
  }

  mianfecishuRed(): void {
    lightDot(this.sysId, this.dots.freeDraw, () => this.freeNum > 0);
  }

  tenCountRed(): void {
    lightDot(this.sysId, this.dots.tenDraws, () => this.canPayTen);
  }

  mianfeilibaoRed(): void {
    const isFree = (pack: Pack) => this.stateOf(pack) === PackState.Free;
    lightDot(this.sysId, this.dots.freePack, () => this.packs.some(isFree));
  }

  get canPayTen(): boolean {
    return CommonUtils.canPay(this.priceOfTen);
  }

  /**
   * The limit is tested before the price, so a free pack that is used up is SoldOut and no longer
   * lights its dot. With a limit of 2 and one taken, 1 >= 2 fails and the price decides: a czsp or
   * any cost makes it ForSale, neither makes it Free.
   */
  protected stateOf(pack: Pack | undefined): PackState {
    if (!pack) return PackState.ForSale;
    if (this.getLibaoGouMaiNum(pack.id) >= pack.xgcs) return PackState.SoldOut;
    return pack.czsp || pack.cost.length ? PackState.ForSale : PackState.Free;
  }

  /** The free ones first, those that are sold out last. */
  protected sorted<P extends Pack>(packs: readonly P[], placeOf: (pack: P) => number) {
    // The map yields new objects in a new array, so the sort leaves the caller's packs as they
    // are. The state is that of the moment of the call; placeOf decides between equal states.
    return packs
      .map((pack) => ({ ...pack, state: this.stateOf(pack) }))
      .sort((a, b) => a.state - b.state || placeOf(a) - placeOf(b));
  }
}
