import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Reward from '../Reward.pkg';

const HALO = 204;
const DANCER = 3001;

/** The header of pop-ups that tell of a success. */
export class RewardComp extends component<typeof Reward.RewardComp>('Reward', 'RewardComp') {
  /** The kind chooses the title. */
  setData(kind: number): void {
    this.com_xuanzhuan.setUIEff(HALO, true);
    this.com_xuanzhuan.setPlayScale(0.5);
    this.spineComp.setModel({ id: DANCER, isLoop: true });
    CommonManager.setRewardTitleIcon(this.titleImg, kind);
  }
}
