/*
 * Shows one room of seats at a time, with the counts, money and gains of the player around it. The
 * selected tab alone says which room is on show, and everything else is read from the controller's
 * sanhuangData. Messages and turned tabs therefore lead to a redraw of the whole screen. A clock,
 * started by refresh and stopped by close, keeps the remaining times moving between redraws. The
 * functions below the class serve buttons that need nothing from the view.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { EverySecond } from '@/core/time/EverySecond';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { buyRobs } from './buyRobs';
import { Constant, MORTAL_SEAT, SEATS } from './constants';
import type * as SanHuang from './SanHuang.pkg';
import { SanHuangCtrl } from './SanHuangCtrl';
import { ownId, SeatList } from './SeatState';
import { kindOf, payOf } from './seats';

const RULES = 2401;
const FLIGHT_SECONDS = 1.2;

/**
 * Looked up at each call, so that loading this module doesn't ask for the controller yet.
 */
const ctrl = () => SanHuangCtrl.gInst();

/** The rooms of the seat-holding mode: whoever sits here earns merit, until his time is up or somebody robs him. */
@OrvaneViewReg(UIConstEnum.sanhuang)
export class SanHuangView extends component<typeof SanHuang.SanHuangView>('SanHuang', 'SanHuangView') {
  readonly #everySecond = new EverySecond(() => this.#showTimes());

  override onConstruct(): void {
    const { gongdeBtn, reportBtn, fivediBtn, shopBtn, buzhenBtn } = this.functions;
    gongdeBtn.onClick(() => ViewMgr.open(UIConstEnum.sanhuang_Gongde));
    reportBtn.onClick(() => ViewMgr.open(UIConstEnum.sanhuang_repotr));
    fivediBtn.onClick(() => ViewMgr.open(UIConstEnum.sanhuang_zl));
    shopBtn.onClick(openShop);
    buzhenBtn.onClick(arrangeDefence);
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.quickSearchBtn.onClick(() => ViewMgr.open(UIConstEnum.sanhuang_search));
    this.addBtn.onClick(buyRobs);
    this.fanjianBtn.onClick(this.#sitAmongMortals, this);
    this.outBtn.onClick(endSeat);
    this.tab.on(UIEvent.CLICK_ITEM, this.#turn, this);
    CommonManager.setItemIconUrl(this.itemIcon, AttrNameConst.wendao);
    // The kind follows from a seat's number, not from room or holder, so setting it once is
    // enough. Index 0 asks for seat 1, index 7 for seat 8.
    this.#seats.forEach((seat, index) => {
      seat.c1.selectedIndex = kindOf(index + 1);
    });
  }

  open(): void {
    CommonManager.setBg(this.bg, 'sanhuangBg');
    this.tab.renderer = (index, tab) => {
      tab.c1.selectedIndex = index;
    };
    // The renderer is in place before the count makes the tabs, and the tabs exist before one is
    // selected.
    this.tab.numItems = CommonUtils.getConstNum(Constant.Rooms);
    // Rooms count from 1 and tabs from 0: room 3 selects tab 2, while a roomId of 0 would give -1
    // and is raised to the first tab.
    this.tab.selectedIndex = Math.max(0, ctrl().sanhuangData.roomId - 1);
    this.refresh();
  }

  /** Stays in the room that the player looks at. */
  refresh(): void {
    ctrl().CS_10251();
    // Passing true puts the robbery dot out, whatever attempts are left: opening this screen
    // counts as having seen it.
    ctrl().updateRobRed(true);
    ctrl().updateTimeAll();
    this.#everySecond.start();
    // Called by hand, so that the times don't wait for the first tick.
    this.#showTimes();
    this.#draw();
  }

  /**
   * Undoes what refresh started. The flying item is hidden here rather than left to the end of its
   * flight, which has just been stopped.
   */
  close(): void {
    this.#everySecond.stop();
    ctrl().stopUpdateTimeAll();
    stopTweens(this.daojuGro);
    this.daojuGro.visible = false;
  }

