/*
 * Keeps what a player has paid today and which offers he has claimed, and sends both in one
 * message: through the day hook, after a payment and after a claim that succeeds.
 */
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { CS_22401, SC_22400 } from './MeireShouChong.messages';

const today = dailyState(() => ({ rechargeNum: 0 }));

/** The offers of a day for which enough was paid. */
const offers = new Rewards({
  name: '每日首充',
  state: dailyState,
  reachedBy(player) {
    const { openDays } = player.zone.calendar;
    const { rechargeNum } = today(player);
    // Both ends of the span count. On day 3, a sum of 30 reaches rewards 11 and 12 but not 13.
    return allRows('mrsc_234').filter(
      ({ kfts: [first, last], lced }) => first <= openDays && openDays <= last && lced <= rechargeNum,
    );
  },
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onPayment((player, { price }) => {
    today(player).rechargeNum += price;
    tell(player);
  });
  zone.on(CS_22401, (player, { cfgId }) => {
    if (offers.claim(player, cfgId)) tell(player);
  });
};

function tell(player: Player): void {
  player.send(SC_22400, { ...today(player), getList: offers.claimedOf(player) });
}
