/*
 * Runs the red packets of a zone, one for each round that has a match to bet on. `offerPacket`
 * opens one and tells everybody, players join by message, and the beat draws it shortly before its
 * time is over, which grants the goods and sends the news and the log. The zone's state is a list
 * with the latest packet last, and only that one can be joined. An empty `rewards` map stands for
 * a packet not yet drawn.
 */
import { chooseSome } from '@zone/arenas/contestants';
import { isNeighbour } from '@zone/core/neighbours';
import type { Goods } from '@zone/goods';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import { numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Constant } from './constants';
import { SC_31122, SC_31124, SC_31126, SC_31128 } from './FengShenBang.messages';
import { openMatch } from './matches.zone';

/** The packet of a round. */
interface Packet {
  readonly round: number;
  readonly owner: Player;
  readonly endTime: number;
  readonly guests: Set<Player>;
  /** What everybody has drawn; empty until then. */
  readonly rewards: Map<Player, Goods>;
}

/** Clients hear of their rewards before the time is over: later they look no more. */
const LEAD = 5;
/**
 * At most 9 made-up guests are asked for. The crowd is added to the number shown, so 9 guests read
 * as 49.
 */
const [GUESTS, CROWD] = [9, 40];
const REWARDS = 1;
const REFUSED = 31123;

const packets = zoneState(() => ({ all: [] as Packet[] }));

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    const packet = latestIn(zone);
    if (packet && packet.endTime > zone.time) player.send(SC_31122, { redPacket: structOf(packet, player) });
  });
  zone.onBeat(() => {
    const packet = latestIn(zone);
    if (packet && !packet.rewards.size && zone.time >= packet.endTime - LEAD) draw(zone, packet);
  });
  // Joining depends on the draw and not on `endTime`. The guests are a set, so whoever joins twice
  // still counts once.
  zone.on(NProtoNum.CS_31123, (player) => {
    const packet = latestIn(zone);
    if (!packet || packet.rewards.size) player.refuse(REFUSED);
    else {
      packet.guests.add(player);
      player.send(SC_31124, { redPacket: structOf(packet, player) });
    }
  });
  zone.on(NProtoNum.CS_31125, (player) => {
    const own = packets(zone).all.filter(({ rewards }) => rewards.has(player));
    player.send(SC_31126, { packets: own.map((packet) => structOf(packet, player)) });
  });
  zone.on(NProtoNum.CS_31127, tellLog);
};

const latestIn = (zone: Zone) => packets(zone).all.at(-1);

/** Made-up players join at once. */
export function offerPacket(zone: Zone, round: number): void {
  // Rounds count down, so a higher round than the former one's means a new tournament: 64 after 1
  // empties the log, 32 after 64 keeps it.
  const state = packets(zone);
  const former = latestIn(zone);
  // Has to come before the new packet is added: the beat looks at the latest one only, and the
  // former guests would go without their goods.
  if (former && !former.rewards.size) draw(zone, former);
  // A new tournament begins a new log.
  if (former && former.round < round) state.all = [];
  const owner = openMatch(zone)?.sides[0];
  if (!owner) return;
  const guests = new Set(chooseSome(zone.players.filter(isNeighbour), GUESTS, round));
  const endTime = zone.time + numberIn(Constant.PacketSeconds);
  const packet = { round, owner, endTime, guests, rewards: new Map<Player, Goods>() };
  state.all.push(packet);
  tellAll(zone, packet);
}

function draw(zone: Zone, packet: Packet): void {
  const goods = table('szjc_113')[REWARDS]?.hb ?? [];
  for (const [index, guest] of [...packet.guests].entries()) {
    // Guests take the goods in the order they joined, and the round shifts the start. With 5 goods
    // in round 64 the first guest gets index 4, the second index 0.
    const reward = goods[(index + packet.round) % goods.length];
    if (!reward) continue;
    packet.rewards.set(guest, reward);
    guest.grant([reward]);
  }
  // Waits until the loop is done, so that each player's copy already holds his own reward.
  tellAll(zone, packet);
  for (const player of zone.players) tellLog(player);
}

function tellAll(zone: Zone, packet: Packet): void {
  for (const player of zone.players) player.send(SC_31122, { redPacket: structOf(packet, player) });
}

function tellLog(player: Player): void {
  const records = packets(player.zone).all.map(({ round, rewards }) => {
    return { round, records: [...rewards].map(([guest, reward]) => shareOf(guest, reward)) };
  });
  // A packet that still waits for its draw has no records and stays out of the log.
  player.send(SC_31128, { records: records.filter((log) => log.records.length) });
}

function shareOf(guest: Player, [type, configId, num]: Goods) {
  return { baseInfo: guest.card, reward: { type, configId, num } };
}

function structOf({ round, owner, endTime, guests, rewards }: Packet, player: Player) {
  const reward = rewards.get(player);
  return {
    baseInfo: owner.card,
    joinNum: CROWD + guests.size,
    join: Number(guests.has(player)),
    endTime,
    round,
    myReward: reward ? shareOf(player, reward) : null,
  };
}
