/*
 * Gathers the components of the hunt into one binder for the UI framework. Each view is followed
 * by the item that goes with it, the board by its egg and the gift page by its floor row. No rule
 * of the hunt is decided here; the components take their state from the controller.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { TreasureHuntEgg } from './TreasureHuntEgg';
import { TreasureHuntGiftItem1 } from './TreasureHuntGiftItem1';
import { TreasureHuntGiftView } from './TreasureHuntGiftView';
import { TreasureHuntRankItem } from './TreasureHuntRankItem';
import { TreasureHuntRankView } from './TreasureHuntRankView';
import { TreasureHuntRechargeItem } from './TreasureHuntRechargeItem';
import { TreasureHuntRechargeView } from './TreasureHuntRechargeView';
import { TreasureHuntTaskItem } from './TreasureHuntTaskItem';
import { TreasureHuntTaskView } from './TreasureHuntTaskView';
import { TreasureHuntView } from './TreasureHuntView';
import { TreasureHuntZlItem } from './TreasureHuntZlItem';
import { TreasureHuntZlView } from './TreasureHuntZlView';

export const TreasureHuntBinder = binder('TreasureHuntBinder', [
  TreasureHuntView,
  TreasureHuntEgg,
  TreasureHuntGiftView,
  TreasureHuntGiftItem1,
  TreasureHuntRankView,
  TreasureHuntRankItem,
  TreasureHuntRechargeView,
  TreasureHuntRechargeItem,
  TreasureHuntTaskView,
  TreasureHuntTaskItem,
  TreasureHuntZlView,
  TreasureHuntZlItem,
]);
