/*
 * Carries the arena's messages between the zone and XiuLuoZhanChangVo. The CG methods only send;
 * what comes back arrives later in an SC method, which stores it and then raises an event. The
 * events carry no data and views read the stored state, so storing has to come before notifying.
 * Dots are worked out anew wherever places, tickets or claims change.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './XiuLuoZhanChang.messages';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/**
 * Adds the class to the shared list of types; it has no effect at run time.
 */
declare module '@/layer/classes' {
  interface Classes {
    XiuLuoZhanChangCtrl: typeof XiuLuoZhanChangCtrl;
  }
}

/** The rank-swap arena: players of all zones fight for each other's places. */
@controller
export class XiuLuoZhanChangCtrl extends CtrlBase<typeof messages> {
  override regNetLit(): void {
    super.regNetLit();
    // Tickets are items in the bag, so they can change without any message of the arena, and the
    // dot has to follow.
    this.onGlobal(MsgType.msg_bag_item_update, this.#countTickets);
  }

  /** Asks for the present opponents, or with 1 for others. */
  CG31741(status: number): void {
    console.log('>>>>>>>>>>>>点击刷新按钮', status);
    this.sendSocket(NProtoNum.CS_31741, { status });
  }

  /** Challenges whoever holds a place, or with 1 sweeps him. */
  CG31743(rank: number, sweep: number): void {
    // Number() makes sure that a number is sent even if the place comes as text at run time.
    this.sendSocket(NProtoNum.CS_31743, { rank: Number(rank), sweep });
  }

  /** Asks for attacks, or with 1 for defences. */
  CG31745(type: number): void {
    this.sendSocket(NProtoNum.CS_31745, { type });
  }

  CG31747(page: number): void {
    this.sendSocket(NProtoNum.CS_31747, { page });
  }

  CG31751(status: number): void {
    this.sendSocket(NProtoNum.CS_31751, { status });
  }

  CG31753(buyTime: number): void {
    this.sendSocket(NProtoNum.CS_31753, { buyTime });
  }

  CG31755(id: number): void {
    this.sendSocket(NProtoNum.CS_31755, { id });
  }

  /** Asks for the whole state. */
  CG31757(): void {
    this.sendSocket(NProtoNum.CS_31757);
  }

  CG31759(hid: number): void {
    this.sendSocket(NProtoNum.CS_31759, { hid });
  }

  SC_31740(message: messages.SC_31740): void {
    XiuLuoZhanChangVo.gInst().setInfo(message);
    // The state is already stored, so nothing is left to merge; this call is for the dots and the
    // event.
    this.#update({});
  }

  SC_31742({ enemys }: Of<typeof messages.SC_31742>): void {
    // Only the opponents are replaced. No dot depends on them, so none is worked out.
    XiuLuoZhanChangVo.gInst().xiuluozhizhanInfo.enemys = enemys;
    this.notifyGlobal(MsgType.XiuLuoZhanchang_update);
  }

  SC_31744(message: Of<typeof messages.SC_31744>): void {
    // A fight changes the place, the best place and the number of fights. The best place may open
    // a new achievement, so both dots are looked at again.
    this.#update(message);
  }

  SC_31746(message: Of<typeof messages.SC_31746>): void {
    XiuLuoZhanChangVo.gInst().setRecordInfo(message);
    this.notifyGlobal(MsgType.XiuLuoZhanchang_Record_update);
  }

  SC_31748(message: Of<typeof messages.SC_31748>): void {
    console.log('查看排行返回', message);
    XiuLuoZhanChangVo.gInst().saveRankListInfo(message);
    this.notifyGlobal(MsgType.XiuLuoZhanchang_RankList_update);
  }

  SC_31752({ status }: Of<typeof messages.SC_31752>): void {
    XiuLuoZhanChangVo.gInst().xiuluozhizhanInfo.status = status;
    // Has an event of its own, so that switching the skipping does not redraw what listens for the
    // general update.
    this.notifyGlobal(MsgType.XiuLuoZhanchang_jump_update);
  }

  SC_31754(message: Of<typeof messages.SC_31754>): void {
    // Takes over both numbers of the answer and leaves the rest of the state alone.
    Object.assign(XiuLuoZhanChangVo.gInst().xiuluozhizhanInfo, message);
    this.#countTickets();
    this.notifyGlobal(MsgType.XiuLuoZhanchang_update);
  }

  SC_31756({ ids }: Of<typeof messages.SC_31756>): void {
    // The answer holds all claimed bands and not just the new one, so it replaces the list.
    XiuLuoZhanChangVo.gInst().xiuluozhizhanInfo.ids = ids;
    XiuLuoZhanChangVo.gInst().chengJiuRewardRed();
    this.notifyGlobal(MsgType.XiuLuoZhanchang_cjlingqu_update);
  }

  SC_31788(message: messages.SC_31788): void {
    XiuLuoZhanChangVo.gInst().setSaijiEndTime(message);
    this.notifyGlobal(MsgType.XiuLuoZhanchang_update);
  }

  /** Somebody has attacked the player. */
  SC_31790(): void {
    // The message brings no battle with it. Only the dot is lit; the report itself comes when the
    // defences are asked for.
    XiuLuoZhanChangVo.gInst().fangshouZhanBaoRed();
  }

  #update(news: Partial<messages.SC_31740>): void {
    const vo = XiuLuoZhanChangVo.gInst();
    // Merges only the fields that are given: after a fight the opponents, the claims and the rest
    // stay as they were.
    Object.assign(vo.xiuluozhizhanInfo, news);
    vo.challengeCountRed();
    vo.chengJiuRewardRed();
    this.notifyGlobal(MsgType.XiuLuoZhanchang_update);
  }

  #countTickets(): void {
    // Lights or puts out the dot without an event, since a change in the bag alone brings no news
    // for the arena's pages.
    XiuLuoZhanChangVo.gInst().challengeCountRed();
  }
}
