import { RoleCtrl } from '@/core/role/RoleCtrl';
import { TableUtil } from '@/core/utils/TableUtil';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { TaskState, type TaskStruct } from '@/player/Task/Task.messages';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import {
  type FormPlayerStruct,
  type FormTiesOffer,
  SC_31940,
  SC_31944,
  type SC_31960,
  type SC_31966,
} from './XianYuan.messages';

declare module '@/layer/classes' {
  interface Classes {
    XianYuanVo: typeof XianYuanVo;
  }
}

export enum RingState {
  Ready,
  Owned,
  Missing,
}

/** With what the player can do about it. */
type Listed<R> = R & { readonly LingquState: PrizeState };
export type BondTask = Listed<Row<'xyrw_270'> | Row<'xycj_270'>>;

/** The player's bond, and the offers of those who seek one. */
@registered
export class XianYuanVo extends Singleton {
  xianyunInfo = SC_31940.create();
  jieyuanlistInfo = SC_31944.create();
  /** Tasks and achievements by their ids, for each partner. */
  readonly jieyuanTaskInfo = new Map<string, Map<number, TaskStruct>>();

  setXianYuanData(message: Of<typeof SC_31940>): void {
    this.xianyunInfo = message;
  }

  getXianYuanData(): Of<typeof SC_31940> {
    return this.xianyunInfo;
  }

  setJieYuanListData(message: Of<typeof SC_31944>): void {
    this.jieyuanlistInfo = message;
  }

  getJieYuanListData(): readonly FormTiesOffer[] {
    return this.jieyuanlistInfo.formTiesList;
  }

  /** The player himself, and his partner: without one there is no bond. */
  getLeftInfo(): FormPlayerStruct | null {
    return this.#members.find((member) => ridOf(member) === ownId()) ?? null;
  }

  getRightInfo(): FormPlayerStruct | null {
    return this.#members.find((member) => ridOf(member) !== ownId()) ?? null;
  }

  getLeftRid(): number {
    return ridOf(this.getLeftInfo());
  }

  getRightRid(): number {
    return ridOf(this.getRightInfo());
  }

  getLeftName(): string {
    return this.getLeftInfo()?.person?.name ?? '';
  }

  getRightName(): string {
    return this.getRightInfo()?.person?.name ?? '';
  }

  /** The number of the ring that the player wears. */
  getYuanjieLv(): number {
    return this.getLeftInfo()?.ring ?? 0;
  }

  getJieYuanLv(): number {
    return this.xianyunInfo.formTiesData?.level ?? 0;
  }

  getJieYuanExp(): number {
    return this.xianyunInfo.formTiesData?.exp ?? 0;
  }

  getIsLeftBuyLizeng(): boolean {
    return this.getLeftInfo()?.buyGift === 1;
  }

  getIsRigthBuyLizeng(): boolean {
    return this.getRightInfo()?.buyGift === 1;
  }

  /** Whether the partner has bought the gift for the player. */
  getleftLizengFromOther(): boolean {
    return this.getLeftInfo()?.otherBuyGift === 1;
  }

  getRigthLizengFromOther(): boolean {
    return this.getRightInfo()?.otherBuyGift === 1;
  }

  /** Whether the player has claimed what his own purchase brings. */
  isLijiLingquLizeng(): boolean {
    return this.xianyunInfo.rewardActiveGift === 1;
  }

  /** Whether the player has claimed the partner's gift. */
  isLingquLizeng(): boolean {
    return this.xianyunInfo.rewardGift === 1;
  }

  gethasRing(): readonly number[] {
    return this.xianyunInfo.hasRing;
  }

  getcanRing(): readonly number[] {
    return this.xianyunInfo.canRing;
  }

  getjiezhiUplevState(ring: number): RingState {
    if (this.gethasRing().includes(ring)) return RingState.Owned;
    return this.getcanRing().includes(ring) ? RingState.Ready : RingState.Missing;
  }

  /** Takes over the tasks that come with a bond. */
  setLoginTaskInfo({ formTiesData }: Of<typeof SC_31960>): void {
    this.jieyuanTaskInfo.clear();
    for (const member of formTiesData?.FormPlayers ?? []) this.#addTasks(ridOf(member), member.taskInfo);
  }

