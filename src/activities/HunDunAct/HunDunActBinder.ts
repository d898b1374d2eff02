/*
 * Gathers the component classes of the event, its views along with the items and cells they are
 * built from, and hands them as one list to `binder` under the name HunDunActBinder. The classes
 * come from this folder and from its offers, recruit and trial folders; no logic of the event runs
 * here.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { HunDunActMainView } from './HunDunActMainView';
import { HunDunZmRankView } from './HunDunZmRankView';
import { HunDunTaskItem } from './offers/HunDunTaskItem';
import { HunDunTaskView } from './offers/HunDunTaskView';
import { HunDunZhiGouView } from './offers/HunDunZhiGouView';
import { HunYuanLiBaoView } from './offers/HunYuanLiBaoView';
import { HunYuanZlItem } from './offers/HunYuanZlItem';
import { HunYuanZlView } from './offers/HunYuanZlView';
import { HunDunActGrid } from './recruit/HunDunActGrid';
import { HunDunActTips } from './recruit/HunDunActTips';
import { HunDunChangeRewardView } from './recruit/HunDunChangeRewardView';
import { HunDunZMView } from './recruit/HunDunZMView';
import { HunDunShiLianWinView } from './trial/HunDunShiLianWinView';
import { HunDunSLView } from './trial/HunDunSLView';
import { HunDunTrialRecordView } from './trial/HunDunTrialRecordView';
import { HunDunZyItem } from './trial/HunDunZyItem';
import { HunDunZyView } from './trial/HunDunZyView';

/**
 * A class has to be both imported and listed to be part of this binder; the import alone doesn't
 * pass it on.
 */
export const HunDunActBinder = binder('HunDunActBinder', [
  HunDunActMainView,
  HunDunZMView,
  HunDunActGrid,
  HunDunChangeRewardView,
  HunDunActTips,
  HunDunZmRankView,
  HunDunSLView,
  HunDunZyView,
  HunDunZyItem,
  HunDunTrialRecordView,
  HunDunShiLianWinView,
  HunDunTaskView,
  HunDunTaskItem,
  HunYuanZlView,
  HunYuanZlItem,
  HunYuanLiBaoView,
  HunDunZhiGouView,
]);
