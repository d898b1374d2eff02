/*
 * Draws the stars of a small tier and, built around the same tier line, the larger plate with the
 * emblem. A page of `c1` alone decides which stars are seen.
 */
import { image, layout, loader, text } from '@/layer/layout';
import { CREAM, look } from '@/ui/look';
import { tierLine } from './tierLine';

/**
 * Stars are 30 wide but 27 apart, so the third ends at 54 + 30 = 84, the layout's full width.
 */
const star = (left: number, ...pages: string[]) =>
  image('star', { at: [left, 3], size: [30, 30], show: { c1: pages } });

/** Up to three stars, and then one with their number. */
export const ComDianFengDuiJueItem5 = layout({
  size: [84, 36],
  controllers: { c1: ['none', 'one', 'two', 'three', 'many'] },
  children: {
    star0: star(0, 'one', 'two', 'three', 'many'),
    star1: star(27, 'two', 'three'),
    star2: star(54, 'three'),
    txt_num: text({ ...look.onPicture, fontSize: 24, lineHeight: 36, at: [34, 0], show: { c1: 'many' } }),
  },
});

/** A tier with its emblem. */
export const ComDianFengDuiJueItem9 = layout({
  size: [280, 232],
  children: {
    img_duanweitu: loader({ centerX: 0, top: 0, size: [192, 192] }),
    plate: image('plate', { left: 0, right: 0, bottom: 0, size: [280, 52] }),
    tier: tierLine({ left: 0, right: 0, bottom: 8, size: [280, 36] }, CREAM),
  },
});
