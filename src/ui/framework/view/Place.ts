import { UIEvent } from '@/layer/events/UIEvent';
import { UIList } from '@/layer/list/UIList';
import { UIInput } from '@/layer/text/UIInput';
import type { Scroller } from '@/layer/touch/Scroller';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';

/** Where the player is on a screen: at which tabs, how far down, and in the middle of which text. */
export class Place {
  readonly #tabs: UIButton[] = [];
  readonly #strips = new Map<UIList, number>();
  readonly #positions = new Map<Scroller, number>();
  readonly #texts = new Map<UIInput, string>();

  constructor(screen: UIObject) {
    this.#note(screen);
  }

  /** Tabs that are gone by now stay unselected; what was typed counts as typed again. */
  restore(): void {
    for (const tab of this.#tabs) if (tab._shown) tab._open();
    for (const [strip, index] of this.#strips) if (strip.rowAt(index)?._shown) strip.selectedIndex = index;
    for (const [input, text] of this.#texts) if (input.text !== text) type(input, text);
    for (const [scroller, position] of this.#positions) scroller.position = position;
  }

  #note(object: UIObject): void {
    if (!object._shown) return;
    if (object._scroller) this.#positions.set(object._scroller, object._scroller.position);
    if (object instanceof UIInput) this.#texts.set(object, object.text);
    if (object instanceof UIButton && object._isOpen) this.#tabs.push(object);
    if (object instanceof UIList && object.selection.turnsPages)
      this.#strips.set(object, object.selectedIndex);
    if (object instanceof UIComponent) for (const child of object.children) this.#note(child);
  }
}

function type(input: UIInput, text: string): void {
  input.text = text;
  input._raise(UIEvent.EDITED);
}
