/*
 * Shows the main screen that two draw events share. open sets actId, and the click handlers and
 * drawing methods read it to pick the event's texts, screens and state. refresh redraws everything
 * from the store, while narrower messages redraw just the count or the header. Two countdowns run
 * beside that, one to the next round and one for the unlimited draws, and close stops both.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { drawEvent } from './drawEvents';
import { offerChoice, requestDraw } from './requestDraw';
import type * as TianMing from './TianMingQianChou.pkg';
import { TianMingQianChouVo } from './TianMingQianChouVo';

const { TianMingQianChou, FuYunQianChou } = UIConstEnum;

/** What differs between the events. */
const EVENTS = {
  [TianMingQianChou]: {
    title: '天命千抽',
    portrait: 211201,
    rules: 2602,
    packScreen: UIConstEnum.TianMingQianChou_BuyTips,
    packDot: ReddotEnum.TianMingqianchou_chongzhi,
  },
  [FuYunQianChou]: {
    title: '福运千抽',
    portrait: 211202,
    rules: 2603,
    packScreen: UIConstEnum.FuYunQianChou_BuyTips,
    packDot: ReddotEnum.Fuyunqianchou_chongzhi,
  },
} as const;

const OVER_COLOR = '#FF2727';
const store = () => TianMingQianChouVo.gInst();

/** Draws in an event that the server announces. In one of them the draws are not counted. */
@OrvaneViewReg(TianMingQianChou, LayerType.tipsLayer)
@OrvaneViewReg(FuYunQianChou, LayerType.tipsLayer)
export class TianMingQianChouMainView extends component<typeof TianMing.TianMingQianChouMainView>(
  'TianMingQianChou',
  'TianMingQianChouMainView',
) {
  static readonly uiRes = ['FiveQianChou'];

  /**
   * registerEvent picks its red dot by this value, so it must be the same when the dot is
   * registered and when it is released.
   */
  actId: keyof typeof EVENTS = TianMingQianChou;
  /**
   * When this runs out, the next round is asked for and the screen closes.
   */
  readonly #untilReset = new Countdown(
    (seconds) => {
      this.txt_chongzhiTime.title = `重置倒计时：${DateUtil.formatUsedTime2(seconds)}`;
    },
    () => this.#beginAnew(),
  );
  /**
   * At 0 the row shows in colour that the time is over instead of a time.
   */
  readonly #unlimited = new Countdown((seconds) => {
    this.unlimitedRow.txt_wuxianchou.text =
      seconds > 0 ? DateUtil.formatUsedTime2(seconds) : StringUtil.formatColorString('已结束', OVER_COLOR);
  });

  /**
   * The handlers read actId at the click, not here, so they follow whichever event open has set.
   */
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'qianchouBg');
    this.help_btn.onClick(() => RuleView.showRule(EVENTS[this.actId].rules));
    // The task screen can be fixed to one event because refresh hides this button for the other.
    this.btn_tiaozhanmubiao.onClick(() => ViewMgr.open(UIConstEnum.FuYunQianChou_Task, this.actId));
    this.btn_chongzhi.onClick(() => ViewMgr.open(EVENTS[this.actId].packScreen, this.actId));
    this.btn_zhaohuan.onClick(() => requestDraw(drawEvent(this.actId)));
  }

  open({ sysId }: { readonly sysId: keyof typeof EVENTS }): void {
    this.actId = sysId;
    const { title, portrait } = EVENTS[sysId];
    this.baseBg.title = title;
    this.spineComp.setData({ id: CommonUtils.getConstNum(portrait) });
    this.btn_zhaohuan.playEff();
    // A result that still waits for a place is offered at once, before the player can ask for
    // another draw.
    offerChoice(drawEvent(sysId));
    this.refresh();
  }

  close(): void {
    this.#untilReset.stop();
    this.#unlimited.stop();
    this.spineComp.clearData();
  }

  /**
   * The same list serves both directions: on decides whether the listeners are added or removed,
   * so a new one belongs here once.
   */
  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.tianmingqianchou_Up, this.refresh, this);
    control.register(on, MsgType.tianmingqianchou_countUp, this.#drawCount, this);
    control.register(on, MsgType.open_day_change, this.#drawHeader, this);
    control.register(on, MsgType.delete_city_icon_list, this.#leaveWithIcon, this);
    ReddotMgr.registerEvent(on, EVENTS[this.actId].packDot, this.btn_chongzhi.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.Fuyunqianchou_renwulingqu, this.btn_tiaozhanmubiao.redImg);
  }

  get #isCounted(): boolean {
    return this.actId !== TianMingQianChou;
  }

  refresh(): void {
    // The event object is built anew for each refresh, since its latest result and tasks are read
    // when it is made.
    this.com_card.setData(drawEvent(this.actId));
    this.btn_tiaozhanmubiao.visible = this.#isCounted;
    this.#drawCount();
    this.#drawHeader();
    this.#drawReset();
  }

  #drawCount(): void {
    this.countRow.visible = this.#isCounted;
    this.countRow.txt_count.text = store().getCount(this.actId);
  }

  #drawHeader(): void {
    this.img_shuru0.visible = !this.#isCounted;
    this.img_shuru1.visible = this.#isCounted;
    // The unlimited row belongs to the event without a count, and shows only while that event has
    // a claim open and a reset left.
    this.unlimitedRow.visible = !this.#isCounted && store().showWuXianTime();
    if (this.unlimitedRow.visible) this.#unlimited.startUntil(store().chongzhiTime(this.actId));
    else this.#unlimited.stop();
  }

  /** Who has claimed waits for the next round in place of drawing. */
  #drawReset(): void {
    // Both parts are needed: with today's result claimed and 2 resets left the page is waiting,
    // but with 0 left it stays on drawing.
    const isWaiting = store().getCurDayIslingqu(this.actId) && store().chongzhiNum(this.actId) > 0;
    const resetTime = store().chongzhiTime(this.actId);
    this.c1.selectedPage = isWaiting ? 'waiting' : 'drawing';
    if (!isWaiting) this.#untilReset.stop();
    else if (resetTime > ServerTime.gInst().serverTime) this.#untilReset.startUntil(resetTime);
    else this.#beginAnew();
  }

  /**
   * Reached from the countdown's end and from a redraw after the reset time.
   */
  #beginAnew(): void {
    CustomActCtrl.gInst().CS_6603(store().getCfgId(this.actId));
    ViewMgr.close(this.actId);
  }

  /**
   * The message lists the icons that go, so the screen closes only if its own event is among them.
   */
  #leaveWithIcon(ids: readonly number[]): void {
    if (ids.includes(this.actId)) ViewMgr.close(this.actId);
  }
}
