import { EItemType } from '@/core/enums/BagConst';
import type { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import { findInstance } from '@/layer/classes';

const CURRENCIES = 0;
const GOODS = 10_001;

/** Asks the server for more of a thing; it listens to testers only. */
export function addForTest(vo: ItemVo | EquipVo, amount: number): void {
  const isCurrency = vo instanceof ItemVo && vo.cfg?.leixing === EItemType.Currency;
  const content = isCurrency ? [vo.id, amount] : [vo.gType, vo.id, amount];
  findInstance('GmCtrl')?.CG_GM_CMD(1, isCurrency ? CURRENCIES : GOODS, content.join('_'));
}
