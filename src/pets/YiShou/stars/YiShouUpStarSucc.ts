/*
 * Shows a pet before and after it gained a star: both pictures, both powers, the new limit of
 * levels and the growth. The star it had before decides which growth is listed, attributes from
 * the star's row or one bonus for all. Both states come from the caller, and nothing is changed
 * here.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { popInRows } from '@/ui/widgets/growth/popInRows';
import { type Gain, gainsBetween } from '../GrowthRow';
import type * as YiShou from '../YiShou.pkg';
import type { YiShouVo } from '../YiShouVo';

const STAR_GAINED = 5;
const FIRST_WITHOUT_TALENTS = 21;

interface Opening {
  /** The pet before. */
  readonly vo: YiShouVo;
  readonly nextVo: YiShouVo;
}

/** A pet has a new star. */
@OrvaneViewReg(UIConstEnum.yishou_star_upsucc, LayerType.tipsLayer)
export class YiShouUpStarSucc extends component<typeof YiShou.YiShouUpStarSucc>(
  'YiShou',
  'YiShouUpStarSucc',
) {
  static readonly uiRes = ['Reward'];

  open({ vo, nextVo }: Opening): void {
    this.comp.setData(STAR_GAINED);
    this.grid0.setData(vo);
    this.grid1.setData(nextVo);
    this.powerLb0.text = vo.power;
    this.powerLb1.text = nextVo.power;
    // Judged by the star before: going from 20 to 21 still lists attributes, going from 21 to 22
    // lists bonuses.
    const isLate = vo.star >= FIRST_WITHOUT_TALENTS;
    this.typeCtrl.selectedIndex = Number(isLate);
    const talent = nextVo.getTalenData();
    // A star that brings no talent hides the whole group; the empty title only keeps an old text
    // from staying.
    this.starGroup.visible = talent !== undefined;
    this.starGroup.title = talent?.dec ?? '';
    this.levelLb.text = `等级上限提升至${nextVo.starCfg?.level_max}级`;
    this.list.show(isLate ? bonuses(vo, nextVo) : gains(vo, nextVo), (row, gain) => row.setData(gain));
    popInRows(this.list);
  }
}

function gains(vo: YiShouVo, nextVo: YiShouVo): Gain[] {
  // A pet without a row for its star counts as having no attributes, so the comparison still has
  // two lists to work on.
  return gainsBetween(vo.starCfg?.attr ?? [], nextVo.starCfg?.attr ?? []);
}

/** Late stars raise all attributes alike. */
function bonuses(vo: YiShouVo, nextVo: YiShouVo): Gain[] {
  const { hp_per, att_per, phy_def_per, spell_def_per } = AttrNameConst;
  const [value, nextValue] = [vo.starCfg?.per_client ?? 0, nextVo.starCfg?.per_client ?? 0];
  // The table holds a single number for a star, so the four rows differ only in their type and
  // show the same two values.
  return [hp_per, att_per, phy_def_per, spell_def_per].map((type) => ({ type, value, nextValue }));
}
