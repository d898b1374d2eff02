/*
 * Draws one seat of a room and handles the clicks on it. setData stores the seat and shows it as
 * free or held, and updateTime then keeps the clock going from the same object that SanHuangCtrl
 * counts down. Taking a free seat and robbing a held one are checked here first, and then go to
 * the server through the controller. The result returns as new data, not as a reply to the click.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { buyRobs, purchasesLeft } from './buyRobs';
import { Constant } from './constants';
import type { PlaceInfo } from './SanHuang.messages';
import type * as SanHuang from './SanHuang.pkg';
import { SanHuangCtrl } from './SanHuangCtrl';
import { ownId } from './SeatState';
import { seatFigure } from './seats';

const LIGHT = 3201;

const ctrl = () => SanHuangCtrl.gInst();

/** A seat, free or with its holder. */
export class SanHuangRole extends component<typeof SanHuang.SanHuangRole>('SanHuang', 'SanHuangRole') {
  /**
   * Undefined for a free seat. It is the controller's own object, not a copy.
   */
  vo: PlaceInfo | undefined;
  roomId = 0;
  indexId = 0;

  override onConstruct(): void {
    this.joinBtn.onClick(this.#take, this);
    this.holderBtn.onClick(this.#rob, this);
    this.guajiBtn.onClick(() => ViewMgr.open(UIConstEnum.sanhuang_Gongde));
  }

  /**
   * For a free seat the work ends after the page switch, and the labels keep what they last
   * showed.
   */
  setData(vo: PlaceInfo | undefined, roomId: number, seat: number): void {
    Object.assign(this, { vo, roomId, indexId: seat });
    this.c2.selectedPage = vo ? 'held' : 'free';
    if (!vo) return;
    this.power.lb.text = StringUtil.convertNumber(vo.strength, 1);
    this.nameLb.text = vo.name;
    this.#showTime(vo);
    if (seatFigure(this.spineComp, vo.modelId)) this.#showOwner(vo.hid === ownId());
  }

  /** Every second. */
  updateTime(): void {
    if (!this.vo) return;
    // The controller only counts; the seat is taken out of the room here, once its time has
    // reached 0.
    if (this.vo.leftTime > 0) this.#showTime(this.vo);
    else ctrl().deleteRoomInfo(this.roomId, this.indexId);
  }

  /** A light falls on the seat. */
  flash(done: (() => void) | null = null): void {
    // Set before the effect starts. With no argument it becomes null, which removes the callback
    // of an earlier flash.
    this.spineEff.seklton.listeners.complete = done;
    this.spineEff.setUIEff(LIGHT, false);
  }

  #showTime({ leftTime }: PlaceInfo): void {
    this.timeLb.text = DateUtil.formatUsedTime(leftTime);
  }

  #showOwner(isOwn: boolean): void {
    this.owner.selectedPage = isOwn ? 'self' : 'other';
    if (!isOwn) return;
    // A level without a row in the table gives +0%; a reward of 1500 gives +15%.
    const bonus = Config.shwdgdb_604[ctrl().getGongdeLv()]?.reward ?? 0;
    this.jiachengLb.text = `+${bonus / 100}%`;
    // A battle may cover the room meanwhile: then the light comes again after it.
    const see = () => {
      // Runs when the light has ended. While the room is hidden the mark stays, and the next
      // setData of the own seat plays the light again.
      if (this.parent?.visible) ctrl().newPlaceEff = false;
    };
    if (ctrl().newPlaceEff) this.flash(see);
  }

  /** Who has a seat leaves it first. */
  #take(): void {
    // Without a seat the request goes out directly. Otherwise the move takes two steps: the target
    // is stored in placeObj, CS_10263 ends the present seat, and SC_10264 then asks for the
    // target.
    const { roomId, indexId: placeIndex } = this;
    if (!ctrl().isWendao) {
      ctrl().CS_10255(roomId, placeIndex);
      return;
    }
    const own = ctrl().getRoleInfo(ownId());
    const rest = CommonUtils.getConstNum(Constant.SecondsBeforeMove);
    if (!own) console.log('问道中但是房间角色没有信息');
    else if (ServerTime.gInst().serverTime < own.startTime + rest)
      ViewMgr.gInst().showTips(`问道${rest}秒内不能更换位置`);
    else {
      // Has to be stored before the request, because the answer looks for it there.
      ctrl().placeObj = { roomId, placeIndex };
      ctrl().CS_10263();
    }
  }

  /**
   * The order of the checks decides: the own seat is refused first, then a remaining rob is used,
   * and only when none is left is buying one offered.
   */
  #rob(): void {
    const { vo, roomId } = this;
    if (!vo) return;
    if (vo.hid === ownId()) ViewMgr.gInst().showTips('不可掠夺自己');
    else if (ctrl().sanhuangData.robTimes > 0) ctrl().CS_10253(roomId, vo.index, vo.hid);
    else if (purchasesLeft() > 0) buyRobs();
    else ViewMgr.gInst().showTips('当前没有掠夺次数');
  }
}
