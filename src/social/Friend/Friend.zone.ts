import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { lastSeen } from '@/guild/core/ZongZuBase/Guilds.zone';
import type { Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { lettersOf } from '../Chat/Chat.zone';
import { CS_841, CS_843, type FriendStruct, SC_822, SC_842, SC_844, SC_846 } from './Friend.messages';

const FIRST_FRIENDS = 3;

const friends = playerState(({ zone }) => new Set(zone.players.filter(isNeighbour).slice(0, FIRST_FRIENDS)));

/** When the player last looked at the letters of each partner. */
const looks = playerState(() => new Map<Player, number>());

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_821, (player) => {
    player.send(SC_822, { friendList: [...friends(player)].map((friend) => entryOf(player, friend)) });
  });
  zone.on(CS_841, (player, { playerId }) => {
    const partner = zone.find(playerId);
    if (!partner) return;
    looks(player).set(partner, zone.time + 1);
    player.send(SC_842, { playerId, chatList: lettersOf(player, partner) });
  });
  zone.on(CS_843, (player, request) => player.send(SC_844, request));
  zone.on(NProtoNum.CS_845, (player) => player.send(SC_846, {}));
};

function entryOf(player: Player, friend: Player): Values<FriendStruct> {
  return {
    playerData: friend.card,
    lastLogin: lastSeen(friend),
    chatList: lettersOf(player, friend),
    lastTime: looks(player).get(friend) ?? 0,
  };
}
