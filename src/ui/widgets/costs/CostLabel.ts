import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import type { UILoader } from '@/layer/pictures/UILoader';
import { UILabel } from '@/layer/widgets/UILabel';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { getItemCount } from '../common/costs';
import type { AnyItem } from '../common/itemLists';
import { showTips } from '../common/tooltips';

const HELD_OF_NEEDED = '{0}/{1}';

/** Shows what something costs, and in colour whether the player can pay. A tap explains the currency. */
export class CostLabel extends UILabel {
  vo: AnyItem | null = null;
  itemIcon!: UILoader;
  protected readonly colors = { short: '#ED6871', enough: '#b8d970' };
  #format = HELD_OF_NEEDED;
  #showColor = false;

  override onConstruct(): void {
    this.on(UIEvent.CLICK, this.#explain, this);
  }

  /** With `showColor` the text keeps its own colour. */
  setData(vo: AnyItem, format = HELD_OF_NEEDED, showColor = false): void {
    this.vo = vo;
    this.#format = format || HELD_OF_NEEDED;
    this.#showColor = showColor;
    CommonManager.setItemIconUrl(this.itemIcon, vo.cfg?.icon ?? '');
    this.setLb(getItemCount(Number(vo.id)), vo.count);
  }

  setLb(held = 0, needed = 0): void {
    const color = needed > held ? this.colors.short : this.colors.enough;
    const amounts = [held, needed].map((amount) => StringUtil.convertNumber(amount, 0));
    const [heldText = '', neededText] = amounts;
    const shown = this.#showColor ? heldText : HtmlUtil.font(heldText, color);
    this.showCount(StringUtil.reTxt(this.#format, shown, neededText));
  }

  /** Any other text. */
  showCount(text: string | number, color?: string): void {
    this.title = HtmlUtil.font(text, color);
  }

  #explain(event: UIEvent): void {
    event.stop();
    if (this.vo) showTips(this.vo);
  }
}
