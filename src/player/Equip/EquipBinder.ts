/*
 * Gathers the component classes of the Equip package into one list for binder. Importing it also
 * evaluates the listed modules, which runs the OrvaneViewReg decorators on the three views.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { EquipAttrItem } from './EquipAttrItem';
import { EquipAttrItem2 } from './EquipAttrItem2';
import { EquipAttrItem3 } from './EquipAttrItem3';
import { EquipAttrItem4 } from './EquipAttrItem4';
import { EquipAttrItem5 } from './EquipAttrItem5';
import { EquipLvUpView } from './EquipLvUpView';
import { EquipSelGrid } from './EquipSelGrid';
import { EquipSuitSkinView } from './EquipSuitSkinView';
import { EquipView } from './EquipView';

export const EquipBinder = binder('EquipBinder', [
  EquipView,
  EquipAttrItem,
  EquipAttrItem2,
  EquipAttrItem3,
  EquipAttrItem4,
  EquipAttrItem5,
  EquipLvUpView,
  EquipSelGrid,
  EquipSuitSkinView,
]);
