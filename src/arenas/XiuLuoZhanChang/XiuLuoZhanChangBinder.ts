/*
 * Gathers the arena's views with the rows and cards they are built from into one named list for
 * the binder. The classes are imported as values, so loading this module also loads theirs, and
 * decorators that register a view run on the way.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComXiuLuoZhanChangItem1 } from './ComXiuLuoZhanChangItem1';
import { ComXiuLuoZhanChangItem2 } from './ComXiuLuoZhanChangItem2';
import { ComXiuLuoZhanChangItem3 } from './ComXiuLuoZhanChangItem3';
import { ComXiuLuoZhanChangItem4 } from './ComXiuLuoZhanChangItem4';
import { ComXiuLuoZhanChangItem5 } from './ComXiuLuoZhanChangItem5';
import { ComXiuLuoZhanChangItem6 } from './ComXiuLuoZhanChangItem6';
import { ComXiuLuoZhanChangItem9 } from './ComXiuLuoZhanChangItem9';
import { ComXiuLuoZhanChangItem10 } from './ComXiuLuoZhanChangItem10';
import { ComXiuLuoZhanChangItem13 } from './ComXiuLuoZhanChangItem13';
import { XiuLuoZhanChangChengJiuView } from './XiuLuoZhanChangChengJiuView';
import { XiuLuoZhanChangJieSuanView } from './XiuLuoZhanChangJieSuanView';
import { XiuLuoZhanChangMainView } from './XiuLuoZhanChangMainView';
import { XiuLuoZhanChangRankView } from './XiuLuoZhanChangRankView';
import { XiuLuoZhanChangRawardView } from './XiuLuoZhanChangRawardView';
import { XiuLuoZhanChangRecrodView } from './XiuLuoZhanChangRecrodView';

/**
 * The list holds the classes themselves and no instances, so nothing is built here. A new view or
 * component of this package needs an entry as well as its import, since the import alone does not
 * hand it to the binder. The views stand first and the smaller components after them.
 */
export const XiuLuoZhanChangBinder = binder('XiuLuoZhanChangBinder', [
  XiuLuoZhanChangMainView,
  XiuLuoZhanChangRankView,
  XiuLuoZhanChangRawardView,
  XiuLuoZhanChangRecrodView,
  XiuLuoZhanChangChengJiuView,
  XiuLuoZhanChangJieSuanView,
  ComXiuLuoZhanChangItem1,
  ComXiuLuoZhanChangItem2,
  ComXiuLuoZhanChangItem3,
  ComXiuLuoZhanChangItem4,
  ComXiuLuoZhanChangItem5,
  ComXiuLuoZhanChangItem6,
  ComXiuLuoZhanChangItem9,
  ComXiuLuoZhanChangItem10,
  ComXiuLuoZhanChangItem13,
]);
