/*
 * Groups the won and lost duel views under one binder named PlayerBinder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { QieCuoBattleView } from './QieCuoBattleView';
import { QieCuoFailView } from './QieCuoFailView';

export const PlayerBinder = binder('PlayerBinder', [QieCuoBattleView, QieCuoFailView]);
