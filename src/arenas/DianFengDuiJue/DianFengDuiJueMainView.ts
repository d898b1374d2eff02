/*
 * Draws the duel's hall from the shared Vo and sends the player on to its other screens. Opening
 * asks for fresh state but draws at once from what is already held; the messages that follow
 * redraw only the part they touch. The tier, the boxes and the entry cost each have their own
 * drawing method for this, and the full draw calls them in turn. Matching is paid with a free try
 * or a ticket, and without either the player is led to buy tickets.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { alongMilestones } from '@/ui/widgets/items/alongMilestones';
import { buyTickets } from './buyTickets';
import { Constant } from './constants';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';
import { showTier } from './showTier';

const RULES = 3501;
/** Where the boxes stand on the bar. */
const SEGMENTS = { starts: [0, 2, 4], ends: [2, 4, 6] };

/**
 * Looked up on every call, so nothing is created while the module loads.
 */
const vo = () => DianFengDuiJueVo.gInst();
const ctrl = () => DianFengDuiJueCtrl.gInst();

/** The hall of the peak duel: the player's tier, the leaders, and the way into a match. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_Main)
export class DianFengDuiJueMainView extends component<typeof DianFengDuiJue.DianFengDuiJueMainView>(
  'DianFengDuiJue',
  'DianFengDuiJueMainView',
) {
  readonly #season = new Countdown((seconds) => {
    // At zero seconds the label turns to settled.
    this.timeLb.title = seconds ? `赛季剩余 ${DateUtil.formatUsedTime2(seconds)}` : '已结算';
  });

  override onConstruct(): void {
    const { rankBtn, recordBtn, shopBtn } = this.functions;
    rankBtn.onClick(() => {
      // Page 1 is asked for before the window opens, which then redraws when the places arrive.
      ctrl().CG31763(1);
      ViewMgr.open(UIConstEnum.DianFengDuiJue_Rank, 0);
    });
    recordBtn.onClick(() => {
      ctrl().CG31775();
      ViewMgr.open(UIConstEnum.DianFengDuiJue_Recrod);
    });
    shopBtn.onClick(() => ViewMgr.open(UIConstEnum.shop_dianfengduijue));
    this.btn_dwReward.onClick(() => ViewMgr.open(UIConstEnum.DianFengDuiJue_DwRward));
    this.btn_zhanling.onClick(openPass);
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    this.btn_add.onClick(buyTickets);
    this.btn_buzhen.onClick(arrangeTeams);
    this.btn_pipei.onClick(findOpponent);
  }

  open(): void {
    CommonManager.setBg(this.bg, 'dianfengduijueBg');
    ctrl().CG31781();
    // Does not wait for the answer; SC_31760 raises the update event, which draws again.
    this.#draw();
  }

  close(): void {
    this.#season.stop();
  }

  /**
   * Called with true and false alike, so whatever is added here is also removed, provided the same
   * method and owner are passed both times.
   */
  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.DianFengDuiJue_update, this.#draw, this);
    control.register(on, MsgType.DianFengDuiJue_meireLingquUpdate, this.#drawBoxes, this);
    control.register(on, MsgType.DianFengDuiJue_PiPeiUpdate, this.#drawEntry, this);
    // Tickets are bag items, so any change in the bag may alter the cost shown.
    control.register(on, MsgType.msg_bag_item_update, this.#drawEntry, this);
    control.register(on, MsgType.DianFengDuiJue_DuanWei_update, this.#drawTier, this);
    const { DianFengDuiJue_MFtiaozhan_Red, DianFengDuiJue_Buzhen_Red } = ReddotEnum;
    const { DianFengDuiJue_DuanWei_Red, DianFengDuiJue_ZhanLing_Red } = ReddotEnum;
    ReddotMgr.registerEvent(on, DianFengDuiJue_MFtiaozhan_Red, this.btn_pipei.redImg);
    ReddotMgr.registerEvent(on, DianFengDuiJue_Buzhen_Red, this.btn_buzhen.redImg);
    ReddotMgr.registerEvent(on, DianFengDuiJue_DuanWei_Red, this.btn_dwReward.redImg);
    ReddotMgr.registerEvent(on, DianFengDuiJue_ZhanLing_Red, this.btn_zhanling.redImg);
  }

  #draw(): void {
    const leaders = vo().getTopRankInfo();
    [this.com_rank0, this.com_rank1, this.com_rank2].forEach((card, index) => {
      // Matched by rank, not by position in the list, so a gap stays a gap: with only ranks 1 and
      // 3 present, the second card gets undefined.
      const leader = leaders.find(({ rank }) => rank === index + 1);
      card.setData(index + 1, leader);
    });
    this.#drawSeason();
    this.#drawTier();
    this.#drawBoxes();
  }

  #drawSeason(): void {
    // This runs on every full draw, so the former countdown must end first; otherwise it could
    // write over the not-yet-open label.
    this.#season.stop();
    if (ServerTime.gInst().serverTime < vo().getSaijiStartTime()) this.timeLb.title = '赛季未开启';
    else this.#season.startUntil(vo().getSaijiEndTime());
  }

  #drawTier(): void {
    showTier(vo().getMyScore(), this.tier, this.img_dw);
    // The entry also shows the player's rank, which may change along with the score.
    this.#drawEntry();
  }

  #drawBoxes(): void {
    const boxes = Object.values(Config.dfmrjl_257);
    const goals = boxes.map(({ win }) => win);
    const count = vo().getJoinCount();
    this.txt_count.text = count;
    // The count is capped at the last goal, so with goals 1, 3 and 5 a count of 9 is drawn as 5.
    // An empty table gives a cap of 0.
    this.bar.value = alongMilestones(Math.min(count, goals.at(-1) ?? 0), goals, SEGMENTS);
    [this.btn_box0, this.btn_box1, this.btn_box2].forEach((button, index) => {
      const box = boxes[index];
      // With fewer than three table rows the remaining buttons keep what they had.
      if (box) button.setData(box);
    });
  }

  /** What the next match takes. */
  #drawEntry(): void {
    // Rank 0 means not on the ladder.
    this.txt_rank.text = `我的排名：${vo().getMyRank() || '未上榜'}`;
    const [ticket] = CommonUtils.getConstItems(Constant.Ticket);
    if (ticket) {
      const held = CommonUtils.getItemCount(Number(ticket.id));
      this.cost_0.setData(ticket);
      // The title shows the amount held, not the price: green when there is some, a red 0 when
      // there is none.
      this.cost_0.title = held
        ? HtmlUtil.font(StringUtil.convertNumber(held, 0), ColorUtil.GREED1)
        : HtmlUtil.font(0, ColorUtil.RED1);
    }
    const free = vo().getFreeCount();
    // With 2 tries left the button reads 2 over the daily allowance; with 0 it is the plain match
    // label.
    this.btn_pipei.title = free ? `免费匹配(${free}/${CommonUtils.getConstNum(Constant.FreeADay)})` : '匹配';
  }
}

function arrangeTeams(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.dianFengDuiJue,
    deploymentStatus: BuzhenViewState.default,
    skipArray: false,
    multiPageName: 'DianFengDuiJueBuZhenView',
  });
}

function findOpponent(): void {
  if (refusedInBattle()) return;
  // Clears an earlier replay before the new match begins.
  vo().clearDFDJHuiFang();
  const [ticket] = CommonUtils.getConstItems(Constant.Ticket);
  const hasTicket = ticket && CommonUtils.getItemCount(Number(ticket.id)) > 0;
  // A free try is enough without a ticket. If no ticket is configured, hasTicket is undefined and
  // the buying window opens.
  if (vo().getFreeCount() > 0 || hasTicket) ctrl().CG31767();
  else buyTickets();
}

function openPass(): void {
  const now = ServerTime.gInst().serverTime;
  // An end time that is missing or 0 becomes the present moment, which is not later than itself,
  // so the pass still opens.
  const end = vo().getInfo().topOderData?.endTime || now;
  if (now > end) ViewMgr.gInst().showTips('战令已结束');
  else ViewMgr.open(UIConstEnum.DianFengDuiJue_ZhanLing);
}
