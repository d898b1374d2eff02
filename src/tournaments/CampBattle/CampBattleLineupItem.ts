/*
 * Draws one camp's cell from the lineup data that the controller holds, joining points and pet by
 * the camp's key. It asks the server for nothing, so the data must be there before setData runs.
 */
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type * as CampBattle from './CampBattle.pkg';
import { CampBattleCtrl } from './CampBattleCtrl';
import { showCamp } from './showCamp';

const SCALE = 0.6;

/** The player's team in a camp, as its strongest pet. */
export class CampBattleLineupItem extends component<typeof CampBattle.CampBattleLineupItem>(
  'CampBattle',
  'CampBattleLineupItem',
) {
  setData(camp: number): void {
    const { campList = [], campGenerals = [] } = CampBattleCtrl.gInst().lineUpData ?? {};
    const points = campList.find(({ key }) => key === camp)?.value;
    // A camp without a general looks up id 0; where no pet comes back, the shadow stands in for
    // the model.
    const pet = YiShouCtrl.gInst().getVo(campGenerals.find(({ key }) => key === camp)?.value ?? 0);
    showCamp(this.bg, camp);
    // Zero points are still written out; a camp missing from the list is what leaves the text
    // blank.
    this.lab_point.text = points === undefined ? '' : `积分：${points}`;
    this.img_shadow.visible = !pet;
    this.spineComp.visible = Boolean(pet);
    if (!pet) return;
    this.spineComp.setData({ id: pet.base_id, skinId: pet.skin_id, skinStar: pet.skin_star });
    this.spineComp.setScale(SCALE, SCALE);
  }
}
