/*
 * Draws one offer of the merchant as a button and sells it after a question. `setData` paints the
 * card and arms the tap, the tap runs `#ask`, and a yes there sends the id of the row as the
 * purchase. Nothing here marks the goods as sold: the card keeps its look until `setData` is
 * called with a new count.
 */
import { Handler } from '@/core/utils/Handler';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

interface Offer {
  readonly cfg: Row<'zxxjsr_219'>;
  /** How often it can still be bought. */
  readonly times: number;
}

/** What the merchant offers. */
export class ZhuXianJianManItem extends component<typeof ZhuXianJianZhen.ZhuXianJianManItem, UIButton>(
  'ZhuXianJianZhen',
  'ZhuXianJianManItem',
  UIButton,
) {
  setData({ cfg, times }: Offer): void {
    // Only the first entry of each list counts; an empty list gives undefined, hence the `?.`
    // below.
    const [goods, price] = [cfg.item, cfg.cost].map((list) => CommonUtils.makeItemListArr(list)[0]);
    this.nameLb.text = cfg.name;
    this.nameLb.color = colorOf(goods);
    this.grid.setData(goods);
    CommonManager.setItemIconUrl(this.costIcon, price?.cfg?.icon ?? '');
    this.costLb.text = StringUtil.convertNumber(price?.count ?? 0, 1);
    this.state.selectedPage = times ? 'offered' : 'sold';
    // With `times` at 0 or without a price there is nothing to ask, so null stands in for the
    // handler.
    this.onClick(times && price ? () => this.#ask(cfg, price, goods) : null);
  }

  #ask({ id, name, cost }: Row<'zxxjsr_219'>, price: AnyItem, goods: AnyItem | undefined): void {
    // Checked against the whole cost list, and before the question, so whoever can't pay isn't
    // asked.
    if (!CommonUtils.canPay(cost, true)) return;
    const sum = StringUtil.formatColorString(`${price.count}${price.cfg?.name}`, colorOf(price));
    const wanted = StringUtil.formatColorString(name, colorOf(goods));
    const onOK = Handler.create(null, () => ZhuXianJianZhenCtrl.gInst().CS_31007(id));
    CommonUtils.openComAlert({ text: `是否花费${sum}购买${wanted}？`, onOK });
  }
}

const colorOf = (item: AnyItem | undefined) => ColorUtil.ofQuality(item?.quality);
