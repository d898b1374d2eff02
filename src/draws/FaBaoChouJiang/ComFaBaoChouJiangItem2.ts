/*
 * Keeps the id of one artefact, shows the icon of its skill and opens the skill's details on a
 * tap. The id must be set before a tap can open the right details.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as FaBaoChouJiang from './FaBaoChouJiang.pkg';

/** The skill of an artefact; a tap tells all about it. */
export class ComFaBaoChouJiangItem2 extends component<typeof FaBaoChouJiang.ComFaBaoChouJiangItem2, UIButton>(
  'FaBaoChouJiang',
  'ComFaBaoChouJiangItem2',
  UIButton,
) {
  #artefact = 0;

  override onConstruct(): void {
    // The component is handed over with the method, since explain reads a private field of it.
    this.onClick(this.explain, this);
  }

  setData(artefact: number): void {
    this.#artefact = artefact;
    CommonManager.setSkillIconUrl(this.img_skill, rowIn(Config.fabao_250, artefact).skill_icon);
  }

  /**
   * Public because the variant with a name calls it for its own taps.
   */
  explain(): void {
    ViewMgr.open(UIConstEnum.fabao_skill_detail, { id: this.#artefact, star: 1 });
  }
}
