/*
 * Holds the client's copy of the event and works out from it what can be claimed. SC_31720
 * replaces the whole copy, while the points come separately, as an attribute of the role. Both
 * paths end in new red dots and a global message on which the views redraw. Ranks and the sums of
 * the sources are not kept but passed straight on to the views.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { PassKind } from '@/tables/PassKind';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { Constant } from './constants';
import type * as messages from './KunLun.messages';

const FREE = 1;

/**
 * The values serve as indexes in `stateOf`, so their order must match the list of claimed points
 * there.
 */
export enum Track {
  Free,
  Advanced,
  Luxury,
}
const TRACKS = [Track.Free, Track.Advanced, Track.Luxury];

/** Keeps the Kunlun event: its points, its pass with three tracks, and its ladder of gifts. */
@controller
export class KunLunCtrl extends CtrlBase<typeof messages> {
  /**
   * Undefined until the first SC_31720; the getters then count nothing as claimed and the paid
   * tracks as locked.
   */
  actData: Of<typeof messages.SC_31720> | undefined;
  curQs = 0;
  readonly kljfId = AttrNameConst.kunlun_jf;
  /** The rows of the passes that open the paid tracks. */
  jinjieZl = 0;
  luxuryZl = 0;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.update_role_attribute, this.#followPoints);
    this.onGlobal(MsgType.kunlun_task, this.updateTaskRed);
  }

  /**
   * Type 0 claims the pass, 1 the boxes.
   */
  CS_31721(type = 0): void {
    this.sendSocket(NProtoNum.CS_31721, { type });
  }

  CS_31723(page: number): void {
    this.sendSocket(NProtoNum.CS_31723, { page });
  }

  CS_31725(rewardGift: number): void {
    this.sendSocket(NProtoNum.CS_31725, { rewardGift });
  }

  CS_31727(): void {
    this.sendSocket(NProtoNum.CS_31727);
  }

  CS_31729(taskId: number): void {
    this.sendSocket(NProtoNum.CS_31729, { taskId });
  }

  SC_31720(message: Of<typeof messages.SC_31720>): void {
    console.log('SC_31720', message);
    this.actData = message;
    // The period and the pass ids must be set before the red dots, which look up rows and open
    // tracks by them. The message to the views goes last, so that they find everything up to date.
    this.curQs = message.qs;
    const passes = DBRecord.fetchKvs('zl_010', { lx: PassKind.KunLun, qs: this.curQs });
    // First row advanced, last row luxury; with a single row both ids are the same, with none both
    // are 0.
    this.jinjieZl = passes.at(0)?.id ?? 0;
    this.luxuryZl = passes.at(-1)?.id ?? 0;
    this.zlRed();
    this.activeRed();
    this.updateTaskRed();
    this.notifyGlobal(MsgType.kunlun);
  }

  SC_31724(message: messages.SC_31724): void {
    console.log('SC_31724', message);
    this.notifyGlobal(MsgType.kunlun_rank, message);
  }

  SC_31728({ sourceValue }: Of<typeof messages.SC_31728>): void {
    console.log('SC_31728', sourceValue);
    this.notifyGlobal(MsgType.kunlun_active, sourceValue);
  }

  get kljfNum(): number {
    return CommonUtils.getItemCount(this.kljfId);
  }

  get boxSize(): number {
    return CommonUtils.getConstNum(Constant.Box);
  }

  get passRows(): Row<'klzl_614'>[] {
    return DBRecord.fetchKvs('klzl_614', { qs: this.curQs });
  }

  isUnlocked(track: Track): boolean {
    const pass = track === Track.Advanced ? this.jinjieZl : this.luxuryZl;
    return track === Track.Free || (this.actData?.hasOrder.includes(pass) ?? false);
  }

  get hasPaidTrack(): boolean {
    return this.isUnlocked(Track.Advanced) || this.isUnlocked(Track.Luxury);
  }

  /** How a step of the pass stands on a track. */
  stateOf({ jf }: Row<'klzl_614'>, track: Track): ClaimState {
    const { rewardPoint = 0, rewardPointPub = 0, rewardPointPubPub = 0 } = this.actData ?? {};
    // The free track reads `rewardPoint`, which also contains opened boxes. These come only after
    // the last step, so the comparison with a step still holds.
    const claimed = [rewardPoint, rewardPointPub, rewardPointPubPub][track] ?? 0;
    // With a step at 300, 200 claimed and 350 points, the step is ready if its track is open; with
    // 300 claimed it is taken.
    return claimState(claimed >= jf, this.kljfNum >= jf && this.isUnlocked(track));
  }

  get hasClaimable(): boolean {
    return this.passRows.some((row) => TRACKS.some((track) => this.stateOf(row, track) === ClaimState.Ready));
  }

  /** How far the box has filled beyond the pass. */
  get boxProgress(): number {
    const last = this.passRows.at(-1)?.jf ?? 0;
    const claimed = this.actData?.rewardPoint ?? 0;
    // With a last step at 1000, 1200 claimed and 1250 points, 50 are in the box. While the pass is
    // not fully claimed the last step is subtracted instead, so the result can exceed the size of
    // one box.
    return this.kljfNum <= last ? 0 : this.kljfNum - Math.max(last, claimed);
  }

  /** The place on the ladder of gifts that can be taken now; one beyond the last when all are taken. */
  get giftPlace(): number {
    // A gift taken several times counts once: keys 11, 11 and 12 give place 3.
    return new Set(this.actData?.hasRewardGift).size + 1;
  }

  zlRed(): void {
    const hasFullBox = this.hasPaidTrack && this.kljfNum - (this.actData?.rewardPoint ?? 0) >= this.boxSize;
    // An error here is only logged, so that SC_31720 goes on to the other dots and to its message.
    try {
      this.#light(UIConstEnum.kunlun_zl, hasFullBox || this.hasClaimable);
    } catch (error) {
      console.error('战令红点设置失败', error);
    }
  }

  activeRed(): void {
    // Only a free gift lights the dot. Once all are taken the place has no row, and the dot goes
    // out.
    const [gift] = DBRecord.fetchKvs('klzllb_614', { qishu: this.curQs, paixu: this.giftPlace });
    this.#light(UIConstEnum.kunlun_day, gift?.free === FREE);
  }

  updateTaskRed(): void {
    // Task messages can come before the state, when the period is not yet known.
    if (!this.actData) return;
    this.#light(UIConstEnum.kunlun_task, this.hasTaskDone());
  }

  /** Of a type, or of any. */
  hasTaskDone(type?: number): boolean {
    return Object.values(Config.klzlrw_614).some(
      (row) =>
        row.qs === this.curQs &&
        (type === undefined || row.type === type) &&
        TaskCtrl.gInst().getTaskData(UIConstEnum.kunlun_task, row.key)?.state === TaskState.Done,
    );
  }

  #followPoints(changed?: Readonly<Record<string, string>>): void {
    // Other attributes of the role change too; only the points matter here.
    if (!this.actData || !changed || !(this.kljfId in changed)) return;
    this.zlRed();
    this.notifyGlobal(MsgType.kunlun_jf);
  }

  #light(sysId: UIConstEnum, isOn: boolean): void {
    // The period is part of the name, so a dot of one period does not stand for another.
    ReddotMgr.setValue(`${sysId}_${this.curQs}`, isOn);
  }
}
