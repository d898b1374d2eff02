/*
 * Offers three lists of seats, one for each tab. Opening or changing a tab empties the list and
 * asks the server for the state; the status update that follows calls #draw, which picks the
 * finder for the selected tab. The finders turn keys, held seats or robbers into FoundSeat objects
 * for the rows. The rest after a search is counted in SanHuangCtrl, so it goes on while this view
 * is closed.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { stopTweens } from '@/layer/tween/tween';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { popIn } from '@/ui/widgets/common/popIn';
import { Constant, RESTED } from './constants';
import type * as SanHuang from './SanHuang.pkg';
import { SanHuangCtrl } from './SanHuangCtrl';
import type { FoundSeat } from './SanHuangSearchItem';
import { SanHuangVo } from './SanHuangVo';
import { type HeldSeat, SeatList } from './SeatState';

/**
 * Limits the free seats and the robbers; the number of held seats is left to getRandomElements.
 */
const MOST_SHOWN = 10;

const ctrl = () => SanHuangCtrl.gInst();

/** Finds free seats, occupied ones and those of players who have robbed the player. */
@OrvaneViewReg(UIConstEnum.sanhuang_search, LayerType.tipsLayer)
export class SanHuangSearchView extends component<typeof SanHuang.SanHuangSearchView>(
  'SanHuang',
  'SanHuangSearchView',
) {
  override onConstruct(): void {
    for (const tab of [this.freeTab, this.heldTab, this.revengeTab]) tab.onClick(this.#turn, this);
    this.doBtn.onClick(this.#searchAgain, this);
  }

  open(): void {
    this.tab.selectedPage = 'free';
    this.#turn();
  }

  /** The answer brings the rows. */
  refresh(): void {
    // The next tick may be up to a second away, or there may be none, so the button is labelled at
    // once.
    this.#showRest(ctrl().quickSearchCd);
    ctrl().CS_10251();
  }

  close(): void {
    // Rows may still be popping in, and their tweens would otherwise outlive the view.
    for (const row of this.list.children) stopTweens(row);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.sanhuang_cd_update, this.#showRest, this);
    GameWorld.control.register(on, MsgType.sanhuang_status_update, this.#draw, this);
  }

  #turn(): void {
    // Rows of the former tab would stay under the new one until the answer comes. The hint is
    // hidden too, because nothing is known yet about the new list.
    this.list.numItems = 0;
    this.emptyTip.visible = false;
    this.refresh();
  }

  #draw(): void {
    // Called at every status update, not just after a search. The held and revenge lists then pass
    // through getRandomElements again, so their choice may change. An unknown page gives an empty
    // list.
    const find = { free: freeSeats, held: heldSeats, revenge: seatsOfRobbers }[this.tab.selectedPage];
    const found = find?.() ?? [];
    this.list.show(found, (row, seat, index) => {
      row.setData(seat);
      // A row may still be moving from the last drawing; two tweens on it would work against each
      // other.
      stopTweens(row);
      popIn(row, index);
    });
    this.emptyTip.visible = !found.length;
  }

  #searchAgain(): void {
    // Any value below the full rest means that the countdown is running, 0 included.
    if (ctrl().quickSearchCd < CommonUtils.getConstNum(Constant.SearchRest)) {
      ViewMgr.gInst().showTips('冷却中');
      return;
    }
    ctrl().onQuickSearchTime();
    this.list.redraw();
  }

  #showRest(seconds: number): void {
    // The full value is shown as the plain label, others as seconds, such as 12S. RESTED must
    // therefore match the SearchRest constant to which the countdown returns.
    this.doBtn.title = seconds === RESTED ? '刷 新' : `${seconds}S`;
  }
}

const foundOf = ({ roomId, placeInfo }: HeldSeat): FoundSeat => {
  return { roomId, seat: placeInfo.index, holder: placeInfo };
};

/** The best ones first. */
function freeSeats(): FoundSeat[] {
  const keys = SanHuangVo.gInst().sortWith1MaxPriority(ctrl().updateRoomInfo(SeatList.Free));
  return keys.slice(0, MOST_SHOWN).map((key) => {
    // The keys join room and seat with a dash: 3-5 becomes room 3, seat 5.
    const [roomId = 0, seat = 0] = key.split('-').map(Number);
    return { roomId, seat };
  });
}

function heldSeats(): FoundSeat[] {
  return SanHuangVo.gInst().getRandomElements(ctrl().updateRoomInfo(SeatList.Held)).map(foundOf);
}

/** Where they sit now. */
function seatsOfRobbers(): FoundSeat[] {
  const held = ctrl().updateRoomInfo(SeatList.Held);
  // Ten robbers are chosen before their seats are looked up. Those who hold none drop out through
  // the empty array, so with four of ten seated, four rows appear.
  const robbers = SanHuangVo.gInst().getRandomElements(ctrl().sanhuangData.revengeInfo).slice(0, MOST_SHOWN);
  return robbers.flatMap(({ hid }) => held.find(({ placeInfo }) => placeInfo.hid === hid) ?? []).map(foundOf);
}
