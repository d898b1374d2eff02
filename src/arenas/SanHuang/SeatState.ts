import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MINUTE } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant, SEATS } from './constants';
import { meritLevelAt } from './meritLevelAt';
import { runningPass } from './runningPass';
import type * as messages from './SanHuang.messages';
import { type PlaceInfo, type RoomInfo, SC_10252 } from './SanHuang.messages';

/** A seat and who holds it. */
export interface HeldSeat {
  readonly roomId: number;
  readonly placeInfo: PlaceInfo;
}

export enum SeatList {
  Free = 1,
  Held,
}

/** What a seat pays: merit and a currency. */
enum Reward {
  Merit,
  Item,
}

const WHOLE = 10_000;

export const ownId = () => RoleCtrl.gInst().getRoleInfo()?.heroId;

/** What the controller knows of all rooms and of the player, and what follows from it. */
export abstract class SeatState extends CtrlBase<typeof messages> {
  sanhuangData = SC_10252.create();

  get isWendao(): boolean {
    return this.sanhuangData.placeIndex > 0;
  }

  get orderBuyState(): boolean {
    return this.sanhuangData.orderBuyState > 0;
  }

  /** How many minutes a seat takes to pay. */
  get wendaoCd(): number {
    return CommonUtils.getConstNum(Constant.Period) / MINUTE;
  }

  /** Whether there is a pass these days. */
  get isZhanli(): boolean {
    return runningPass() !== undefined;
  }

  /** What the player's seat has brought so far, as far as the client can tell. */
  get meritValue(): number {
    return this.#gainOf(Reward.Merit);
  }
  get itemNum(): number {
    return this.#gainOf(Reward.Item);
  }

  getRoomInfo(roomId: number): RoomInfo | undefined {
    return this.sanhuangData.roomInfo.find((room) => room.roomId === roomId);
  }

  /** The seat that somebody holds. */
  getRoleInfo(hid: number | undefined): PlaceInfo | undefined {
    return this.sanhuangData.roomInfo.flatMap(({ placeInfo }) => placeInfo).find((seat) => seat.hid === hid);
  }

  /** The free seats of all rooms as "room-seat", or the occupied ones; without those in the mortal world. */
  updateRoomInfo(list: SeatList.Free): string[];
  updateRoomInfo(list: SeatList.Held): HeldSeat[];
  updateRoomInfo(list: SeatList): string[] | HeldSeat[] {
    const free: string[] = [];
    const held: HeldSeat[] = [];
    for (let roomId = 1; roomId <= CommonUtils.getConstNum(Constant.Rooms); roomId++) {
      const seats = this.getRoomInfo(roomId)?.placeInfo ?? [];
      for (let index = 1; index <= SEATS; index++) {
        const placeInfo = seats.find((seat) => seat.index === index);
        if (placeInfo) held.push({ roomId, placeInfo });
        else free.push(`${roomId}-${index}`);
      }
    }
    return list === SeatList.Free ? free : held;
  }

  /** Removes a seat whose time is up. */
  deleteRoomInfo(roomId: number, index: number): void {
    const isOver = (seat: PlaceInfo) => seat.index === index && seat.leftTime <= 0;
    if (removeSeat(this.getRoomInfo(roomId), isOver)) this.notifyGlobal(MsgType.sanhuang_status_update);
  }

  getGongdeLv(): number {
    return meritLevelAt(this.sanhuangData.meritValue)?.dj ?? 0;
  }

  /** What the pass adds to the pay, as a share of it. On the last day of a pass that is over already. */
  getZlAdd(): number {
    const pass = runningPass();
    const isBlessed = pass && ServerTime.gInst().openDays < pass.jsts && this.orderBuyState;
    return isBlessed ? CommonUtils.getConstNum(Constant.Blessing) / WHOLE : 0;
  }

  updateZlRed(): void {
    const { orderMeritValue, orderRewardId, orderHighRewardId } = this.sanhuangData;
    lightDot(UIConstEnum.sanhuang, ReddotEnum.sanhuang_zl, () => {
      const isDue = (id: number) =>
        !orderRewardId.includes(id) || (this.orderBuyState && !orderHighRewardId.includes(id));
      const rows = Object.values(Config.shwdzl_604);
      return this.isZhanli && rows.some(({ id, gd }) => orderMeritValue >= gd && isDue(id));
    });
  }

  /** The player could sit. */
  upadteWendaoRed(): void {
    const { leftTime } = this.sanhuangData;
    lightDot(UIConstEnum.sanhuang, ReddotEnum.sanhuang_wendao, () => leftTime > 0 && !this.isWendao);
  }

  updateRobRed(isSeen = false): void {
    const { robTimes } = this.sanhuangData;
    const isLit = () => !isSeen && !this.isWendao && robTimes > 0;
    lightDot(UIConstEnum.sanhuang, ReddotEnum.sanhuang_rob, isLit);
  }

  updateReportRed(value: number): void {
    lightDot(UIConstEnum.sanhuang, ReddotEnum.sanhuang_report, () => value > 0);
  }

  #gainOf(reward: Reward): number {
    const seat = this.isWendao && this.getRoleInfo(ownId());
    if (!seat) return 0;
    const pay = Config.shwdjt_604[this.sanhuangData.placeIndex]?.reward[reward]?.[2] ?? 0;
    const held = ServerTime.gInst().serverTime - seat.startTime;
    const gain = Math.max(0, Math.floor(held / CommonUtils.getConstNum(Constant.Period)) * pay);
    return Math.ceil(gain + Math.ceil(gain * this.getZlAdd()));
  }
}

/** Ends the first such seat of a room, and says whether there was one. */
export function removeSeat(room: RoomInfo | undefined, isMeant: (seat: PlaceInfo) => boolean): boolean {
  const index = room?.placeInfo.findIndex(isMeant) ?? -1;
  if (index >= 0) room?.placeInfo.splice(index, 1);
  return index >= 0;
}

/** Whoever sits down leaves his former seat in that room. */
export function takeSeat(room: RoomInfo | undefined, seat: PlaceInfo): void {
  removeSeat(room, ({ hid }) => hid === seat.hid);
  room?.placeInfo.push(seat);
}
