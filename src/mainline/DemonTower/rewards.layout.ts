/*
 * Lays out the two reward windows, one for clearing floors and one for the daily reward, with the
 * rows they list. Both spread popUp() first, so that the paper lies beneath the lists that follow.
 * The rows choose between their looks through controllers, and DemonTowerDayRewardItem serves both
 * as a row of the ladder and as today's reward.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { goods } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { DemonTowerDayRewardItem as Tier } from './DemonTowerDayRewardItem';
import type { DemonTowerRewardItem as Node } from './DemonTowerRewardItem';

/** The toad with its coin rises from the paper. */
const popUp = (title: string) => ({
  sun: use('Common/Sun', { at: [203, 0], scale: 0.75, untouchable: true }),
  spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [346, 238], scale: 1.5, untouchable: true }),
  baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 220, bottom: 0, title }),
});

/**
 * The gap counts in the heights of both lists, which show exactly five rows: 5 × 134 + 4 × 8 = 702
 * for floors, and 5 × 100 + 4 × 8 = 532 for days. A row of another height needs a new list height.
 */
const rows = { rows: 'down', gap: 8, virtual: true, selection: 'none' } as const;

export const DemonTowerRewardView = layout({
  size: [720, 1064],
  opaque: false,
  children: {
    ...popUp('通关奖励'),
    list: list<Node>('DemonTower/DemonTowerRewardItem', { at: [32, 312], size: [656, 702], ...rows }),
  },
});

/**
 * Shared by both buttons of a row, which lie on the same spot; the pages of c1 are split between
 * them so that one is visible at a time.
 */
const button = { right: 20, centerY: 0, size: [136, 72] } as const;

/** What clearing a floor brings. */
export const DemonTowerRewardItem = layout({
  size: [656, 134],
  controllers: { c1: ['claimed', 'ahead', 'claimable'] },
  children: {
    paper: image('row', { fill: 0 }),
    nameLb: text({ ...look.section, at: [20, 10], size: [244, 32] }),
    numLb: text({ ...look.section, markup: true, at: [268, 10], size: [160, 32] }),
    itemList: goods([20, 46], 4),
    claimBtn: use<ComBtn0>('Common/ComBtn0', { ...button, title: '领 取', show: { c1: 'claimable' } }),
    goBtn: use<ComBtn1>('Common/ComBtn1', { ...button, title: '前 往', show: { c1: ['claimed', 'ahead'] } }),
  },
});

/**
 * Today's reward is 100 high in a well of 152, which leaves 26 above and below. Its today page
 * hides the row's own paper, since the well is already behind it, and moves the goods left from
 * 464 to 212, clear of the claim button. noneLb shares the well, and no controller here chooses
 * between the two.
 */
export const DemonTowerDayRewardView = layout({
  size: [720, 1064],
  opaque: false,
  children: {
    ...popUp('每日奖励'),
    lastBg: image('well', { at: [32, 312], size: [656, 152] }),
    noneLb: text({ ...look.body, text: '昨日尚未登上有奖的楼层', at: [68, 371] }),
    lastCon: use<Tier>('DemonTower/DemonTowerDayRewardItem', { at: [32, 338] }),
    getBtn: use<ComBtn0>('Common/ComBtn0', { at: [508, 348], size: [152, 80], title: '领 取' }),
    list: list<Tier>('DemonTower/DemonTowerDayRewardItem', { at: [32, 476], size: [656, 532], ...rows }),
  },
});

/** What a day brings from a floor on: a row of the ladder, or today's reward. */
export const DemonTowerDayRewardItem = layout({
  size: [656, 100],
  controllers: { place: ['ladder', 'today'], tier: ['other', 'current'] },
  children: {
    paper: image('row', { fill: 0, show: { place: 'ladder' } }),
    idLb: text({
      ...look.itemName,
      fontSize: 28,
      at: [36, 31],
      when: { tier: { current: { at: [36, 11] } } },
    }),
    curLb: use<UILabel>('Common/Flag', {
      at: [36, 52],
      size: [72, 36],
      title: '当前',
      show: { tier: 'current' },
    }),
    list: {
      ...goods([464, 12], 2),
      when: { place: { today: { at: [212, -3], scale: 0.95 } } },
    },
  },
});
