import type { PageController } from '@/layer/pages/PageController';
import type { UIText } from '@/layer/text/UIText';
import type { UIObject } from '@/layer/tree/UIObject';
import type { bonuses } from '../parts/bonuses';

type BonusRow = UIObject & { readonly c1: PageController } & {
  readonly [Label in keyof typeof bonuses]: UIText;
};

const HEIGHTS = { twoLines: 140, oneLine: 100 };

/** What a star gives, by names and values; the row is as high as it has to be. */
export function showBonuses(
  row: BonusRow,
  title: string,
  list: readonly (readonly [string, string])[],
): void {
  const page = list.length > 2 ? 'twoLines' : 'oneLine';
  row.c1.selectedPage = page;
  row.height = HEIGHTS[page];
  row.titleLb.text = title;
  const cells = [
    [row.name1, row.attr1],
    [row.name2, row.attr2],
    [row.name3, row.attr3],
    [row.name4, row.attr4],
  ] as const;
  for (const [index, [name, value]] of cells.entries()) [name.text, value.text] = list[index] ?? ['', ''];
}
