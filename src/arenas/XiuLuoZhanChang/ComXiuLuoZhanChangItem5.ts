/*
 * Puts the three best and the offered opponents on their cards. Scenery and the highlighted button
 * are set once at construction, while draw can be repeated whenever the data in XiuLuoZhanChangVo
 * has changed.
 */
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/** The three best and the opponents on offer, before their scenery. */
export class ComXiuLuoZhanChangItem5 extends component<typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem5>(
  'XiuLuoZhanChang',
  'ComXiuLuoZhanChangItem5',
) {
  override onConstruct(): void {
    CommonManager.setBg(this.baseBg, 'xlzc_bg');
    // The most promising one.
    this.com_hero0.btn_challeng.selected = true;
  }

  draw(): void {
    const vo = XiuLuoZhanChangVo.gInst();
    [this.com_rank0, this.com_rank1, this.com_rank2].forEach((card, index) => {
      // Searched by rank, so the order of the list does not matter. A vacant place gives
      // undefined, and the card still receives its rank.
      const holder = vo.getRankInfo().find(({ rank }) => rank === index + 1);
      card.setData(index + 1, holder);
    });
    // com_hero0 stays first, as its button is the one highlighted above.
    const cards = [this.com_hero0, this.com_hero1, this.com_hero2, this.com_hero3, this.com_hero4];
    fillParts(cards, vo.getChallengeInfo(), (card, opponent) => card.setData(opponent));
  }
}
