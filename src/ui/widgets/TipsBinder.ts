/*
 * Passes the tooltip classes to `binder` as TipsBinder, whole tips and the parts named after them
 * alike. The imports run first, so the classes exist when the list is built.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { comItemtipsAttr } from './tooltips/comItemtipsAttr';
import { GiftItemTips } from './tooltips/GiftItemTips';
import { GiftTipsItem } from './tooltips/GiftTipsItem';
import { ItemTips } from './tooltips/ItemTips';
import { TipsComp } from './tooltips/TipsComp';
import { TipsComp1 } from './tooltips/TipsComp1';
import { TipsDescComp } from './tooltips/TipsDescComp';
import { TipsEquipComp } from './tooltips/TipsEquipComp';
import { TipsGiftComp } from './tooltips/TipsGiftComp';
import { TipsGoodsComp } from './tooltips/TipsGoodsComp';
import { TipsNumComp } from './tooltips/TipsNumComp';
import { TipsUseComp } from './tooltips/TipsUseComp';
import { TipsWayComp } from './tooltips/TipsWayComp';

/**
 * A further tooltip class needs an entry here besides its import, or `binder` doesn't receive it.
 */
export const TipsBinder = binder('TipsBinder', [
  GiftItemTips,
  GiftTipsItem,
  ItemTips,
  TipsComp,
  TipsComp1,
  TipsDescComp,
  TipsEquipComp,
  TipsGiftComp,
  TipsGoodsComp,
  TipsNumComp,
  TipsUseComp,
  TipsWayComp,
  comItemtipsAttr,
]);