  /**
   * Called with true to listen and with false to stop, so both lists of listeners stay the same by
   * themselves.
   */
  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.sanhuang_status_update, this.#draw, this);
    control.register(on, MsgType.sanhuang_robNum, this.#draw, this);
    control.register(on, MsgType.sanhuang_zl, this.#draw, this);
    control.register(on, MsgType.sanhuang_room, this.#goTo, this);
    control.register(on, MsgType.sanhuang_daoju, this.#dropItem, this);
    control.register(on, MsgType.battle_result_close, this.#ask, this);
    const { reportBtn, fivediBtn } = this.functions;
    ReddotMgr.registerEvent(on, ReddotEnum.sanhuang_zl, fivediBtn.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.sanhuang_report, reportBtn.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.sanhuang_wendao, this.quickSearchBtn.redImg);
  }

  /** Those of the room, and the one among mortals. */
  get #seats() {
    // The order matters: a seat's number is its position plus one. Index 7 is role8, the
    // MORTAL_SEAT.
    const { role1, role2, role3, role4, role5, role6, role7, role8 } = this;
    return [role1, role2, role3, role4, role5, role6, role7, role8] as const;
  }

  /**
   * The room on show, which may differ from sanhuangData.roomId, the player's own.
   */
  get #roomId(): number {
    return this.tab.selectedIndex + 1;
  }

  #ask(): void {
    ctrl().CS_10273(this.#roomId);
  }

  /**
   * Draws what is known already, so that the room changes at once, and then asks for news of it.
   */
  #turn(): void {
    this.#draw();
    this.#ask();
  }

  /**
   * The tab calls #turn on clicks, so a selection made in code has to call it too.
   */
  #goTo(roomId: number): void {
    this.tab.selectedIndex = roomId - 1;
    this.#turn();
  }

  #draw(): void {
    this.c1.selectedPage = ctrl().isWendao ? 'seated' : 'idle';
    // A room that isn't known yet gives an empty list, and its seven seats are drawn without a
    // holder.
    const seats = ctrl().getRoomInfo(this.#roomId)?.placeInfo ?? [];
    for (const [place, role] of this.#seats.slice(0, SEATS).entries()) {
      const seat = place + 1;
      // Searched by number, because the list holds occupied seats in no fixed order: takeSeat adds
      // new ones at its end.
      role.setData(
        seats.find(({ index }) => index === seat),
        this.#roomId,
        seat,
      );
    }
    this.#drawMortalSeat();
    this.#drawMoney();
    this.#drawCounts();
    if (ctrl().isWendao) this.#drawGains();
  }

