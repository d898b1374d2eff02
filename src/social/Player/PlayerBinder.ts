/*
 * Binds the two windows that show another player and his pets together with the battle and fail
 * views of QieCuo.
 */
import { QieCuoBattleView } from '@/battle/QieCuo/QieCuoBattleView';
import { QieCuoFailView } from '@/battle/QieCuo/QieCuoFailView';
import { binder } from '@/ui/framework/binding/BinderManager';
import { PlayerDetailsSkin } from './PlayerDetailsSkin';
import { PlayerInfoSkin } from './PlayerInfoSkin';

export const PlayerBinder = binder('PlayerBinder', [
  PlayerInfoSkin,
  PlayerDetailsSkin,
  QieCuoBattleView,
  QieCuoFailView,
]);
