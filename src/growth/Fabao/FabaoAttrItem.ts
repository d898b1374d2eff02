import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type * as Fabao from './Fabao.pkg';

const HEIGHTS = { twoLines: 140, oneLine: 100 };

/** What a star gives; it is faint as long as it is ahead. */
export class FabaoAttrItem extends component<typeof Fabao.FabaoAttrItem>('Fabao', 'FabaoAttrItem') {
  setData({ star, tjsx }: Row<'fbxj_250'>, reached: number): void {
    const page = tjsx.length > 2 ? 'twoLines' : 'oneLine';
    this.c1.selectedPage = page;
    this.height = HEIGHTS[page];
    this.titleLb.text = star ? `${star}星属性` : '基础属性';
    const names = [this.name1, this.name2, this.name3, this.name4];
    const values = [this.attr1, this.attr2, this.attr3, this.attr4];
    for (const [index, label] of names.entries()) {
      const [id, value] = tjsx[index] ?? [];
      label.text = id && AttrNameConst.getAttrName(id);
      values[index].text = id && AttrNameConst.getValByType(id, value);
    }
    this.alpha = reached < star ? 0.55 : 1;
  }
}
