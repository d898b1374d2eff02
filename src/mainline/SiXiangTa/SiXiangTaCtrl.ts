/*
 * Turns the wishes of the tower windows into requests and the answers into changes of one shared
 * store. The CG methods only send, and change nothing in the client by themselves. Each SC method
 * first writes its message into the store, then works out the red dots that depend on it, and last
 * notifies the views. That order matters, because the listeners read the store and not the
 * message.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import type { SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './SiXiangTa.messages';
import { SiXiangTaVo } from './SiXiangTaVo';

declare module '@/layer/classes' {
  // Adds this class to the shared list of classes for the type checker; nothing of it exists at
  // run time.
  interface Classes {
    SiXiangTaCtrl: typeof SiXiangTaCtrl;
  }
}

/** Asks for what the four-symbol towers offer, and hands the answers to their store. */
@controller
export class SiXiangTaCtrl extends CtrlBase<typeof messages> {
  readonly #vo = SiXiangTaVo.gInst();

  /** Claims the prize of the stars. */
  CG31821(): void {
    this.sendSocket(NProtoNum.CS_31821);
  }

  /** Draws another prize in its place. */
  CG31823(): void {
    this.sendSocket(NProtoNum.CS_31823);
  }

  /** Gazes at the stars. */
  CG31843(): void {
    this.sendSocket(NProtoNum.CS_31843);
  }

  /** Fights the next floor of a tower. */
  CG31825(type: number): SendResult {
    // The only request here that hands its SendResult on to the caller.
    return this.sendSocket(NProtoNum.CS_31825, { type });
  }

  /** Switches the automatic challenge. */
  CG31827(auto: number): void {
    // Takes 1 for on and 0 for off, the same numbers that SC_31828 brings back.
    this.sendSocket(NProtoNum.CS_31827, { auto });
  }

  /** Claims what a tower's floors have ready. */
  CG31829(type: number): void {
    this.sendSocket(NProtoNum.CS_31829, { type });
  }

  /** Lets the invited player fight, or not. */
  CG31833(zhuZhan: number): void {
    this.sendSocket(NProtoNum.CS_31833, { zhuZhan });
  }

  /** Asks whom the player can invite. */
  CG31835(): void {
    this.sendSocket(NProtoNum.CS_31835);
  }

  /**
   * Picks one helper by his hid. SC_31838 brings back who is invited.
   */
  CG31837(hid: number): void {
    this.sendSocket(NProtoNum.CS_31837, { hid });
  }

  /** Lends the team of the main line to others. */
  CG31839(): void {
    this.sendSocket(NProtoNum.CS_31839);
  }

  /** Claims all that the pass has ready. */
  CG31841(): void {
    this.sendSocket(NProtoNum.CS_31841);
  }

  /**
   * Replaces the whole state, at the start as well as after a new connection, so results whose own
   * answers were lost show up here.
   */
  SC_31820(message: Of<typeof messages.SC_31820>): void {
    this.#vo.setData(message);
    this.#vo.upTiaozhanCishuRed();
    this.#vo.upZhangjieRed();
    this.#vo.upmeitianZhuquanRed();
    this.#lightStars();
    this.notifyGlobal(MsgType.sixiangtaInfo_update);
  }

  SC_31822(message: Of<typeof messages.SC_31822>): void {
    this.#vo.setGuanXinInfo(message);
    this.#lightStars();
    this.notifyGlobal(MsgType.sixiangtaGuanxin_Lingqu_update);
  }

  /**
   * Stores the same data as SC_31822, but raises another event, by which the view knows that the
   * prize has just been drawn.
   */
  SC_31824(message: Of<typeof messages.SC_31824>): void {
    this.#vo.setGuanXinInfo(message);
    this.#lightStars();
    this.notifyGlobal(MsgType.sixiangtaGuanxin_update, 1);
  }

  /**
   * Carries only what a fight can change. The stars, the lent team and the pass keep their last
   * values in the store.
   */
  SC_31826({ tower, leftPassCount, zhuQuanHero }: Of<typeof messages.SC_31826>): void {
    this.#vo.setTower(tower);
    Object.assign(this.#vo.sixiangtaInfo, { leftPassCount, zhuQuanHero });
    this.#vo.upTiaozhanCishuRed();
    this.#vo.upZhanLingRed();
    this.#vo.upZhangjieRed();
    this.notifyGlobal(MsgType.sixiangtaInfo_update);
  }

  /**
   * Writes both the state last heard from the server and the flag that the climb goes by, which a
   * touch may have set ahead of it.
   */
  SC_31828({ auto }: Of<typeof messages.SC_31828>): void {
    this.#vo.sixiangtaInfo.auto = auto;
    this.#vo.isAutoChallenge = auto === 1;
    this.notifyGlobal(MsgType.sixiangta_autoBox_update);
  }

  SC_31830({ tower }: Of<typeof messages.SC_31830>): void {
    this.#vo.setTower(tower);
    this.#vo.upZhangjieRed();
    this.notifyGlobal(MsgType.sixiangta_Task_update);
  }

  SC_31834({ zhuQuanHero }: Of<typeof messages.SC_31834>): void {
    this.#vo.sixiangtaInfo.zhuQuanHero = zhuQuanHero;
    this.notifyGlobal(MsgType.sixiangta_MyZhuQuan_update);
  }

  SC_31836({ zhuQuanHeroInfo }: Of<typeof messages.SC_31836>): void {
    this.#vo.setZhuQuanList(zhuQuanHeroInfo);
    this.notifyGlobal(MsgType.sixiangta_ZhuQuanList_update);
  }

  /**
   * The field has the same name as the list in SC_31836 but holds the one invited, hence the new
   * name. It raises the same event as SC_31834, so one listener covers both changes of the helper.
   */
  SC_31838({ zhuQuanHeroInfo: invited }: Of<typeof messages.SC_31838>): void {
    this.#vo.setInvited(invited);
    this.notifyGlobal(MsgType.sixiangta_MyZhuQuan_update);
  }

  SC_31840({ team }: Of<typeof messages.SC_31840>): void {
    this.#vo.sixiangtaInfo.uploadTeam = team;
    this.notifyGlobal(MsgType.sixiangta_ShangChuan_update);
  }

  /**
   * Claiming changes what is left to take, so the dot of the pass is worked out again.
   */
  SC_31842({ comOrder }: Of<typeof messages.SC_31842>): void {
    this.#vo.sixiangtaInfo.comOrder = comOrder;
    this.#vo.upZhanLingRed();
    this.notifyGlobal(MsgType.sixiangta_ZhanLing_update);
  }

  /**
   * Gazes count twice: against the limit of the day and towards the rows of the pass. Whatever
   * changes them has to refresh both dots.
   */
  #lightStars(): void {
    this.#vo.upGuanXingishuRed();
    this.#vo.upZhanLingRed();
  }
}
