/*
 * Shows a chaos pet beside a copy that is one stage further, with the talent and the cost of that
 * stage, and sends the request to raise it. Whether a next stage exists decides nearly everything
 * that is visible. drawCost can run alone after a new choice, as it needs only the pet that
 * setData has stored.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { SkillKind } from '@/ui/widgets/heads/SkillComp';
import { YiShouSkinCtrl } from '../../YiShouSkin/YiShouSkinCtrl';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';
import { lacksMaterials, openSelection, takeChosen } from './selection';

/** A chaos pet now and with its next stage. */
export class ChaosStages extends component<typeof YiShou.ChaosStages>('YiShou', 'ChaosStages') {
  #pet!: YiShouVo;

  override onConstruct(): void {
    this.hyBt.onClick(this.#raise, this);
    this.costGrid.onClick(() => openSelection(this.costGrid));
  }

  setData(pet: YiShouVo): void {
    this.#pet = pet;
    const store = YiShouCtrl.gInst();
    const skin = YiShouSkinCtrl.gInst().getWearSkinId(pet.base_id);
    const next = store.getTalent(pet.base_id, 0, pet.hy_lv + 1);
    // At the last stage the text falls back to the current talent, without the heading that names
    // a stage.
    const talent = next ?? store.getTalent(pet.base_id, 0, pet.hy_lv);
    this.card0.setData(pet, skin);
    // The stage is raised on a copy, so the pet itself stays as it is. Object.assign skips
    // undefined, so without a next stage both cards look alike.
    this.card1.setData(Object.assign(pet.copy(), next && { hy_lv: pet.hy_lv + 1 }), skin);
    this.xtskill.setData(pet.cfg?.sheng ?? 0, SkillKind.Chaos, pet);
    this.xtLb.text = `${next ? `【${pet.hy_lv + 1}阶激活】：` : ''}${talent?.dec ?? ''}`;
    const isBehind = store.getDataByBaseIdAndStar(pet).some(({ hy_lv }) => hy_lv > pet.hy_lv);
    this.maxImg.visible = !next;
    this.canUpLb.visible = Boolean(next) && isBehind;
    this.hyBt.visible = Boolean(next) && !isBehind;
    this.hyBt.checkNotice = pet.checkHunDun();
    this.costGrid.visible = Boolean(next);
    if (next) this.drawCost();
  }

  drawCost(): void {
    const [cost] = this.#costs;
    if (cost) this.costGrid.setData(cost, this.#pet, 0);
  }

  get #costs() {
    // The cost stands in the row of the current stage, not of the next one. The page has a single
    // slot, so only the first entry counts, and a missing row leaves none.
    return (Config.yshysj_209[this.#pet.hy_lv]?.ysxh ?? []).slice(0, 1);
  }

  #raise(): void {
    if (lacksMaterials(this.#costs, '未放入正确的升阶消耗')) return;
    YiShouCtrl.gInst().CS_10005(this.#pet.id, takeChosen(this.#pet));
  }
}
