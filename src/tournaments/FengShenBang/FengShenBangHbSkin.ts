/*
 * Shows the current red packet with a countdown, lets the player join, and ends on what he has
 * drawn. The packet lives in the store, and refresh draws it on opening and on each
 * fengshenbang_red_packet event. A timer runs from open to close and calls #count, which moves
 * from the Join page to the Reward page or closes the window.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { EverySecond } from '@/core/time/EverySecond';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as FengShenBang from './FengShenBang.pkg';
import { FengShenBangCtrl } from './FengShenBangCtrl';

/**
 * The values go straight into state.selectedIndex, so their order must be that of the pages.
 */
export enum PacketPage {
  Join = 0,
  Reward,
}

/**
 * The key of the row in szjc_113 whose hb lists the possible rewards.
 */
const REWARDS = 1;

const store = () => FengShenBangCtrl.gInst();

/** The red packet of a round: everybody can join it until it is drawn. */
@OrvaneViewReg(UIConstEnum.fengshenbang_hongbao, LayerType.tipsLayer)
export class FengShenBangHbSkin extends component<typeof FengShenBang.FengShenBangHbSkin>(
  'FengShenBang',
  'FengShenBangHbSkin',
) {
  declare base: ViewFguiBase;

  readonly #everySecond = new EverySecond(() => this.#count());

  override onConstruct(): void {
    CommonManager.setFengShenBangUrl(this.bg, 'bg1');
    this.joinBtn.onClick(() => store().CS_31123());
    this.logBtn.onClick(() => ViewMgr.open(UIConstEnum.fengshenbang_hb_log));
  }

  open(page: PacketPage): void {
    this.state.selectedIndex = page;
    // Started even if there is no packet yet; #left is then below zero, and the first tick on the
    // Join page closes the window.
    this.#everySecond.start();
    this.refresh();
  }

  close(): void {
    // Without this the timer would go on ticking for a closed window.
    this.#everySecond.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_red_packet, this.refresh, this);
  }

  refresh(): void {
    const packet = store().redPacketData;
    if (!packet) return;
    const { baseInfo, joinNum, join, myReward } = packet;
    showHead(this.head, baseInfo);
    this.nameLb.text = `${baseInfo?.name}的红包`;
    this.joinLb.setVar('num', joinNum);
    // Only a join of 0 leaves the button enabled; it is judged again with each refresh.
    this.joinBtn.enabled = join === 0;
    const rewards = CommonUtils.makeItemListArr(rowIn(Config.szjc_113, REWARDS).hb);
    this.list.show(rewards, (cell, item) => cell.setData(item));
    // Filled whichever page is open, because #count merely turns the page and draws nothing on it.
    if (myReward?.reward) this.grid.setData(CommonUtils.makeItemListArr([myReward.reward])[0]);
    this.#showTime();
  }

  /**
   * What is left until endTime on the server's clock: an endTime of 1000 at server time 940 gives
   * 60. It goes below zero once the time has passed.
   */
  get #left(): number {
    return (store().redPacketData?.endTime ?? 0) - ServerTime.gInst().serverTime;
  }

  #showTime(): void {
    this.timeLb.text = DateUtil.formatUsedTime(this.#left, 'uu:ss后开奖');
  }

  /** Every second; at the end it shows what the player has drawn. */
  #count(): void {
    // The Reward page has no countdown and must not close by itself, so the ticks do nothing
    // there.
    if (this.state.selectedIndex === PacketPage.Reward) return;
    this.#showTime();
    if (this.#left > 0) return;
    // At the end a player with a reward sees it, and for anybody else the window closes.
    if (store().redPacketData?.myReward) this.state.selectedIndex = PacketPage.Reward;
    else this.base.closeView();
  }
}
