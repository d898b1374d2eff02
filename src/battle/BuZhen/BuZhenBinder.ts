/*
 * Collects the component classes of the formation screens, from single seats and pet tiles to
 * whole views, into one list that is exported as a binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { BuZhenGridCom } from './BuZhenGridCom';
import { BuzhenFormationView } from './BuzhenFormationView';
import { BuzhenView } from './BuzhenView';
import { comBuzhendragRectItem } from './comBuzhendragRectItem';
import { comBuzhenEnemySeatitem } from './comBuzhenEnemySeatitem';
import { comBuzhenFormation } from './comBuzhenFormation';
import { comBuzhenSeatitem } from './comBuzhenSeatitem';
import { enemybuzhenPrepares } from './enemybuzhenPrepares';
import { playerbuzhenPrepares } from './playerbuzhenPrepares';
import { playerbuzhenSeatLaout } from './playerbuzhenSeatLaout';

/**
 * BuZhenGridCom names the package Common and BuzhenFormationView the package BuZhen, so the list
 * is not bound to one package.
 */
export const BuZhenBinder = binder('BuZhenBinder', [
  BuZhenGridCom,
  comBuzhenEnemySeatitem,
  playerbuzhenSeatLaout,
  enemybuzhenPrepares,
  comBuzhendragRectItem,
  BuzhenFormationView,
  comBuzhenFormation,
  BuzhenView,
  comBuzhenSeatitem,
  playerbuzhenPrepares,
]);
