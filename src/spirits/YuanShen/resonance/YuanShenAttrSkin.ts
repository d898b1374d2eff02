/*
 * Shows what the library gives, on one tab for its levels and one for its experience. `open` draws
 * both from the controller and the tables, so turning the tab needs no code here.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { Constant } from '../constants';
import { libraryGains } from '../library/libraryGains';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';

/** What the levels and the experience of the library give. */
@OrvaneViewReg(UIConstEnum.yuanshen_level_attr, LayerType.tipsLayer)
export class YuanShenAttrSkin extends component<typeof YuanShen.YuanShenAttrSkin>(
  'YuanShen',
  'YuanShenAttrSkin',
) {
  open(): void {
    const { level } = YuanShenCtrl.gInst();
    this.tabCtrl.selectedPage = 'levels';
    this.levelLb.setVar('level', level);
    // The table's first row is left out. With levels counted from 0, level 5 then stands at index
    // 4, which is what `scrollTo` gets, and the maximum keeps level 0 from asking for -1.
    this.list.show(Object.values(Config.ysdj_109).slice(1), (row, data) => row.setData(data));
    this.list.scrollTo(Math.max(0, level - 1));
    this.#drawExperience();
  }

  #drawExperience(): void {
    const { lb0, lb1, lb2, lb3, lb4, lb5 } = this;
    const gains = libraryGains();
    [lb0, lb1, lb2, lb3, lb4, lb5].forEach((label, index) => {
      // Gains are placed by position, so their order must agree with the attributes that the
      // layout names for lb0 to lb5.
      label.text = gains[index] && AttrNameConst.getValByType(...gains[index]);
    });
    const { num, other } = rowIn(Config.xtcs_206, Constant.GainByExperience);
    this.desLb1.text = `元神库每获得${num}点经验可获得：`;
    this.desLb.text = other
      .map(([id = 0, value]) => `全体${AttrNameConst.getAttrName(id)}+${value}`)
      .join('，');
  }
}
