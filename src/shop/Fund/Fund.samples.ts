/*
 * Prepares the states in which the fund windows are shown as samples. A message with all three
 * funds goes straight to the controller, and the growth samples then set the player's level on top
 * of it. Windows that lie behind a button list the taps that lead to them.
 */
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FundStruct } from './Fund.messages';
import { FundCtrl } from './FundCtrl';
import { FundType } from './FundType';

const { fund_super, fund_luxury, fund_grow, fund_Tips } = UIConstEnum;
/**
 * Two and a half days have passed, so the third is running. Half a day's distance from a whole
 * number keeps small shifts of the clock from changing the day.
 */
const THREE_DAYS = 2.5 * DAY;

function begin(isGetActivate = false): void {
  const startTime = ServerTime.gInst().serverTime - THREE_DAYS;
  // Only the luxury fund counts as bought, with one paid row claimed; the other two show what a
  // player without a purchase sees.
  const luxury = { buyProductIdList: [23801], buyList: [201] };
  FundCtrl.gInst().SC_21700({
    infoList: [
      FundStruct.create({ type: FundType.super, startTime }),
      FundStruct.create({ type: FundType.luxury, startTime, ...luxury }),
      FundStruct.create({ type: FundType.grow, startTime, freeList: [101, 102, 103, 104, 105, 201, 202] }),
    ],
    isGetActivate,
  });
}

const growTo = (level: number) => (): void => {
  begin();
  // Without role info the level lands on a throwaway object, and the sample keeps whatever level
  // there was.
  Object.assign(RoleCtrl.gInst().getRoleInfo() ?? {}, { level });
};

export default {
  FundSuperView: { prepare: begin, id: fund_super },
  FundLuxuryView: { prepare: begin, id: fund_luxury },
  'FundLuxuryView.both': { prepare: () => begin(true), id: fund_luxury },
  FundGrowView: { prepare: growTo(86), id: fund_grow, sweep: 'decides' },
  'FundGrowView.one': { prepare: growTo(1), id: fund_grow },
  FundBuyView: { prepare: begin, id: fund_super, taps: ['FundSuperView.buyBtn'], sweep: 'restless' },
  'FundBuyView.later': {
    prepare: growTo(1),
    id: fund_grow,
    taps: ['FundGrowView.buyBtn'],
    sweep: 'once',
  },
  FundTipsView: { id: fund_Tips, data: 780 },
} satisfies Samples;
