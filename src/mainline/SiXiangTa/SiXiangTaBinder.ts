/*
 * Gathers the twenty components of the towers, windows and their parts alike, into one binder
 * under a single name. Importing it loads their modules, and the windows among them that carry a
 * view decorator are registered on the way.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComSiXiangTaItem0 } from './ComSiXiangTaItem0';
import { ComSiXiangTaItem1 } from './ComSiXiangTaItem1';
import { ComSiXiangTaItem2 } from './ComSiXiangTaItem2';
import { ComSiXiangTaItem3 } from './ComSiXiangTaItem3';
import { ComSiXiangTaItem4 } from './ComSiXiangTaItem4';
import { ComSiXiangTaItem5 } from './ComSiXiangTaItem5';
import { ComSiXiangTaItem6 } from './ComSiXiangTaItem6';
import { ComSiXiangTaItem7 } from './ComSiXiangTaItem7';
import { ComSiXiangTaItem8 } from './ComSiXiangTaItem8';
import { ComSiXiangTaItem9 } from './ComSiXiangTaItem9';
import { ComSiXiangTaItem11 } from './ComSiXiangTaItem11';
import { ComSiXiangTaItem12 } from './ComSiXiangTaItem12';
import { SiXiangTaChallgeView } from './SiXiangTaChallgeView';
import { SiXiangTaGuanXingView } from './SiXiangTaGuanXingView';
import { SiXiangTaJieSuanView } from './SiXiangTaJieSuanView';
import { SiXiangTaMainView } from './SiXiangTaMainView';
import { SiXiangTaTaskView } from './SiXiangTaTaskView';
import { SiXiangTaZhanLingView } from './SiXiangTaZhanLingView';
import { SiXiangTaZhenYinView } from './SiXiangTaZhenYinView';
import { SiXiangTaZhuQuanView } from './SiXiangTaZhuQuanView';

/**
 * The entries are sorted as text, which puts 11 and 12 right after 1. A new component needs both
 * its import and its entry here. The name given to binder is a plain string, so renaming the
 * constant does not change it.
 */
export const SiXiangTaBinder = binder('SiXiangTaBinder', [
  ComSiXiangTaItem0,
  ComSiXiangTaItem1,
  ComSiXiangTaItem11,
  ComSiXiangTaItem12,
  ComSiXiangTaItem2,
  ComSiXiangTaItem3,
  ComSiXiangTaItem4,
  ComSiXiangTaItem5,
  ComSiXiangTaItem6,
  ComSiXiangTaItem7,
  ComSiXiangTaItem8,
  ComSiXiangTaItem9,
  SiXiangTaChallgeView,
  SiXiangTaGuanXingView,
  SiXiangTaJieSuanView,
  SiXiangTaMainView,
  SiXiangTaTaskView,
  SiXiangTaZhanLingView,
  SiXiangTaZhenYinView,
  SiXiangTaZhuQuanView,
]);
