/*
 * Shows one job in the list of travellers: its pets, the time left and the reward. setData draws
 * the row and settles whether the job is finished; updateTime then moves the countdown and asks
 * the server once it reaches zero. The row does not declare itself finished, but waits until
 * setData comes with fresh news.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { Clock } from '@/layer/time/Clock';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { askToSpeedUp } from './askToSpeedUp';
import { leftOf } from './leftOf';
import { Accepted } from './times';
import type { TourStruct } from './Youli.messages';
import type * as Youli from './Youli.pkg';
import { YouliCtrl } from './YouliCtrl';

const COOL_DOWN_MS = 1000;

/** Pets that are away, and what they bring. */
export class YouliCheckItem extends component<typeof Youli.YouliCheckItem>('Youli', 'YouliCheckItem') {
  isFinish = false;
  #job: TourStruct | undefined;
  /**
   * Lets the first press through whatever the clock shows.
   */
  #pressedAt = Number.NEGATIVE_INFINITY;

  override onConstruct(): void {
    this.addSpeedBtn.onClick(this.#speedUp, this);
  }

  setData(job: TourStruct): void {
    const row = Config.yljc_221[job.id];
    // Without a table row no job is kept, so the countdown and the speed-up button do nothing.
    this.#job = row && job;
    this.isFinish = !leftOf(job);
    if (!row) {
      console.log('没有找到配置', job.id);
      return;
    }
    this.c1.selectedPage = this.isFinish ? 'finished' : 'running';
    this.nameLB.text = row.name;
    this.list.show(job.generalList, (cell, { cfgId, star, skin }) => {
      cell.setData(YiShouVo.create(cfgId), star, skin);
    });
    this.#showTime(job);
    this.#showReward(job);
  }

  /** Every second: the server says whether pets are back. */
  updateTime(): void {
    if (this.isFinish || !this.#job) return;
    // Asked again each second until an answer has the row drawn as finished.
    if (!leftOf(this.#job)) YouliCtrl.gInst().CS_30609();
    this.#showTime(this.#job);
  }

  #showTime(job: TourStruct): void {
    this.timeLb.text = this.isFinish ? '已完成' : `剩余时间：${DateUtil.formatUsedTime(leftOf(job))}`;
  }

  #showReward({ key, acceptTime, reward }: TourStruct): void {
    const item = reward && CommonUtils.makeItemVo(reward.type, reward.configId, reward.num);
    const claim = Handler.create(null, () => YouliCtrl.gInst().CS_30607(key));
    // A running job is neither ready nor taken, a finished one is ready, and a finished one marked
    // Done is taken.
    const state = claimState(this.isFinish && acceptTime === Accepted.Done, this.isFinish);
    this.item.setData(item, state, false, claim);
  }

  #speedUp(): void {
    const { now } = Clock.gInst();
    if (!this.#job || now - this.#pressedAt < COOL_DOWN_MS) return;
    // Set before the question is shown, so a quick second press within a second does not ask
    // twice.
    this.#pressedAt = now;
    askToSpeedUp(this.#job);
  }
}
