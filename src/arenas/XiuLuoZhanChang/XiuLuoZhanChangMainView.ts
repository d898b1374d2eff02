/*
 * Shows the player's place, tickets and opponents, and the time left until the evening and the
 * season are settled. Messages go out through the controller, and what comes back is read from the
 * shared state object, so drawing never waits for an answer: it shows what is known now and is
 * repeated by the update events. Opening starts the turning halo and asks for fresh state. Closing
 * has to stop the halo, the season countdown and the refresh button's rest, as each of them would
 * otherwise run on.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ServerTime } from '@/core/time/ServerTime';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { buyTickets } from './buyTickets';
import { Constant } from './constants';
import { mayEnter } from './mayEnter';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangCtrl } from './XiuLuoZhanChangCtrl';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/** Its bar fills while it rests. */
export type RefreshButton = UIButton & { readonly bar_shuaxin: UIBar };

const RULES = 3101;
const REST = 212309;
/** A full visit takes so many tickets. */
const TICKETS_A_VISIT = 5;
/**
 * The bar of the refresh button goes from 0 to 60 in steps of 2, so it is full after 30 ticks.
 */
const TICK = 0.1;
const FILLED_A_TICK = 2;
const OVER = '已结算';

const ctrl = () => XiuLuoZhanChangCtrl.gInst();

