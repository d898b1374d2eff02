/*
 * Shows the attributes of a piece of equipment in two lists, the fixed ones of its row above and
 * the further ones of its tier below, and hides itself for other items. The lines are made as text
 * first and then put into the lists. Both lists must be filled and fitted before the second title
 * and list are placed, because those places and the total height come from the fitted sizes.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { EquipVo } from '@/core/items/EquipVo';
import { component } from '@/layer/layout/component';
import type { UIList } from '@/layer/list/UIList';
import { Config } from '@/tables/Config';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type { AnyItem } from '../common/itemLists';
import type * as Tips from '../Tips.pkg';
import type { comItemtipsAttr } from './comItemtipsAttr';

const GAIN = ColorUtil.GREED;
const GAP = 12;

/** What a piece of equipment gives. */
export class TipsEquipComp extends component<typeof Tips.TipsEquipComp>('Tips', 'TipsEquipComp') {
  setData(vo: AnyItem): void {
    this.visible = vo instanceof EquipVo;
    if (!(vo instanceof EquipVo)) return;
    fill(this.list_jichu, baseLines(vo));
    fill(this.list_fujia, extraLines(vo));
    this.compTitle1.visible = this.list_fujia.numItems > 0;
    this.compTitle1.y = this.list_jichu.y + this.list_jichu.height + GAP;
    // The first list's y is also the distance from a title to its list. With y 40 and a height of
    // 36, the second title lies at 40 + 36 + 12 = 88 and its list at 128.
    this.list_fujia.y = this.compTitle1.y + this.list_jichu.y;
    this.height = this.compTitle1.visible ? this.list_fujia.y + this.list_fujia.height : this.compTitle1.y;
  }
}

function fill(list: UIList<comItemtipsAttr>, lines: readonly string[]): void {
  list.show(lines, (row, line) => row.setData(line));
  list.fit();
}

function lineOf(attribute: number, value: number, color: string): string {
  return AttrNameConst.getAttrName(attribute) + HtmlUtil.font(`+${value}`, color);
}

function baseLines({ cfg }: EquipVo): string[] {
  return (cfg?.attr ?? []).map(([id, value]) => lineOf(id, value, GAIN));
}

/** The attributes that this very piece has got, or what a piece of its tier may get. */
function extraLines({ cfg, attr }: EquipVo): string[] {
  // A piece without a tier row falls back to colour 1 and gets no further lines.
  const tier = Config.zbpztz_208[cfg?.tz ?? 0];
  const color = ColorUtil.color1[tier?.ct_pinzhi ?? 1] ?? GAIN;
  if (attr?.length) return attr.map(({ key, value }) => lineOf(key, value, color));
  return Array.from({ length: tier?.citiao ?? 0 }, () => tier?.sxyl ?? '');
}
