import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { grouped } from '@/tables/grouped';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { TaskState } from '../Task/Task.messages';
import { TaskCtrl } from '../Task/TaskCtrl';
import type * as messages from './JinHua.messages';
import type { PassTrack, SC_180 } from './JinHua.messages';

type Rank = Row<'jhrw_113'>;
type PassRow = Row<'jhzl_115'>;

const FREE = 0;
const FIRST_RANK = 1;
const FIRST_PASS = 3000;

/** The row of a term in `zl_010`. */
export const passOf = (term: number) => FIRST_PASS + term;

/** Keeps how far the player has come on the path of evolution, and what its pass has paid. */
@controller
export class JinHuaCtrl extends CtrlBase<typeof messages> {
  /** Its rank grows old: the present one is the role's. */
  jinHuaData?: SC_180;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.jinhua_update, this.checkRed);
    this.onGlobal(MsgType.task_update, this.checkRed);
    const { jinhua, jinhua_zhanling, jinhua_yulan } = UIConstEnum;
    ReddotMgr.gInst().initKey(jinhua, [jinhua_zhanling, jinhua_yulan, ReddotEnum.main_skin]);
  }

  get rank(): number {
    return RoleCtrl.gInst().getRoleInfo()?.militaryRank ?? 0;
  }

  /** Rises to the next rank. */
  CS_183(): void {
    this.sendSocket(NProtoNum.CS_183);
  }

  CS_185(taskId: number): void {
    this.sendSocket(NProtoNum.CS_185, { taskId });
  }

  /** Claims what the pass has ready, on one track or both. */
  CS_187(type: PassTrack, militaryRank = 0): void {
    this.sendSocket(NProtoNum.CS_187, { type, militaryRank });
  }

  SC_180(message: SC_180): void {
    this.jinHuaData = message;
    this.#setRank(message.militaryRank);
  }

  SC_184({ militaryRank: curId }: Of<typeof messages.SC_184>): void {
    if (!CommonUtils.isIosHide()) ViewMgr.open(UIConstEnum.jinhua_succ, { lastId: this.rank, curId });
    this.#setRank(curId);
  }

  SC_188({ type, militaryRank }: Of<typeof messages.SC_188>): void {
    this.jinHuaData?.[type === FREE ? 'reward' : 'puReward'].push(militaryRank);
    this.notifyGlobal(MsgType.jinhua_update);
  }

  #setRank(rank: number): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (role) role.militaryRank = rank || FIRST_RANK;
    this.notifyGlobal(MsgType.jinhua_update);
  }

  /** All ranks, the lowest first. */
  getCfgData(): Rank[] {
    return Object.values(Config.jhrw_113);
  }

  /** All rows of the pass, in order. */
  getZlData(): PassRow[] {
    return Object.values(Config.jhzl_115).sort((a, b) => a.unique_id - b.unique_id);
  }

  /** What the pass has for a rank. */
  getRewardById(rank: number): PassRow | undefined {
    return this.getZlData().find(({ jhid }) => jhid === rank);
  }

  /** The rows of the pass by its terms. */
  getQsZlData(): Map<number, PassRow[]> {
    return grouped(this.getZlData(), ({ term_id }) => term_id);
  }

  /** The ranks by the figure that the player has in them, the first stage first. */
  getMxData(): Map<number, Rank[]> {
    return grouped(this.getCfgData(), ({ gjmx }) => gjmx);
  }

  /** Whether a rank has a task to claim, or nothing more before the next one. */
  checkNameRed({ id, jd }: Rank): boolean {
    if (!this.jinHuaData || id !== this.rank || !jd.length) return false;
    const states = jd.map((task) => TaskCtrl.gInst().getTaskData(UIConstEnum.jinhua, task)?.state);
    return states.includes(TaskState.Done) || states.every((state) => state === TaskState.Claimed);
  }

  /** Whether a term of the pass has something to claim. */
  checkZlByQs(term: number): boolean {
    return this.getQsZlData().get(term)?.some(this.#isWaiting, this) ?? false;
  }

  /** Whether a term of the pass is bought and has paid everything. */
  checkAllBuy(term: number): boolean {
    const state = this.jinHuaData;
    const rows = this.getQsZlData().get(term) ?? [];
    return (
      this.isBought(term) &&
      rows.every(({ jhid }) => state?.reward.includes(jhid) && state.puReward.includes(jhid))
    );
  }

  isBought(term: number): boolean {
    return this.jinHuaData?.zlIds.includes(passOf(term)) ?? false;
  }

  checkRed(): void {
    ReddotMgr.setValue(UIConstEnum.jinhua_yulan, this.getCfgData().some(this.checkNameRed, this));
    if (!this.jinHuaData) return;
    ReddotMgr.setValue(UIConstEnum.jinhua_zhanling, this.getZlData().some(this.#isWaiting, this));
  }

  #isWaiting({ jhid, term_id }: PassRow): boolean {
    const state = this.jinHuaData;
    if (!state || jhid > this.rank) return false;
    return !state.reward.includes(jhid) || (this.isBought(term_id) && !state.puReward.includes(jhid));
  }
}
