/*
 * Lays out one 560 by 56 row for an attribute: icon and name on the left, then the value before,
 * the `gain` image, and the value after in green. Both popups about a step use it for the rows of
 * their lists.
 */
import { image, layout, loader, text, use } from '@/layer/layout';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';

/**
 * Both values share this box, so their columns stay equally wide: 208 + 140 ends at 348, before
 * the image at 372, and 400 + 140 ends at 540.
 */
const value = {
  ...look.section,
  fontSize: 26,
  size: [140, 56],
  align: 'right',
  verticalAlign: 'middle',
} as const;

/** What a pet has of an attribute, and what it gets. */
export const growthRow = layout({
  size: [560, 56],
  pivot: [0.5, 0.5],
  children: {
    well: image('well', { fill: 0, alpha: 0.35 }),
    attrIcon: loader({ at: [16, 10], size: [36, 36] }),
    nameLb: text({ ...look.body, at: [64, 0], size: [160, 56], verticalAlign: 'middle' }),
    attrLb0: text({ ...value, at: [208, 0] }),
    gain: image('gain', { at: [372, 16], size: [24, 24] }),
    attrLb1: text({ ...value, at: [400, 0], color: ColorUtil.GREEN }),
    spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [540, 28], untouchable: true }),
  },
});
