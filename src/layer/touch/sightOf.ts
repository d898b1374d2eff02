import { UIList } from '../list/UIList';
import { UIText } from '../text/UIText';
import { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';
import { UIButton } from '../widgets/UIButton';
import { pathFrom } from './hitTest';

/** What a player sees under his finger. */
export interface Sight {
  /** The button, or else what lies there. */
  readonly object: UIObject | null;
  readonly title: string;
  /** All that can be read in its row of a list, and in the other rows. */
  readonly row: string;
  readonly others: readonly string[];
}

export function sightOf(target: UIObject | null): Sight {
  const path = pathFrom(target);
  const button = path.find((object) => object instanceof UIButton);
  const row = path.find(({ parent }) => parent instanceof UIList);
  const others = row?.parent?.children.filter((other) => other !== row) ?? [];
  return {
    object: button ?? target,
    title: button?.title ?? '',
    row: row ? wordsIn(row) : '',
    others: others.map(wordsIn),
  };
}

/** A button that counts on is still the same one; a row that has moved up to it is another. */
export function isSame(before: Sight, now: Sight): boolean {
  return (
    now.object === before.object &&
    withoutCounts(now.title) === withoutCounts(before.title) &&
    withoutCounts(now.row) === withoutCounts(before.row) &&
    (now.row === before.row || !before.others.includes(now.row))
  );
}

/** A price is no count: one that stands alone, or in money. */
export function withoutCounts(words: string): string {
  return words.replace(/\d+(?!\d*元)/g, '') || words;
}

function wordsIn(object: UIObject): string {
  if (!object._shown) return '';
  if (object instanceof UIText) return object._plainText;
  return object instanceof UIComponent ? object.children.map(wordsIn).join('') : '';
}
