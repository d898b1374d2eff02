/*
 * Shows an artefact by id and star, which need not be the player's own, with its figure, skill and
 * stars. What was opened is kept in one field, which the skill tap, the arrows and refresh all
 * read. The arrows walk through the player's activated artefacts by calling open again.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as Fabao from './Fabao.pkg';
import { FabaoCtrl } from './FabaoCtrl';
import { Activation } from './FabaoEntry';

interface Opening {
  readonly id: number;
  readonly star: number;
  /** Shows what it can become. */
  readonly isMaxPreLooks?: boolean;
}

/** Anybody's artefact, with its skill. */
@OrvaneViewReg(UIConstEnum.fabao_detail, LayerType.tipsLayer)
export class FabaoDetailView extends component<typeof Fabao.FabaoDetailView>('Fabao', 'FabaoDetailView') {
  #shown: Opening = { id: 0, star: 0 };

  static checkOpen({ id }: Opening): boolean {
    // open reads the configured row of this id, so an id without one is refused here.
    return id in Config.fabao_250;
  }

  override onConstruct(): void {
    this.leftBtn.onClick(() => this.#step(-1));
    this.rightBtn.onClick(() => this.#step(1));
    this.skillIcon.onClick(() => {
      const { id, star } = this.#shown;
      ViewMgr.open(UIConstEnum.fabao_skill_detail, { id, star });
    });
  }

  open(opening: Opening): void {
    this.#shown = opening;
    const { id, star, isMaxPreLooks = false } = opening;
    const { name, pinzhi, fbzy, fb_skill, skill_icon, zgxj } = rowIn(Config.fabao_250, id);
    // The level is the position of the last skill whose star is reached. If the skills need stars
    // 0, 2 and 5, star 3 gives index 1 and so level 2. The preview takes the last skill.
    const level = isMaxPreLooks
      ? fb_skill.length
      : fb_skill.findLastIndex(([, needed]) => needed <= star) + 1;
    // Level 0 looks at index -1, finds nothing and falls back to skill 0.
    const [skillId = 0] = fb_skill[level - 1] ?? [];
    const { name: skillName, desc } = rowIn(Config.skill_001, skillId);
    this.spineComp.setLiHui({ id: fbzy });
    this.nameLb.title = name;
    this.nameLb.setMarks({});
    CommonManager.setFabaoIcon(this.nameLb.leftImg, `tab${pinzhi}`);
    this.skillIcon.setData(skill_icon, level);
    // Keeps the part of the name before the first dot.
    [this.skillNameLb.text] = skillName.split('.');
    this.contentLb.title = desc;
    const stars = isMaxPreLooks ? zgxj : star;
    drawStars(this.list, stars);
    this.grayStarImg.visible = stars === 0;
    // Stepping needs a start within the player's activated artefacts, so the arrows show only for
    // one of those.
    const isOwn = FabaoCtrl.gInst().getFabaoInfo(id)?.statue === Activation.Active;
    this.leftBtn.visible = this.rightBtn.visible = isOwn;
  }

  refresh(): void {
    this.open(this.#shown);
  }

  close(): void {
    this.spineComp.clearData();
  }

  #step(by: 1 | -1): void {
    const next = FabaoCtrl.gInst().getNeighbour(this.#shown.id, by);
    // The neighbour is opened without isMaxPreLooks, so it appears at its real star.
    if (next) this.open({ id: next.cfg.fbid, star: next.star });
  }
}
