/*
 * Gathers the component classes of the WenDingSanJie package into one binder: the items, the
 * result side and the views. Importing them here as values also runs their modules, and with them
 * the decorators that register views under their ids. The list is all that this module adds;
 * drawing and data stay in the classes themselves.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComWenDingSanJieItem0 } from './ComWenDingSanJieItem0';
import { ComWenDingSanJieItem1 } from './ComWenDingSanJieItem1';
import { ComWenDingSanJieItem2 } from './ComWenDingSanJieItem2';
import { ComWenDingSanJieItem3 } from './ComWenDingSanJieItem3';
import { ComWenDingSanJieItem4 } from './ComWenDingSanJieItem4';
import { ComWenDingSanJieItem5 } from './ComWenDingSanJieItem5';
import { ComWenDingSanJieItem6 } from './ComWenDingSanJieItem6';
import { ComWenDingSanJieItem7 } from './ComWenDingSanJieItem7';
import { ComWenDingSanJieItem8 } from './ComWenDingSanJieItem8';
import { ResultSide } from './ResultSide';
import { WenDingSanJieBaoMingSecondView } from './WenDingSanJieBaoMingSecondView';
import { WenDingSanJieBaoMingView } from './WenDingSanJieBaoMingView';
import { WenDingSanJieDiRecordView } from './WenDingSanJieDiRecordView';
import { WenDingSanJieDuiJueView } from './WenDingSanJieDuiJueView';
import { WenDingSanJieJieSuanView } from './WenDingSanJieJieSuanView';
import { WenDingSanJiePiPeiView } from './WenDingSanJiePiPeiView';
import { WenDingSanJieRankView } from './WenDingSanJieRankView';
import { WenDingSanJieTaskRawardView } from './WenDingSanJieTaskRawardView';

/**
 * A class missing from this list isn't handed to the binder, even if its module is imported. The
 * string repeats the constant's name, so a rename has to change both.
 */
export const WenDingSanJieBinder = binder('WenDingSanJieBinder', [
  ComWenDingSanJieItem0,
  ComWenDingSanJieItem1,
  ComWenDingSanJieItem2,
  ComWenDingSanJieItem3,
  ComWenDingSanJieItem4,
  ComWenDingSanJieItem5,
  ComWenDingSanJieItem6,
  ComWenDingSanJieItem7,
  ComWenDingSanJieItem8,
  ResultSide,
  WenDingSanJieBaoMingView,
  WenDingSanJieBaoMingSecondView,
  WenDingSanJiePiPeiView,
  WenDingSanJieDuiJueView,
  WenDingSanJieJieSuanView,
  WenDingSanJieDiRecordView,
  WenDingSanJieRankView,
  WenDingSanJieTaskRawardView,
]);
