/*
 * Fills one row of the board from a pet's id, its votes and its place. Whether the player has
 * voted is read from DaShenZhenRongVo at each call, so rows must be set again after a vote to lose
 * their button and dot.
 */
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { HeatRankStruct } from './DaShenZhenRong.messages';
import type * as DaShenZhenRong from './DaShenZhenRong.pkg';
import { DaShenZhenRongCtrl } from './DaShenZhenRongCtrl';
import { DaShenZhenRongVo } from './DaShenZhenRongVo';

const PODIUM = 3;
const RECOMMENDED = 10;

/** A pet on the board of votes. */
export class ComDaShenZhenRongItem1 extends component<typeof DaShenZhenRong.ComDaShenZhenRongItem1>(
  'DaShenZhenRong',
  'ComDaShenZhenRongItem1',
) {
  setData({ gid, heat }: HeatRankStruct, place: number): void {
    const vo = YiShouVo.create(gid);
    const hasVoted = DaShenZhenRongVo.gInst().isDianZan();
    this.rankCtr.selectedPage = place <= PODIUM ? 'podium' : 'later';
    if (place <= PODIUM) CommonManager.setRankIcon(this.indxeImg, place);
    this.indexLb.text = place;
    this.com_hero.setData(vo);
    this.txt_name.text = vo.cfg?.name;
    this.txt_num.text = heat;
    this.c1.selectedPage = hasVoted ? 'voted' : 'open';
    // Until the player votes, place 10 still has a dot and place 11 has none.
    this.img_red.visible = !hasVoted && place <= RECOMMENDED;
    // The vote names the pet by its gid, not by its place, which may shift meanwhile.
    this.btn_dianzan.onClick(() => DaShenZhenRongCtrl.gInst().CG23403(gid));
  }
}
