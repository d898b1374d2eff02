import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Reward from '../Reward.pkg';

const HALO = 204;
const DANCER = 3001;
const LEVEL_UP = 3;
/** Of the dancer, above its feet. */
const MIDDLE = 100;

/** The header of pop-ups that tell of a success. */
export class RewardComp extends component<typeof Reward.RewardComp>('Reward', 'RewardComp') {
  readonly isNews = true;

  /** The kind chooses the title. */
  setData(kind: number): void {
    this.com_xuanzhuan.setUIEff(HALO, true);
    this.com_xuanzhuan.setPlayScale(0.5);
    this.spineComp.setModel({ id: DANCER, isLoop: true });
    this.#celebrate(kind === LEVEL_UP);
    CommonManager.setRewardTitleIcon(this.titleImg, kind);
  }

  /** Someone who rises stands in a column of light. */
  #celebrate(isRise: boolean): void {
    this.behindComp.clearSpineEff();
    if (isRise) this.behindComp.setUIEff('levelUp', false);
    this.beforeComp.setOffset(0, isRise ? 0 : -MIDDLE);
    this.beforeComp.setUIEff(isRise ? 'levelUp-before' : 'success', false);
  }
}
