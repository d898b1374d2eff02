/*
 * Shows the player's team in three seats, with its strongest member, the challenges left and the
 * choice between fighting and assisting. Everything is read from XianMoZhiZhanVo at drawing time:
 * clicks send requests through XianMoZhiZhanCtrl, and the registered messages redraw either the
 * whole view or the part they touch. While the view is open the Vo also holds its seat components,
 * handed over in open and taken back in close.
 */
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { fightType } from '@/core/server/fightType';
import { Handler } from '@/core/utils/Handler';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { memberAt } from './showMember';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

const ASSISTS = 1;
/**
 * Sent with CG31609. ASSIST has the same value as ASSISTS, the member state that the view reads
 * back.
 */
const [FIGHT, ASSIST] = [0, 1];
const FIRST_BATTLE = 0;

/** The player's own team, before a climb. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_cjzhudui, LayerType.tipsLayer)
export class XianMoZhiZhanZuDuiView extends component<typeof XianMoZhiZhan.XianMoZhiZhanZuDuiView>(
  'XianMoZhiZhan',
  'XianMoZhiZhanZuDuiView',
) {
  /** A new team is shown before the zone has formed it. */
  static checkOpen(): boolean {
    return XianMoZhiZhanVo.gInst().isInTeam || XianMoZhiZhanVo.gInst().isForming;
  }

  override onConstruct(): void {
    this.btn_tuichu.onClick(() => XianMoZhiZhanCtrl.gInst().CG31611());
    this.btn_challge.onClick(challenge);
    this.btn_check.onClick(this.#chooseToAssist, this);
    for (const seat of this.#seats) {
      seat.dragRect.btn_touchadd.onClick(() => XianMoZhiZhanCtrl.gInst().CG31615());
      // Whoever has just been dragged here sits here for the server, too.
      seat.dragRect.btn_tichu.onClick(() => XianMoZhiZhanCtrl.gInst().CG31613(seat.seatId));
    }
  }

  /**
   * The order matters: index 0 to 2 stands for seat number 1 to 3 in #showSeats.
   */
  get #seats() {
    return [this.head1, this.head2, this.head3];
  }

  open(): void {
    CommonManager.setActivityBgUrl(this.img_bg, 'xianMoZhizhanTopBg3');
    // Comes before #draw, so the Vo knows the seats by the time they are filled.
    XianMoZhiZhanVo.gInst().setSeatInfos(this.#seats);
    this.#draw();
  }

  close(): void {
    // The empty list makes the Vo let go of the seats of a closed view.
    XianMoZhiZhanVo.gInst().setSeatInfos([]);
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.xianmozhizhan_cjduiwu_update, this.#draw, this);
    control.register(on, MsgType.xianmozhizhan_tichuduiwu_update, this.#draw, this);
    control.register(on, MsgType.xianmozhizhan_WarComList_update, this.#draw, this);
    // An exchange of seats changes neither the strongest member nor the count, so the seats alone
    // are drawn.
    control.register(on, MsgType.xianmozhizhan_jiaohuanduiwu_update, this.#showSeats, this);
    control.register(on, MsgType.xianmozhizhan_update, this.#showCount, this);
  }

  #draw(): void {
    this.#showStrongest();
    this.#showSeats();
    this.#showChoice();
    this.#showCount();
  }

  #showStrongest(): void {
    const members = XianMoZhiZhanVo.gInst().getMyTeamInfo()?.teamMembers ?? [];
    // Members without a baseStruct drop out in flatMap. toSorted works on a copy, so the order of
    // the team stays as it was. With no one left, strongest is undefined, the power reads 0 and
    // the figure is hidden.
    const [strongest] = members
      .flatMap(({ baseStruct }) => baseStruct ?? [])
      .toSorted((one, other) => other.fight - one.fight);
    this.txt_name.text = strongest?.name;
    this.powerLb.lb.text = strongest?.fight ?? 0;
    this.spineComp.visible = Boolean(strongest);
    if (strongest) this.spineComp.setSetting({ id: strongest.model });
  }

  #showSeats(): void {
    const vo = XianMoZhiZhanVo.gInst();
    for (const [index, seat] of this.#seats.entries()) {
      // Seats count from 1. A seat without a member is still passed to setData, which clears
      // whoever sat there before.
      const member = memberAt(vo.getMyTeamInfo(), index + 1);
      seat.setData(member, vo.isCaptainForMe(), index + 1);
      seat.dragRect.img_zhuzhanzhong.visible = member?.state === ASSISTS;
    }
  }

  /** Without challenges one can only assist. */
  #showChoice(): void {
    const { myMember, XianMoZhiZhanInfo } = XianMoZhiZhanVo.gInst();
    // A changeCount of 0 or one not yet known ticks the box, even if the member's state says that
    // he fights.
    this.btn_check.selected = myMember?.state === ASSISTS || !XianMoZhiZhanInfo.changeCount;
  }

  #showCount(): void {
    const { XianMoZhiZhanInfo } = XianMoZhiZhanVo.gInst();
    this.c1.selectedPage = XianMoZhiZhanVo.gInst().isCaptainForMe() ? 'captain' : 'member';
    this.txt_count.text = StringUtil.format1('挑战次数：%s次', XianMoZhiZhanInfo.changeCount ?? 0);
  }

  /** The box has changed already. */
  #chooseToAssist(): void {
    // An unticked box means a return to fighting, which is sent at once; ticking it asks first,
    // because an assistant gets no reward.
    if (!this.btn_check.selected) {
      XianMoZhiZhanCtrl.gInst().CG31609(FIGHT);
      return;
    }
    // The click has ticked the box before the question appears, so both cancelling and closing
    // must untick it.
    const clear = Handler.create(this, () => {
      this.btn_check.selected = false;
    });
    CommonUtils.openComAlert({
      text: '勾选助战不会消耗挑战次数，也不会获得结算奖励，确认勾选？',
      onOK: Handler.create(this, () => XianMoZhiZhanCtrl.gInst().CG31609(ASSIST)),
      onCancel: clear,
      onClose: clear,
    });
  }
}

function challenge(): void {
  // Any fight under way, which fightType reports as non-zero, stops the request here.
  if (fightType()) {
    ViewMgr.gInst().showTips('战斗中无法创建队伍');
    return;
  }
  // The same value as BEGIN in climb.zone.ts, where any other type goes on with a climb instead of
  // starting one.
  XianMoZhiZhanCtrl.gInst().CG31617(FIRST_BATTLE);
  // The captain's speed goes out after the start, and the zone passes it on to the team as
  // SC_31636.
  if (XianMoZhiZhanVo.gInst().isCaptainForMe())
    XianMoZhiZhanCtrl.gInst().CG31635(FightCtrl.gInst().curSpeedIndex);
}
