import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ServerTime } from '@/core/time/ServerTime';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant, SEATS } from './constants';
import { meritLevelAt } from './meritLevelAt';
import { runningPass } from './runningPass';
import type * as messages from './SanHuang.messages';
import { PlaceInfo, type RoomInfo, SC_10252 } from './SanHuang.messages';

interface Target {
  readonly roomId: number;
  readonly placeIndex: number;
}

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

const MINUTE = 60;
const HUNDREDTHS_OF_A_PERCENT = 10_000;

const constant = (id: Constant) => CommonUtils.getConstNum(id);
const ownId = () => RoleCtrl.gInst().getRoleInfo()?.heroId;

/** The seat-holding mode: players of several zones take seats, earn merit on them and rob each other of both. */
@controller
export class SanHuangCtrl extends CtrlBase<typeof messages> {
  sanhuangData = SC_10252.create();
  /** Counts down after a search; then it is full again. */
  quickSearchCd = 10;
  quickSearchTime: ScheduleEntry | undefined;
  timeAll: ScheduleEntry | undefined;
  /** Seconds until the player's seat drops an item. */
  daojuCd = 0;
  /** Where the player moves as soon as his seat has ended. */
  placeObj: Target | null = null;
  /** The seat that the player is robbing, until its end is told or the battle is over. */
  pkRoleIndex = 0;
  #robbedRoom = 0;
  /** Whether the player wants the seat as well. */
  robPlaceState = false;
  /** The player has taken a seat, and hasn't seen it yet. */
  newPlaceEff = false;
  /** Until the first state has come. */
  isFirst = true;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.open_day_change, this.#beginDay);
    this.onGlobal(MsgType.battle_result_close, this.#endRob);
  }

  get isWendao(): boolean {
    return this.sanhuangData.placeIndex > 0;
  }

  get orderBuyState(): boolean {
    return this.sanhuangData.orderBuyState > 0;
  }

