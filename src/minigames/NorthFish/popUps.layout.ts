/*
 * Lays out the pop-ups beside the feeding: gifts, rewards of growth and two rankings. The first
 * two are not opaque and have a figure that reaches below the upper edge of the paper, which comes
 * later among the children and so covers its lower part: the giver ends at 572, the paper begins
 * at 284.
 */
import { ranking } from '@/activities/container/ranking.layout';
import { rows } from '@/arenas/Ladder/ladderLists';
import { layout, list, loader, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { goalRow } from '@/shop/LeijiChongZhi/goals.layout';
import type { PackRow } from '@/ui/widgets/packs/PackRow';
import type { NorthFishFeedRewardItem as Step } from './NorthFishFeedRewardItem';

/** Who brings the gifts stands behind the paper. */
export const NorthFishFeedGiftView = layout({
  size: [720, 1250],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [150, 0], untouchable: true }),
    giver: loader({ at: [150, 12], size: [420, 560], untouchable: true }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 284, bottom: 0, title: '饲鲲礼包' }),
    list: list<PackRow>('Common/PackRow', { ...rows, at: [54, 380], size: [612, 824] }),
  },
});

/** The creature of the present stage rises from the rewards of its growth. */
export const NorthFishFeedRewardView = layout({
  size: [720, 1120],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [150, 0], scale: 0.86, untouchable: true }),
    creature: loader({ at: [150, 30], size: [420, 300], untouchable: true }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 264, bottom: 0, title: '进阶奖励' }),
    list: list<Step>('NorthFish/NorthFishFeedRewardItem', { ...rows, at: [32, 360], size: [656, 720] }),
  },
});

/**
 * The list above asks for its rows by this name, so the shared row of goals has to be exported
 * under it.
 */
export { goalRow as NorthFishFeedRewardItem };

/**
 * Both rankings share one layout and differ in the title alone.
 */
export const NorthFishFeedRankView = ranking('成长排行');
export const NorthFishChallgeRankView = ranking('试炼排行');
