import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as FaBaoChouJiang from './FaBaoChouJiang.pkg';

/** The skill of an artefact with its name; a tap on either tells all about it. */
export class ComFaBaoChouJiangItem3 extends component<typeof FaBaoChouJiang.ComFaBaoChouJiangItem3, UIButton>(
  'FaBaoChouJiang',
  'ComFaBaoChouJiangItem3',
  UIButton,
) {
  #artefact = 0;

  override onConstruct(): void {
    this.onClick(() => ViewMgr.open(UIConstEnum.fabao_skill_detail, { id: this.#artefact, star: 1 }));
  }

  setData(artefact: number): void {
    this.#artefact = artefact;
    this.com_skill.setData(artefact);
    this.txt_name.text = Config.fabao_250[artefact].skill_name;
  }
}
