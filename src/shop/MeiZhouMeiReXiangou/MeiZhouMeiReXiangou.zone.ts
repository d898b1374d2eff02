/*
 * Runs the packs on the zone side. A pack shop counts what a player has taken, requests for free
 * packs are handed to it, and the counts of both terms go out together through the day hook.
 */
import { PackShop } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { CS_10171, SC_10170, SC_10172, SC_10174 } from './MeiZhouMeiReXiangou.messages';
import { PackTerm } from './PackTerm';

const packs = new PackShop(
  ({ zone: { calendar } }) =>
    allRows('xglb_232').map(({ id, lx, xgcs: limit, czsp: product, reward }) => {
      return { id, limit, period: lx === PackTerm.Week ? calendar.week : calendar.month, product, reward };
    }),
  (player, pack) => {
    const gift = { giftId: pack.id, buyNum: packs.countOf(player, pack) };
    // A paid pack is reported with SC_10174, a free one with SC_10172, whose result 1 is what the
    // client accepts as granted.
    if (pack.product) player.send(SC_10174, gift);
    else player.send(SC_10172, { result: 1, ...gift });
  },
);

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.on(CS_10171, (player, { giftId }) => packs.take(player, giftId));
  packs.serve(zone);
};

function tell(player: Player): void {
  const { weekEnd, monthEnd } = player.zone.calendar;
  // The term comes from the table row, so a counted id that has no row falls out of both lists.
  const infoOf = (term: PackTerm) =>
    packs
      .countsOf(player)
      .filter(([id]) => table('xglb_232')[id]?.lx === term)
      .map(([giftId, buyNum]) => ({ giftId, buyNum }));
  player.send(SC_10170, {
    weekGiftInfo: infoOf(PackTerm.Week),
    monthGiftInfo: infoOf(PackTerm.Month),
    weekEndTime: weekEnd,
    monthEndTime: monthEnd,
  });
}
