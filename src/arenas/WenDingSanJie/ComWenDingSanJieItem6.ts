/*
 * Shows one of the best places as a card with the player's figure, name and score. The smaller
 * card for the second and third place inherits this code, so a change here reaches both.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { SanJieRankStrut } from './WenDingSanJie.messages';
import type * as WenDingSanJie from './WenDingSanJie.pkg';

const SCALE = 0.7;

/** The first of the ladder. */
export class ComWenDingSanJieItem6 extends component<typeof WenDingSanJie.ComWenDingSanJieItem6>(
  'WenDingSanJie',
  'ComWenDingSanJieItem6',
) {
  setData(place: number, entry: SanJieRankStrut | undefined): void {
    const player = entry?.player;
    CommonManager.setRankIcon(this.img_rank, place);
    CommonManager.setWDRankIcon(this.bg, place);
    this.c1.selectedPage = player ? 'held' : 'free';
    this.txt_jifen.text = player && `积分:${entry.score}`;
    // A held place asks for that player's details by id and zone, the zone turned into a number. A
    // free one gets null in place of a handler, as there is nobody to ask for.
    this.onClick(player ? () => RoleCtrl.gInst().CS_191(player.rid, Number(player.zoneId)) : null);
    if (!player) return;
    const id = CommonUtils.getLihuiIdBysettingcfg(player.model);
    this.spineComp.person.setLiHuiById({ id, scaleX: SCALE, scaleY: SCALE });
    this.nameLb.text = player.name;
  }
}
