/*
 * Shows a list of suggestions next to an input field and reports the chosen one. Each call of show
 * replaces the suggestions and the callback together, so a tap is matched with the list on
 * display. A choice hides the tip again.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import type * as GM from './GM.pkg';
import type { Suggestion } from './suggestions';

const GAP = 8;
const LONGEST = 360;

/** Offers what the text in a field may mean. */
export class ViewGmTip extends component<typeof GM.ViewGmTip>('GM', 'ViewGmTip') {
  #suggestions: readonly Suggestion[] = [];
  #pick: (suggestion: Suggestion) => void = () => {};

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, (row: UIObject) => this.#choose(this.list.indexOf(row)));
  }

  show(field: UIObject, suggestions: readonly Suggestion[], pick: (suggestion: Suggestion) => void): void {
    this.#suggestions = suggestions;
    this.#pick = pick;
    this.list.show(suggestions, (row, { text, id }) => {
      row.lbName.text = text;
      row.idLb.text = id;
    });
    this.list.fit(LONGEST);
    // The list's top offset is kept below it as well: an offset of 10 and a list of 200 give 220.
    this.height = this.list.height + this.list.y * 2;
    // Comes after the height is set, because the placement reckons with it.
    this.#placeAt(field);
    this.visible = suggestions.length > 0;
  }

  hide(): void {
    this.visible = false;
  }

  /** Below the field, or above it where the screen ends. */
  #placeAt(field: UIObject): void {
    const screen = this.parent;
    if (!screen) return;
    // The field may lie in another branch of the tree, so its corner goes through root coordinates
    // into those of the tip's parent.
    const { x, y } = screen.fromRoot(field.toRoot({ x: 0, y: 0 }));
    const below = y + field.height + GAP;
    // With a field at 500 that is 40 high, a tip of 220 and a screen of 700, below is 548 and
    // would end at 768, so the tip goes to 500 - 8 - 220 = 272.
    const fits = below + this.height < screen.height;
    this.setPosition(x, fits ? below : y - GAP - this.height);
  }

  #choose(index: number): void {
    // An index outside the suggestions picks nothing, yet the tip still closes.
    const suggestion = this.#suggestions[index];
    if (suggestion) this.#pick(suggestion);
    this.hide();
  }
}
