/*
 * Hands the component classes of the battle screen to binder as one list under a single name,
 * which other modules import as FightBinder; a class is part of that list only if it is both
 * imported and named here.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { FightBuffItem } from './FightBuffItem';
import { FightField } from './FightField';
import { FightFloatItem } from './FightFloatItem';
import { FightFloatNode } from './FightFloatNode';
import { FightFoot } from './FightFoot';
import { FightRole } from './FightRole';
import { FightSkin } from './FightSkin';
import { FightStartDianFengduijueEff } from './FightStartDianFengduijueEff';
import { FightStartEff } from './FightStartEff';
import { FightTop } from './FightTop';
import { RoleStatus } from './RoleStatus';

export const FightBinder = binder('FightBinder', [
  FightFloatNode,
  FightFloatItem,
  FightSkin,
  FightField,
  FightTop,
  FightFoot,
  FightBuffItem,
  FightRole,
  RoleStatus,
  FightStartEff,
  FightStartDianFengduijueEff,
]);
