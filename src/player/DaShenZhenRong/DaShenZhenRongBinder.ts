/*
 * Gathers the views of the showcase, the items they are made of and the pets of a team under one
 * binder name; a new component class of this package has to join the list to be bound with them.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComDaShenZhenRongItem1 } from './ComDaShenZhenRongItem1';
import { ComDaShenZhenRongItem2 } from './ComDaShenZhenRongItem2';
import { ComDaShenZhenRongItem3 } from './ComDaShenZhenRongItem3';
import { ComDaShenZhenRongItem4 } from './ComDaShenZhenRongItem4';
import { ComDaShenZhenRongItem5 } from './ComDaShenZhenRongItem5';
import { DaShenZhenRongMainView } from './DaShenZhenRongMainView';
import { DaShenZhenRongRankView } from './DaShenZhenRongRankView';
import { TeamPet } from './TeamPet';

export const DaShenZhenRongBinder = binder('DaShenZhenRongBinder', [
  DaShenZhenRongMainView,
  DaShenZhenRongRankView,
  ComDaShenZhenRongItem1,
  ComDaShenZhenRongItem2,
  ComDaShenZhenRongItem3,
  ComDaShenZhenRongItem4,
  ComDaShenZhenRongItem5,
  TeamPet,
]);
