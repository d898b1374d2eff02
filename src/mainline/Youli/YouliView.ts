/*
 * Runs the board of six jobs, with its points, its price for new jobs and the switch for automatic
 * sending. On opening it draws the jobs the store already has and asks the server for fresh ones;
 * answers come back as messages that redraw the cards, points or price. A tick each second moves
 * the cards' clocks and cuts surplus points when their time is over. The tick and the cool-down
 * are both ended on closing.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { EverySecond } from '@/core/time/EverySecond';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ServerTime } from '@/core/time/ServerTime';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { idleModel } from '../ZhuxianGuaji/privilege';
import { beginJobs, isAutomatic, levelOfAutomatic, loadQualities, setAutomatic } from './automaticJobs';
import { mostPoints } from './mostPoints';
import { TourConst } from './TourConst';
import { Accepted } from './times';
import type { TourStruct } from './Youli.messages';
import type * as Youli from './Youli.pkg';
import { YouliCtrl } from './YouliCtrl';

const REFRESH_SECONDS = 1;

/** The board of jobs for which pets are sent out. */
@OrvaneViewReg(UIConstEnum.youli)
export class YouliView extends component<typeof Youli.YouliView>('Youli', 'YouliView') {
  /** The qualities of what the board offers. */
  pzArr: number[] = [];
  /** Whether the board may be changed: not twice within a second. */
  isCd = true;
  readonly #everySecond = new EverySecond(() => this.#passSecond());
  /**
   * Kept so that close can cancel it; otherwise the callback would still run after the board is
   * gone.
   */
  #coolDown: ScheduleEntry | undefined;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'youliBg');
    this.closeBtn.onClick(() => ViewMgr.close(UIConstEnum.youli));
    this.checkBtn.onClick(() => ViewMgr.open(UIConstEnum.youli_check));
    this.addBtn.onClick(explainPoints);
    this.refreshBtn1.onClick(this.#askForBoard, this);
    this.autoBtn.onClick(this.#switchAutomatic, this);
    for (const button of [this.luxuryBtn, this.highBtn])
      button.onClick(() => ViewMgr.open(UIConstEnum.teQuan));
  }

  open(): void {
    this.refresh();
    // beginJobs reads the qualities from the store and not from local storage, so they have to be
    // put there.
    YouliCtrl.gInst().checkArrAuto = loadQualities();
    this.timeGro.visible = false;
    // Closing cancels the callback that would set this again, so a board closed within that second
    // would stay locked without this line.
    this.isCd = true;
    this.#everySecond.start();
    this.autoBtn.selected = isAutomatic();
    this.spineComp.setModel({ id: idleModel() });
    this.gro1.visible = !CommonUtils.isIosHide();
  }

  refresh(): void {
    const store = YouliCtrl.gInst();
    if (store.infoList.length) this.updateView(store.infoList);
    store.CS_30609();
  }

  close(): void {
    this.#everySecond.stop();
    SchedulerManager.gInst().unschedule(this.#coolDown);
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.youli, this.updateView, this);
    control.register(on, MsgType.youli_tourNum_update, this.#showPoints, this);
    control.register(on, MsgType.youli_auto, this.#beginJobs, this);
    control.register(on, MsgType.msg_bag_item_update, this.#showPrice, this);
    ReddotMgr.registerEvent(on, ReddotEnum.maoxian_youli_refresh, this.refreshBtn1.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.maoxian_youli_check, this.checkBtn.redImg);
  }

  /** Places that aren't told keep what they show. */
  updateView(jobs: readonly TourStruct[]): void {
    for (const job of jobs) {
      const row = Config.yljc_221[job.id];
      if (row) this.#cards[job.index]?.setData(job, row);
    }
    // Taken from the whole store and not from the argument, which may hold a single changed job
    // while the other places still count.
    const offered = YouliCtrl.gInst().infoList.filter(({ acceptTime }) => acceptTime === Accepted.Never);
    this.pzArr = offered.map(({ id }) => Config.yljc_221[id]?.pz ?? 0);
    this.#showPoints();
    this.#showPrice();
  }

  /**
   * The position in this array is the job's index, from 0 to 5; updateView skips a job with
   * another index.
   */
  get #cards() {
    return [this.item0, this.item1, this.item2, this.item3, this.item4, this.item5];
  }

  #showPoints(): void {
    const { tourNum } = YouliCtrl.gInst();
    // #passSecond uses this maximum as its cap, so the cap is as fresh as the last call of this
    // method.
    this.bar.max = mostPoints();
    this.bar.value = tourNum;
    this.rateLb.text = `${tourNum}/${this.bar.max}`;
  }

  #showPrice(): void {
    const { freeNum } = YouliCtrl.gInst();
    this.timesLv.visible = freeNum > 0;
    this.timesLv.text = `剩余免费次数：${freeNum}`;
    const [icon, title] = priceOfBoard(freeNum);
    this.refreshBtn1.setData(icon);
    this.refreshBtn1.title = title;
  }

  #passSecond(): void {
    for (const card of this.#cards) card.updateTime();
    const store = YouliCtrl.gInst();
    const left = store.overflowTime - ServerTime.gInst().serverTime;
    this.timeGro.visible = left > 0;
    this.timeLb.text = DateUtil.formatUsedTime(left);
    // With a maximum of 200 and 260 points, the first tick after the time is over sets 200 and
    // notifies, which redraws the points. The next tick finds 200 <= 200 and returns, so the
    // message goes out once.
    if (left > 0 || store.tourNum <= this.bar.max) return;
    store.tourNum = this.bar.max;
    GameWorld.control.notify(MsgType.youli_tourNum_update);
  }

  #askForBoard(): void {
    if (!this.isCd) {
      ViewMgr.gInst().showTips('请勿频繁点击');
      return;
    }
    // Locked before the question is asked, so declining it uses up the second as well.
    this.isCd = false;
    this.#coolDown = SchedulerManager.gInst().scheduleOnce(REFRESH_SECONDS, () => {
      this.isCd = true;
    });
    const isRare = this.pzArr.some((quality) => quality >= CommonUtils.getConstNum(TourConst.Rare));
    if (!isRare) changeBoard();
    else {
      const text = '当前有较高稀有度任务，是否确定进行刷新？';
      CommonUtils.openComAlert({ text, onOK: Handler.create(null, changeBoard) });
    }
  }

  #switchAutomatic(): void {
    const needed = levelOfAutomatic();
    // Without role info the level counts as 0. The checkbox is put back by hand, and nothing is
    // stored.
    if ((RoleCtrl.gInst().getRoleInfo()?.vipLevel ?? 0) < needed) {
      this.autoBtn.selected = false;
      ViewMgr.gInst().showTips(`至尊${needed}级可自动游历`);
      return;
    }
    setAutomatic(this.autoBtn.selected);
    if (this.autoBtn.selected) ViewMgr.open(UIConstEnum.youli_auto);
  }

  #beginJobs(board: readonly TourStruct[]): void {
    // The checkbox decides here, not the stored value; open sets it from storage.
    if (this.autoBtn.selected) beginJobs(board);
  }
}

function explainPoints(): void {
  // The first number of this entry is the item to explain; the third is what a job costs in the
  // detail dialog.
  const [points = 0] = CommonUtils.getConstCfg(TourConst.Points)?.other[0] ?? [];
  CommonUtils.showTips(ItemVo.create(points));
}

const hasPermit = () => CommonUtils.getItemCount(CommonUtils.getConstNum(TourConst.Permit)) > 0;

/** What another board takes: a permit before jade. */
function priceOfBoard(freeNum: number): [icon: number | string, title: string] {
  // With 2 free turns and 3 permits the button says free; at 0 free turns it asks for 1 permit,
  // and with no permits for jade.
  if (freeNum > 0) return ['', '免费刷新'];
  if (hasPermit()) return [CommonUtils.getConstNum(TourConst.Permit), '1刷新'];
  return [JADE, `${CommonUtils.getConstNum(TourConst.Price)}刷新`];
}

function changeBoard(): void {
  const store = YouliCtrl.gInst();
  // Sends 1 when a permit pays and 0 for a free turn or jade. The order must agree with
  // priceOfBoard, or the button would show another price than the one asked for.
  store.CS_30601(Number(!store.freeNum && hasPermit()));
}
