import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import type { UILoader } from '@/layer/pictures/UILoader';
import { UILabel } from '@/layer/widgets/UILabel';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { getItemCount } from '../common/costs';
import type { AnyItem } from '../common/itemLists';
import { showTips } from '../common/tooltips';

const HELD_OF_NEEDED = '{0}/{1}';

/** Shows what something costs, and in colour whether the player can pay. A tap explains the currency. */
export class CostLabel extends UILabel {
  vo: AnyItem | null = null;
  itemIcon!: UILoader;
  protected readonly colors = { short: '#ED6871', enough: ColorUtil.GREEN1 };
  #format = HELD_OF_NEEDED;
  #showColor = false;
  /** How much the player has, as the label tells it; nothing while it shows another text. */
  #held: number | undefined;

  override onConstruct(): void {
    this.on(UIEvent.CLICK, this.#explain, this);
  }

  /** What the player has may change while a pop-up lies over the price. */
  override onUpdate(): void {
    const { vo } = this;
    if (!vo || this.#held === undefined || this.#held === getItemCount(Number(vo.id))) return;
    this.setData(vo, this.#format, this.#showColor);
  }

  /** With `showColor` the text keeps its own colour. */
  setData(vo: AnyItem, format = HELD_OF_NEEDED, showColor = false): void {
    this.vo = vo;
    this.#format = format || HELD_OF_NEEDED;
    this.#showColor = showColor;
    CommonManager.setItemIconUrl(this.itemIcon, vo.cfg?.icon ?? '');
    const held = getItemCount(Number(vo.id));
    this.setLb(held, vo.count);
    this.#held = held;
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
    this.#held = undefined;
    this.title = HtmlUtil.font(text, color);
  }

  #explain(event: UIEvent): void {
    event.stop();
    if (this.vo) showTips(this.vo);
  }
}
