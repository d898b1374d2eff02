/*
 * Shows two sets of attributes on opening: above, those of the current star together with the
 * offerings made so far; below, those of the stage, two to a row. The lists of the step count as
 * empty when there is no current step.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { type AttributeList, scaled } from '@/tables/attributeLists';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';

const FEW = 3;
/** Stands beside an odd attribute. */
const REFINING_MIGHT = 624;

/** What refining gives by now, with the offerings for the next star. */
@OrvaneViewReg(UIConstEnum.lianshen_fanxu_lookAttr, LayerType.tipsLayer)
export class LianShenAttrTips extends component<typeof YuanShen.LianShenAttrTips>(
  'YuanShen',
  'LianShenAttrTips',
) {
  /**
   * The layout takes its section title from this package.
   */
  static readonly uiRes = ['Tips'];

  open(): void {
    const { xjsx = [], tpsx = [] } = YuanShenCtrl.gInst().refiningStep ?? {};
    const totals = AttrNameConst.getSortAttr([...xjsx, ...gainsOfOfferings()]);
    [this.attrLb0, this.attrLb1, this.attrLb2, this.attrLb3].forEach((label, index) => {
      // Labels take their values by place, not by id, so they rely on the order that getSortAttr
      // returns.
      label.text = totals[index]?.[1];
    });
    // Up to three attributes get one more entry with the value 0; three thus become four and fill
    // two rows.
    const ofStage: AttributeList = tpsx.length > FEW ? tpsx : [...tpsx, [REFINING_MIGHT, 0]];
    this.list.show(
      ofStage.filter((_, index) => index % 2 === 0),
      (row, left, index) => {
        // Row 1 starts with entry 2 and takes entry 3 as its partner; after an odd count the last
        // partner is undefined.
        row.setData(left, ofStage[2 * index + 1]);
      },
    );
  }
}

function gainsOfOfferings(): AttributeList {
  // A quality offered 3 times is scaled by 3, and one without a table row adds nothing.
  return [...YuanShenCtrl.gInst().qualityCostMap].flatMap(([quality, count]) =>
    scaled(Config.lspzsx_259[quality]?.sx ?? [], count),
  );
}
