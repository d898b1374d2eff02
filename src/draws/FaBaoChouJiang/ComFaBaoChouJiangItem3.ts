import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import type * as FaBaoChouJiang from './FaBaoChouJiang.pkg';

/** The skill of an artefact with its name; a tap on either tells all about it. */
export class ComFaBaoChouJiangItem3 extends component<typeof FaBaoChouJiang.ComFaBaoChouJiangItem3, UIButton>(
  'FaBaoChouJiang',
  'ComFaBaoChouJiangItem3',
  UIButton,
) {
  override onConstruct(): void {
    this.onClick(this.com_skill.explain, this.com_skill);
  }

  setData(artefact: number): void {
    this.com_skill.setData(artefact);
    this.txt_name.text = rowIn(Config.fabao_250, artefact).skill_name;
  }
}
