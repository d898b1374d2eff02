/*
 * Draws a finished match with both fighters, a win or loss mark for each and a button to replay
 * it. Both sides go through #showSide, while the marks are set apart because they depend on the
 * result of the match.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { CampBattleData, CampTeamData } from './CampBattle.messages';
import type * as CampBattle from './CampBattle.pkg';
import { EStatus, MatchResult } from './CampBattleConst';
import { replay } from './replay';

/** A match of the preliminaries, which can be seen again. */
export class CampBattleScheduleItem extends component<typeof CampBattle.CampBattleScheduleItem>(
  'CampBattle',
  'CampBattleScheduleItem',
) {
  setData(match: CampBattleData): void {
    const { type, oneTeam, twoTeam, result } = match;
    // Matches of another type get no title.
    this.jdName.text = type === EStatus.haixuan ? '预选赛' : '';
    this.#showSide(oneTeam, this.head0, this.nameLb0, this.powerLb0);
    this.#showSide(twoTeam, this.head1, this.nameLb1, this.powerLb1);
    const hasWinner = result === MatchResult.One || result === MatchResult.Two;
    // Listed in the order of the images: a result of Two gives 'fail' to the first and 'win' to
    // the second. Without a winner both images get an empty name instead.
    const outcomes = result === MatchResult.One ? ['win', 'fail'] : ['fail', 'win'];
    for (const [index, image] of [this.winImg0, this.winImg1].entries())
      CommonManager.setYijieIcon(image, hasWinner ? (outcomes[index] ?? '') : '');
    this.lookBt.onClick(() => replay(match));
  }

  /**
   * A missing side clears name and power; a side that lacks fight data shows a power of 0.
   */
  #showSide(
    side: CampTeamData | null,
    head: typeof this.head0,
    name: typeof this.nameLb0,
    power: typeof this.powerLb0,
  ): void {
    const player = side?.baseInfo;
    showHead(head, player);
    name.text = player && `[${player.zoneId}]${player.name}`;
    power.text = side && `战力:${StringUtil.convertNumber(side.team?.npc?.fight ?? 0)}`;
  }
}
