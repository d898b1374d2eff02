/*
 * Keeps the client's picture of the seat mode in step with the server. The CS methods send
 * requests; the SC methods take the answers, change sanhuangData and then notify the views, which
 * draw from it. SeatState supplies the state and the seat lookups. Between answers a timer counts
 * down the seats every second, and a second one counts the rest after a search. A rob and a move
 * to another seat span several messages, so pkRoleIndex, robPlaceState and placeObj remember what
 * is under way and must be set before the request goes out.
 */
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ServerTime } from '@/core/time/ServerTime';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant, RESTED } from './constants';
import type * as messages from './SanHuang.messages';
import { PlaceInfo, type SC_10252 } from './SanHuang.messages';
import { ownId, removeSeat, SeatState, takeSeat } from './SeatState';

declare module '@/layer/classes' {
  interface Classes {
    SanHuangCtrl: typeof SanHuangCtrl;
  }
}

interface Target {
  readonly roomId: number;
  readonly placeIndex: number;
}

/** The seat-holding mode: players of several zones take seats, earn merit on them and rob each other of both. */
@controller
export class SanHuangCtrl extends SeatState {
  /** Counts down after a search; then it is full again. */
  quickSearchCd = RESTED;
  /**
   * Present only while the rest is being counted, which also keeps a second countdown from
   * starting.
   */
  quickSearchTime: ScheduleEntry | undefined;
  timeAll: ScheduleEntry | undefined;
  /** Seconds until the player's seat drops an item. */
  daojuCd = 0;
  /** Where the player moves as soon as his seat has ended. */
  placeObj: Target | null = null;
  /** The seat that the player is robbing, until its end is told or the battle is over. */
  pkRoleIndex = 0;
  /**
   * Keeps its value after the rob; pkRoleIndex at 0 is what says that none is pending. For that
   * reason no seat may have the index 0.
   */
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
    // The way back to the login screen has ended all timers.
    this.quickSearchCd = RESTED;
    this.quickSearchTime = undefined;
  }

  /** Nothing that was asked before the line broke is answered any more. */
  override reqDataBeforeEnter(): void {
    this.#endRob();
    this.placeObj = null;
  }

  CS_10251(): void {
    this.sendSocket(NProtoNum.CS_10251);
  }

  /** Asks who holds a seat, to rob him. */
  CS_10253(roomId: number, placeIndex: number, hid: number): void {
    this.sendSocket(NProtoNum.CS_10253, { roomId, placeIndex, hid });
    // The room is asked for as well, so that the seats around the holder are up to date when the
    // challenge opens.
    this.CS_10273(roomId);
  }

  CS_10255(roomId: number, placeIndex: number): void {
    console.log('CS_10255', { roomId, placeIndex });
    this.sendSocket(NProtoNum.CS_10255, { roomId, placeIndex });
  }

  CS_10257(roomId: number, placeIndex: number, beRobHid: number, robPlaceState: boolean): void {
    // SC_10258, SC_10260 and SC_10274 read these fields to tell what their message belongs to, so
    // they are filled before anything is sent.
    this.robPlaceState = robPlaceState;
    this.pkRoleIndex = placeIndex;
    this.#robbedRoom = roomId;
    this.sendSocket(NProtoNum.CS_10257, { roomId, placeIndex, beRobHid, robPlaceState });
    // Has to follow the rob: the room that comes back marks the rob as finished, whether or not it
    // was granted.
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
    // Seats whose time is up would otherwise be drawn as held and be found by the search.
    for (const room of message.roomInfo) {
      room.placeInfo = room.placeInfo.filter(({ leftTime }) => leftTime > 0);
    }
    this.updateZlRed();
    this.upadteWendaoRed();
    // Later states come often, since views ask for one as they open; the two red dots are
    // therefore set from the first one only. After that SC_10266 raises the one for reports
    // itself.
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

  /**
   * The player has got a seat. The message tells only the place, the strength and the time, so the
   * rest of the seat is put together from his role, with the server section before the name, as in
   * [S12]Name. newPlaceEff makes SanHuangRole play the light when it draws this seat.
   */
  SC_10256({ roomId, placeIndex, strength, leftTime }: Of<typeof messages.SC_10256>): void {
    const { sanhuangData } = this;
    this.newPlaceEff = true;
    Object.assign(sanhuangData, { roomId, placeIndex });
    const { heroId, name, modelId, icon, frame, level } = RoleCtrl.gInst().getRoleInfo() ?? {};
    const own = PlaceInfo.create({
      index: placeIndex,
      hid: heroId,
      name: `[S${sanhuangData.serverSection[0]}]${name}`,
      modelId,
      icon,
      frame,
      level,
      strength,
      leftTime,
      startTime: ServerTime.gInst().serverTime,
    });
    takeSeat(this.getRoomInfo(roomId), own);
    this.upadteWendaoRed();
    this.notifyGlobal(MsgType.sanhuang_status_update);
  }

  SC_10258(message: Of<typeof messages.SC_10258>): void {
    console.log('SC_10258', message);
    const { robTimes, roomId, beRobHid } = message;
    this.sanhuangData.robTimes = robTimes;
    // Without a robbed player in the answer there is no seat to wait for, and the rob ends here.
    // Otherwise it stays pending until SC_10260 or the room arrives.
    if (!beRobHid) this.#endRob();
    else if (this.robPlaceState) {
      this.newPlaceEff = true;
      // The loser's seat is cleared at once, as the player is about to sit there himself.
      removeSeat(this.getRoomInfo(roomId), ({ hid }) => hid === beRobHid);
    }
    this.upadteWendaoRed();
    this.notifyGlobal(MsgType.sanhuang_robNum);
  }

  SC_10260(message: Of<typeof messages.SC_10260>): void {
    console.log('SC_10260', message);
    const { roomId, PlaceInfo: seat } = message;
    if (!seat) return;
    const { sanhuangData } = this;
    // Both parts are needed, because seat indices repeat from room to room.
    const isOwn = roomId === sanhuangData.roomId && seat.index === sanhuangData.placeIndex;
    const room = this.getRoomInfo(roomId);
    // While a rob is pending in this room, the message is taken as its end: the robbed seat goes,
    // and pkRoleIndex returns to 0. The next message for the room then falls to the branches
    // below, where a nameless seat or the player's own is updated in place and another player's is
    // put in.
    if (this.pkRoleIndex && roomId === this.#robbedRoom) {
      removeSeat(room, ({ index }) => index === this.pkRoleIndex);
      this.#endRob();
    } else if (!seat.name || isOwn) this.#changeOwn(seat);
    else takeSeat(room, seat);
    this.notifyGlobal(MsgType.sanhuang_status_update);
  }

  SC_10262(message: Of<typeof messages.SC_10262>): void {
    Object.assign(this.sanhuangData, message);
    this.notifyGlobal(MsgType.sanhuang_robNum);
  }

  SC_10264(message: Of<typeof messages.SC_10264>): void {
    console.log('SC_10264', message);
    const { sanhuangData, placeObj } = this;
    // Must come before the assignment below, which sets roomId to 0; after it the room to clear
    // could no longer be found.
    removeSeat(this.getRoomInfo(sanhuangData.roomId), ({ hid }) => hid === ownId());
    // The zeros stand last and so win over fields of the same name in the message.
    Object.assign(sanhuangData, message, { roomId: 0, placeIndex: 0 });
    this.notifyGlobal(MsgType.sanhuang_status_update);
    // Cleared before the new seat is requested, so a move is carried out once. Without a move
    // pending the player simply stays without a seat.
    this.placeObj = null;
    if (placeObj) this.CS_10255(placeObj.roomId, placeObj.placeIndex);
    this.upadteWendaoRed();
  }

  SC_10266(message: Of<typeof messages.SC_10266>): void {
    console.log('SC_10266', message);
    if (!message.recordInfo) return;
    const records = [...this.sanhuangData.recordInfo, message.recordInfo];
    // The negative start keeps the newest ones: with a limit of 20 the 21st record pushes out the
    // first. The newest stays last, an order on which SanHuangBattleView and SanHuangReportView
    // rely.
    this.sanhuangData.recordInfo = records.slice(-CommonUtils.getConstNum(Constant.MostRecords));
    this.updateReportRed(1);
    // A battle may have changed the seats, but the full state is fetched only while the main view
    // is there to show it.
    if (ViewMgr.gInst().isShowById(UIConstEnum.sanhuang)) this.CS_10251();
  }

  SC_10268({ revengeInfo }: Of<typeof messages.SC_10268>): void {
    if (!revengeInfo) return;
    const others = this.sanhuangData.revengeInfo.filter(({ hid }) => hid !== revengeInfo.hid);
    // Works as a switch. If no entry had this hid, the player is added; if one had it, he is
    // dropped. From A and B, a message about B leaves A, while one about C gives A, B and C.
    const isNew = others.length === this.sanhuangData.revengeInfo.length;
    this.sanhuangData.revengeInfo = isNew ? [...others, revengeInfo] : others;
  }

  SC_10270({ rewardId, highRewardId }: Of<typeof messages.SC_10270>): void {
    // The message brings just the newly claimed ids, so they are added to the earlier ones.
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
    // One room is exchanged and the others keep their objects. A room id that isn't in the list
    // changes nothing.
    this.sanhuangData.roomInfo = rooms.map((room) => (room.roomId === roomInfo.roomId ? roomInfo : room));
    this.upadteWendaoRed();
    this.notifyGlobal(MsgType.sanhuang_status_update);
  }

  /** From now on the time of all seats runs. They know nothing of an earlier stay in the background. */
  updateTimeAll(): void {
    GameWorld.instance.backGroungTime = 0;
    // A second timer would take two seconds off every seat per second, so a running one is kept.
    this.timeAll ??= SchedulerManager.gInst().schedule(() => this.#countSeats(), 1);
  }

  stopUpdateTimeAll(): void {
    SchedulerManager.gInst().unschedule(this.timeAll);
    // Without this updateTimeAll would take the ended timer for a running one and start none.
    this.timeAll = undefined;
  }

  /** The search rests for a while. */
  onQuickSearchTime(): void {
    if (this.quickSearchTime) return;
    this.quickSearchCd = CommonUtils.getConstNum(Constant.SearchRest);
    this.quickSearchTime = SchedulerManager.gInst().schedule(() => this.#countSearch(), 1);
  }

  #beginDay(): void {
    // Before the first state there is nothing that the new day could have made stale.
    if (!this.isFirst) this.CS_10251();
  }

  #endRob(): void {
    this.pkRoleIndex = 0;
  }

  #tellPass(): void {
    this.updateZlRed();
    this.notifyGlobal(MsgType.sanhuang_zl);
  }

  /**
   * Zero or empty fields mean no change: a strength of 0 leaves a seat of 5000 at 5000. The
   * remaining time goes to the player's own total, even if his seat isn't found.
   */
  #changeOwn({ hid, leftTime, strength, name, modelId }: PlaceInfo): void {
    this.sanhuangData.leftTime = leftTime;
    const seat = this.getRoleInfo(hid);
    if (!seat) return;
    seat.strength = strength || seat.strength;
    seat.name = name || seat.name;
    seat.modelId = modelId || seat.modelId;
  }

  /**
   * With a period of 60, the first tick sets daojuCd to 60 and the next sixty bring it to 0; the
   * player's seat then reports an item and the count begins again. Without a seat it is held at
   * the full period, so a new seat starts with a whole one.
   */
  #countSeats(): void {
    const period = CommonUtils.getConstNum(Constant.Period);
    this.daojuCd = this.daojuCd > 0 && this.isWendao ? this.daojuCd - 1 : period;
    this.#catchUp();
    for (const { roomId, placeInfo } of this.sanhuangData.roomInfo) {
      for (const seat of placeInfo) {
        // A seat that has run out stays in the list with 0 or less until SanHuangRole has it
        // deleted, and must not be counted further.
        if (seat.leftTime <= 0) continue;
        seat.leftTime--;
        if (seat.hid !== ownId() || this.daojuCd > 0) continue;
        this.daojuCd = period;
        this.notifyGlobal(MsgType.sanhuang_daoju, { roomId, index: seat.index });
      }
    }
  }

  /** Nothing was counted while the game was in the background; what was told meanwhile only the server knows. */
  #catchUp(): void {
    // Counted in seconds, like leftTime. A seat with 100 left after 130 away drops to -30, which
    // is why the checks ask for 0 or less rather than exactly 0.
    const away = GameWorld.instance.backGroungTime;
    if (away <= 0) return;
    for (const seat of this.sanhuangData.roomInfo.flatMap(({ placeInfo }) => placeInfo))
      seat.leftTime -= away;
    // Without the reset the same absence would be taken off again at each tick.
    GameWorld.instance.backGroungTime = 0;
    this.notifyGlobal(MsgType.sanhuang_status_update);
    // The subtraction is an estimate for the moment; the state that comes back replaces it.
    this.CS_10251();
  }

  /**
   * With a rest of 30 the ticks tell 29 down to 0, and the one after that goes back to 30 and ends
   * the timer. A full value thus stands for being ready, not for having just begun.
   */
  #countSearch(): void {
    if (this.quickSearchCd > 0) this.quickSearchCd--;
    else {
      this.quickSearchCd = CommonUtils.getConstNum(Constant.SearchRest);
      SchedulerManager.gInst().unschedule(this.quickSearchTime);
      this.quickSearchTime = undefined;
    }
    this.notifyGlobal(MsgType.sanhuang_cd_update, this.quickSearchCd);
  }
}
