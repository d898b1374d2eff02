/*
 * Fills the head of a tooltip with icon, name, level and number owned, for items and equipment
 * alike.
 */
import { EquipVo } from '@/core/items/EquipVo';
import { component } from '@/layer/layout/component';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { getItemCount } from '../common/costs';
import type { AnyItem } from '../common/itemLists';
import type * as Tips from '../Tips.pkg';
import { showQuality } from './showQuality';

/** The head of a tooltip. */
export class TipsComp extends component<typeof Tips.TipsComp>('Tips', 'TipsComp') {
  setData(vo: AnyItem): void {
    // A thing without a quality is shown as quality 1, both in the look and in the colour of its
    // name.
    const quality = vo.quality ?? 1;
    showQuality(this, quality);
    this.grid.setData(vo);
    this.grid.isShowTips = false;
    this.labTitle.text = vo.cfg?.name;
    this.labTitle.color = ColorUtil.ofQuality(quality);
    const isEquip = vo instanceof EquipVo;
    this.labLevel.text = `使用等级：${isEquip ? 1 : (vo.cfg?.level ?? 0)}`;
    // Equipment shows 1 here without a count; items are counted by their id.
    this.labNum.text = `拥有数量：${isEquip ? 1 : getItemCount(Number(vo.id))}`;
    this.power.visible = isEquip;
    if (isEquip) this.power.text = `战斗力：${vo.strength ?? 0}`;
  }
}
