/*
 * Groups the rows of ysxf_209 by star, one tier for each, and shows a single row in detail. A tap
 * moves the detail to the tapped row, redraws, and sends the choice only if the pet has the stars
 * for it. The pet and the shown row are the whole state, and every redraw starts from them.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';
import type { YsPotentialSkillItem } from './YsPotentialSkillItem';

type Potential = Row<'ysxf_209'>;

/** What a pet may choose with its late stars; a tap chooses at once. */
@OrvaneViewReg(UIConstEnum.yishou_xianfa, LayerType.tipsLayer)
export class YiShouPotentialSkin extends component<typeof YiShou.YiShouPotentialSkin>(
  'YiShou',
  'YiShouPotentialSkin',
) {
  #pet!: YiShouVo;
  #shown!: Potential;

  open(pet: YiShouVo): void {
    this.#pet = pet;
    // The page begins with the first row of the table, whatever the pet has chosen. The cast
    // relies on the table having at least one row.
    [this.#shown] = Object.values(Config.ysxf_209) as [Potential];
    this.refresh();
  }

  refresh(): void {
    const all = Object.values(Config.ysxf_209);
    // A Set keeps the order of first appearance, so the tiers stand as the table first names their
    // stars.
    const stars = [...new Set(all.map(({ xj }) => xj))];
    this.list.show(stars, (row, star) => {
      const options = all.filter(({ xj }) => xj === star);
      row.setData(options, this.#pet, this.#shown.id);
      row.list.on(UIEvent.CLICK_ITEM, this.#choose, this);
    });
    CommonManager.setSkillIconUrl(this.skillIcon, this.#shown.icon);
    this.nameLb.text = this.#shown.name;
    this.desLb.text = this.#shown.desc;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yishou_update, this.refresh, this);
  }

  #choose({ cfg, isAct }: YsPotentialSkillItem): void {
    this.#shown = cfg;
    // A locked potential can be read too, so the detail changes before isAct is looked at.
    this.refresh();
    if (isAct) YiShouCtrl.gInst().CS_523(this.#pet.id, cfg.xj, cfg.id);
    else ViewMgr.gInst().showTips('当前仙术未激活');
  }
}
