/*
 * Holds the client's copy of the day's deals and works out from it how each gift stands. A message
 * from the server replaces the whole copy, then sets the red dot and tells listeners to redraw. A
 * claim only sends a request; nothing changes here until the server answers.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as messages from './DailyDeals.messages';
import type { SC_21800 } from './DailyDeals.messages';

/**
 * Concerns types only: it merges the controller into the shared Classes interface.
 */
declare module '@/layer/classes' {
  interface Classes {
    DailyDealsCtrl: typeof DailyDealsCtrl;
  }
}

const FREE_GIFT = 1;

/** Keeps which gifts of the day are bought and claimed. */
@controller
export class DailyDealsCtrl extends CtrlBase<typeof messages> {
  /** Nothing until the server has told of them. */
  actVo?: SC_21800;

  SC_21800(message: SC_21800): void {
    this.actVo = message;
    this.checkRed();
    this.notifyGlobal(MsgType.daily_deals);
  }

  /** Claims a gift, or with 0 all that wait. */
  CS_21801(actId: number, cfgId: number): void {
    this.sendSocket(NProtoNum.CS_21801, { actId, cfgId });
  }

  stateOf({ id }: Row<'M_117'>): ClaimState {
    // Before the first message both lists count as empty.
    const { getList = [], buyList = [] } = this.actVo ?? {};
    return claimState(getList.includes(id), buyList.includes(id) || id === FREE_GIFT);
  }

  checkReward(): boolean {
    return Object.values(Config.M_117).some((gift) => this.stateOf(gift) === ClaimState.Ready);
  }

  checkRed(): void {
    const activity = Config.huodong_209[this.actVo?.actId ?? 0];
    // Without a message the lookup uses 0, and if no activity is found the dot stays as it was.
    if (activity) ReddotMgr.setValue(`${activity.type}_1`, this.checkReward());
  }
}
