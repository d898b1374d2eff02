/*
 * Gathers the component classes of the bond screens, from whole windows down to the numbered items
 * inside them, into one named list for the binding of the user interface. A class has to be
 * imported above and entered in the list; the import alone doesn't put it there. Nothing else
 * happens here, and no class is changed.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComXianYuanItem0 } from './ComXianYuanItem0';
import { ComXianYuanItem1 } from './ComXianYuanItem1';
import { ComXianYuanItem3 } from './ComXianYuanItem3';
import { ComXianYuanItem4 } from './ComXianYuanItem4';
import { ComXianYuanItem5 } from './ComXianYuanItem5';
import { ComXianYuanItem6 } from './ComXianYuanItem6';
import { ComXianYuanItem7 } from './ComXianYuanItem7';
import { ComXianYuanItem8 } from './ComXianYuanItem8';
import { ComXianYuanItem9 } from './ComXianYuanItem9';
import { ComXianYuanItem10 } from './ComXianYuanItem10';
import { ComXianYuanItem11 } from './ComXianYuanItem11';
import { ComXianYuanItem13 } from './ComXianYuanItem13';
import { ComXianYuanItem15 } from './ComXianYuanItem15';
import { Pair } from './Pair';
import { XianYuanAttrView } from './XianYuanAttrView';
import { XianYuanBaseView } from './XianYuanBaseView';
import { XianYuanFbView } from './XianYuanFbView';
import { XianYuanJieYuanView } from './XianYuanJieYuanView';
import { XianYuanJieziUplevelView } from './XianYuanJieziUplevelView';
import { XianYuanLiZengView } from './XianYuanLiZengView';
import { XianYuanQiangView } from './XianYuanQiangView';
import { XianYuanTaskView } from './XianYuanTaskView';
import { XianYuanView } from './XianYuanView';
import { XianYuanXuYuanShuView } from './XianYuanXuYuanShuView';

/**
 * Sorted as text, which is why 10 to 15 stand before 3. The numbers 2, 12 and 14 have no entry, so
 * a gap in the count alone doesn't mean that one was forgotten.
 */
export const XianYuanBinder = binder('XianYuanBinder', [
  ComXianYuanItem0,
  ComXianYuanItem1,
  ComXianYuanItem10,
  ComXianYuanItem11,
  ComXianYuanItem13,
  ComXianYuanItem15,
  ComXianYuanItem3,
  ComXianYuanItem4,
  ComXianYuanItem5,
  ComXianYuanItem6,
  ComXianYuanItem7,
  ComXianYuanItem8,
  ComXianYuanItem9,
  Pair,
  XianYuanAttrView,
  XianYuanBaseView,
  XianYuanFbView,
  XianYuanJieYuanView,
  XianYuanJieziUplevelView,
  XianYuanLiZengView,
  XianYuanQiangView,
  XianYuanTaskView,
  XianYuanView,
  XianYuanXuYuanShuView,
]);
