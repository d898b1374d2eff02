/*
 * Shows a text in which 【terms】 never break across lines, with links that open explanations
 * through explainTerms. Setting the title wraps the terms, tells the listener, then stores the
 * text and returns to its start.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { UIText } from '@/layer/text/UIText';
import { UILabel } from '@/layer/widgets/UILabel';
import type * as Common from '../Common.pkg';
import { explainTerms } from './explainTerms';

/** Keeps each 【term】 whole, and explains it at a tap. */
@registered
export class superLable extends component<typeof Common.superLable>('Common', 'superLable', UILabel) {
  #changed: ((text: string) => void) | null = null;

  get contentLb(): UIText {
    return this.page.contentLb;
  }

  override onConstruct(): void {
    explainTerms(this.contentLb);
  }

  override get title(): string {
    return this.contentLb.text;
  }
  override set title(value: string | number | null | undefined) {
    const text = String(value ?? '').replace(/【[^】]*】/g, (term) => `<nobr>${term}</nobr>`);
    // The label holds the wrapped text, so the new title is compared after wrapping.
    if (text === this.contentLb.text) return;
    this.#changed?.(text);
    this.contentLb.text = text;
    this.page.scroll.toStart();
    // The height is read once the new text is in.
    this.page.scroll.touchable = this.contentLb.height > this.height;
  }

  onTitleChange(callback: (text: string) => void): void {
    this.#changed = callback;
  }
}
