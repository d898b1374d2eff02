/*
 * Spreads a team over three fixed seat cells and writes its finish time below.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { memberAt } from './showMember';
import type { GodDemonTeam } from './XianMoZhiZhan.messages';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

/** A team that has reached the top, and when. */
export class ComXianMoZhiZhan2 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhan2>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhan2',
) {
  setData(team: GodDemonTeam): void {
    // Entries count from 0 but seats from 1, so hero0 gets the member of seat 1 and hero2 that of
    // seat 3.
    for (const [index, seat] of [this.hero0, this.hero1, this.hero2].entries())
      seat.setData(memberAt(team, index + 1));
    this.txt_time.text = DateUtil.formatTime(team.finishTime, 'hh:uu:ss');
  }
}
