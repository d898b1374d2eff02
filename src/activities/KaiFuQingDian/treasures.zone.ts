import { periodOf } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31401, CS_31403, SC_31400, SC_31404 } from './KaiFuQingDian.messages';

const PLACES = 50;
/** Made-up players have gathered fewer than this. */
const MOST = 27;

const gathered = playerState(() => ({ time: 0, rewards: [] as number[] }));

export default (zone: Zone): void => {
  zone.on(CS_31401, claim);
  zone.on(CS_31403, tellRank);
};

export function tellTreasures(player: Player): void {
  player.send(SC_31400, gathered(player));
}

/** The player has taken something out of the treasure bowl. */
export function countTreasure(player: Player): void {
  if (!periodOf(player.zone, UIConstEnum.jubao_haoli)) return;
  gathered(player).time++;
  tellTreasures(player);
}

function claim(player: Player, { id }: Of<typeof CS_31401>): void {
  const tier = table('jbhl_242')[id];
  const { time, rewards } = gathered(player);
  const [needed = 0] = tier?.cs ?? [];
  if (!tier || time < needed || rewards.includes(id)) return;
  rewards.push(id);
  award(player, tier.reward);
  tellTreasures(player);
}

const countOf = (player: Player) =>
  isNeighbour(player) ? (player.role.level * 7) % MOST : gathered(player).time;

function tellRank(player: Player): void {
  const ranked = player.zone.players
    .filter((one) => countOf(one) > 0)
    .sort((a, b) => countOf(b) - countOf(a))
    .map((one, index) => ({ rank: index + 1, value: countOf(one), playerInfo: one.card }));
  const myrank = ranked.find(({ playerInfo }) => playerInfo.rid === player.id);
  player.send(SC_31404, { rankList: ranked.slice(0, PLACES), myrank });
}
