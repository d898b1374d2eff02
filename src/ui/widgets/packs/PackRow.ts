/*
 * Shows one pack with its goods, title and the button that fits its state, and leads a tap on to
 * the purchase. The handlers read what setData stored, so it must run before a tap. A free pack
 * calls take at once, one that costs goods asks first unless sellsAtOnce is set, and one for money
 * is left to payBtn.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Pack } from '@/tables/Pack';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as Common from '../Common.pkg';
import { CommonUtils } from '../CommonUtils';

/** How a shop of packs differs from the others. */
export interface PackManner {
  /**
   * Gets the bought count as coloured markup, not as a number.
   */
  readonly titleOf?: (pack: Pack, bought: string) => string;
  /** Spends goods without a question. */
  readonly sellsAtOnce?: boolean;
  /** On the button of a free pack. */
  readonly freeTitle?: string;
}

const DAILY = 1;
const BOUGHT = ColorUtil.GREEN;

/** A pack that is free, or costs goods or money. */
export class PackRow extends component<typeof Common.PackRow>('Common', 'PackRow') {
  #pack!: Pack;
  #take!: (id: number) => void;
  #sellsAtOnce = false;

  override onConstruct(): void {
    this.costBtn.onClick(this.#pay, this);
    this.freeBtn.onClick(() => this.#take(this.#pack.id));
  }

  /** `take` asks the server for a pack that costs no money. */
  setData(pack: Pack, bought: number, take: (id: number) => void, manner: PackManner = {}): void {
    const { titleOf = titleOfPack, sellsAtOnce = false, freeTitle = '免 费' } = manner;
    this.#pack = pack;
    this.#take = take;
    this.#sellsAtOnce = sellsAtOnce;
    const { xgcs, czsp, cost, reward } = pack;
    this.list.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.nameLb.text = titleOf(pack, HtmlUtil.font(bought, BOUGHT));
    // The order decides: sold out comes before any price, and money before goods. A limit of 0 is
    // sold out from the start.
    if (bought >= xgcs) this.c1.selectedPage = 'soldOut';
    else if (czsp) this.c1.selectedPage = 'money';
    else this.c1.selectedPage = cost.length ? 'items' : 'free';
    if (czsp) this.payBtn.setProduct(czsp);
    this.costBtn.setCost(cost);
    this.freeBtn.title = freeTitle;
    this.freeBtn.checkNotice = true;
  }

  #pay(): void {
    if (this.#sellsAtOnce) this.#take(this.#pack.id);
    else this.#askToPay();
  }

  #askToPay(): void {
    // Read before the question, so the answer still buys this pack if the row has been given
    // another meanwhile.
    const { id, name, cost } = this.#pack;
    // Only the first of the goods is checked and named; without one nothing happens.
    const [price] = CommonUtils.makeItemListArr(cost);
    if (!price || !CommonUtils.checkCost([price], true)) return;
    CommonUtils.openComAlert({
      text: `是否花费${price.count}${price.cfg?.name}购买${name}?`,
      onOK: Handler.create(null, () => this.#take(id)),
    });
  }
}

function titleOfPack({ name, czlx, xgcs }: Pack, bought: string): string {
  return `${name} ${czlx === DAILY ? '每日限购' : '每周限购'}(${bought}/${xgcs})`;
}
