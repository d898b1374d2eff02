/*
 * Shows the summed attributes of one artefact or law form and, below them, what its stars give.
 * The id in the totals picks the subject, which supplies the wording, the player's star and the
 * table rows. Those rows go to the list, where each one compares itself with that star. The sums
 * come ready from the caller and are not computed here.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { getConstNum } from '../common/settings';
import type * as Fabao from '../Fabao.pkg';
import type { StarBonus } from './FabaoStarAttrItem';

/** The server's totals of an artefact or of a law form. */
export interface StarTotals {
  readonly weaponId?: number;
  readonly lawFormId?: number;
  readonly kVLongValue: readonly { readonly key: number; readonly value: number }[];
}

/** Which share of all stars goes to the pets, in hundredths of a percent. */
const SHARE = 211004;

const FOOT = 40;
/** Longer lists scroll. */
const MOST_HEIGHT = 664;

/** What the stars of an artefact or a law form give. */
@OrvaneViewReg(UIConstEnum.fabao_star_attr, LayerType.tipsLayer)
export class FabaoStarAttrView extends component<typeof Fabao.FabaoStarAttrView>(
  'Fabao',
  'FabaoStarAttrView',
) {
  open(totals: StarTotals): void {
    const { word, star, rows } = totals.weaponId ? artefact(totals.weaponId) : lawForm(totals.lawFormId ?? 0);
    // A setting of 1000 becomes 10 and is shown as 10%.
    const share = getConstNum(SHARE) / 100;
    this.attrLb.text = `所有${word}属性的${share}%将加成给全体异兽`;
    this.list.show(rows, (row, bonus) => row.setData(bonus, star));
    this.list.scroll.toStart();
    this.list.fit(MOST_HEIGHT);
    // The list must be filled and fitted first, because the pop-up takes its own height from the
    // list's final height plus the foot.
    this.height = this.list.y + this.list.height + FOOT;
    // An attribute whose key is absent from the totals shows 0.
    const amount = (id: number) => totals.kVLongValue.find(({ key }) => key === id)?.value ?? 0;
    this.attr1.text = amount(AttrNameConst.hp_max);
    this.attr2.text = amount(AttrNameConst.att);
    this.attr3.text = amount(AttrNameConst.phy_def);
    this.attr4.text = amount(AttrNameConst.spell_def);
  }
}

interface Subject {
  readonly word: string;
  readonly star: number;
  readonly rows: readonly StarBonus[];
}

function artefact(id: number): Subject {
  // Without the controller or an entry for this id the star is 0, so only a bonus of star 0 counts
  // as reached.
  const known = findInstance('FabaoCtrl')?.fabaoInfo;
  const rows = DBRecord.fetchKvs('fbxj_250', { fabao: id });
  return { word: '法宝', star: known?.[id]?.star ?? 0, rows };
}

function lawForm(id: number): Subject {
  const known = findInstance('FaxiangCtrl')?.faxiangInfo;
  const rows = DBRecord.fetchKvs('fxsx_618', { fxid: id });
  return { word: '法相', star: known?.[id]?.star ?? 0, rows };
}
