import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { fightType } from './fightType';

/** For what would cover a battle or its result: it comes when the player has left them, or else at once. */
export function afterBattle(show: () => void): void {
  if (fightType()) GameWorld.control.once(MsgType.leave_battle, show);
  else show();
}
