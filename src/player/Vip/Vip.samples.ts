/*
 * Lists sample openings of three views; VipLevelUpView needs data because its open reads both
 * levels.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  ChildVip: { id: UIConstEnum.vip },
  VipReward: { id: UIConstEnum.vip_reward },
  VipLevelUpView: { id: UIConstEnum.vip_up, data: { lastlv: 4, curLv: 5 } },
} satisfies Samples;
