/*
 * Fills one pack with its rewards, its limit and the button that fits its price, and sends the
 * purchase through CS_31915. setData must run before a click, because both handlers read the pack
 * it stored.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl } from './ShenTongCtrl';

const DAILY = 1;
const BOUGHT = '#0b6000';

/** A pack that is free, or costs items or money. */
export class ShenYanxiGiftItem extends component<typeof ShenTong.ShenYanxiGiftItem>(
  'ShenTong',
  'ShenYanxiGiftItem',
) {
  #pack!: Row<'styxlb_266'>;

  override onConstruct(): void {
    this.costBtn.onClick(this.#askToPay, this);
    this.freeBtn.onClick(() => ShenTongCtrl.gInst().CS_31915(this.#pack.id));
  }

  setData(pack: Row<'styxlb_266'>, bought: number): void {
    this.#pack = pack;
    const { name, czlx, xgcs, czsp, cost, reward } = pack;
    this.list.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    const limit = czlx === DAILY ? '每日限购' : '每周限购';
    this.nameLb.text = `${name} ${limit}(${HtmlUtil.font(bought, BOUGHT)}/${xgcs})`;
    // The order decides: sold out beats any price, and money beats items. With 3 bought of 3 even
    // a free pack shows soldOut; an empty cost means free just when czsp is unset too.
    if (bought >= xgcs) this.c1.selectedPage = 'soldOut';
    else if (czsp) this.c1.selectedPage = 'money';
    else this.c1.selectedPage = cost.length ? 'items' : 'free';
    if (czsp) this.payBtn.setProduct(czsp);
    this.costBtn.setCost(cost);
    this.freeBtn.checkNotice = true;
  }

  #askToPay(): void {
    // The id is taken now, so the answer still buys the pack that was asked about if the row gets
    // another one meanwhile.
    const { id, name, cost } = this.#pack;
    const [price] = CommonUtils.makeItemListArr(cost);
    if (!price || !CommonUtils.checkCost([price], true)) return;
    CommonUtils.openComAlert({
      text: `是否花费${price.count}${price.cfg?.name}购买${name}?`,
      onOK: Handler.create(null, () => ShenTongCtrl.gInst().CS_31915(id)),
    });
  }
}
