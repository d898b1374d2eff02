/*
 * Draws one good of a shop as a button and turns a tap on it into an order. setData has to run
 * first, since the price, the limit and the purchase all read the slot and row that it stores. A
 * tap opens the quantity dialog; on its OK the order looks the good up again in the latest shop
 * data and goes out through ShopCtrl.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { Handler } from '@/core/utils/Handler';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { ShopBuyDlg } from '@/ui/widgets/dialogs/ShopBuyDlg';
import { Limit } from './Limit';
import type { ShopItemStruct } from './Shop.messages';
import type * as Shop from './Shop.pkg';
import { ShopCtrl } from './ShopCtrl';

const PERIODS: Readonly<Record<number, string>> = {
  [Limit.Day]: '本日',
  [Limit.Week]: '本周',
  [Limit.Month]: '本月',
  [Limit.Life]: '终生',
  [Limit.Today]: '本日',
};
/**
 * Equal to the zone's cap for unlimited goods; a larger count would be refused there.
 */
const MOST = 99;
const PAYABLE = ColorUtil.GREEN;
const TOO_DEAR = ColorUtil.CRIMSON;
const POP_SECONDS = 0.15;
const POP_DELAY = 0.01;

/** A good of a shop. */
export class ShopItem extends component<typeof Shop.ShopItem, UIButton>('Shop', 'ShopItem', UIButton) {
  #slot!: ShopItemStruct;
  #good!: Row<'fssp_214'>;
  #price!: AnyItem;

  override onConstruct(): void {
    this.onClick(this.#buy, this);
  }

  setData(slot: ShopItemStruct, good: Row<'fssp_214'>): void {
    this.#slot = slot;
    this.#good = good;
    [this.#price] = CommonUtils.makeItemListArr(good.cost);
    this.#showGood();
    this.#showPrice();
    const period = this.#period;
    this.state.selectedPage = period ? 'limited' : 'unlimited';
    this.limitLb.text = period && `${period}限购：${slot.count}`;
    // The period is tested first because the zone sends a count of 0 for unlimited goods as well.
    this.soldCtrl.selectedPage = period && slot.count <= 0 ? 'out' : 'open';
  }

  /** One after the other, when a shop is entered. */
  popIn(index: number): void {
    // A row may still be moving from an earlier entry, and that tween would go on changing the
    // same values.
    stopTweens(this);
    Object.assign(this, { alpha: 0, scaleX: 0.5, scaleY: 0.5 });
    tween<UIButton>(this)
      .wait(index * POP_DELAY)
      .to({ alpha: 1, scaleX: 1, scaleY: 1 }, POP_SECONDS);
  }

  /** In which time there are only so many; undefined for a good without a limit. */
  get #period(): string | undefined {
    const [[kind] = []] = this.#good.limit;
    return PERIODS[kind ?? 0];
  }

  #showGood(): void {
    const { item, num, mark, discount } = this.#good;
    const vo = ItemVo.create(item, num);
    this.grid.setData(vo);
    this.nameLb.text = vo.cfg?.name;
    this.nameLb.color = ColorUtil.ofQuality(vo.quality);
    // A discount takes page 1 and hides the mark. 80 reads 8折, eight tenths of the price.
    this.select.selectedIndex = discount > 0 ? 1 : mark;
    if (discount > 0) this.mark.title = `${Math.floor(discount / 10)}折`;
  }

  #showPrice(): void {
    CommonManager.setItemIconUrl(this.costIcon, this.#price.cfg?.icon ?? '');
    this.costLb.text = StringUtil.convertNumber(this.#price.count);
    this.costLb.color = CommonUtils.checkCost(this.#price) ? PAYABLE : TOO_DEAR;
  }

  #buy(): void {
    const { count } = this.#slot;
    const period = this.#period;
    if (period && count <= 0) {
      ViewMgr.gInst().showTips('无购买次数');
      return;
    }
    ShopBuyDlg.show({
      vo: ItemVo.create(this.#good.item, this.#good.num),
      itemMaxCount: period ? count : this.#affordable,
      text: period && `${period}最大可购买${count}次`,
      moneyId: Number(this.#price.id),
      labelCount: this.#price.count,
      onOK: Handler.create(this, this.#order, [this.#slot, this.#good.shop]),
    });
  }

  get #affordable(): number {
    const held = CommonUtils.getItemCount(Number(this.#price.id));
    // At least 1, so the dialog still has a count to offer when the money is short. At a price of
    // 60, holding 250 gives 4, 30 gives 1 and 9,000 gives 99.
    return Math.min(MOST, Math.max(1, Math.floor(held / this.#price.count)));
  }

  /** At the place that he has tapped, unless a new day has given the good another one meanwhile. */
  #order({ position, goodId }: ShopItemStruct, shop: number, count: number): void {
    const slots = ShopCtrl.gInst().shopData[shop]?.shopItems.filter((one) => one.goodId === goodId);
    // A good that moved from position 3 to 5 is ordered at 5. If the shop no longer shows it, the
    // old position is sent and the zone refuses, as the id there does not fit.
    const slot = slots?.find((one) => one.position === position) ?? slots?.[0];
    ShopCtrl.gInst().send1185(shop, slot?.position ?? position, goodId, count);
  }
}
