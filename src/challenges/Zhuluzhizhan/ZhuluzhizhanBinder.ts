/*
 * Gathers the classes for the war's views and list rows in one list, which binder turns into a
 * single binder under its name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComZhuluzhizhanGuankaItem } from './ComZhuluzhizhanGuankaItem';
import { ComZhuluzhizhanGuankaItem0 } from './ComZhuluzhizhanGuankaItem0';
import { ComZhuluzhizhanItem3 } from './ComZhuluzhizhanItem3';
import { ComZhuluzhizhanItem4 } from './ComZhuluzhizhanItem4';
import { ComZhuluzhizhanItem5 } from './ComZhuluzhizhanItem5';
import { ComZhuluzhizhanItem7 } from './ComZhuluzhizhanItem7';
import { ComZhuluzhizhanItem8 } from './ComZhuluzhizhanItem8';
import { ComZhuluzhizhanItem9 } from './ComZhuluzhizhanItem9';
import { ComZhuluzhizhanItem10 } from './ComZhuluzhizhanItem10';
import { ZhuluzhizhanBuzhenComView } from './ZhuluzhizhanBuzhenComView';
import { ZhuluzhizhanJiesuanView } from './ZhuluzhizhanJiesuanView';
import { ZhuluzhizhanRewardPreView } from './ZhuluzhizhanRewardPreView';
import { ZhuluzhizhanTargetRewardView } from './ZhuluzhizhanTargetRewardView';
import { ZhuluzhizhanView } from './ZhuluzhizhanView';
import { ZhuluzhizhanZhangjieRewardView } from './ZhuluzhizhanZhangjieRewardView';

/**
 * The rows are listed beside the views because the views call the rows' own methods, such as
 * setData. A new row or view class of this package belongs here as well. ZhuluzhizhanBaseView is
 * absent since it is built on FrameBaseView of the UIPublic package.
 */
export const ZhuluzhizhanBinder = binder('ZhuluzhizhanBinder', [
  ZhuluzhizhanView,
  ComZhuluzhizhanGuankaItem,
  ComZhuluzhizhanGuankaItem0,
  ZhuluzhizhanZhangjieRewardView,
  ComZhuluzhizhanItem7,
  ComZhuluzhizhanItem8,
  ComZhuluzhizhanItem9,
  ZhuluzhizhanTargetRewardView,
  ZhuluzhizhanRewardPreView,
  ComZhuluzhizhanItem4,
  ComZhuluzhizhanItem3,
  ComZhuluzhizhanItem5,
  ZhuluzhizhanBuzhenComView,
  ComZhuluzhizhanItem10,
  ZhuluzhizhanJiesuanView,
]);
