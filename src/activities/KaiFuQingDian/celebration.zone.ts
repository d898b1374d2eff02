/*
 * Starts and ends the celebration's events by the week since the server's opening. The check runs
 * once at set-up and then on each beat, but acts only when the week differs from the one kept in
 * the zone's state. Each event brings the function that tells a player its data.
 */
import { endActivity, startActivity } from '@zone/core/activities';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { DAY } from '@/core/time/duration';
import { tellTasks } from '@/player/Task/taskBook.zone';
import { SPIRIT_ACTIVITY } from '@/shop/XianDingYuanShen/spiritActivity';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { tellExchanges, tellLevelGifts, tellOffers } from './offers.zone';
import { tellTargets } from './sevenDays.zone';
import { tellTreasures } from './treasures.zone';

const DAYS = 7;

const { seven_day, xinfu_tehui, shengji_youli, jubao_haoli, limit_exchange, XianDingYuanShen } = UIConstEnum;

/** How many weeks each event lasts; every week is a period of its own. */
const EVENTS = [
  { id: seven_day, weeks: 2, tell: tellTargets },
  { id: xinfu_tehui, weeks: 1, tell: tellOffers },
  { id: shengji_youli, weeks: 1, tell: tellLevelGifts },
  { id: jubao_haoli, weeks: 1, tell: tellTreasures },
  { id: limit_exchange, weeks: 2, tell: tellExchanges },
  { id: SPIRIT_ACTIVITY, weeks: 1, tell: (player: Player) => tellTasks(player, XianDingYuanShen) },
];

const current = zoneState(() => ({ week: 0 }));

export default (zone: Zone): void => {
  turnWeek(zone);
  zone.onBeat(() => turnWeek(zone));
};

function turnWeek(zone: Zone): void {
  const { calendar } = zone;
  // Day 7 still gives week 1, day 8 gives week 2.
  const week = Math.ceil(calendar.openDays / DAYS);
  if (current(zone).week === week) return;
  current(zone).week = week;
  // Time left until the next week's first day: day 8 in week 1, day 15 in week 2.
  const days = (calendar.beginOf(week * DAYS + 1) - calendar.time) / DAY;
  for (const { id, weeks, tell } of EVENTS) {
    if (week <= weeks) startActivity(zone, id, tell, { period: week, days });
    else endActivity(zone, id);
  }
}
