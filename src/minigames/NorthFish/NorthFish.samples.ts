/*
 * Puts the screens of the feeding into known states: `prepare` hands a made-up SC_23810 straight
 * to the controller, `id` names the screen, and `data` and `taps` add what the ranking needs.
 */
import { madeUpPlayer } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { NorthFishRankStrut, SC_23810, SC_23872 } from './NorthFish.messages';
import { NorthFishCtrl } from './NorthFishCtrl';

const { north_fish_main, north_fish, north_fish_gift, north_fish_rank, north_fish_stage_reward } =
  UIConstEnum;

/**
 * Growth falls as the place rises: index 0 has rank 1 with 31860, index 3 has rank 4 with 19230.
 */
export const rankList = [0, 1, 2, 3].map((index) =>
  NorthFishRankStrut.create({
    rank: index + 1,
    num: 31_860 - 4210 * index,
    player: madeUpPlayer(index, { zoneId: 1 }),
  }),
);

/** The creature has grown, in a period of its event. */
export function grow(stage: number, growth: number, qs = 1, isRanked = true): void {
  // The first of the ranking is also the leader beside the creature, so both screens agree; null
  // stands for nobody there.
  const growthRank = isRanked ? rankList[0] : null;
  const stageGetList = [1001, 1002, 1003, 1004, 1005];
  NorthFishCtrl.gInst().SC_23810(SC_23810.create({ qs, stage, growth, stageGetList, growthRank, allIn1: 1 }));
}

/**
 * The states are set inside functions, so loading this module doesn't touch the controller yet.
 */
export default {
  NorthFishMainView: { prepare: () => grow(2, 3600), id: north_fish_main },
  'NorthFishMainView.north': { prepare: () => grow(2, 3600, 2), id: north_fish_main, seconds: 6 },
  NorthFishFeedView: { prepare: () => grow(2, 3600), id: north_fish },
  'NorthFishFeedView.grown': { prepare: () => grow(4, 51_200, 1, false), id: north_fish },
  NorthFishFeedGiftView: { prepare: () => grow(2, 3600), id: north_fish_gift },
  NorthFishFeedRewardView: { prepare: () => grow(2, 3600), id: north_fish_stage_reward },
  NorthFishFeedRankView: {
    // The player has no place here, which −1 stands for.
    prepare: () => grow(2, 3600),
    id: north_fish_rank,
    data: SC_23872.create({ rankList, rank: -1 }),
  },
  'NorthFishFeedRankView.rewards': {
    // Place 7 lies beyond the four that are listed.
    prepare: () => grow(2, 3600),
    id: north_fish_rank,
    data: SC_23872.create({ rankList, rank: 7 }),
    taps: ['NorthFishFeedRankView.rewardBtn'],
  },
} satisfies Samples;
