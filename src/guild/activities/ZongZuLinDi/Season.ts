/*
 * Picks the standings for a season; every value but `Last` gives the running one.
 */
import type { Standings } from './ZongZuLinDi.messages';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

export enum Season {
  Last = 0,
  This,
}

export function standingsOf(season: Season): Standings {
  const vo = ZongZuLinDiVo.gInst();
  return season === Season.Last ? vo.getLastRankMvpInfo() : vo.getZongZuLinDiInfo();
}
