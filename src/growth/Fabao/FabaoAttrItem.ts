/*
 * Shows the bonuses of one star of an artefact, with names and values worded by AttrNameConst.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { showBonuses } from '@/ui/widgets/growth/showBonuses';
import type * as Fabao from './Fabao.pkg';

/** What a star gives; it is faint as long as it is ahead. */
export class FabaoAttrItem extends component<typeof Fabao.FabaoAttrItem>('Fabao', 'FabaoAttrItem') {
  setData({ star, tjsx }: Row<'fbxj_250'>, reached: number): void {
    const bonuses = tjsx.map(
      ([id, value]) => [AttrNameConst.getAttrName(id), AttrNameConst.getValByType(id, value)] as const,
    );
    // Star 0 stands for the base attributes and gets their title.
    showBonuses(this, star ? `${star}星属性` : '基础属性', bonuses);
    // With 3 stars reached, star 3 is shown in full and star 4 faint. Both cases set alpha, so an
    // item filled again does not stay faint.
    this.alpha = reached < star ? 0.55 : 1;
  }
}
