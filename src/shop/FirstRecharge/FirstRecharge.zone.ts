/*
 * Runs the server's side of the offer: it keeps each player's claimed rows and bought products,
 * delivers purchases and checks claims. A first purchase only records the product; the reward is
 * paid when one of its rows is claimed. Both paths end by sending the whole progress, so the
 * client can replace its record instead of patching it.
 */
import { startActivity } from '@zone/core/activities';
import { sell } from '@zone/core/payments';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_21501, SC_21500 } from './FirstRecharge.messages';

const { first_charge } = UIConstEnum;
const DAYS_OF_FIRST_TIER = 3;
const A_YEAR = 365;
/** A row of the table of status texts. */
const STILL_TO_COME = 21501;

declare module '@zone/Refusal' {
  interface Places {
    [STILL_TO_COME]: [day: number];
  }
}

/**
 * The handlers below push into these arrays in place, so they rely on getting the player's stored
 * state back on each call.
 */
const progress = playerState(() => ({ getList: [] as number[], rechargeIds: [] as number[] }));

export default (zone: Zone): void => {
  startActivity(zone, first_charge, tell, { days: A_YEAR });
  zone.on(CS_21501, claim);
  sell(zone, {
    rowsFor: () => allRows('shouc_228'),
    product: 'cz',
    canBuy: (player, { cz }) => !progress(player).rechargeIds.includes(cz),
    give: deliver,
  });
};

function tell(player: Player): void {
  player.send(SC_21500, { actId: first_charge, ...progress(player) });
}

/** Who pays again gets all of it again, at once. */
function deliver(player: Player, { cz }: Row<'shouc_228'>): void {
  const { rechargeIds } = progress(player);
  const tier = allRows('shouc_228').filter((row) => row.cz === cz);
  if (!rechargeIds.includes(cz)) rechargeIds.push(cz);
  else
    award(
      player,
      tier.flatMap(({ reward1 }) => reward1),
    );
  tell(player);
}

function claim(player: Player, { cfgId }: Of<typeof CS_21501>): void {
  const row = table('shouc_228')[cfgId];
  const { getList, rechargeIds } = progress(player);
  // Row IDs 1 to 3 double as day numbers: row 2 needs two open days. Rows from 4 on are due as
  // soon as they are bought.
  const hasCome = cfgId > DAYS_OF_FIRST_TIER || player.zone.calendar.openDays >= cfgId;
  // An unknown row, an unbought product or a repeated claim ends without a reply. This comes
  // before the check of the day, so the refusal below reaches only players who have bought the
  // tier.
  if (!row || !rechargeIds.includes(row.cz) || getList.includes(cfgId)) return;
  if (!hasCome) {
    player.refuse(STILL_TO_COME, cfgId);
    return;
  }
  getList.push(cfgId);
  award(player, row.reward1);
  tell(player);
}
