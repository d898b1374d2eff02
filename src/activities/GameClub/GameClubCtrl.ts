/*
 * Keeps the state of the club activity and carries its messages. Requests go out through the CS_
 * methods; the answers replace the two lists or pass on a drawn slot, and views learn of both by
 * global notifications, not by return values. The report of a share is delayed, with a flag that
 * swallows further shares until it is sent.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './GameClub.messages';

const { game_club, game_club_group, game_club_circle, game_club_share } = UIConstEnum;
const DELAY = 206_002;

/** Rewards who takes part in the game's club on the platform, and who shares the game. */
@controller
export class GameClubCtrl extends CtrlBase<typeof messages> {
  cfgIds: number[] = [];
  /** The slots of the wheel that are won. */
  indexList: number[] = [];
  /** A share waits to be reported. */
  isShare = false;

  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().initKey(game_club, [game_club_group, game_club_circle, game_club_share]);
  }

  /** A burst of shares is reported once, a while later. */
  CS_22601(): void {
    // While the flag is up a report is already scheduled, so three shares within the delay lead to
    // one message. The flag falls when the delay ends, and the next share starts a new one.
    if (this.isShare) return;
    this.isShare = true;
    SchedulerManager.gInst().scheduleOnce(CommonUtils.getConstNum(DELAY), () => {
      this.isShare = false;
      this.insistSocket(NProtoNum.CS_22601);
    });
  }

  CS_22603(): void {
    this.sendSocket(NProtoNum.CS_22603);
  }

  CS_22605(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_22605, { cfgId });
  }

  CS_22607(progress: readonly { readonly key: number; readonly value: number }[]): void {
    this.sendSocket(NProtoNum.CS_22607, { progress });
  }

  /**
   * Replaces both lists before it notifies, so that a listener that calls isDrawGet finds the new
   * state.
   */
  SC_22600({ cfgIds, indexList }: Of<typeof messages.SC_22600>): void {
    this.cfgIds = cfgIds;
    this.indexList = indexList;
    this.notifyGlobal(MsgType.game_club_update);
  }

  /**
   * Leaves indexList untouched: the drawn slot counts as won once an SC_22600 lists it.
   */
  SC_22604({ index }: Of<typeof messages.SC_22604>): void {
    this.notifyGlobal(MsgType.game_club_draw_update, index);
  }

  /**
   * Walks the same table as getDataIdList, so entry n of both lists belongs to the same row.
   */
  getDataTypeList(): { readonly type: number }[] {
    return Object.values(Config.pyqfx_604).map(({ key }) => ({ type: key }));
  }

  getDataIdList(): number[] {
    return Object.values(Config.pyqfx_604).map(({ id }) => id);
  }

  isDrawGet(slot: number): boolean {
    return this.indexList.includes(slot);
  }
}
