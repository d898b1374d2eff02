import { activityState, periodOf } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import { claimOnce } from '@zone/kit/claims';
import { entryOf, payAtEnd, placeOf, rank } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31401, CS_31403, SC_31400, SC_31404 } from './KaiFuQingDian.messages';

const PLACES = 50;
/** Made-up players have gathered fewer than this. */
const MOST = 27;

const gathered = activityState(UIConstEnum.jubao_haoli)(() => ({ time: 0, rewards: [] as number[] }));

export default (zone: Zone): void => {
  zone.on(CS_31401, claim);
  zone.on(CS_31403, tellRank);
  payAtEnd(
    zone,
    UIConstEnum.jubao_haoli,
    '聚宝排行',
    () => ladderIn(zone),
    () =>
      Object.values(table('jbhlph_242')).map(({ pmqj: [first = 0, last = 0], reward }) => ({
        places: [first, last],
        reward,
      })),
  );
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
  if (tier && time >= needed && claimOnce(player, rewards, id, tier.reward)) tellTreasures(player);
}

const countOf = (player: Player) =>
  isNeighbour(player) ? (player.role.level * 7) % MOST : gathered(player).time;

const ladderIn = ({ players }: Zone) => rank(players, countOf);

function tellRank(player: Player): void {
  const ladder = ladderIn(player.zone);
  const own = placeOf(ladder, player);
  player.send(SC_31404, { rankList: ladder.slice(0, PLACES).map(entryOf), myrank: own && entryOf(own) });
}
