/*
 * Picks the request or view that fits the item. Pet cards are tested first and go out through
 * CG213, also when a number was chosen; after them a chosen number goes through CG203. Without
 * one, the guild red packet opens a view and other items are used singly.
 */
import { EItemType, ESettingType } from '@/core/enums/BagConst';
import type { ItemVo } from '@/core/items/ItemVo';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { tellActivation } from '../common/activation';
import { isPetCard } from '../items/isPetCard';
import { hasRoomForPets } from './hasRoomForPets';

const GUILD_RED_PACKET = 3_700_001;
const RED_PACKET_KIND = 4001;

/** Uses an item, several when a number was chosen; false when the player has to answer something first. */
export function useItem(vo: ItemVo, chosen: number | null): boolean {
  const id = Number(vo.id);
  if (isPetCard(vo)) {
    // No chosen number counts as one card, for the room check and the request alike.
    const count = chosen ?? 1;
    if (!hasRoomForPets(count)) return false;
    findInstance('BagCtrl')?.CG213(id, count);
  } else if (chosen !== null) findInstance('BagCtrl')?.CG203(id, chosen);
  else if (id === GUILD_RED_PACKET) {
    ViewMgr.open(UIConstEnum.zongzu_hongbao_show, { configId: RED_PACKET_KIND, isBag: true });
  } else {
    if (unlocksLook(vo)) tellActivation(id);
    findInstance('BagCtrl')?.CG203(id, 1);
  }
  return true;
}

function unlocksLook({ cfg }: ItemVo): boolean {
  return cfg?.leixing === EItemType.Consumable && cfg.leixing2 in ESettingType;
}
