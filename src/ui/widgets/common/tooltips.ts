/*
 * Chooses a tooltip screen by the kind in an item's table row and opens it with the data passed
 * for that screen. Whatever matches no special kind gets the general tooltip.
 */
import { EItemType, EPackType } from '@/core/enums/BagConst';
import * as ComConst from '@/core/enums/ComConst';
import { ItemVo } from '@/core/items/ItemVo';
import { findClass } from '@/layer/classes';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AnyItem } from './itemLists';

const SPIRIT = 1;

/** Opens the tooltip that fits the thing. */
export function showTips(vo: AnyItem): void {
  const row = vo instanceof ItemVo ? vo.cfg : undefined;
  const kind = row?.leixing;
  // Both fields must match; a pack of another sort falls through to the general tooltip.
  if (kind === EItemType.Pack && row?.leixing2 === EPackType.NSelectOne)
    ViewMgr.open(UIConstEnum.giftItemTips, vo);
  else if (kind === ComConst.item_type.yuanshen && row?.leixing2 === SPIRIT) openSpirit(Number(vo.id));
  else if (kind === ComConst.item_type.baoyu) {
    // This screen is given the table row and the item's source instead of the item.
    const cfg = Config.zzttby_217?.[Number(vo.id)];
    ViewMgr.open(UIConstEnum.zongzu_tuteng_baoyu_tip, { source: vo.source, cfg });
  } else ViewMgr.open(UIConstEnum.itemTips, vo);
}

function openSpirit(id: number): void {
  const Spirit = findClass('YuanShenVo');
  // Without a class of that name the screen still opens, with `vo` undefined.
  ViewMgr.open(UIConstEnum.yuanshen_tips, { vo: Spirit?.create(id) });
}
