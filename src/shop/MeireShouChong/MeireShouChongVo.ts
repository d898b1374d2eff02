/*
 * Works out which rewards apply today and whether each can be claimed. The sum and the claims come
 * from the last message, while the open day picks the rows from the table. The dot, the city icon
 * and the popup all rest on the same claim state, so they agree with one another.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Singleton } from '@/layer/run';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type { SC_22400 } from './MeireShouChong.messages';

const { MeiRe_ShouChong } = UIConstEnum;

/** What the player has paid today, and what he has claimed for it. */
export class MeireShouChongVo extends Singleton {
  meireShouchongInfo: SC_22400 | null = null;
  yilingquMap: ReadonlySet<number> = new Set();

  setData(message: SC_22400): void {
    this.meireShouchongInfo = message;
    // Each message has the full list of claims, so the set is replaced, and an empty list on a new
    // day clears it.
    this.yilingquMap = new Set(message.getList);
  }

  getLingquState(id: number): ClaimState {
    const amount = this.meireShouchongInfo?.rechargeNum ?? 0;
    // An id without a table row is measured against Infinity, so no sum can reach it.
    return claimState(this.yilingquMap.has(id), amount >= (Config.mrsc_234[id]?.lced ?? Infinity));
  }

  /** What is offered on this open day. */
  getcfgRawardArr(): Row<'mrsc_234'>[] {
    const { openDays } = GlobalCtrl.gInst();
    return Object.values(Config.mrsc_234).filter(
      ({ kfts: [first, last] }) => first <= openDays && openDays <= last,
    );
  }

  upRed(): void {
    if (!isOpen()) return;
    // One reward that is ready is enough to light the dot.
    ReddotMgr.setValue(MeiRe_ShouChong, () => this.#states().includes(ClaimState.Ready));
  }

  /** The city has an icon for the offer until everything is claimed. */
  upSystemRukou(): void {
    if (!isOpen()) return;
    // A day without offers counts as over too, since every holds for an empty list, and the icon
    // goes.
    const isOver = this.#states().every((state) => state === ClaimState.Taken);
    if (isOver) CustomActCtrl.gInst().deleteCityIcon(MeiRe_ShouChong);
    else CustomActCtrl.gInst().addCityIcon({ sysId: MeiRe_ShouChong });
  }

  #states(): ClaimState[] {
    return this.getcfgRawardArr().map(({ id }) => this.getLingquState(id));
  }
}

/**
 * Guards both the dot and the icon, which are left untouched while the feature is locked.
 */
const isOpen = () => FuncOpenCtrl.gInst().isOpen(MeiRe_ShouChong);
