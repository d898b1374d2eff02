/*
 * Runs the guild's red packets on the zone side: it keeps the recent packets of a guild, lets
 * members hand out new ones and pays a share to whoever grabs one. A packet comes from the
 * member's own list of kinds or from a used bag item, and both ways end in addPacket, which
 * numbers it, stores it and announces it. Grabbing looks the packet up again by that number, and
 * changes the same object that is stored. The limit for grabs is counted in the state that todayOf
 * gives for the player.
 */
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { zoneState } from '@zone/states';
import { numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { Random } from '@/layer/Random';
import { award, onUse } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { speak } from '@/social/Chat/Chat.zone';
import { ChatGid } from '@/social/Chat/ChatConst';
import { rowIn } from '@/tables/rowIn';
import { type Guild, guildOf, onMember, personOf, todayOf } from '../ZongZuBase/Guilds.zone';
import { inGuild } from '../ZongZuBase/ZongZuBase.zone';
import { Constant } from './constants';
import {
  CS_30133,
  CS_30135,
  type RedPacket,
  SC_30130,
  SC_30132,
  SC_30134,
  SC_30136,
} from './ZongZuHongBao.messages';

const PACKET_ITEM = 3_700_001;
const PACKET_FROM_BAG = 4001;
const REMEMBERED = 30;

/** A row of the table of status texts. */
const TOO_LATE = 30131;

/**
 * One counter serves all guilds of the zone, so a packet id is unique across them, and dropping
 * old packets does not bring a number back.
 */
const packets = zoneState(() => ({ byGuild: new Map<Guild, RedPacket[]>(), count: 0 }));

export default (zone: Zone): void => {
  onMember(zone, tellPackets);
  zone.on(NProtoNum.CS_30131, inGuild(tellPackets));
  zone.on(CS_30133, inGuild(handOut));
  zone.on(CS_30135, inGuild(grab));
  onUse(zone, PACKET_ITEM, useItems);
};

export function packetsOf(guild: Guild): RedPacket[] {
  // A guild without packets yields a fresh empty list that is not stored, so pushing to the result
  // would be lost.
  return packets(guild.zone).byGuild.get(guild) ?? [];
}

function tellPackets(player: Player, guild: Guild): void {
  player.send(SC_30132, { packList: packetsOf(guild) });
}

/** The packet is known before its card appears in the chat. */
export function addPacket(
  player: Player,
  guild: Guild,
  configId: number,
  tellOwner: (packet: RedPacket) => void,
): void {
  const state = packets(player.zone);
  const packet: RedPacket = { id: ++state.count, configId, menber: player.card, rodList: [] };
  // With 30 packets kept, adding id 31 drops id 1 and leaves 2 to 31, so a dropped packet can no
  // longer be grabbed.
  state.byGuild.set(guild, [...packetsOf(guild), packet].slice(-REMEMBERED));
  tellOwner(packet);
  guild.tell(SC_30130, { packet }, player);
  speak(player, ChatChannel.Gang, String(packet.id), ChatGid.ZongZuHongBao);
}

/**
 * The entries of packetIds are kinds of packets, not ids of packets, and the same kind can occur
 * more than once.
 */
function handOut(player: Player, guild: Guild, { configId }: Of<typeof CS_30133>): void {
  const person = personOf(player);
  const index = person.packetIds.indexOf(configId);
  if (index < 0) return;
  // Filtering by position removes a single entry: handing out 1001 from [1001, 1001, 1002] leaves
  // [1001, 1002].
  person.packetIds = person.packetIds.filter((_, other) => other !== index);
  const { packetIds: packs } = person;
  addPacket(player, guild, configId, (packet) => player.send(SC_30134, { packs, packet }));
}

function useItems(player: Player, count: number) {
  const guild = guildOf(player);
  if (!guild) return Refusal.NoGuild;
  // Packets are made when the returned function is called, so a refusal above leaves nothing half
  // done.
  return () => {
    for (let used = 0; used < count; used++)
      addPacket(player, guild, PACKET_FROM_BAG, (packet) => player.send(SC_30130, { packet }));
  };
}

export function grab(player: Player, guild: Guild, { id }: Of<typeof CS_30135>): void {
  const packet = packetsOf(guild).find((one) => one.id === id);
  const today = todayOf(player);
  if (!packet || today.rodNum >= numberIn(Constant.GrabsADay)) return;
  const { reward, num } = rowIn(table('zzhb_217'), packet.configId);
  const [[type, item, total] = [0, 0, 0]] = reward;
  // This check comes before the one for a full packet, so a player who already has a share gets no
  // refusal.
  if (packet.rodList.some(({ menber }) => menber?.rid === player.id)) return;
  if (packet.rodList.length >= num) player.refuse(TOO_LATE);
  else {
    const money = shareOf(packet, total, num);
    packet.rodList = [...packet.rodList, { menber: player.card, money }];
    // Counted before the answer is sent, because the message carries the new number.
    today.rodNum++;
    player.send(SC_30136, { rodNum: today.rodNum, packet });
    guild.tell(SC_30130, { packet }, player);
    award(player, [[type, item, money]]);
  }
}

/** A share can be up to twice the average; the last one is what remains. */
function shareOf({ rodList }: RedPacket, total: number, num: number): number {
  // With 100 left and 5 shares open, the factor is 2 * 100 / 5 - 1 = 39, so a draw of 0.5 gives 1
  // + floor(19.5) = 20. The last share skips the draw, so that the shares add up to the total.
  const left = total - rodList.reduce((sum, { money }) => sum + money, 0);
  const shares = num - rodList.length;
  return shares === 1 ? left : 1 + Math.floor(Random.gInst().next() * ((2 * left) / shares - 1));
}
