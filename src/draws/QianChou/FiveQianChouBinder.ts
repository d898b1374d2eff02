/*
 * Gathers the six screens of the first days' draws and their four item components into one named
 * list for the binder framework. It holds no logic or state of its own.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComFiveQianChouItem1 } from './ComFiveQianChouItem1';
import { ComFiveQianChouItem2 } from './ComFiveQianChouItem2';
import { ComFiveQianChouItem3 } from './ComFiveQianChouItem3';
import { ComFiveQianChouItem4 } from './ComFiveQianChouItem4';
import { FiveQianChouLishiView } from './FiveQianChouLishiView';
import { FiveQianChouMainView } from './FiveQianChouMainView';
import { FiveQianChouShowCardView } from './FiveQianChouShowCardView';
import { FiveQianChouTaskView } from './FiveQianChouTaskView';
import { FiveQianChouTiHuanView } from './FiveQianChouTiHuanView';
import { FiveQianChouTipsView } from './FiveQianChouTipsView';

/**
 * A further component class of this package has to be added here too, since the list is written by
 * hand and nothing collects the classes.
 */
export const FiveQianChouBinder = binder('FiveQianChouBinder', [
  FiveQianChouMainView,
  FiveQianChouLishiView,
  FiveQianChouShowCardView,
  FiveQianChouTaskView,
  FiveQianChouTiHuanView,
  FiveQianChouTipsView,
  ComFiveQianChouItem1,
  ComFiveQianChouItem2,
  ComFiveQianChouItem3,
  ComFiveQianChouItem4,
]);