  /** Only its holder sees it, whatever room he looks at. */
  #drawMortalSeat(): void {
    // Takes the player's own room, not the one on show. The seat stays free until both placeIndex
    // and the list of holders know of him.
    const { roomId, placeIndex } = ctrl().sanhuangData;
    const own = ctrl().getRoleInfo(ownId());
    const isHeld = placeIndex === MORTAL_SEAT && own !== undefined;
    this.mortal.selectedPage = isHeld ? 'held' : 'free';
    if (isHeld) this.role8.setData(own, roomId, MORTAL_SEAT);
  }

  #drawMoney(): void {
    this.jade.showMoney(AttrNameConst.xian_yu);
    this.wisdom.showMoney(AttrNameConst.wendao);
  }

  #drawCounts(): void {
    const { robTimes, hangEarnings } = ctrl().sanhuangData;
    // Counts seats 1 to 7 of all rooms, so the mortal seat is missing from both numbers. With 3
    // rooms the total is 21.
    const held = ctrl().updateRoomInfo(SeatList.Held).length;
    this.numLb.title = `席位 ${held}/${SEATS * CommonUtils.getConstNum(Constant.Rooms)}`;
    this.lueDuoLb.title = `掠夺次数 ${robTimes}`;
    // In hundredths of a percent: 1250 reads as +12.5%, and 0 leaves the line empty.
    this.guajiaLb.text = hangEarnings ? `主线挂机收益：[color=#ABFF86]+${hangEarnings / 100}%[/color]` : '';
    this.functions.fivediBtn.visible = ctrl().isZhanli && !CommonUtils.isIosHide();
  }

  /**
   * The controller works out the totals afresh at each draw. The clock doesn't touch them, so they
   * stand still between draws.
   */
  #drawGains(): void {
    const [merit, item] = payOf(ctrl().sanhuangData.placeIndex);
    if (!merit || !item) return;
    const blessing = ctrl().orderBuyState
      ? `(赐福+${CommonUtils.getConstNum(Constant.Blessing) / 100}%)`
      : '';
    // Put behind a count: 50 with a period of ten minutes reads as 50/10分钟.
    const period = `[color=#F4EAC3]/${ctrl().wendaoCd}分钟[/color]${blessing}`;
    const gained = (name = '', gain: number) => `累计${name}：[color=#B8D970]${gain}[/color]`;
    CommonManager.setItemIconUrl(this.item1, merit.cfg?.icon ?? '');
    CommonManager.setItemIconUrl(this.item2, item.cfg?.icon ?? '');
    this.leijigongde1Lb.text = gained(merit.cfg?.name, ctrl().meritValue);
    this.leijiTuteng1Lb.text = gained(item.cfg?.name, ctrl().itemNum);
    this.leijigongdeLb.text = merit.count + period;
    this.leijiTutengLb.text = item.count + period;
  }

  #showTimes(): void {
    for (const seat of this.#seats) seat.updateTime();
    this.timeLb.title = `结算 ${DateUtil.formatUsedTime(DateUtil.getSecondsTarget())}`;
  }

  /** The player's seat has brought something, which flies to its counter. */
  #dropItem({ roomId, index }: { roomId: number; index: number }): void {
    const seat = this.#seats[index - 1];
    seat?.flash();
    // Without its seat in view nothing can fly, but the totals still have to be drawn.
    if (roomId !== this.#roomId || !seat) {
      this.#draw();
      return;
    }
    const { daojuGro, item1 } = this;
    // A second item cuts the flight of the first short, as both share one picture.
    stopTweens(daojuGro);
    // Centres the item across the seat: a seat at 100, 200 wide, with an item 60 wide gives x =
    // 170.
    daojuGro.setPosition(seat.x + seat.width / 2 - daojuGro.width / 2, seat.y + seat.height / 2);
    daojuGro.visible = true;
    tween(daojuGro)
      .to({ x: item1.x, y: item1.y }, FLIGHT_SECONDS, 'sineIn')
      .onComplete(() => {
        // The redraw waits for the landing, so that the total grows as the item arrives.
        daojuGro.visible = false;
        this.#draw();
      });
  }

  #sitAmongMortals(): void {
    if (ctrl().isWendao) {
      ViewMgr.gInst().showTips('已经在问道中');
      return;
    }
    // Already in whole percent, unlike EarlyShare and Blessing, which are divided by 100.
    const share = CommonUtils.getConstNum(Constant.MortalShare);
    // The request is put together now, with the room on show as the question opens.
    CommonUtils.openComAlert({
      text: `凡间问道,不受他人掠夺,但奖励只有人皇坛的[color=#d02c00]${share}%[/color]\n\n确定凡间问道?`,
      onOK: Handler.create(ctrl(), ctrl().CS_10255, [this.#roomId, MORTAL_SEAT]),
    });
  }
}

/**
 * The amounts shown are the full gains at the moment of asking; the share that is paid stands in
 * the sentence above them. An EarlyShare of 5000 reads as 50%.
 */
function endSeat(): void {
  const [merit, item] = payOf(ctrl().sanhuangData.placeIndex);
  const picture = (icon: string | number = '') =>
    `<img src="${CommonManager.getUrl('SanHuang', String(icon))}" height="40"/>`;
  const amount = (gain: number) => `[color=#0b6000]${gain}[/color]`;
  CommonUtils.openComAlert({
    text: [
      `结束未完成的问道只能获得当前累计收益的[color=#d02c00]${CommonUtils.getConstNum(Constant.EarlyShare) / 100}%[/color]`,
      '确定立即结束问道? ',
      `${picture(merit?.cfg?.icon)} ${amount(ctrl().meritValue)}       ${picture(item?.cfg?.icon)} ${amount(ctrl().itemNum)}`,
    ].join('\n\n'),
    onOK: Handler.create(null, () => {
      // A move that never came about is forgotten.
      ctrl().placeObj = null;
      ctrl().CS_10263();
    }),
  });
}

function openShop(): void {
  const { shop_battle_sanhuang } = UIConstEnum;
  if (FuncOpenCtrl.gInst().isOpen(shop_battle_sanhuang, true)) ViewMgr.open(shop_battle_sanhuang);
}

function arrangeDefence(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.sanhuang,
    deploymentStatus: BuzhenViewState.default,
  });
}
