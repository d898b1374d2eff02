import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import type { ChampionBattleData } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { BracketPage } from './FengShenBangConst';

/** How many are left in a group, by the first slot of each round. */
const LEFT = [
  [14, 8],
  [12, 16],
  [8, 32],
  [0, 64],
] as const;

/** A fighter in the bracket, or the place of one. */
export class FengShenBangHead1 extends component<typeof FengShenBang.FengShenBangHead1>(
  'FengShenBang',
  'FengShenBangHead1',
) {
  /** The slots count from 0 on: two for each match, the first side's first. */
  setData(match: ChampionBattleData | undefined, index: number, page: BracketPage): void {
    const side = index % 2 ? match?.twoTeam : match?.oneTeam;
    showHead(this.head, side?.baseInfo);
    this.head.greyed = match !== undefined && index % 2 !== match.result - 1;
    this.nameLb.text = side?.baseInfo?.name;
    this.vacantLb.visible = !match && page === BracketPage.LastEight;
    this.posLb.text = page === BracketPage.Groups ? LEFT.find(([first]) => index >= first)?.[1] : '';
  }
}
