/*
 * Draws one difficulty of a trial line: recommended power, rewards and a sweep button. setData
 * stores the difficulty, then derives the stage page (cleared, next or locked) and the button's
 * look from it and from the day's counts, which are looked up in DailyTrialCtrl. A click on the
 * sweep button reads that page back to choose between a tip and a request, so clicks do nothing
 * until setData has run.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as DailyTrial from './DailyTrial.pkg';
import { DailyTrialCtrl } from './DailyTrialCtrl';

/** A difficulty, and how far the player has come on its line. */
export interface Difficulty {
  readonly cfg: Row<'MRSLjc_111'>;
  /** 1 when it is cleared. */
  readonly statue: number;
  /** How many difficulties the line has, and the highest cleared. */
  readonly maxLv: number;
  readonly curLv: number;
  readonly type: number;
}

/** Rewards become smaller the more there are. */
const SIZES = [0.9, 0.9, 0.8, 0.55];

export class DailyTrialItem extends component<typeof DailyTrial.DailyTrialItem>(
  'DailyTrial',
  'DailyTrialItem',
) {
  #data: Difficulty | undefined;

  override onConstruct(): void {
    CommonManager.setTrialUrl(this.bg, 'diban');
    this.saoBtn.onClick(this.#sweep, this);
    // The handler is bound before any difficulty is set, so it reads #data at the time of the
    // click.
    this.videoBtn.onClick(() => {
      if (this.#data) DailyTrialCtrl.gInst().CS_30409(this.#data.type, this.#data.cfg.pass);
    });
  }

  setData(data: Difficulty): void {
    this.#data = data;
    const { cfg, statue } = data;
    const power = RoleCtrl.gInst().getRoleInfo()?.totalStrendth ?? 0;
    this.role.setModel({ id: cfg.model });
    // The first two characters are the line's name and the rest is the number: 灵石3 would become
    // 灵石第3关.
    this.titleLb.text = `${cfg.name.slice(0, 2)}第${cfg.name.slice(2)}关`;
    this.zhanliLb.text = `推荐：${cfg.fc}`;
    this.zhanliLb.color = power >= cfg.fc ? ColorUtil.TEXT1 : ColorUtil.RED1;
    const rewards = CommonUtils.makeItemListArr(statue ? cfg.sd_award : cfg.award);
    // The count itself is the index, capped at 3: one reward gives 0.9, two give 0.8, three or
    // more give 0.55.
    const size = SIZES[Math.min(rewards.length, SIZES.length - 1)] ?? 1;
    this.list.setScale(size, size);
    this.list.show(rewards, (cell, item) => cell.setData(item, ClaimState.Idle, false, null, !statue));
    this.#updateStage(data);
  }

  /**
   * Depends on #data, so setData has to store it before it calls #updateStage. It is undefined
   * while the controller holds no such line; callers then count with zeros.
   */
  get #line() {
    return DailyTrialCtrl.gInst().trialMap.get(this.#data?.type ?? 0);
  }

  #updateStage({ cfg: { pass }, curLv, maxLv }: Difficulty): void {
    const { residueFreeNum = 0, residueBuyNum = 0, useBuyNum = 0 } = this.#line ?? {};
    const isCleared = pass <= curLv;
    if (isCleared) this.c1.selectedPage = 'cleared';
    else this.c1.selectedPage = pass === curLv + 1 ? 'next' : 'locked';
    // Near the top the list shows the last three difficulties, so several cleared ones can be in
    // view. With maxLv 24 and curLv 23 these are 22, 23 and 24, and 22 is greyed because 23 is the
    // highest cleared.
    const isSuperseded = curLv >= maxLv - 1 && pass !== curLv;
    const price = isCleared && !residueFreeNum && residueBuyNum ? priceOf(useBuyNum + 1) : undefined;
    this.saoBtn.greyed = !isCleared || !residueBuyNum || isSuperseded;
    this.saoBtn.setData(price === undefined ? '' : JADE);
    if (price !== undefined) this.saoBtn.title = `${price}扫荡`;
    else this.saoBtn.title = isCleared && !residueFreeNum ? '已扫荡' : '扫 荡';
  }

  /**
   * The refusal comes before the greyed check, so that a locked difficulty explains itself. A
   * superseded one has no refusal and simply does nothing.
   */
  #sweep(): void {
    const refusal = this.#refusal();
    if (refusal) ViewMgr.gInst().showTips(refusal);
    else if (this.#data && !this.saoBtn.greyed) this.#askToSweep(this.#data.type);
  }

  #refusal(): string | undefined {
    if (!this.#data) return undefined;
    const { kqdj } = this.#data.cfg;
    const level = RoleCtrl.gInst().getRoleInfo()?.level ?? 0;
    if (this.c1.selectedPage === 'locked') return '通关前置试炼后解锁挑战';
    if (this.c1.selectedPage === 'next') return kqdj > level ? `${kqdj}级开启挑战` : '通关试炼后可扫荡';
    return this.#line?.residueBuyNum ? undefined : '已经没有扫荡次数';
  }

  #askToSweep(type: number): void {
    const { residueFreeNum = 0, useBuyNum = 0 } = this.#line ?? {};
    const next = Config.mrgmxh_113[useBuyNum + 1];
    if (!next) {
      console.log('没有扫荡价格', useBuyNum + 1);
      return;
    }
    // A remaining free sweep skips the payment check. Otherwise the first cost entry has to be
    // affordable, the same entry whose amount the button shows.
    if (residueFreeNum || CommonUtils.canPay(next.cost.slice(0, 1), true)) {
      DailyTrialCtrl.gInst().CS_30405(type);
    }
  }
}

/** Of the n-th paid sweep of a day. */
function priceOf(purchase: number): number | undefined {
  return Config.mrgmxh_113[purchase]?.cost[0]?.[2];
}
