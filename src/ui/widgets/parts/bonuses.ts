import { text } from '@/layer/layout';
import { look } from '@/ui/look';

const LINE = 38;
const name = (column: number, line: number) =>
  text({ ...look.body, at: [32 + 260 * column, 50 + LINE * line], size: [120, 34] });
const value = (column: number, line: number) =>
  text({ ...look.section, at: [152 + 260 * column, 51 + LINE * line], size: [120, 32] });

/** Up to four attributes below the title of a row, which `showBonuses` fills. */
export const bonuses = {
  titleLb: text({ ...look.section, at: [20, 12] }),
  name1: name(0, 0),
  name2: name(1, 0),
  name3: name(0, 1),
  name4: name(1, 1),
  attr1: value(0, 0),
  attr2: value(1, 0),
  attr3: value(0, 1),
  attr4: value(1, 1),
};
