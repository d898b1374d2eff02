/*
 * Hands the member's base data to showMember with this card as the target; a member without
 * baseStruct leaves the card as it was.
 */
import { component } from '@/layer/layout/component';
import { showMember } from './showMember';
import type { GodDemonTeamMember } from './XianMoZhiZhan.messages';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

/** Somebody of a team that has cleared a floor. */
export class ComXianMoZhiZhanItem4 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhanItem4>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhanItem4',
) {
  setData({ baseStruct }: GodDemonTeamMember): void {
    if (baseStruct) showMember(this, baseStruct);
  }
}
