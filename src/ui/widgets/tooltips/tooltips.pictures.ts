import { emoji, type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const QUALITIES = [0, 1, 2, 3, 4, 5, 6, 7];

/** All qualities share one faint landscape; the cell and the name carry the colour. */
const looks = Object.fromEntries(
  QUALITIES.flatMap((quality) => [
    [`tips/${quality}`, sprite('wash')],
    [`tips/zs${quality}`, sprite('rule-r')],
    [`tips/ys${quality}`, sprite('rule-l')],
    [`tips/yx${quality}`, sprite('star')],
  ]),
);

export default {
  icon: {
    ...looks,
    [`wayIcon/${UIConstEnum.demon_tower}`]: emoji('shinto-shrine', { size: 40 }),
    [`wayIcon/${UIConstEnum.shop}`]: emoji('shopping-bags', { size: 40 }),
    [`wayIcon/${UIConstEnum.email}`]: emoji('scroll', { size: 40 }),
    'item/1010': emoji('unicorn'),
    'item/1011': emoji('wrapped-gift'),
  },
} satisfies PictureTable;
