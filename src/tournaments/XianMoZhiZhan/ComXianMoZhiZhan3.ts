/*
 * Shows a team's seats and lets the player ask to join while there is room. The number of members
 * decides both the page and the button, and a tap sends the team's id through XianMoZhiZhanCtrl.
 */
import { fightType } from '@/core/server/fightType';
import { component } from '@/layer/layout/component';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { memberAt, SEATS } from './showMember';
import type { GodDemonTeam } from './XianMoZhiZhan.messages';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';

/** A team that may have a free seat. */
export class ComXianMoZhiZhan3 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhan3>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhan3',
) {
  setData(team: GodDemonTeam): void {
    const isFull = team.teamMembers.length >= SEATS.length;
    this.c1.selectedPage = isFull ? 'full' : 'open';
    this.btn_add.enabled = !isFull;
    this.list_hero.show(SEATS, (cell, seat) => cell.setData(memberAt(team, seat)));
    this.btn_add.onClick(() => join(team.teamId));
  }
}

/**
 * Checked at the tap and not in setData, because a battle may begin after the row was filled.
 */
function join(teamId: number): void {
  if (fightType()) ViewMgr.gInst().showTips('战斗中无法加入队伍');
  else XianMoZhiZhanCtrl.gInst().CG31625(teamId);
}
