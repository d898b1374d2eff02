import { rankType } from '@/player/Rank/RankConst';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { type Climber, NOBODY } from './DemonTowerRankLb';

const PLACES = [1, 2, 3];

/** The first three of the tower's board; a short one leaves places free. */
export function topClimbers(): Climber[] {
  const places = RankCtrl.gInst().rankMap.get(rankType.demonTower)?.rankList ?? [];
  return PLACES.map((place, index) => {
    const holder = places[index];
    if (!holder) return { name: NOBODY, index: place, value: 0 };
    const rank = places.length > PLACES.length ? holder.rank : place;
    return { name: holder.playerInfo?.name ?? NOBODY, index: rank, value: holder.value };
  });
}
