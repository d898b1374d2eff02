/*
 * Gathers the component classes of the duel's interface into one binder. Because the classes are
 * used here as values, loading this module also loads theirs, and their decorators run at that
 * moment, such as the registered one on the formation view and the OrvaneViewReg one that ties the
 * main view to its id.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComDianFengDuiJueItem1 } from './ComDianFengDuiJueItem1';
import { ComDianFengDuiJueItem2 } from './ComDianFengDuiJueItem2';
import { ComDianFengDuiJueItem3 } from './ComDianFengDuiJueItem3';
import { ComDianFengDuiJueItem4 } from './ComDianFengDuiJueItem4';
import { ComDianFengDuiJueItem5 } from './ComDianFengDuiJueItem5';
import { ComDianFengDuiJueItem6 } from './ComDianFengDuiJueItem6';
import { ComDianFengDuiJueItem7 } from './ComDianFengDuiJueItem7';
import { ComDianFengDuiJueItem8 } from './ComDianFengDuiJueItem8';
import { ComDianFengDuiJueItem9 } from './ComDianFengDuiJueItem9';
import { ComDianFengDuiJueItem10 } from './ComDianFengDuiJueItem10';
import { DianFengDuiJueBuZhenView } from './DianFengDuiJueBuZhenView';
import { DianFengDuiJueDuanWeiUpView } from './DianFengDuiJueDuanWeiUpView';
import { DianFengDuiJueDuiJueView } from './DianFengDuiJueDuiJueView';
import { DianFengDuiJueJieSuanView } from './DianFengDuiJueJieSuanView';
import { DianFengDuiJueMainView } from './DianFengDuiJueMainView';
import { DianFengDuiJueRankView } from './DianFengDuiJueRankView';
import { DianFengDuiJueRecordView } from './DianFengDuiJueRecordView';
import { DianFengDuiJueTaskView } from './DianFengDuiJueTaskView';
import { DianFengDuiJueWarComView } from './DianFengDuiJueWarComView';
import { DianFengDuiJueZhanLingView } from './DianFengDuiJueZhanLingView';
import { DuelSide } from './DuelSide';

/**
 * A new component class of this interface has to be imported and listed here too; an import used
 * only as a type would be dropped and would not load the class's module. The list holds the ten
 * item rows, the views and DuelSide, which the duel view uses for its two sides.
 */
export const DianFengDuiJueBinder = binder('DianFengDuiJueBinder', [
  ComDianFengDuiJueItem1,
  ComDianFengDuiJueItem2,
  ComDianFengDuiJueItem3,
  ComDianFengDuiJueItem4,
  ComDianFengDuiJueItem5,
  ComDianFengDuiJueItem6,
  ComDianFengDuiJueItem7,
  ComDianFengDuiJueItem8,
  ComDianFengDuiJueItem9,
  ComDianFengDuiJueItem10,
  DianFengDuiJueBuZhenView,
  DianFengDuiJueDuiJueView,
  DianFengDuiJueWarComView,
  DianFengDuiJueJieSuanView,
  DianFengDuiJueDuanWeiUpView,
  DianFengDuiJueMainView,
  DianFengDuiJueRankView,
  DianFengDuiJueRecordView,
  DianFengDuiJueTaskView,
  DianFengDuiJueZhanLingView,
  DuelSide,
]);
