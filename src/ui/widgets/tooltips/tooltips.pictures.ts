/*
 * Names the pictures that tooltips load by key: backgrounds and ornaments by quality, icons of
 * ways by system, and icons of the two sample items.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/**
 * One for each page of the head's colorCtrl; the keys built from them must match the names that
 * showQuality puts together.
 */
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
    [`wayIcon/${UIConstEnum.demon_tower}`]: glyph('pagoda', { on: 'paper' }),
    [`wayIcon/${UIConstEnum.shop}`]: glyph('shop', { on: 'paper' }),
    [`wayIcon/${UIConstEnum.email}`]: sprite('items/letter'),
    'item/1010': headOf('tianma'),
    'item/1011': sprite('items/chest-gold'),
  },
} satisfies PictureTable;
