/*
 * Shows one camp's ruler with name, power and model, or marks the camp as vacant.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type * as CampBattle from './CampBattle.pkg';
import { overlordOf } from './overlordOf';
import { showCamp } from './showCamp';

const SCALE = 0.8;

/** Who rules a camp. */
export class CampBattleResultItem extends component<typeof CampBattle.CampBattleResultItem>(
  'CampBattle',
  'CampBattleResultItem',
) {
  setData(camp: number): void {
    const player = overlordOf(camp);
    showCamp(this.campImg, camp);
    // The pages are chosen by name, so they must match those of the c1 controller.
    this.c1.selectedPage = player ? 'held' : 'vacant';
    this.lab_name.text = player ? `[S${player.zoneId}]${player.name}` : '虚位以待';
    // Power and model need a ruler's data and are left untouched without one.
    if (!player) return;
    this.powerLb.text = StringUtil.convertNumber(player.fight);
    this.spineComp.setSetting({ id: player.model, scaleX: SCALE, scaleY: SCALE });
  }
}
