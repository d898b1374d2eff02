import { look } from '@/ui/look';

/**
 * Where things stand in a row of a list, to be spread as the looks of texts are:
 * `{ paper: image('row', { fill: 0 }), head: use('Common/HeadCom', line.head), nameLb: text(line.title), … }`.
 */
export const line = {
  size: [656, 112],
  /** A head, an emblem or a cell. */
  head: { left: 12, centerY: 0 },
  title: { ...look.section, fontSize: 26, lineHeight: 34, at: [128, 18], size: [340, 34] },
  note: { ...look.body, at: [128, 58], size: [340, 34] },
  /** The button. */
  action: { right: 20, centerY: 0, size: [136, 72] },
  /** What stands in its place once the reward is taken. */
  claimed: { ...look.section, text: '已领取', right: 20, centerY: 0, size: [136, 32], align: 'center' },
} as const;
