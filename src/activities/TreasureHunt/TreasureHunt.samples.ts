/*
 * Sets the controller to a made-up climb, so that every screen of the event can be drawn without a
 * server. Variants of the same screen differ in the arguments of climb, in the data that they open
 * with, or in a tap.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_23200 } from './TreasureHunt.messages';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';

const { treasure_hunt, treasure_task, treasure_rechage, treasure_zl, treasure_gift, treasure_rank } =
  UIConstEnum;

/**
 * Called bare it stands on floor 8 with the way up not found; climb(1, 30) is the top floor,
 * cleared.
 */
function climb(next = 0, cs = 8): void {
  // Each key is a floor reward and each value a grand reward. Both 11 and 12 lie in pool 1, which
  // the first two floor rewards draw on.
  const zxCfgList = [
    { key: 1, value: 11 },
    { key: 2, value: 12 },
  ];
  TreasureHuntCtrl.gInst().SC_23200(
    SC_23200.create({
      qs: 1,
      actId: treasure_hunt,
      cs,
      next,
      posList: [2, 5, 14, 16],
      zxCfgList,
      charge: 68,
      lcRewardList: [1],
      token: { buy: 0, freeList: [1], buyList: [] },
    }),
  );
}

export default {
  TreasureHuntView: { prepare: climb, id: treasure_hunt },
  'TreasureHuntView.cleared': { prepare: () => climb(1), id: treasure_hunt },
  'TreasureHuntView.top': { prepare: () => climb(1, 30), id: treasure_hunt },
  TreasureHuntTaskView: { prepare: climb, id: treasure_task },
  TreasureHuntRechargeView: { prepare: climb, id: treasure_rechage },
  TreasureHuntZlView: { prepare: climb, id: treasure_zl },
  TreasureHuntGiftView: { prepare: climb, id: treasure_gift },
  'TreasureHuntGiftView.floors': { prepare: climb, id: treasure_gift, data: 1 },
  TreasureHuntRankView: { prepare: climb, id: treasure_rank },
  'TreasureHuntRankView.rewards': {
    prepare: climb,
    id: treasure_rank,
    taps: ['TreasureHuntRankView.rewardTab'],
  },
} satisfies Samples;
