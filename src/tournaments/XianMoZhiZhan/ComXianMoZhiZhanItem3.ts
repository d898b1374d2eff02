/*
 * Sets two independent pages for a seat, c1 for the captain's mark and c2 for whether it is taken;
 * an empty seat therefore also lands on the member page of c1.
 */
import { component } from '@/layer/layout/component';
import { CAPTAIN, showMember } from './showMember';
import type { GodDemonTeamMember } from './XianMoZhiZhan.messages';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

/** A seat in the row of a team. */
export class ComXianMoZhiZhanItem3 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhanItem3>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhanItem3',
) {
  setData(member: GodDemonTeamMember | undefined): void {
    this.c1.selectedPage = member?.leader === CAPTAIN ? 'captain' : 'member';
    this.c2.selectedPage = member ? 'taken' : 'empty';
    if (member?.baseStruct) showMember(this, member.baseStruct, true);
  }
}
