/*
 * Shows the tiers of the current season's pass, a summary of all its rewards, and one button that
 * sells the paid track or claims. Opening draws the screen and starts a countdown that closes it
 * when the season is over. Claims and purchases only send messages; the screen changes when
 * task_active_zl reports the new state.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { currentSeason, passTiers, tiersOf } from './dailyPass';
import type * as Task from './Task.pkg';
import { TaskCtrl } from './TaskCtrl';

const store = () => TaskCtrl.gInst();
/**
 * Purchases are listed by the season's qs, not its id. Before the list has arrived the pass counts
 * as not bought.
 */
const isPassBought = (season: number) => store().buyWarOrder?.includes(season) ?? false;

/** The season's rewards for daily activity: some for everybody, more for whoever buys them. */
@panel(UIConstEnum.task_zl)
export class TaskZlView extends component<typeof Task.TaskZlView>('Task', 'TaskZlView') {
  static readonly uiRes = ['ZhanLing'];

  readonly #left = new Countdown(
    (seconds) => {
      this.timeLb.text = `剩余时间：${DateUtil.formatUsedTime2(seconds)}`;
    },
    () => ViewMgr.close(UIConstEnum.task_zl),
  );

  override onConstruct(): void {
    this.getBtn.onClick(buyOrClaim);
  }

  open(): void {
    showScenery(this, UIConstEnum.task_zl);
    this.#draw();
    const season = currentSeason();
    // The season includes its day jsts, so the count runs to the day after: a season ending on day
    // 30 closes as day 31 begins.
    if (season) this.#left.start(DateUtil.getSecsToTargetOpenDay(season.jsts + 1));
  }

  close(): void {
    this.#left.stop();
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.task_active_zl, this.#draw, this);
  }

  #draw(): void {
    const season = currentSeason();
    if (!season) {
      console.log('没有配置数据');
      return;
    }
    const tiers = passTiers(season.qs, store());
    // The message names no tier, so a tap on any row claims everything that is ready.
    const claim = Handler.create(null, () => store().CS_20307(), [], true);
    this.itemList.show(tiers, (row, tier) => row.setData(tier, claim));
    const open = tiers.findIndex((tier) => tier.st_Free !== ClaimState.Taken);
    this.itemList.beginAt(open);
    // The summary adds up both tracks, bought or not, with equal items merged and the highest
    // quality first.
    const all = tiersOf(season.qs).flatMap(({ award, award2 }) => [...award, ...award2]);
    const total = CommonUtils.combinItemData(CommonUtils.makeItemListArr(all));
    total.sort((a, b) => (b.quality ?? 0) - (a.quality ?? 0));
    this.preItemList.show(total, (cell, item) => cell.setData(item));
    this.activeLb.text = `活跃度${store().historyActive ?? 0}`;
    this.#drawButton(season.qs, season.cz);
  }

  #drawButton(season: number, product: number): void {
    const isBought = isPassBought(season);
    this.lockImg.visible = !isBought;
    this.getBtn.title = isBought ? '一键领取' : `${CommonUtils.getPrice(product)}元解锁`;
    if (isBought) this.getBtn.clearEff();
    else this.getBtn.playEff();
  }
}

function buyOrClaim(): void {
  const season = currentSeason();
  if (!season) return;
  const { historyActive = 0, receiveActive, warOrderFirst = [] } = store();
  // A buyer's claim is sent if activity has grown since the last one, or if the paid track was
  // never claimed this season. The second test matters after a late purchase: with 250 of 250
  // claimed, the paid rewards would otherwise stay out of reach.
  if (!isPassBought(season.qs)) RoleCtrl.gInst().CS_135(season.cz);
  else if (receiveActive !== historyActive || !warOrderFirst.includes(season.qs)) store().CS_20307();
  else ViewMgr.gInst().showTips('没有可领取奖励');
}