  setTaskInfo({ hid, cover, taskInfo }: Of<typeof SC_31966>): void {
    if (cover === 1) this.jieyuanTaskInfo.clear();
    this.#addTasks(hid, taskInfo);
  }

  getTaskInfo(memberId: number, taskId: number): TaskStruct | null {
    return this.jieyuanTaskInfo.get(String(memberId))?.get(taskId) ?? null;
  }

  /** Both have to finish it before one of them can claim it. */
  getcjTaskState(id: number): PrizeState {
    const own = this.getTaskInfo(this.getLeftRid(), id)?.state ?? TaskState.Running;
    const other = this.getTaskInfo(this.getRightRid(), id)?.state ?? TaskState.Running;
    if (own === TaskState.Running || other === TaskState.Running) return PrizeState.Open;
    return own === TaskState.Claimed ? PrizeState.Taken : PrizeState.Ready;
  }

  getTaskArr(): Listed<Row<'xyrw_270'>>[] {
    return this.#list(Object.values(Config.xyrw_270));
  }

  /** The next step of a chain shows as soon as both have done the one before it. */
  getCJTaskArr(): Listed<Row<'xycj_270'>>[] {
    const steps = Object.values(Config.xycj_270);
    return this.#list(steps.filter(({ qz }) => !qz || this.getcjTaskState(qz) !== PrizeState.Open));
  }

  /** Whether a pack is worth buying: not for a ring that the player has got. */
  getIsShowGift(ids: readonly number[]): boolean {
    return !ids.some((id) => this.xianyunInfo.getRings.includes(id));
  }

  upYuanjieUpLvRed(): void {
    lightDot(UIConstEnum.xianYuan_yuanjieshengji, ReddotEnum.xianyuan_jiezhishengji_red, () =>
      Object.values(Config.xyyjxz_270).some(({ bh }) => this.getjiezhiUplevState(bh) === RingState.Ready),
    );
  }

  tenCountRed(): void {
    const price = Config.xyxxs_270?.[1]?.sldj;
    if (!price) return;
    lightDot(
      UIConstEnum.xianYuan_xuyuanshu,
      ReddotEnum.xianyuan_xuyuanshu_red,
      () => this.#hasPartner && CommonUtils.canPay(price),
    );
  }

  upRenwuRed(): void {
    const isReady = ({ LingquState }: Listed<object>) => LingquState === PrizeState.Ready;
    const { xianYuan_Task } = UIConstEnum;
    lightDot(
      xianYuan_Task,
      ReddotEnum.xianyuan_Task_red,
      () => this.#hasPartner && this.getTaskArr().some(isReady),
    );
    lightDot(
      xianYuan_Task,
      ReddotEnum.xianyuan_cj_red,
      () => this.#hasPartner && this.getCJTaskArr().some(isReady),
    );
  }

  upLizengRed(): void {
    lightDot(UIConstEnum.xianYuan_lizeng, ReddotEnum.xianyuan_lizeng_red, () => {
      const isOwnReady = this.getIsLeftBuyLizeng() && !this.isLijiLingquLizeng();
      const isOtherReady = this.getleftLizengFromOther() && !this.isLingquLizeng();
      return this.#hasPartner && (isOwnReady || isOtherReady);
    });
  }

  get #members(): readonly FormPlayerStruct[] {
    return this.xianyunInfo.formTiesData?.FormPlayers ?? [];
  }

  get #hasPartner(): boolean {
    return this.getRightInfo() !== null;
  }

  #addTasks(memberId: number, tasks: readonly TaskStruct[]): void {
    const key = String(memberId);
    const known = this.jieyuanTaskInfo.get(key) ?? new Map<number, TaskStruct>();
    for (const task of tasks) known.set(task.id, task);
    this.jieyuanTaskInfo.set(key, known);
  }

  /** What can be claimed comes first, what has been claimed last. */
  #list<R extends { readonly id: number }>(rows: readonly R[]): Listed<R>[] {
    const listed = rows.map((row) => ({ ...row, LingquState: this.getcjTaskState(row.id) }));
    return TableUtil.sortByMap<Listed<{ id: number }>, Listed<R>[]>(listed, [
      { key: 'LingquState' },
      { key: 'id' },
    ]);
  }
}

function ownId(): number | undefined {
  return RoleCtrl.gInst().getRoleInfo()?.heroId;
}

function ridOf(member: FormPlayerStruct | null): number {
  return member?.person?.rid ?? 0;
}