/** The rank-swap arena: whoever beats somebody better gets his place. */
@OrvaneViewReg(UIConstEnum.xiuLuoZhanchang_Main)
export class XiuLuoZhanChangMainView extends component<typeof XiuLuoZhanChang.XiuLuoZhanChangMainView>(
  'XiuLuoZhanChang',
  'XiuLuoZhanChangMainView',
) {
  static readonly checkOpen = mayEnter;

  readonly #season = new Countdown((seconds) => this.#showTimes(seconds));
  #rest: ScheduleEntry | undefined;

  override onConstruct(): void {
    const { rewardBtn, recordBtn, shopBtn, teamBtn } = this.functions;
    rewardBtn.onClick(() => ViewMgr.open(UIConstEnum.xiuLuoZhanchang_reward, 0));
    recordBtn.onClick(() => {
      // Asked before the view opens, because that view only draws what is already held when it is
      // opened. The 0 stands for attacks, the tab it opens on.
      ctrl().CG31745(0);
      ViewMgr.open(UIConstEnum.xiuLuoZhanchang_recrod, 0);
    });
    shopBtn.onClick(() => ViewMgr.open(UIConstEnum.shop_xiuluozhanchang));
    teamBtn.onClick(arrangeTeam);
    this.page.btn_box.onClick(() => ViewMgr.open(UIConstEnum.xiuLuoZhanchang_changjiu));
    this.btn_rank.onClick(() => {
      // Asks for the first page of the ladder, which the rank view then draws from the shared
      // state.
      ctrl().CG31747(1);
      ViewMgr.open(UIConstEnum.xiuLuoZhanchang_rank, 0);
    });
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    this.btn_add.onClick(buyTickets);
    this.btn_jump.onClick(this.#switchSkipping, this);
    this.btn_shuaxin.onClick(this.#findOthers, this);
  }

  open(): void {
    this.page.t0.playForever();
    // Closing may have cut a rest short with the bar half full, so each opening starts from a full
    // one.
    this.btn_shuaxin.bar_shuaxin.value = this.btn_shuaxin.bar_shuaxin.max;
    this.refresh();
  }

  refresh(): void {
    ctrl().CG31757();
    // 0 asks for the state as it stands, while the refresh button sends 1 to get other opponents.
    ctrl().CG31741(0);
    this.#draw();
    this.#drawSkipping();
  }

  close(): void {
    this.page.t0.stop();
    this.#season.stop();
    this.#endRest();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.XiuLuoZhanchang_update, this.#draw, this);
    control.register(on, MsgType.XiuLuoZhanchang_jump_update, this.#drawSkipping, this);
    // Tickets are goods in the bag, so their number changes with the bag and not only with the
    // arena's own messages.
    control.register(on, MsgType.msg_bag_item_update, this.#draw, this);
    const { XiuLuoZhanchang_chengJiuRewardRed, XiuLuoZhanchang_fangshouzhanbaoRed } = ReddotEnum;
    ReddotMgr.registerEvent(on, XiuLuoZhanchang_chengJiuRewardRed, this.page.btn_box.img_red);
    ReddotMgr.registerEvent(on, XiuLuoZhanchang_fangshouzhanbaoRed, this.functions.recordBtn.redImg);
  }

  #draw(): void {
    const vo = XiuLuoZhanChangVo.gInst();
    this.page.draw();
    this.page.btn_box.draw();
    this.#drawTickets();
    this.txt_myrank.text = vo.getMyRank() || '未上榜';
    // Also true before the season's end is known. Both times then read as settled until the
    // message with the end arrives and this is drawn again.
    if (vo.saijiisEndJieSuan()) {
      this.#season.stop();
      this.#showTimes(0);
    } else this.#season.startUntil(vo.getSaijiEndTime());
  }

  /** Every evening the places are paid, as long as the season lasts. */
  #showTimes(left: number): void {
    const now = ServerTime.gInst().serverTime;
    // With no time left in the season the evening counts as over too, whatever the hour. Otherwise
    // the state object works in milliseconds and this view in seconds: at 20:30 it gives 1800, and
    // from 21:00 on 0, so the day reads as settled while the season still counts down.
    const evening = left && XiuLuoZhanChangVo.gInst().calcTodayOpenRemainTime(now * 1000) / 1000;
    const [day, season] = [evening, left].map((time) => (time > 0 ? DateUtil.formatUsedTime2(time) : OVER));
    this.txt_jinreTime.text = day;
    this.txt_saijiTime.text = season;
  }

  #drawTickets(): void {
    const [ticket] = CommonUtils.getConstItems(Constant.Ticket);
    if (!ticket) return;
    // The table holds the price of one fight, and the cost is shown for a visit of five: a price
    // of 1 is shown as 5.
    ticket.count *= TICKETS_A_VISIT;
    this.cost_0.setData(ticket);
    const held = XiuLuoZhanChangVo.gInst().getChallgeNum();
    // Without tickets the title stays as setData has left it. Otherwise it becomes held/needed,
    // with the held number in green.
    if (!held) return;
    const [heldText, needed] = [held, ticket.count].map((count) => StringUtil.convertNumber(count, 0));
    this.cost_0.title = `${HtmlUtil.font(heldText ?? '', ColorUtil.GREED1)}/${needed}`;
  }

  #drawSkipping(): void {
    this.btn_jump.selected = XiuLuoZhanChangVo.gInst().getJumpState() === 1;
  }

  #switchSkipping(): void {
    const needed = CommonUtils.getConstNum(Constant.FightsToSkip);
    if (XiuLuoZhanChangVo.gInst().getTotalChallgeNum() >= needed) {
      // The box's present state goes out as 1 or 0. The answer raises the jump event, which sets
      // the box from the state that is held.
      ctrl().CG31751(Number(this.btn_jump.selected));
      return;
    }
    // Too few fights so far, so the tick is taken back and nothing is sent.
    this.btn_jump.selected = false;
    ViewMgr.gInst().showTips(`挑战${needed}次后可跳过战斗`);
  }

  /** Then the button rests until its bar is full. */
  #findOthers(): void {
    // The entry doubles as the flag for resting: while it is set, a press only shows a tip and no
    // request goes out.
    if (this.#rest) {
      ViewMgr.gInst().showTips('刷新倒计时中...');
      return;
    }
    ctrl().CG31741(1);
    const bar = this.btn_shuaxin.bar_shuaxin;
    bar.value = 0;
    const fill = () => {
      bar.value += FILLED_A_TICK;
      // Ending the rest here both stops the ticking and lets the button work again.
      if (bar.value >= bar.max) this.#endRest();
    };
    this.#rest = SchedulerManager.gInst().schedule(fill, TICK, CommonUtils.getConstNum(REST) / TICK);
  }

  #endRest(): void {
    // Also called on closing, when there may be no rest and the entry is undefined.
    SchedulerManager.gInst().unschedule(this.#rest);
    this.#rest = undefined;
  }
}

function arrangeTeam(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.xiuluozhanchang,
    deploymentStatus: BuzhenViewState.default,
  });
}
