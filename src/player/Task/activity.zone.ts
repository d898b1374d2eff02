import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { award } from '../Bag/Bag.zone';
import { SC_20300, SC_20308 } from './Task.messages';

const DAILY_PASS = 2;
/** A row of the table of status texts. */
const NOTHING_READY = 20307;

/** The points that today's chests take. */
export const today = dailyState(() => ({ active: 0 }));

interface Pass {
  season: number;
  /** Since the season began, and how much of it has been rewarded. */
  historyActive: number;
  receiveActive: number;
  buyWarOrder: number[];
  warOrderFirst: number[];
}

const passes = playerState(
  (): Pass => ({ season: 0, historyActive: 0, receiveActive: 0, buyWarOrder: [], warOrderFirst: [] }),
);

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_20307, claim);
  zone.onPurchase((player, chargeId) => {
    const season = seasonOf(player.zone);
    const { buyWarOrder } = passOf(player);
    if (chargeId !== season?.cz || buyWarOrder.includes(season.qs)) return;
    buyWarOrder.push(season.qs);
    tellActivity(player);
  });
};

function seasonOf({ calendar }: Zone) {
  const { openDays } = calendar;
  return Object.values(table('zl_010')).find(
    ({ lx, qsts, jsts }) => lx === DAILY_PASS && qsts <= openDays && openDays <= jsts,
  );
}

/** Each season begins at nothing. */
export function passOf(player: Player): Pass {
  const pass = passes(player);
  const season = seasonOf(player.zone)?.qs ?? 0;
  if (pass.season !== season) Object.assign(pass, { season, historyActive: 0, receiveActive: 0 });
  return pass;
}

export function tellActivity(player: Player): void {
  player.send(SC_20300, { ...today(player), ...passOf(player) });
}

/** All that has been reached; who has just bought the paid track gets it from the first tier on. */
function claim(player: Player): void {
  const pass = passOf(player);
  const { season, historyActive, receiveActive, buyWarOrder, warOrderFirst } = pass;
  const isBought = buyWarOrder.includes(season);
  const paidUpTo = warOrderFirst.includes(season) ? receiveActive : 0;
  const reached = Object.values(table('rchyzl_218')).filter(
    ({ qs, active }) => qs === season && active <= historyActive,
  );
  const rewards = reached.flatMap(({ active, award: free, award2: paid }) => [
    ...(active > receiveActive ? free.slice(0, 1) : []),
    ...(isBought && active > paidUpTo ? paid : []),
  ]);
  if (rewards.length) award(player, rewards);
  else player.refuse(NOTHING_READY);
  pass.receiveActive = historyActive;
  if (isBought && !warOrderFirst.includes(season)) warOrderFirst.push(season);
  player.send(SC_20308, pass);
}
