/*
 * Runs the main panel of the tower: floors, costs, first builder, and the news both in a list and
 * in flight. `open` draws everything, then starts the flying news and, after a pause, the slow
 * scroll of the list; `close` stops both. In between, events redraw only what they concern, such
 * as the costs when the bag changes. Only a replaced state object leads to a full `refresh`, and a
 * build request goes out only after its cost check.
 */
import { panel } from '@/activities/container/panel';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import { Clock } from '@/layer/time/Clock';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { Config } from '@/tables/Config';
import { withRows } from '@/tables/withRows';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';
import { buildCost, PengLaiGeVo } from './PengLaiGeVo';

const RULES = 3901;
/**
 * These are keys for `getConstNum`, not the amounts themselves.
 */
const [NEWS_IN_LIST, NEWS_IN_SKY, NEWS_AT_FIRST] = [214_503, 214_504, 214_505];
const RANKS = 0;
const MANY = 10;
/** The list of news waits, and then moves by so much each time. */
const PAUSE = 0.5;
/**
 * Comes to about 31 units a second, 0.5 / 0.016.
 */
const STEP = { seconds: 0.016, by: 0.5 };

const store = () => PengLaiGeVo.gInst();

/** Everybody builds one tower: its highest floors, and what it costs to go on. */
@panel(UIConstEnum.PengLaiGe_Ta)
export class PengLaiGeTaView extends component<typeof PengLaiGe.PengLaiGeTaView>(
  'PengLaiGe',
  'PengLaiGeTaView',
) {
  /**
   * Holds the one-time pause first and the repeating timer after it, so a single `unschedule`
   * stops whichever is running.
   */
  #scroll: ScheduleEntry | undefined;
  /** The state that the tower was drawn by. */
  #record: object | undefined;

  override onConstruct(): void {
    CommonManager.setBg(this.baseBg, String(UIConstEnum.PengLaiGe_Ta));
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    this.btn_zhuli.onClick(() => ViewMgr.open(UIConstEnum.PengLaiGe_LiBao));
    this.btn_openRank.onClick(() => {
      // The ranking opens without waiting for this answer and redraws when it arrives.
      PengLaiGeCtrl.gInst().CG_31857(1);
      ViewMgr.open(UIConstEnum.PengLaiGe_Rank, RANKS);
    });
    this.btn_jianzao1.onClick(() => build(1));
    this.btn_jianzao10.onClick(() => build(MANY));
  }

  open(): void {
    this.refresh();
    this.#letNewsFly();
    // Without this, opening twice with no `close` between would lose the older entry, and its
    // timer could no longer be stopped.
    SchedulerManager.gInst().unschedule(this.#scroll);
    this.#scroll = SchedulerManager.gInst().scheduleOnce(PAUSE, () => this.#scrollNews());
  }

  /** News that flies already goes on. */
  refresh(): void {
    // Kept by reference: answers to single builds write into this same object, so `#update` still
    // finds it equal.
    this.#record = store().jianzhaoInfo;
    // The answer ends in `#drawFirst` through the rank event; until then the call below shows what
    // the store already has.
    PengLaiGeCtrl.gInst().CG_31857(1);
    this.tower.draw();
    this.#draw();
    this.#drawCosts();
    this.#drawFirst();
  }

  close(): void {
    SchedulerManager.gInst().unschedule(this.#scroll);
    this.com_danmu.closeDanMu();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.update_role_attribute, this.#drawCosts, this);
    control.register(on, MsgType.msg_bag_item_update, this.#drawCosts, this);
    // The context is the tower here and not the view, since `grow` works on the tower's own
    // fields.
    control.register(on, MsgType.penglaigeJianzaoEnd_update, this.tower.grow, this.tower);
    control.register(on, MsgType.penglaigeJianzao_update, this.#update, this);
    control.register(on, MsgType.penglaigeRank_update, this.#drawFirst, this);
    control.register(on, MsgType.penglaigeJianzaoXiaoxi_update, this.#receiveNews, this);
    ReddotMgr.registerEvent(on, ReddotEnum.penglaige_zhulilibao_red, this.btn_zhuli.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.penglaige_jianzaoTenCost_red, this.btn_jianzao10.redImg);
  }

  /** All told anew may be of another tower, while a build only changes this one. */
  #update(): void {
    if (store().jianzhaoInfo === this.#record) this.#draw();
    else this.refresh();
  }

  #draw(): void {
    // If no activity is found, the time shown last stays as it is.
    const activity = CustomActCtrl.gInst().getActVoByUid(store().jianzhaoInfo.actId ?? 0);
    if (activity) this.txt_acttime.title = `剩余时间：${DateUtil.formatUsedTime2(activity.surTime)}`;
    this.txt_jianzhaocishu.text = store().jianzhaoInfo.godLeftTime ?? 0;
    this.#drawNews();
  }

  #drawCosts(): void {
    // Only the first item of a cost is shown; with an empty cost the old display stays.
    const [once] = buildCost(1);
    const [many] = buildCost(MANY);
    if (once) this.cost_1.setData(once);
    if (many) this.cost_10.setData(many);
  }

  #drawFirst(): void {
    this.com_rank.setData(store().getRankInfoByid(1));
  }

  #drawNews(): void {
    // The newest are at the end: with a limit of 20 and 50 messages, those at index 30 to 49 are
    // taken, and a shorter list is taken whole.
    const latest = store().msgList.slice(-CommonUtils.getConstNum(NEWS_IN_LIST));
    const news = withRows(latest, Config.guangbo_207, ({ brocastId }) => brocastId);
    this.list_xiaoxi.show(news, (row, [one]) => row.setData(one));
    this.list_xiaoxi.scrollTo(news.length - 1);
  }

  #scrollNews(): void {
    // Takes the place of the spent one-time entry, so that `close` reaches this timer.
    this.#scroll = SchedulerManager.gInst().schedule(() => {
      this.list_xiaoxi.scroll.position += STEP.by;
    }, STEP.seconds);
  }

  /** The oldest first. */
  #letNewsFly(): void {
    const { now } = Clock.gInst();
    // The same broadcast can be in the list twice, so index and time make the id unique: 12 at
    // index 3 and time 1000 becomes 12_3_1000.
    const news = store().msgList.map((one, index) => ({ ...one, id: `${one.brocastId}_${index}_${now}` }));
    this.com_danmu.openDanMu();
    // `true` drops the news still waiting from the last opening, which `closeDanMu` keeps.
    this.com_danmu.setData(news, true, {
      initMsgCount: CommonUtils.getConstNum(NEWS_AT_FIRST),
      maxShowCount: CommonUtils.getConstNum(NEWS_IN_SKY),
    });
  }

  #receiveNews(): void {
    const news = store().msgList.at(-1);
    // Joins the end of the queue without a reset. The time lets the same broadcast fly again
    // later; two with equal `brocastId` and `now` share an id, and the second is left out while
    // the first waits or flies.
    if (news) this.com_danmu.setData([{ ...news, id: `${news.brocastId}_${Clock.gInst().now}` }]);
    this.#drawNews();
  }
}

/**
 * Checks the whole cost, while the panel shows only its first item. If the check fails, nothing is
 * sent.
 */
function build(times: number): void {
  if (CommonUtils.checkCost(buildCost(times), true)) PengLaiGeCtrl.gInst().CG_31853(times);
}
