import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Singleton } from '@/layer/run';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ItemList } from '@/ui/widgets/common/itemLists';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import { Constant } from './constants';
import type { AssistData } from './ZongZuYuanZhu.messages';

/** Helps that are free, or cost something. */
export enum HelpKind {
  Free = 1,
  Paid = 2,
}

/** Who of the guild asks for aid, and how often the player can still help. */
export class ZongzuYuanZhuVo extends Singleton {
  /** By member. */
  readonly yuanzuMap = new Map<number, AssistData>();
  /** How often the player has helped today, as the latest help told. */
  selfHelpCount = 0;
  /** The player has helped, and the answer has not been shown yet. */
  isYuanzhu = false;
  #day = 0;

  setInfo(record: AssistData): void {
    this.yuanzuMap.set(record.memberId, record);
  }

  upMemberattr({ helpCount }: { readonly helpCount: number }): void {
    this.selfHelpCount = helpCount;
  }

  getInfo(memberId: number): AssistData | undefined {
    return this.yuanzuMap.get(memberId);
  }

  /** What the player himself has asked for. */
  get own(): AssistData | undefined {
    return this.getInfo(RoleCtrl.gInst().getRoleInfo()?.heroId ?? 0);
  }

  /** How often a member has to be helped. */
  get needed(): number {
    return CommonUtils.getConstNum(Constant.HelpsNeeded);
  }

  /** Of one paid help. */
  get price(): ItemList {
    return CommonUtils.getConstCfg(Constant.Price)?.other ?? [];
  }

  /** The helps that come next: their kind, how many are left, and how many there are of them. */
  getYuanZuCount(): readonly [kind: HelpKind, left: number, total: number] {
    const { helpCount = 0 } = ZongZuBaseCtrl.gInst().myData?.personData ?? {};
    const free = CommonUtils.getConstNum(Constant.FreeHelps);
    const paid = CommonUtils.getConstNum(Constant.PaidHelps);
    const left = free - Math.max(helpCount, this.selfHelpCount);
    return left > 0 ? [HelpKind.Free, left, free] : [HelpKind.Paid, paid + left, paid];
  }

  /** Forgets the requests and helps of a day that is over; false when there was none. */
  beginDay(): boolean {
    const { open08Days } = GlobalCtrl.gInst();
    const isOver = this.#day > 0 && open08Days !== this.#day;
    this.#day = open08Days;
    if (!isOver) return false;
    this.selfHelpCount = 0;
    this.yuanzuMap.clear();
    return true;
  }

  /** Whether the player has asked for aid today. */
  get hasAsked(): boolean {
    const { assistTime = 0 } = ZongZuBaseCtrl.gInst().myData?.personData ?? {};
    return assistTime > 0 && DateUtil.isSameDay(assistTime, GlobalCtrl.gInst().serverTime);
  }

  upYuanzuRed(): void {
    this.yuanzuCountRed();
    this.yuanzuKeLingquRed();
  }

  /** The player can ask for aid. */
  yuanzuCountRed(): void {
    light(ReddotEnum.zongzu_yuanzhuCountRed, !this.hasAsked && !this.own);
  }

  /** The player can take what he has asked for. */
  yuanzuKeLingquRed(): void {
    const { count = 0, isReward = 1 } = this.own ?? {};
    light(ReddotEnum.zongzu_yuanzhuKeLingquRed, count >= this.needed && !isReward);
  }
}

/** Only members have these dots. */
function light(key: ReddotEnum, isLit: boolean): void {
  const isMember = ZongZuBaseCtrl.gInst().myData !== undefined;
  const isOpen = FuncOpenCtrl.gInst().isOpen(UIConstEnum.ZongzuYuanzhuChoose);
  ReddotMgr.setValue(key, isMember && isOpen && isLit);
}
