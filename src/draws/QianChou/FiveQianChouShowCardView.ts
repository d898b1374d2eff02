/*
 * Shows the ten pets of one result as small cards. The look of the cards is set once when the
 * screen is built, and each opening only fills them with the pets of the ids it is given.
 */
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { withRows } from '@/tables/withRows';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as FiveQianChou from './FiveQianChou.pkg';

/** All pets of a result. */
@OrvaneViewReg(UIConstEnum.FiveQianChou_ShowCard, LayerType.tipsLayer)
export class FiveQianChouShowCardView extends component<typeof FiveQianChou.FiveQianChouShowCardView>(
  'FiveQianChou',
  'FiveQianChouShowCardView',
) {
  override onConstruct(): void {
    for (const card of this.#cards) {
      card.form.selectedPage = 'small';
      card.isShowlevelorRace(false);
    }
  }

  open(ids: readonly number[]): void {
    // The ids are matched with their rows in yishou_209 first, and only the pairs that come back
    // are turned into pets and laid on the cards.
    const known = withRows(ids, Config.yishou_209, (id) => id);
    fillParts(this.#cards, known, (card, [id]) => card.setData(YiShouVo.create(id)));
  }

  /**
   * The order here is the order of the ids: the first pet lands on img_card0. A result has ten
   * pets, hence ten cards.
   */
  get #cards() {
    return [
      ...[this.img_card0, this.img_card1, this.img_card2, this.img_card3, this.img_card4],
      ...[this.img_card5, this.img_card6, this.img_card7, this.img_card8, this.img_card9],
    ];
  }
}
