/*
 * Fills the bar above the field from the report of a battle. Players and camps are each split by
 * sidesOf, and one loop writes both sides, with 0 as the left and 1 as the right. Taps are bound
 * once at construction and open the view of a formation or an artefact.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import { showAura } from '../BuZhen/showAura';
import { isDemonWar } from './demonWar';
import type { CampData, SC_690 } from './Fight.messages';
import type * as Fight from './Fight.pkg';
import { sidesOf } from './sidesOf';

/** Above the field: who fights, how strong the sides are, and what they have brought along. */
export class FightTop extends component<typeof Fight.FightTop>('Fight', 'FightTop') {
  override onConstruct(): void {
    for (const button of [this.zhenyinjiban0, this.zhenyinjiban1]) {
      // The data is read at the tap, not when binding, so it is that of the battle now shown.
      button.onClick(() => ViewMgr.open(UIConstEnum.buzhenFormation, button.data));
    }
    for (const list of [this.leftList, this.rightList]) {
      list.on(UIEvent.CLICK_ITEM, ({ faId: id, star }: GridFabao) =>
        ViewMgr.open(UIConstEnum.fabao_detail, { id, star }),
      );
    }
  }

  setData({ battleResultStruct, campData }: SC_690): void {
    this.sides.selectedPage = isDemonWar() ? 'teams' : 'single';
    this.#showAuras(campData);
    const players = sidesOf(battleResultStruct);
    const camps = sidesOf(campData);
    for (const index of [0, 1] as const) {
      // A side without a player gets an empty name and zeros, which overwrite what the battle
      // before has left.
      const { playerName = '', icon = 0, frame = 0 } = players[index] ?? {};
      this[`nameLb${index}`].text = playerName;
      this[`head${index}`].setData(icon, frame);
      this[`powerLb${index}`].text = `战力 ${StringUtil.convertNumber(camps[index]?.campStrength ?? 0)}`;
      const artefacts = camps[index]?.magicWeaponStruct ?? [];
      const list = [this.leftList, this.rightList][index];
      if (!list) continue;
      // A side that brought no artefacts hides its list, which is still filled with the empty
      // array so that old cells don't remain.
      list.visible = artefacts.length > 0;
      list.show(artefacts, (cell, { weaponId, starLevel }) => cell.setData(weaponId, starLevel));
    }
  }

  /** The auras that the camps of each side's pets give it. */
  #showAuras(campData: readonly CampData[]): void {
    const formations = findInstance('BuzhenVo');
    for (const [index, button] of [this.zhenyinjiban0, this.zhenyinjiban1].entries()) {
      // Sides count from 1 here but from 0 in the bar, so the left button asks for side 1 and the
      // right for side 2. If BuzhenVo isn't there, the aura is 0.
      showAura(button, formations?.getSelfFightZhenshiId(campData, index + 1) ?? 0);
    }
  }
}
