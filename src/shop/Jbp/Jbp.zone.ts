/*
 * Serves the bowl's claims: sends the day's counts, and on a request takes the price, lowers the
 * count and awards the stones of the role's level band. The reply goes out even when the claim is
 * refused, so the client still gets the current count.
 */
import type { Goods } from '@zone/goods';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { countTreasure } from '@/activities/KaiFuQingDian/treasures.zone';
import { TeQuanType } from '@/core/enums/ComConst';
import { award } from '@/player/Bag/Bag.zone';
import { privilegeOf } from '@/player/Vip/Vip.zone';
import { bandOf, CLAIMS, yieldOf } from './bowl';
import { CS_30251, SC_30250, SC_30252 } from './Jbp.messages';

/** How often each kind can be claimed a day. */
const uses = dailyState(
  () =>
    new Map<number, number>([
      [1, 1],
      [2, 2],
      [3, 1],
    ]),
);

export default (zone: Zone): void => {
  zone.onDay((player) => {
    player.send(SC_30250, { info: [...uses(player)].map(([key, value]) => ({ key, value })) });
  });
  zone.on(CS_30251, (player, { type }) => {
    claim(player, type);
    player.send(SC_30252, { info: { key: type, value: uses(player).get(type) ?? 0 } });
  });
};

function claim(player: Player, type: number): void {
  const kind = CLAIMS.find((one) => one === type);
  const band = bandOf(allRows('yqs_220'), player.role.level);
  const left = uses(player).get(type) ?? 0;
  // Charging stands last, so a claim that fails for another reason costs nothing.
  if (!kind || !band || !left || !player.charge(table('yqlx_220')[kind]?.cost ?? [])) return;
  uses(player).set(kind, left - 1);
  countTreasure(player);
  const share = 1 + privilegeOf(player, TeQuanType.jbp) / 100;
  // Rounds down after the VIP share is applied: at 10 percent, 3600 becomes 3960.
  award(
    player,
    yieldOf(band, kind).map(([currency, id, count]): Goods => [currency, id, Math.floor(count * share)]),
  );
}
