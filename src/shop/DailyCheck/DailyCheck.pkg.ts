/*
 * Lays out the sign-in view and the cell for one day. The view keeps its scenery in the middle and
 * all that can be claimed at the foot: the bar with its three milestones, and below it the grid of
 * days. Five cells of 112 with gaps of 20 fill the list's width of 640 exactly.
 */
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { DailyCheckGrid as Day } from './DailyCheckGrid';

/**
 * The bar starts at 144 and is 470 wide, so 25, 62 and 98 hundredths, the segment ends in
 * streakProgress, lie near 261, 435 and 605, where the milestones begin. Whoever moves a milestone
 * has to change the segments too.
 */
const streak = (left: number) =>
  use<UIComponent & { readonly grid: GridComStatue; readonly lb: UIText }>('Common/Milestone', {
    at: [left, 546],
  });

export const DailyCheckView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 152 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 490], scale: 0.9, untouchable: true }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 520], size: [704, 624] }),
      streakLb: text({ ...look.small, text: '连续签到', at: [40, 544], size: [96, 28], align: 'center' }),
      daysLb: text({ ...look.itemName, at: [40, 574], size: [96, 40], align: 'center' }),
      bar: use<UIBar>('Common/PlainBar', { at: [144, 568], size: [470, 32] }),
      streak0: streak(260),
      streak1: streak(434),
      streak2: streak(604),
      list: list<Day>('DailyCheck/DailyCheckGrid', {
        at: [40, 656],
        size: [640, 464],
        rows: 'grid',
        perLine: 5,
        gap: [20, 4],
        virtual: true,
        selection: 'none',
      }),
    }),
  },
});

/**
 * The plate and its word share the group img, so one visible flag switches both.
 */
export const DailyCheckGrid = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  children: {
    grid: use<GridComStatue>('Common/GridComStatue', { fill: 0 }),
    img: group(),
    plate: image('plate', { at: [-2, 0], size: [116, 40], group: 'img' }),
    word: text({
      ...look.cream,
      fontSize: 20,
      lineHeight: 38,
      bold: true,
      text: '充值再领',
      at: [-2, 0],
      size: [116, 40],
      align: 'center',
      group: 'img',
    }),
  },
});
