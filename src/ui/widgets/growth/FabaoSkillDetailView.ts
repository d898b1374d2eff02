/*
 * Shows a skill's icon, name and note above the list of its levels. open keeps the opening and
 * chooses a tab; #draw then gets the details from the function that fits the owner, fills all
 * parts and makes the view as high as its list needs. A tap on a tab just draws again from the
 * opening that was kept.
 */
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Fabao from '../Fabao.pkg';
import { showStep } from './FabaoSkillDetailItem';
import {
  artefactSkill,
  awakeningsOf,
  constellationSkill,
  lawFormAwakening,
  lawFormTalents,
  type SkillDetails,
  type SkillOpening,
  SkillOwner,
  skinSkill,
} from './skillDetails';

const TABS = ['天赋', '觉醒'];
const AWAKENING_TAB = 1;
/** The tab of the law forms' screen that shows awakenings. */
const AWAKENING_SCREEN = 2;

const GAP = 8;
const FOOT = 40;
/** Longer lists scroll. */
const MOST_HEIGHT = 736;

/** Lists the levels of a skill, and how far the player has come. */
@OrvaneViewReg(UIConstEnum.fabao_skill_detail, LayerType.tipsLayer)
export class FabaoSkillDetailView extends component<typeof Fabao.FabaoSkillDetailView>(
  'Fabao',
  'FabaoSkillDetailView',
) {
  /**
   * Replaced at each opening, before the first #draw reads it.
   */
  #opening: SkillOpening = { id: 0 };

  override onConstruct(): void {
    this.tabList.renderer = (index, tab) => {
      tab.title = TABS[index] ?? '';
    };
    this.tabList.on(UIEvent.CLICK_ITEM, this.#draw, this);
  }

  open(opening: SkillOpening): void {
    this.#opening = opening;
    this.c1.selectedIndex = opening.type ?? SkillOwner.Artefact;
    this.tabList.numItems = TABS.length;
    // The tabs are offered only for a law form with more than one awakening.
    this.tabList.visible = opening.type === SkillOwner.LawForm && awakeningsOf(opening.id).length > 1;
    // Without that screen this is undefined, and the first tab is chosen.
    const shown = findInstance('FaxiangCtrl')?.curIndex;
    this.tabList.selectedIndex = shown === AWAKENING_SCREEN ? AWAKENING_TAB : 0;
    this.#draw();
  }

  #draw(): void {
    // Holds while the tabs are hidden too: a law form opened from the awakening screen shows its
    // awakening even if it has just one.
    const isAwakening =
      this.#opening.type === SkillOwner.LawForm && this.tabList.selectedIndex === AWAKENING_TAB;
    const { name, note, level, kind, rows, showIcon } = this.#details(isAwakening);
    showIcon(this.skillIcon);
    this.skillNameLb.text = name;
    this.contentLb.text = note;
    this.lv.text = `lv.${level}`;
    this.lv.visible = !isAwakening;
    this.dengjiImg.visible = !isAwakening;
    this.jieCom.visible = isAwakening;
    showStep(this.jieCom, level);
    // Without tabs the list moves up into their place.
    this.list.y = this.tabList.visible ? this.tabList.y + this.tabList.height + GAP : this.tabList.y;
    // The row's place gives its level, so rows must come in order from level 1.
    this.list.show(rows, (row, entry, index) => row.setData(entry, index + 1, level, kind));
    this.list.scroll.toStart();
    this.list.fit(MOST_HEIGHT);
    // Comes last, as it needs the list's final place and height: a list 300 high at y = 200 makes
    // the view 200 + 300 + 40 = 540 high.
    this.height = this.list.y + this.list.height + FOOT;
  }

  #details(isAwakening: boolean): SkillDetails {
    const opening = this.#opening;
    switch (opening.type) {
      case SkillOwner.Constellation:
        return constellationSkill(opening);
      case SkillOwner.LawForm:
        return isAwakening ? lawFormAwakening(opening) : lawFormTalents(opening);
      case SkillOwner.Skin:
        return skinSkill(opening);
      // An opening without a type counts as an artefact, as it does for c1 in open.
      default:
        return artefactSkill(opening);
    }
  }
}
