/*
 * Keeps which of three one-time rewards a player has claimed, and hands out their goods. The
 * player hears the state on entering and after a claim that counted; a repeated claim gets no
 * answer.
 */
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { goodsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_24103, SC_24100, SC_24102, ShortcutReward } from './Bytedance.messages';

/** The system constants with the goods. */
const REWARDS = { reward: 215101, addReward: 215102, loginReward: 215103 };
const CLAIMED = 1;

const states = playerState(() => ({ reward: 0, addReward: 0, loginReward: 0 }));

export default (zone: Zone) => {
  zone.onEnter(tell);
  zone.on(NProtoNum.CS_24101, (player) => claim(player, 'reward'));
  // Any type other than Added claims the login reward.
  zone.on(CS_24103, (player, { type }) =>
    claim(player, type === ShortcutReward.Added ? 'addReward' : 'loginReward'),
  );
};

function claim(player: Player, reward: keyof typeof REWARDS): void {
  if (states(player)[reward] === CLAIMED) return;
  // Marked before the goods are awarded, so that a second request finds the claim spent.
  states(player)[reward] = CLAIMED;
  award(player, goodsIn(REWARDS[reward]));
  tell(player);
}

function tell(player: Player): void {
  player.send(SC_24100, states(player));
  player.send(SC_24102, states(player));
}
