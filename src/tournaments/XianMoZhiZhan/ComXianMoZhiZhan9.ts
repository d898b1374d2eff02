/*
 * Fills a seat card in two steps: the pages and the kick button are set for any seat, the player's
 * details only when there are some.
 */
import { component } from '@/layer/layout/component';
import { CAPTAIN, showMember } from './showMember';
import type { GodDemonTeamMember } from './XianMoZhiZhan.messages';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

/** What lies on a seat: somebody of the team, or an invitation. */
export class ComXianMoZhiZhan9 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhan9>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhan9',
) {
  setData(member: GodDemonTeamMember | undefined, isSeenByCaptain: boolean): void {
    const isCaptain = member?.leader === CAPTAIN;
    this.hasPlayer.selectedPage = member ? 'taken' : 'empty';
    this.siDuizhang.selectedPage = isCaptain ? 'captain' : 'member';
    // Shown only to the captain, and only on taken seats other than the captain's own.
    this.btn_tichu.visible = Boolean(member) && isSeenByCaptain && !isCaptain;
    if (!member?.baseStruct) return;
    showMember(this, member.baseStruct);
    this.txt_power.text = `战力:${member.baseStruct.fight}`;
  }
}
