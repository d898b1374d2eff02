/*
 * Shows the attributes of the totems added up in one tooltip. On opening, sumOfAll gathers the
 * pairs of attribute and value from the level row and the star row of each totem and passes them
 * through getSortAttr. The first four results go to fixed labels, the next six to labels that also
 * print the attribute's name.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as pkg from './ZongZuTuTeng.pkg';
import { starRow, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/**
 * How many results have a label of their own. The fixed labels carry no name from the data, so
 * they rely on the order in which the sums arrive.
 */
const BASIC = 4;

/** What all totems give together, the locked ones included. */
@OrvaneViewReg(UIConstEnum.zongzu_tuteng_attr, LayerType.tipsLayer)
export class TuTengAttr extends component<typeof pkg.TuTengAttr>('ZongZuTuTeng', 'TuTengAttr') {
  open(): void {
    const sums = sumOfAll();
    for (const [index, label] of [this.lifeLb, this.attackLb, this.armourLb, this.wardLb].entries())
      label.text = sums[index]?.[1];
    const { lb0, lb1, lb2, lb3, lb4, lb5 } = this.others;
    for (const [index, label] of [lb0, lb1, lb2, lb3, lb4, lb5].entries()) {
      // The first of these labels reads entry 4, the last entry 9. Where there are fewer sums, id
      // is undefined and the label gets no text.
      const [id, value] = sums[BASIC + index] ?? [];
      label.text = id && `${AttrNameConst.getAttrName(id)}　${AttrNameConst.getValByType(id, value)}`;
    }
  }
}

function sumOfAll(): [id: number, value: number][] {
  const store = ZongZuTuTengCtrl.gInst();
  const totems = store.getTypeCfgData().map(({ lx }) => store.totemOf(lx));
  // A level or star without a row adds nothing, hence the empty lists.
  return AttrNameConst.getSortAttr(
    totems.flatMap((totem) => [
      ...(Config.zzttdj_217[totem.level]?.tssx ?? []),
      ...(starRow(totem)?.sxts ?? []),
    ]),
  );
}
