/*
 * Fills a dialog with a pet's card, role, power, four attributes and skills, computed for the
 * level limit of its highest star. It draws once on opening and does not follow later changes.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { ConfigHelp } from '@/tables/ConfigHelp';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { YiShouSkinCtrl } from '../YiShouSkin/YiShouSkinCtrl';
import type * as Common from './Common.pkg';
import { showSkills } from './showSkills';
import type { YiShouVo } from './YiShouVo';

interface Opening {
  readonly yihsou: YiShouVo;
  /** Hides the stage of a chaos pet. */
  readonly isSystem?: boolean;
}

/** A pet at the highest level of its highest star. */
@OrvaneViewReg(UIConstEnum.yishou_look, LayerType.tipsLayer)
export class ViewYiShouData extends component<typeof Common.ViewYiShouData>('Common', 'ViewYiShouData') {
  open({ yihsou, isSystem = false }: Opening): void {
    // The level is raised on a copy, so the caller's pet keeps its own.
    const pet = yihsou.copy();
    const { cfg } = pet;
    if (!cfg) return;
    // Must come before levCfg is read below, since power and attributes are taken for this level.
    pet.lev = Config.ysstar_209[cfg.max_star]?.level_max ?? pet.lev;
    this.card.setData(pet, YiShouSkinCtrl.gInst().getWearSkinId(pet.base_id));
    // Done after setData, so that filling the card cannot bring the stage back.
    if (isSystem) this.card.names.jieComp.visible = false;
    this.jobImg.url = CommonManager.getCommonUrl(`zhiye${cfg.zhiye}`) ?? '';
    this.jobLb.text = cfg.dingwei;
    this.powerLb.text = pet.levCfg?.power;
    const { hp_max, att, phy_def, spell_def } = AttrNameConst;
    // Turned into a lookup by attribute id, so the labels do not depend on the order of the
    // table's list.
    const values = ConfigHelp.getCfgAttr(pet.levCfg?.[`attr${cfg.zhiye}`] ?? []);
    this.attrLb0.text = values[hp_max];
    this.attrLb1.text = values[att];
    this.attrLb2.text = values[phy_def];
    this.attrLb3.text = values[spell_def];
    showSkills(this.list, pet);
  }
}