  /** How many minutes a seat takes to pay. */
  get wendaoCd(): number {
    return constant(Constant.Period) / MINUTE;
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

  CS_10251(): void {
    this.sendSocket(NProtoNum.CS_10251);
  }

  /** Asks who holds a seat, to rob him. */
  CS_10253(roomId: number, placeIndex: number, hid: number): void {
    this.sendSocket(NProtoNum.CS_10253, { roomId, placeIndex, hid });
    this.CS_10273(roomId);
  }

  CS_10255(roomId: number, placeIndex: number): void {
    console.log('CS_10255', { roomId, placeIndex });
    this.sendSocket(NProtoNum.CS_10255, { roomId, placeIndex });
  }

  CS_10257(roomId: number, placeIndex: number, beRobHid: number, robPlaceState: boolean): void {
    this.robPlaceState = robPlaceState;
    this.pkRoleIndex = placeIndex;
    this.#robbedRoom = roomId;
    this.sendSocket(NProtoNum.CS_10257, { roomId, placeIndex, beRobHid, robPlaceState });
    this.CS_10273(roomId);
  }

  CS_10261(buyNum: number): void {
    this.sendSocket(NProtoNum.CS_10261, { buyNum });
  }

  /** Ends the player's seat. */
  CS_10263(): void {
    this.sendSocket(NProtoNum.CS_10263);
  }

  /** Claims all that is due of the pass. */
  CS_10269(): void {
    this.sendSocket(NProtoNum.CS_10269);
  }

  CS_10273(roomId: number): void {
    this.sendSocket(NProtoNum.CS_10273, { roomId });
  }

  SC_10252(message: SC_10252): void {
    this.sanhuangData = message;
    for (const room of message.roomInfo) {
      room.placeInfo = room.placeInfo.filter(({ leftTime }) => leftTime > 0);
    }
    this.updateZlRed();
    this.upadteWendaoRed();
    if (this.isFirst) {
      this.updateRobRed();
      this.updateReportRed(message.beRobTips);
    }
    this.isFirst = false;
    this.notifyGlobal(MsgType.sanhuang_status_update);
  }

  SC_10254(message: messages.SC_10254): void {
    ViewMgr.open(UIConstEnum.sanhuang_challenge, message);
  }

  SC_10256({ roomId, placeIndex, strength, leftTime }: Of<typeof messages.SC_10256>): void {
    const { sanhuangData } = this;
    this.newPlaceEff = true;
    Object.assign(sanhuangData, { roomId, placeIndex });
    const { heroId, name, modelId, icon, frame, level } = RoleCtrl.gInst().getRoleInfo() ?? {};
    const own = PlaceInfo.create({
      ...{ index: placeIndex, hid: heroId, name: `[S${sanhuangData.serverSection[0]}]${name}` },
      ...{ modelId, icon, frame, level, strength, leftTime },
      startTime: ServerTime.gInst().serverTime,
    });
    this.getRoomInfo(roomId)?.placeInfo.push(own);
    this.upadteWendaoRed();
    this.notifyGlobal(MsgType.sanhuang_status_update);
  }

  SC_10258(message: Of<typeof messages.SC_10258>): void {
    console.log('SC_10258', message);
    const { robTimes, roomId, beRobHid } = message;
    this.sanhuangData.robTimes = robTimes;
    if (!beRobHid) this.#endRob();
    else if (this.robPlaceState) {
      this.newPlaceEff = true;
      removeSeat(this.getRoomInfo(roomId), ({ hid }) => hid === beRobHid);
    }
    this.upadteWendaoRed();
    this.notifyGlobal(MsgType.sanhuang_robNum);
  }

  SC_10260(message: Of<typeof messages.SC_10260>): void {
    console.log('SC_10260', message);
    const { roomId, PlaceInfo: seat } = message;
    if (!seat) return;
    const room = this.getRoomInfo(roomId);
    if (this.pkRoleIndex && roomId === this.#robbedRoom) {
      removeSeat(room, ({ index }) => index === this.pkRoleIndex);
      this.#endRob();
    } else if (!seat.name || seat.hid === ownId()) this.#changeOwn(seat);
    else {
      removeSeat(room, ({ hid }) => hid === seat.hid);
      room?.placeInfo.push(seat);
    }
    this.notifyGlobal(MsgType.sanhuang_status_update);
  }

  SC_10262(message: Of<typeof messages.SC_10262>): void {
    Object.assign(this.sanhuangData, message);
    this.notifyGlobal(MsgType.sanhuang_robNum);
  }

  SC_10264(message: Of<typeof messages.SC_10264>): void {
    console.log('SC_10264', message);
    const { sanhuangData, placeObj } = this;
    removeSeat(this.getRoomInfo(sanhuangData.roomId), ({ hid }) => hid === ownId());
    Object.assign(sanhuangData, message, { roomId: 0, placeIndex: 0 });
    this.notifyGlobal(MsgType.sanhuang_status_update);
    this.placeObj = null;
    if (placeObj) this.CS_10255(placeObj.roomId, placeObj.placeIndex);
    this.upadteWendaoRed();
  }

  SC_10266(message: Of<typeof messages.SC_10266>): void {
    console.log('SC_10266', message);
    if (!message.recordInfo) return;
    const records = [...this.sanhuangData.recordInfo, message.recordInfo];
    this.sanhuangData.recordInfo = records.slice(-constant(Constant.MostRecords));
    this.updateReportRed(1);
    if (ViewMgr.gInst().isShowById(UIConstEnum.sanhuang)) this.CS_10251();
  }

  SC_10268({ revengeInfo }: Of<typeof messages.SC_10268>): void {
    if (!revengeInfo) return;
    const others = this.sanhuangData.revengeInfo.filter(({ hid }) => hid !== revengeInfo.hid);
    const isNew = others.length === this.sanhuangData.revengeInfo.length;
    this.sanhuangData.revengeInfo = isNew ? [...others, revengeInfo] : others;
  }

  SC_10270({ rewardId, highRewardId }: Of<typeof messages.SC_10270>): void {
    this.sanhuangData.orderRewardId.push(...rewardId);
    this.sanhuangData.orderHighRewardId.push(...highRewardId);
    this.#tellPass();
  }

  SC_10272({ orderBuyState }: Of<typeof messages.SC_10272>): void {
    this.sanhuangData.orderBuyState = orderBuyState;
    this.#tellPass();
  }

  SC_10274(message: Of<typeof messages.SC_10274>): void {
    console.log('SC_10274', message);
    const { roomInfo } = message;
    if (!roomInfo) return;
    // Each rob asks for its room, also one that is refused: after the answer nothing more comes of it.
    if (roomInfo.roomId === this.#robbedRoom) this.#endRob();
    const rooms = this.sanhuangData.roomInfo;
    this.sanhuangData.roomInfo = rooms.map((room) => (room.roomId === roomInfo.roomId ? roomInfo : room));
    this.upadteWendaoRed();
    this.notifyGlobal(MsgType.sanhuang_status_update);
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
    for (let roomId = 1; roomId <= constant(Constant.Rooms); roomId++) {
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
    return isBlessed ? constant(Constant.Blessing) / HUNDREDTHS_OF_A_PERCENT : 0;
  }

  /** From now on the time of all seats runs. They know nothing of an earlier stay in the background. */
  updateTimeAll(): void {
    GameWorld.instance.backGroungTime = 0;
    this.timeAll ??= SchedulerManager.gInst().schedule(() => this.#countSeats(), 1);
  }

  stopUpdateTimeAll(): void {
    SchedulerManager.gInst().unschedule(this.timeAll);
    this.timeAll = undefined;
  }

  /** The search rests for a while. */
  onQuickSearchTime(): void {
    if (this.quickSearchTime) return;
    this.quickSearchCd = constant(Constant.SearchRest);
    this.quickSearchTime = SchedulerManager.gInst().schedule(() => this.#countSearch(), 1);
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

  #beginDay(): void {
    if (!this.isFirst) this.CS_10251();
  }

  #endRob(): void {
    this.pkRoleIndex = 0;
  }

  #tellPass(): void {
    this.updateZlRed();
    this.notifyGlobal(MsgType.sanhuang_zl);
  }

  #changeOwn({ hid, leftTime, strength, name, modelId }: PlaceInfo): void {
    this.sanhuangData.leftTime = leftTime;
    const seat = this.getRoleInfo(hid);
    if (!seat) return;
    seat.strength = strength || seat.strength;
    seat.name = name || seat.name;
    seat.modelId = modelId || seat.modelId;
  }

  #gainOf(reward: Reward): number {
    const seat = this.isWendao && this.getRoleInfo(ownId());
    if (!seat) return 0;
    const pay = Config.shwdjt_604[this.sanhuangData.placeIndex]?.reward[reward]?.[2] ?? 0;
    const held = ServerTime.gInst().serverTime - seat.startTime;
    const gain = Math.max(0, Math.floor(held / constant(Constant.Period)) * pay);
    return Math.ceil(gain + Math.ceil(gain * this.getZlAdd()));
  }

  #countSeats(): void {
    const period = constant(Constant.Period);
    this.daojuCd = this.daojuCd > 0 && this.isWendao ? this.daojuCd - 1 : period;
    this.#catchUp();
    for (const { roomId, placeInfo } of this.sanhuangData.roomInfo) {
      for (const seat of placeInfo) {
        if (seat.leftTime <= 0) continue;
        seat.leftTime--;
        if (seat.hid !== ownId() || this.daojuCd > 0) continue;
        this.daojuCd = period;
        this.notifyGlobal(MsgType.sanhuang_daoju, { roomId, index: seat.index });
      }
    }
  }

  /** Nothing was counted while the game was in the background. */
  #catchUp(): void {
    const away = GameWorld.instance.backGroungTime;
    if (away <= 0) return;
    for (const seat of this.sanhuangData.roomInfo.flatMap(({ placeInfo }) => placeInfo))
      seat.leftTime -= away;
    GameWorld.instance.backGroungTime = 0;
    this.notifyGlobal(MsgType.sanhuang_status_update);
  }

  #countSearch(): void {
    if (this.quickSearchCd > 0) this.quickSearchCd--;
    else {
      this.quickSearchCd = constant(Constant.SearchRest);
      SchedulerManager.gInst().unschedule(this.quickSearchTime);
      this.quickSearchTime = undefined;
    }
    this.notifyGlobal(MsgType.sanhuang_cd_update, this.quickSearchCd);
  }
}

/** Ends the first such seat of a room, and says whether there was one. */
function removeSeat(room: RoomInfo | undefined, isMeant: (seat: PlaceInfo) => boolean): boolean {
  const index = room?.placeInfo.findIndex(isMeant) ?? -1;
  if (index >= 0) room?.placeInfo.splice(index, 1);
  return index >= 0;
}
