import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { Clock } from '@/layer/time/Clock';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { askToSpeedUp } from './askToSpeedUp';
import { Accepted, secondsLeft } from './times';
import type { TourStruct } from './Youli.messages';
import type * as Youli from './Youli.pkg';
import { YouliCtrl } from './YouliCtrl';

const COOL_DOWN_MS = 1000;

/** Pets that are away, and what they bring. */
export class YouliCheckItem extends component<typeof Youli.YouliCheckItem>('Youli', 'YouliCheckItem') {
  isFinish = false;
  #job: TourStruct | undefined;
  #row: Row<'yljc_221'> | undefined;
  #pressedAt = Number.NEGATIVE_INFINITY;

  override onConstruct(): void {
    this.addSpeedBtn.onClick(this.#speedUp, this);
  }

  setData(job: TourStruct): void {
    this.#job = job;
    this.#row = Config.yljc_221[job.id];
    this.isFinish = false;
    if (!this.#row) {
      console.log('没有找到配置', job.id);
      return;
    }
    this.isFinish = !this.#secondsLeft;
    this.c1.selectedPage = this.isFinish ? 'finished' : 'running';
    this.nameLB.text = this.#row.name;
    this.list.show(job.generalList, (cell, { cfgId, star, skin }) => {
      cell.setData(YiShouVo.create(cfgId), star, skin);
    });
    this.#showTime();
    this.#showReward(job);
  }

  /** Every second: the server says whether pets are back. */
  updateTime(): void {
    if (this.isFinish) return;
    if (!this.#secondsLeft) YouliCtrl.gInst().CS_30609();
    this.#showTime();
  }

  get #secondsLeft(): number {
    if (!this.#job || !this.#row) return 0;
    return secondsLeft(this.#job, this.#row.ylsc, ServerTime.gInst().serverTime);
  }

  #showTime(): void {
    const left = DateUtil.formatUsedTime(this.#secondsLeft);
    this.timeLb.text = this.isFinish ? '已完成' : `剩余时间：${left}`;
  }

  #showReward({ key, acceptTime, reward }: TourStruct): void {
    const item = reward && CommonUtils.makeItemVo(reward.type, reward.configId, reward.num);
    const claim = Handler.create(null, () => YouliCtrl.gInst().CS_30607(key));
    const state = claimState(this.isFinish && acceptTime === Accepted.Done, this.isFinish);
    this.item.setData(item, state, false, claim);
  }

  #speedUp(): void {
    const { now } = Clock.gInst();
    if (!this.#job || now - this.#pressedAt < COOL_DOWN_MS) return;
    this.#pressedAt = now;
    askToSpeedUp(this.#job);
  }
}
