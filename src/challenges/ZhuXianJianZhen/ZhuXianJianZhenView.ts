/*
 * Shows the controller's state as a board and sends the player's wishes back to it. A change of
 * the whole run or a sweep goes through `#draw`, a change of one cell through `#drawCell`; both
 * finish in `#drawEnd`, which alone decides between board, guardian, gate and finished run. The
 * controller's events drive these redraws while `registerEvent` has them switched on. Stones leave
 * their places only when the merchant moves to his button, and `putBack` returns them.
 */
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { Constant } from './constants';
import { CELLS, CELLS_A_ROW, LAYERS, titleOf, USUAL_LAST } from './layers';
import { eventIndex, tabIndex } from './ZhuXianJIanConst';
import type { CeilFormStruct } from './ZhuXianJianZhen.messages';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';
import { challenge } from './ZhuXianJianZhenItem';

const RULES = 1801;
const GATE = 237;
const [OPENS, WAITS] = [1, 2];
const BANNER_SECONDS = 2;
const MOVING_SECONDS = 0.3;

/**
 * Looked up at each use, so loading this module does not yet ask for the controller.
 */
const store = () => ZhuXianJianZhenCtrl.gInst();

/** The board of the present layer, its guardian, and the way on. */
@OrvaneViewReg(UIConstEnum.zhuxianjianzhen)
export class ZhuXianJianZhenView extends component<typeof ZhuXianJianZhen.ZhuXianJianZhenView>(
  'ZhuXianJianZhen',
  'ZhuXianJianZhenView',
) {
  static readonly uiRes = ['XiXingZhilu', 'Reward'];

  readonly #untilReset = new Countdown((seconds) => {
    this.timeLb.title = `重置倒计时 ${DateUtil.formatUsedTime(seconds)}`;
  });

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'zhuxianBg');
    // Tells each stone its row, counted from 0: the first `CELLS_A_ROW` stones get 0, the next
    // ones 1.
    this.#cells.forEach((cell, index) => {
      cell.c1.selectedIndex = Math.floor(index / CELLS_A_ROW);
    });
    const { functions } = this;
    const openings = [
      [this.zlBtn, UIConstEnum.zhuxianjian_zl],
      [this.manBtn, UIConstEnum.zhuxianjian_man],
      [functions[tabIndex.ysbb], UIConstEnum.zhuxianjian_yishou],
      [functions[tabIndex.xgyl], UIConstEnum.zhuxianjian_effect],
      [functions[tabIndex.zxfs], UIConstEnum.shop_zhuxian],
      [functions[tabIndex.cjjl], UIConstEnum.zhuxianjian_cj],
    ] as const;
    for (const [button, id] of openings) button.onClick(() => ViewMgr.open(id));
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    // Wrapped so that no click argument can reach `challenge` as a cell index.
    this.challengeBtn.onClick(() => challenge());
    this.enterBtn.onClick(this.#enterNext, this);
    this.yijianBtn.onClick(this.#askForSweep, this);
    this.skipBtn.onClick(this.#switchSkipping, this);
  }

  open(): void {
    // Skipping starts switched off at every opening, on the button and in the controller alike.
    this.skipBtn.selected = store().isSkip = false;
    this.refresh();
  }

  refresh(): void {
    store().updateNewRed(0);
    // The answer is not awaited: `#draw` shows what the controller holds now, and later messages
    // bring their own redraw.
    store().CS_31029();
    this.#draw();
  }

  close(): void {
    this.#untilReset.stop();
    // The merchant's stone may still be on its way when the view closes.
    this.#cells.forEach(putBack);
    this.enterGro.visible = false;
    this.enterEff.clearSpineEff();
    this.spineComp.removeModel();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.zhuxian, this.#draw, this);
    control.register(on, MsgType.zhuxian_cell, this.#drawCell, this);
    control.register(on, MsgType.zhuxian_boss_end, this.#drawEnd, this);
    control.register(on, MsgType.zhuxian_sweep, this.#draw, this);
    control.register(on, MsgType.zhuxian_tween, this.#moveMerchant, this);
    control.register(on, MsgType.mainlineGuajia_rewardViewClose, this.#goOn, this);
    ReddotMgr.registerEvent(on, ReddotEnum.zhuxian_zl, this.zlBtn.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.zhuxian_cj, this.functions[tabIndex.cjjl].redImg);
  }

  get #cells() {
    // Builds a new array on every access. The children are named from 1, so position 0 is `item1`,
    // which shows the cell with index 1.
    return Array.from({ length: CELLS }, (_, index) => this[`item${index + 1}` as 'item1']);
  }

  #draw(): void {
    // Both calls must come first: `curZlId` is read just below and `crossBoss` in `#drawEnd`.
    store().isCrossAll();
    store().updateZlId();
    const { nextRestTime, ceils, floor, order, curZlId, isZhanli } = store();
    this.#untilReset.startUntil(nextRestTime);
    this.#cells.forEach((cell, index) => {
      // Where the layer has no record for a position, the stone gets undefined and shows neither
      // cover nor find.
      cell.setData(ceils[index]);
    });
    this.cengLb.text = titleOf(floor);
    this.yidaLb.text = floor;
    this.zlBtn.visible = isZhanli && !CommonUtils.isIosHide();
    this.functions[tabIndex.zxfs].visible = !CommonUtils.isIosHide();
    const mayEveryoneSweep = GlobalCtrl.gInst().openDays >= CommonUtils.getConstNum(Constant.SweepDay);
    // From `SweepDay` on the button is there for everyone, before that only for those who bought
    // the current season.
    this.yijianBtn.visible = mayEveryoneSweep || order.includes(curZlId);
    this.#drawEnd();
  }

  #drawCell(cell: CeilFormStruct | null): void {
    // Without a cell only the end of the layer is drawn anew.
    if (cell) this.#cells[cell.index - 1]?.setData(cell);
    this.#drawEnd();
  }

  /** The guardian once his layer is cleared, then the gate, in the end neither. The merchant can always be found. */
  #drawEnd(): void {
    const { crossBoss, isCeilsEvent, floor, bossFloor, sweep, hasMerchant } = store();
    // With `floor` 2, `bossFloor` 1 and no enemies left the guardian appears; once `bossFloor` is
    // 2 as well, the gate takes his place.
    const hasGuardian = !crossBoss && isCeilsEvent && floor !== bossFloor;
    const isGateOpen = !crossBoss && isCeilsEvent && !hasGuardian;
    this.c1.selectedPage = crossBoss || hasGuardian ? 'end' : 'board';
    this.bossGro.visible = hasGuardian;
    this.manBtn.visible = hasMerchant;
    this.passImg.visible = crossBoss;
    this.enterBtn.visible = isGateOpen;
    // Replaces the title that `#draw` has set from `floor`. A sweep counts as having cleared all
    // layers.
    if (crossBoss) this.cengLb.text = titleOf(sweep || bossFloor === LAYERS ? LAYERS : USUAL_LAST);
    if (hasGuardian) this.#showGuardian(floor);
    if (isGateOpen) this.enterEff.setUIEff(GATE, true, WAITS);
    else this.enterEff.clearSpineEff();
  }

  #showGuardian(floor: number): void {
    // If several rows fit the layer, the last one supplies the model.
    const guardian = Object.values(Config.zxjz_219).findLast(
      ({ lx, cs }) => lx === eventIndex.szys && cs === floor,
    );
    if (guardian) this.spineComp.setModel({ id: guardian.model });
  }

  /** The gate opens, and the next layer comes. */
  #enterNext(): void {
    // Hidden at once, so that a second tap cannot start the passage again while the gate opens.
    this.enterBtn.visible = false;
    this.enterEff.setUIEff(GATE, false, OPENS);
    this.enterEff.skeleton.listeners.complete = () => {
      store().CS_31031();
      // A refusal leaves the gate where it was.
      Requests.gInst().whenAnswered(() => {
        // The view may have been closed before the answer came.
        if (this.parent) this.#drawEnd();
      });
      this.enterGro.visible = true;
      // The banner goes by its own timer, whether or not the answer has arrived.
      SchedulerManager.gInst().scheduleOnce(BANNER_SECONDS, () => {
        this.enterGro.visible = false;
      });
      this.enterEff.clearSpineEff();
    };
  }

  /** The result of a fight has closed. */
  #goOn(): void {
    // `battleBack` may offer a choice of buffs, which is left out once the run is over.
    if (!store().crossBoss) store().battleBack();
  }

  #askForSweep(): void {
    const { floor, ceils, sweep, crossBoss } = store();
    // A sweep needs an untouched run: still on layer 1, with every cell covered. This is checked
    // first, so its tip wins over the other two.
    const hasBegun = floor !== 1 || ceils.some(({ opened }) => opened);
    if (hasBegun) ViewMgr.gInst().showTips('进行过操作不可一键破阵');
    else if (sweep) ViewMgr.gInst().showTips('已破阵');
    else if (crossBoss) ViewMgr.gInst().showTips('已通关');
    else ViewMgr.open(UIConstEnum.zhuxianjian_saodang);
  }

  #switchSkipping(): void {
    const level = CommonUtils.getConstNum(Constant.SkipLevel);
    const isLocked = (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) < level;
    if (isLocked) {
      this.skipBtn.selected = false;
      ViewMgr.gInst().showTips(`${level}级开启`);
    }
    // Below the level the button has just been reset, so false is stored here too.
    store().isSkip = this.skipBtn.selected;
  }

  /** From his stone to the button that leads to him from now on. */
  #moveMerchant(): void {
    const cell = store().ceils.find(
      ({ id, opened }) => opened && Config.zxjz_219[id]?.lx === eventIndex.xjsr,
    );
    const item = this.#cells[(cell?.index ?? 0) - 1];
    if (!cell || !item) return;
    const { manBtn } = this;
    // The middle of the button: at x 600 and width 80 the stone heads for 640.
    const target = { x: manBtn.x + manBtn.width / 2, y: manBtn.y + manBtn.height / 2 };
    // Marks the controller's own record, so that drawing the stone after the move shows it empty.
    cell.used = 1;
    stopTweens(item);
    tween(item)
      .to(target, MOVING_SECONDS)
      .call(() => {
        // Back to its place before it is drawn again, or the emptied stone would stay on the
        // button.
        putBack(item);
        item.setData(store().ceils[cell.index - 1]);
        manBtn.visible = store().hasMerchant;
      });
  }
}

function putBack(cell: UIObject): void {
  // A tween still running would move the stone away again after it is placed.
  stopTweens(cell);
  cell.setPosition(cell.laidOut.x, cell.laidOut.y);
}
