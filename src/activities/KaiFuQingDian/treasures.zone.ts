/*
 * Counts what a player takes out of the treasure bowl, lets him claim tiers by that count and
 * ranks the players by it. The count lives in the activity's state, which the tiers and the
 * ranking both read. After a count or a claim the player is told anew, and the ranking is paid
 * when the activity ends.
 */
import { activityState, periodOf } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import { entryOf, payAtEnd, placeOf, rank } from '@zone/kit/ladder';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31401, CS_31403, SC_31400, SC_31404 } from './KaiFuQingDian.messages';

const PLACES = 50;
/** Made-up players have gathered fewer than this. */
const MOST = 27;

const state = activityState(UIConstEnum.jubao_haoli);
const gathered = state(() => ({ time: 0 }));
const tiers = new Rewards({
  name: '聚宝好礼',
  state,
  // A tier with nothing in cs needs 0 and is reached at once.
  reachedBy: (player) =>
    allRows('jbhl_242')
      .filter(({ cs: [needed = 0] }) => needed <= gathered(player).time)
      .map(({ bh: id, reward }) => ({ id, reward })),
});

export default (zone: Zone): void => {
  zone.on(CS_31401, (player, { id }) => {
    if (tiers.claim(player, id)) tellTreasures(player);
  });
  zone.on(CS_31403, tellRank);
  payAtEnd(
    zone,
    UIConstEnum.jubao_haoli,
    '聚宝排行',
    () => ladderIn(zone),
    () =>
      allRows('jbhlph_242').map(({ pmqj: [first = 0, last = 0], reward }) => ({
        places: [first, last],
        reward,
      })),
  );
};

export function tellTreasures(player: Player): void {
  player.send(SC_31400, { ...gathered(player), rewards: tiers.claimedOf(player) });
}

/** The player has taken something out of the treasure bowl. */
export function countTreasure(player: Player): void {
  // Outside a period nothing is counted or sent.
  if (!periodOf(player.zone, UIConstEnum.jubao_haoli)) return;
  gathered(player).time++;
  tellTreasures(player);
}

/**
 * Neighbours get a count from their level instead of a stored one: level 10 gives 70 % 27 = 16.
 */
const countOf = (player: Player) =>
  isNeighbour(player) ? (player.role.level * 7) % MOST : gathered(player).time;

const ladderIn = ({ players }: Zone) => rank(players, countOf);

/**
 * Only the first 50 places are sent, but the own entry is looked up in the whole ladder, so a
 * player further down still gets his rank.
 */
function tellRank(player: Player): void {
  const ladder = ladderIn(player.zone);
  const own = placeOf(ladder, player);
  player.send(SC_31404, { rankList: ladder.slice(0, PLACES).map(entryOf), myrank: own && entryOf(own) });
}
