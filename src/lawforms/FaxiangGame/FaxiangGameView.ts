/*
 * Draws the main screen of the score game from the controller's state and sends the player's
 * choices back to it. It keeps no game data itself: each event in the list leads to a full refresh
 * of points, boxes and pass. The start button either asks for a round or opens the skip screen,
 * depending on a tick that is kept in local storage. The visibility and greying set while drawing
 * are read again by the click handlers, so drawing has to come before them.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LocalStorageUtils } from '@/core/storage/LocalStorageUtils';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { Constant } from './constants';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangGameCtrl } from './FaxiangGameCtrl';
import { nextPrize } from './nextPrize';
import { PieceKind } from './PieceKind';

const RULES = 3701;
const SKIP = LocalStorageUtils.faxiang_skip;
const { faxiang_game_task, faxiang_game_zl, faxiang_game_skip } = UIConstEnum;

/**
 * A change that is told under another event doesn't reach this screen until it is added here.
 */
const EVENTS = [
  MsgType.faxian_game_update,
  MsgType.faxian_game,
  MsgType.faxian_game_box,
  MsgType.faxian_game_dailyBuyState,
  MsgType.faxian_game_zl,
  MsgType.faxian_game_task,
];

const store = () => FaxiangGameCtrl.gInst();

/** The score game: today's points and boxes, and the way to everything else of it. */
export class FaxiangGameView extends component<typeof Faxiang.FaxiangGameView>('Faxiang', 'FaxiangGameView') {
  override onConstruct(): void {
    this.bait2.show(PieceKind.Double);
    this.startGameBtn.onClick(this.#start, this);
    // Stored as '1' or '0', which #drawPass compares with '1'; a player without a stored choice
    // therefore starts unticked.
    this.skipBtn.on(UIEvent.CHANGED, () => {
      LocalStorageUtils.gInst().setItem(SKIP, this.skipBtn.selected ? '1' : '0');
    });
    this.chongzhiBtn.onClick(this.#offerReset, this);
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.taskBtn.onClick(() => ViewMgr.open(faxiang_game_task));
    this.zlBtn.onClick(() => ViewMgr.open(faxiang_game_zl));
  }

  open(): void {
    this.spineComp.setLiHui({ id: CommonUtils.getConstNum(Constant.Catcher), scaleX: -1 });
    this.refresh();
  }

  refresh(): void {
    this.#drawPoints();
    this.#drawBoxes();
    this.#drawPass();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    // The same list serves for adding and removing, so no handler is left behind when on is false.
    for (const event of EVENTS) GameWorld.control.register(on, event, this.refresh, this);
    ReddotMgr.registerEvent(on, ReddotEnum.faxiang_game_dayChallenge, this.startGameBtn.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.faxiang_game_task, this.taskBtn.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.faxiang_game_zl, this.zlBtn.redImg);
  }

  #drawPoints(): void {
    const { dailyPoint, hisPoint } = store().state;
    // Zero missing means that no further box is ahead, which switches the text below.
    const { missing } = nextPrize(dailyPoint);
    this.dayScoreLb.text = dailyPoint;
    this.curScoreLb.text = dailyPoint;
    this.maxScoreLb.text = hisPoint;
    this.nextLb.text = missing ? `再获得${missing}积分可开启下一个宝箱` : '今日宝箱已全部达成';
  }

  #drawBoxes(): void {
    const { dailyPoint, boxId, dailyBuyState } = store().state;
    const rows = Object.values(Config.sljf_618);
    const boxes = [this.box1, this.box2, this.box3, this.box4, this.box5];
    for (const [index, row] of rows.entries()) {
      // Claimed and reached are passed separately: with 120 points, a box at 100 is reached, and
      // its key in boxId decides whether it still waits.
      const state = claimState(boxId.includes(row.key), dailyPoint >= row.fs);
      // Rows beyond the fifth have no box to draw, hence the optional access, though they still
      // count for the bar and the reset button.
      boxes[index]?.setData(row.fs, state);
      // The handler keeps the state of this drawing, so it has to be set anew with each refresh. A
      // ready box claims, and any other shows its contents.
      boxes[index]?.onClick(() => (state === ClaimState.Ready ? store().CS_10481() : preview(row)));
    }
    // Takes the last row as the highest, so the table has to be in ascending order of fs. Without
    // rows the maximum is 0.
    this.bar.max = rows.at(-1)?.fs ?? 0;
    this.bar.value = dailyPoint;
    this.chongzhiBtn.greyed = dailyBuyState === 1;
    // A reset empties boxId, so the second half alone would hide the button again; the first keeps
    // it there, greyed, for the rest of the day.
    this.chongzhiBtn.visible = dailyBuyState === 1 || boxId.length === rows.length;
  }

  #drawPass(): void {
    this.zlBtn.visible = store().hasPass;
    this.skipBtn.visible = canSkip();
    this.skipBtn.selected = LocalStorageUtils.gInst().getItem(SKIP) === '1';
  }

  #start(): void {
    // The tick stays stored while skipping isn't open to the player, so it counts only when the
    // button is visible.
    const isSkipping = this.skipBtn.visible && this.skipBtn.selected;
    if (!isSkipping) store().CS_10471();
    else if (store().state.dailyPoint < CommonUtils.getConstNum(Constant.SkipLimit))
      ViewMgr.open(faxiang_game_skip);
    else ViewMgr.gInst().showTips('目标积分已达标，无需跳过');
  }

  #offerReset(): void {
    // The greying set by #drawBoxes doubles as the sign that today's reset has been bought.
    if (this.chongzhiBtn.greyed) {
      ViewMgr.gInst().showTips('今日重置次数已用完');
      return;
    }
    const product = CommonUtils.getConstNum(Constant.ResetProduct);
    CommonUtils.openComAlert({
      title: '重置礼包',
      text: '购买礼包可重置今日奖励? (每日限购1次)',
      itemListData: CommonUtils.getConstItems(Constant.ResetGift),
      oktext: `${CommonUtils.getPrice(product)}元`,
      costArr: CommonUtils.makeItemListArr(Config.chongzhi_602[product]?.vip ?? []),
      // It may have been paid for while the question stood.
      onOK: Handler.create(null, () => {
        if (!store().state.dailyBuyState) RoleCtrl.gInst().CS_135(product);
      }),
    });
  }
}

/** Who has the pass and has played long enough. */
function canSkip(): boolean {
  // The last row of the task table measures practice; a task that isn't known counts as progress
  // 0.
  const last = Object.values(Config.slrw_618).at(-1)?.key ?? 0;
  const { progress = 0 } = TaskCtrl.gInst().getTaskData(faxiang_game_task, last) ?? {};
  const isPractised = progress >= CommonUtils.getConstNum(Constant.SkipProgress);
  // A bought pass alone isn't enough: its season has to be running as well.
  return isPractised && store().state.orderBuyState > 0 && store().hasPass;
}

/**
 * Only shows what the box holds; nothing is sent to the server.
 */
function preview({ jl }: Row<'sljf_618'>): void {
  CommonUtils.openComAlert({
    title: '宝箱预览',
    text: '开启宝箱，可获得以下奖励：',
    itemListData: CommonUtils.makeItemListArr(jl),
  });
}
