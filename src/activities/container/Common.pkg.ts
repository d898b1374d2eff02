/*
 * Lays out the frame around the panels of events and the row of an event's ranking. The frame
 * starts with no tabs, which are filled in at run time. The row builds on that of the ladder and
 * adds a controller that switches between a player and a reward.
 */
import { onOwn, place, placeRow } from '@/arenas/Ladder/ladderLists';
import { image, layout, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods, pictureDock } from '@/ui/widgets/parts';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';

/**
 * Both arrows start hidden until the strip has been measured. The pivot in the middle lets the
 * left one turn by 180 degrees without leaving its place.
 */
const more = { bottom: 48, size: [18, 24], pivot: [0.5, 0.5], hidden: true } as const;

/** What all panels of the city's entries have around them. */
export const ActComView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: [] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { top: 96, bottom: 0 }),
    ...pictureDock,
    // More tabs lie beyond an end of the strip.
    moreLeft: image('go', { left: 4, ...more, rotation: 180 }),
    moreRight: image('go', { right: 4, ...more }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * Spread into a child, this shows it on the page `rank` only.
 */
const onRanks = { show: { c1: 'rank' } } as const;

/**
 * `controllers` is spread a second time because the key written here would otherwise replace those
 * of `placeRow`. Head, name and score give way to the list of rewards on the other page.
 */
export const EventRankRow = layout({
  ...placeRow,
  controllers: { ...placeRow.controllers, c1: ['rank', 'reward'] },
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { ...onRanks, at: [120, 12], size: [88, 88] }),
    nameLb: text({ ...look.section, ...onOwn, ...onRanks, at: [224, 40] }),
    scoreLb: text({
      ...look.section,
      ...onOwn,
      ...onRanks,
      right: 24,
      top: 0,
      size: [280, 112],
      align: 'right',
      verticalAlign: 'middle',
    }),
    rewardList: { ...goods([136, 18], 4), show: { c1: 'reward' } },
  },
});
