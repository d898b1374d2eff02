/*
 * Sample screens of the ranks, each with the id that opens it, a number of seconds and, where
 * needed, data or taps; `data` 0 stands for the towers and 1 for the modes.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  RankView: { id: UIConstEnum.rank, seconds: 2 },
  'RankView.modes': { id: UIConstEnum.rank, data: 1, seconds: 2 },
  'RankView.towers': { id: UIConstEnum.rank, data: 0, seconds: 2 },
  RankDetailView: { id: UIConstEnum.rank_zhanli, seconds: 2 },
  'RankDetailView.camp': { id: UIConstEnum.rank_xuanYuan, seconds: 2 },
  'RankDetailView.stars': { id: UIConstEnum.rank_zhuolu, seconds: 2 },
  RankRewardView: {
    id: UIConstEnum.rank,
    taps: ['RankView.list[0].longItem.rewardBtn'],
    seconds: 2,
  },
} satisfies Samples;
