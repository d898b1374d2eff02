/*
 * Describes the dialog of first-reach rewards and one row of its list. RankRewardView fills the
 * list and listens to the button, while RankRewardItem fills the parts of a row, both by the child
 * names given here.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { RankRewardItem as Goal } from './RankRewardItem';

/**
 * The button reaches up to 40 + 80 = 120 from the bottom and the list stops at 136, so 16 stay
 * free between them.
 */
export const RankRewardView = layout({
  size: [680, 1068],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '首达奖励' }),
    list: list<Goal>('Rank/RankRewardItem', {
      left: 28,
      right: 28,
      top: 104,
      bottom: 136,
      rows: 'down',
      gap: 8,
      padding: [0, 4],
      virtual: true,
      selection: 'none',
    }),
    drawBt: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 40, size: [280, 80], title: '领取' }),
  },
});

/**
 * The link text needs markup, since RankRewardItem waits for a link event and not for a click.
 * Rewards begin at 624 - 20 - 232 = 372, past the name, which ends at 140 + 220 = 360.
 */
export const RankRewardItem = layout({
  size: [624, 196],
  children: {
    card: image('row', { fill: 0 }),
    goalLb: text({ ...look.section, at: [24, 20] }),
    headCom: use<HeadCom>('Common/HeadCom', { at: [28, 72], size: [92, 92] }),
    nameLb: text({ ...look.body, bold: true, at: [140, 72], size: [220, 34] }),
    timeLb: text({ ...look.small, at: [140, 112] }),
    cardLb: text({ ...look.small, markup: true, text: '[u][url=card]查看[/url][/u]', at: [140, 144] }),
    list: list<GridComStatue>('Common/GridComStatue', {
      right: 20,
      top: 60,
      size: [232, 116],
      rows: 'across',
      gap: 8,
      align: 'end',
      selection: 'none',
    }),
  },
});
