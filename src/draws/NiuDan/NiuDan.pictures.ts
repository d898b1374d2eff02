/*
 * Supplies the pictures of the capsule event under the addresses by which they are looked up.
 * Balls and packs are taken from capsules, so a new entry there brings its pictures along. Small
 * and big balls share one sprite.
 */
import { type Drawing, type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BALLS, CHARM, PACKS, VOUCHER } from './capsules';

const ball = (number: number) => sprite(`pieces/capsule-ball${number}`);

/** The more vouchers, the wider they are spread. */
function vouchers(count: number): Drawing {
  // Three tickets lie at 0, 20 and 40.
  const parts = Array.from({ length: count }, (_, index) => ({
    drawing: sprite('items/ticket'),
    at: [20 * index, 0] as const,
  }));
  // The box stays the same for any count, so it doesn't grow with the pack.
  return { box: [190, 100], parts };
}

export default {
  icon: {
    ...Object.fromEntries(
      BALLS.flatMap(([number]) => [
        [`niudan/smallqiu_${number}`, ball(number)],
        [`niudan/bigqiu_${number}`, ball(number)],
      ]),
    ),
    ...Object.fromEntries(
      PACKS.map(({ price }, index) => [`niudan/nd_daijinquan_${price}`, vouchers(index + 1)]),
    ),
    'activityIcon/capsules': ball(5),
    'activityIcon/vouchers': sprite('items/ticket'),
    'mainBtn/capsules': ball(5),
    [`item/${VOUCHER}`]: sprite('items/ticket'),
    [`item/${CHARM}`]: sprite('items/token'),
  },
  fgui: { [`bg/${UIConstEnum.NiuDang_Main}`]: sprite('places/festival') },
} satisfies PictureTable;
