import { UIEvent } from '@/layer/events/UIEvent';
import { UIList } from '@/layer/list/UIList';
import { UIInput } from '@/layer/text/UIInput';
import { LastTap } from '@/layer/touch/LastTap';
import type { Scroller } from '@/layer/touch/Scroller';
import { withoutCounts } from '@/layer/touch/sightOf';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';
import { UISlider } from '@/layer/widgets/UISlider';

/** Where the player is on a screen: at which tabs and rows, how far down, and in the middle of which text. */
export class Place {
  readonly #tabs: UIButton[] = [];
  readonly #rows = new Map<UIList, unknown>();
  readonly #positions = new Map<Scroller, number>();
  readonly #values = new Map<UISlider, number>();
  readonly #texts = new Map<UIInput, string>();
  readonly #titles = new Map<UIButton, string>();

  constructor(screen: UIObject) {
    this.#note(screen);
  }

  /**
   * Tabs that are gone by now stay unselected; what was typed counts as typed again. A button that does something else
   * than the player has seen is new under his finger.
   */
  restore(): void {
    for (const tab of this.#tabs) if (tab._shown) tab._open();
    // A list that has nothing selected is no choice.
    for (const [list, chosen] of this.#rows) if (list.selectedIndex >= 0) list._choose(chosen);
    for (const [slider, value] of this.#values) if (slider.value !== value) drag(slider, value);
    for (const [input, text] of this.#texts) if (input.text !== text) type(input, text);
    for (const [scroller, position] of this.#positions) scroller.position = position;
    for (const [button, title] of this.#titles)
      if (withoutCounts(button.title) !== title) LastTap.gInst().renew(button);
  }

  /** The screen itself may lie below another one. */
  #note(object: UIObject): void {
    if (object._scroller) this.#positions.set(object._scroller, object._scroller._destination);
    if (object instanceof UIInput) this.#texts.set(object, object.text);
    if (object instanceof UISlider) this.#values.set(object, object.value);
    if (object instanceof UIButton) this.#titles.set(object, withoutCounts(object.title));
    if (object instanceof UIButton && object._isOpen) this.#tabs.push(object);
    if (object instanceof UIList && object.selection.mode === 'one' && object.selectedIndex >= 0)
      this.#rows.set(object, object._chosen);
    if (!(object instanceof UIComponent)) return;
    for (const child of object.children) if (child._shown) this.#note(child);
  }
}

function drag(slider: UISlider, value: number): void {
  slider.value = Math.min(value, slider.max);
  slider._raise(UIEvent.CHANGED);
}

function type(input: UIInput, text: string): void {
  input.text = text;
  input._raise(UIEvent.EDITED);
}
