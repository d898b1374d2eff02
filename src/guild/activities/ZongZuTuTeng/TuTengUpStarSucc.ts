/*
 * Celebrates a new star or an awakening, on one of two pages. The caller says which it was and for
 * which totem; the totem itself is read from the store. Both pages work out the earlier state by
 * counting one back, so the store has to hold the new star or level before this opens.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { TotemStruct } from './ZongZuTuTeng.messages';
import type * as pkg from './ZongZuTuTeng.pkg';
import { awakeningRow, starRow, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/**
 * Doubles as the index of the page, so the star page has to stay the first one of pageCtrl.
 */
const STAR = 0;
const [NEW_STAR, AWAKENED] = [5, 9];

interface Opening {
  /** A star, or an awakening. */
  readonly type: number;
  /**
   * The kind of the totem, by which the store finds it.
   */
  readonly lx: number;
}

/** Celebrates a totem's new star or awakening. */
@OrvaneViewReg(UIConstEnum.zongzu_tuteng_upstar_succ, LayerType.tipsLayer)
export class TuTengUpStarSucc extends component<typeof pkg.TuTengUpStarSucc>(
  'ZongZuTuTeng',
  'TuTengUpStarSucc',
) {
  static readonly uiRes = ['Reward'];

  open({ type, lx }: Opening): void {
    const totem = ZongZuTuTengCtrl.gInst().totemOf(lx);
    this.pageCtrl.selectedIndex = type;
    this.comp.setData(type === STAR ? NEW_STAR : AWAKENED);
    if (type === STAR) this.#showStar(totem);
    else this.#showAwakening(totem);
  }

  #showStar(totem: TotemStruct): void {
    // A totem that now has 4 stars is drawn with 3 on the left and 4 on the right.
    this.leftGrid.setData(totem.type, totem.star - 1);
    this.rightGrid.setData(totem.type, totem.star);
    this.blessingLb.text = starRow(totem)?.wzsm;
  }

  #showAwakening(totem: TotemStruct): void {
    // Without a row the texts stay undefined and the icon falls back to an empty string.
    const { txmz, txsm, txtb = '' } = awakeningRow(totem) ?? {};
    const isFirst = totem.awakeLevel === 1;
    this.firstCtrl.selectedPage = isFirst ? 'first' : 'no';
    // The first awakening has no badge before it, so the old one is cleared; at level 3 the old
    // badge is 2 and the new one 3.
    CommonManager.setTuTengIcon(this.lastImg, isFirst ? '' : totem.awakeLevel - 1);
    CommonManager.setTuTengIcon(this.badgeImg, totem.awakeLevel);
    CommonManager.setTuTengIcon(this.effectImg, txtb);
    this.effectLb.text = txmz;
    this.describeLb.text = txsm;
  }
}
