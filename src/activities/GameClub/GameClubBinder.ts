/*
 * Registers the club's window, its two pages, their task rows and the wheel's slot under one
 * binder name, so that the layouts get their classes.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { GameClubCircleItem } from './GameClubCircleItem';
import { GameClubCircleView } from './GameClubCircleView';
import { GameClubDrawCom } from './GameClubDrawCom';
import { GameClubEntry } from './GameClubEntry';
import { GameClubShareItem } from './GameClubShareItem';
import { GameClubShareView } from './GameClubShareView';

export const GameClubBinder = binder('GameClubBinder', [
  GameClubEntry,
  GameClubCircleView,
  GameClubCircleItem,
  GameClubShareView,
  GameClubShareItem,
  GameClubDrawCom,
]);
