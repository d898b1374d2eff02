/*
 * Sells the packs of the present period and tells the player about them. `tell` sends the period,
 * its end and the counts together, while the shop's callback sends the new count of a single pack.
 */
import { beginOf, endOf, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { PackShop } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_10160, SC_10162 } from './XianShiAct.messages';

const { xianshi_zhigou } = UIConstEnum;

/**
 * The callback uses `packs` itself, so it must not run before the constructor has returned.
 */
const packs = new PackShop(
  ({ zone }) =>
    rowsNow(zone, xianshi_zhigou, allRows('xszg_236')).map(({ id, xgcs: limit, czsp: product, reward }) => {
      return { id, limit, period: beginOf(zone, xianshi_zhigou), product, reward };
    }),
  (player, pack) => player.send(SC_10162, { id: pack.id, buyNum: packs.countOf(player, pack) }),
);

export default (zone: Zone): void => {
  startActivity(zone, xianshi_zhigou, tell, { from: 22 });
  packs.serve(zone);
};

function tell(player: Player): void {
  const giftInfo = packs.countsOf(player).map(([id, buyNum]) => ({ id, buyNum }));
  // Both functions take the same arguments, so one call form reads the period and its end.
  const [qs, endTime] = [periodOf, endOf].map((read) => read(player.zone, xianshi_zhigou));
  player.send(SC_10160, { qs, endTime, giftInfo });
}
