/*
 * Answers the friend messages of a zone. Handlers turn ids into players with `named`, change the
 * state, and mostly reply with whole lists built by `entriesOf`, not with differences. `circle`
 * holds each player's friends, requests and offers, and `points` the gifts of the day. Many
 * requests also write to the other player's state; `keepTold` and the beat handlers bring such
 * changes to players who have asked for nothing.
 */
import { isNeighbour } from '@zone/core/neighbours';
import type { Goods } from '@zone/goods';
import { keepTold } from '@zone/kit/keepTold';
import { mailRest } from '@zone/kit/mailRest';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { lastSeen } from '@/guild/core/ZongZuBase/Guilds.zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { blockedBy, forgetLetters, lettersOf } from '../Chat/Chat.zone';
import * as messages from './Friend.messages';
import { COLLECTIONS_A_DAY, GIFTS_A_DAY, MOST_FRIENDS, mostFriendsAt, PointDeed } from './FriendConst';

type Entry = Values<messages.FriendStruct>;

/** So many players are recommended at a time. */
const BATCH = 6;
const FIRST_FRIENDS = 3;
const FIRST_REQUESTS = 2;
/** The points that a friend gives. Some days' gifts pay for a hatch. */
const GIFT: Goods = [AttrNameConst.you_qing_dian, 0, 20];
/** A row of the table of status texts. */
const NO_ROOM = 82_901;

/**
 * The first three neighbours start as friends and the next two as askers; the slices don't
 * overlap, so nobody starts as both. A zone with fewer neighbours simply gives smaller sets.
 */
const circle = playerState(({ zone }) => {
  const neighbours = zone.players.filter(isNeighbour);
  return {
    friends: new Set(neighbours.slice(0, FIRST_FRIENDS)),
    /** Who asks the player to become friends. */
    requests: new Set(neighbours.slice(FIRST_FRIENDS, FIRST_FRIENDS + FIRST_REQUESTS)),
    offered: [] as Player[],
    offers: 0,
    /** The friends whom the player knows to be here. */
    present: new Set<Player>(),
    /** When the player last looked at the letters of each partner. */
    looks: new Map<Player, number>(),
  };
});

/** Points of friendship; made-up friends give theirs at once. */
const points = dailyState(
  (player) => ({
    given: new Set<Player>(),
    waiting: new Set([...circle(player).friends].filter(isNeighbour)),
    collected: new Set<Player>(),
  }),
  (player, { waiting, collected }) => {
    // Gifts beyond the daily limit are lost: with a limit of 20, 18 collected and 5 waiting, 2 are
    // mailed. Collecting stops at the limit, which keeps this from going below 0, a length that
    // Array would throw on.
    const rest = Math.min(waiting.size, numberIn(COLLECTIONS_A_DAY) - collected.size);
    mailRest(player, '好友赠礼', Array<Goods>(rest).fill(GIFT));
  },
);

export default (zone: Zone): void => {
  zone.onDay(tellAll);
  zone.on(NProtoNum.CS_821, tellAll);
  zone.on(messages.CS_823, (player, { name }) => {
    // Every name includes the empty string, so an empty search must be caught here or it would
    // find everybody.
    offer(player, name ? zone.players.filter(({ role }) => role.name.includes(name)) : []);
  });
  zone.on(messages.CS_825, (player) => offer(player, nextStrangers(player)));
  zone.on(messages.CS_827, (player, { playerId }) => {
    // The request is stored with the one who is asked. Those who have blocked the player, or are
    // his friends already, are passed over without an error.
    for (const other of named(zone, playerId))
      if (!blockedBy(other).has(player) && !isFriend(player, other)) circle(other).requests.add(player);
    // Sends the same offers again, now with `apply` set to 1 for those asked.
    player.send(messages.SC_828, { recommendList: entriesOf(player, circle(player).offered) });
  });
  zone.on(messages.CS_829, (player, { playerId }) => {
    const askers = named(zone, playerId);
    for (const asker of askers) befriend(player, asker);
    // befriend deletes a request when it succeeds, so one that is still there failed for want of
    // room on either side.
    if (askers.some((asker) => circle(player).requests.has(asker))) player.refuse(NO_ROOM);
  });
  zone.on(messages.CS_831, sharePoints);
  zone.on(messages.CS_833, (player, { playerId }) => {
    for (const other of named(zone, playerId)) part(player, other);
    // `part` has told the other one; the player himself is told once, after the whole loop.
    player.send(messages.SC_834, { friendList: entriesOf(player, circle(player).friends) });
  });
  zone.on(messages.CS_835, (player, { playerId }) => {
    const { requests } = circle(player);
    for (const other of named(zone, playerId)) requests.delete(other);
    player.send(messages.SC_836, { applyList: entriesOf(player, requests) });
  });
  zone.on(messages.CS_837, (player, { blackList }) => {
    for (const other of named(zone, blackList)) blockedBy(player).add(other);
    tellBlocked(player);
  });
  zone.on(messages.CS_839, (player, { blackList }) => {
    for (const other of named(zone, blackList)) blockedBy(player).delete(other);
    tellBlocked(player);
  });
  zone.on(messages.CS_841, look);
  zone.on(messages.CS_843, (player, request) => {
    for (const partner of named(zone, [request.playerId])) forgetLetters(player, partner);
    player.send(messages.SC_844, request);
  });
  zone.on(NProtoNum.CS_845, (player) => player.send(messages.SC_846, {}));
  // CS_827 adds to another player's requests without sending him anything, so he hears of them
  // through this.
  keepTold(
    zone,
    (player) => entriesOf(player, circle(player).requests),
    (player, applyList) => player.send(messages.SC_836, { applyList }),
  );
  // Likewise for gifts, which sharePoints puts into the friend's `waiting` without a message.
  keepTold(zone, pointsOf, (player, pointStruct) => player.send(messages.SC_832, { pointStruct }));
  zone.onBeat(tellWhoIsHere);
  zone.onBeat((player) => {
    // Neighbours accept whoever asks them, on the next beat. If there is no room the request stays
    // and is tried again on later beats.
    const asked = zone.players.filter((other) => isNeighbour(other) && circle(other).requests.has(player));
    for (const neighbour of asked) befriend(neighbour, player);
  });
};

/**
 * Looks at the first player's side alone. befriend writes both sides, but the friends that
 * `circle` starts with are entered just in the set it builds.
 */
export const isFriend = (player: Player, other: Player) => circle(player).friends.has(other);

/**
 * Unknown ids drop out silently; repeated ids stay, so callers must bear the same player twice.
 */
function named(zone: Zone, ids: readonly number[]): Player[] {
  return ids.flatMap((id) => zone.find(id) ?? []);
}

/**
 * Describes others as this player sees them: letters for friends alone, lastTime 0 if he has never
 * looked, and `apply` from the other's requests, not his own.
 */
function entriesOf(player: Player, others: Iterable<Player>): Entry[] {
  return [...others].map((other) => ({
    playerData: other.card,
    lastLogin: lastSeen(other),
    chatList: isFriend(player, other) ? lettersOf(player, other) : [],
    lastTime: circle(player).looks.get(other) ?? 0,
    apply: Number(circle(other).requests.has(player)),
  }));
}

function tellAll(player: Player): void {
  const own = circle(player);
  const { friends, requests } = own;
  // Offers are kept until replaced, so asking for everything again doesn't move on to the next
  // batch.
  if (!own.offered.length) own.offered = nextStrangers(player);
  player.send(messages.SC_822, {
    friendList: entriesOf(player, friends),
    recommendList: entriesOf(player, own.offered),
    applyList: entriesOf(player, requests),
    blackList: entriesOf(player, blockedBy(player)),
    pointStruct: pointsOf(player),
  });
}

function nextStrangers(player: Player): Player[] {
  const strangers = player.zone.players.filter((other) => other !== player && !isFriend(player, other));
  // Each call moves on by a batch and wraps round. With 14 strangers the starts are 0, 6, 12 and
  // then 18 % 14 = 4; the third batch has just 2, as slice doesn't wrap. Math.max avoids a
  // remainder by 0, which is NaN.
  const first = (circle(player).offers++ * BATCH) % Math.max(1, strangers.length);
  return strangers.slice(first, first + BATCH);
}

function offer(player: Player, others: readonly Player[]): void {
  const offered = others.filter((other) => other !== player);
  // A search without result is sent as empty, but the earlier offers stay for later replies.
  if (offered.length) circle(player).offered = offered;
  player.send(messages.SC_826, { recommendList: entriesOf(player, offered) });
}

/** Both hear of it. A request waits until both have room for a friend. */
function befriend(player: Player, asker: Player): void {
  if (!circle(player).requests.has(asker) || !hasRoom(player) || !hasRoom(asker)) return;
  // Both sides are fully changed before either is told, since entriesOf reads the state of both.
  // Requests go in both directions, in case each had asked the other.
  for (const [one, other] of bothWays(player, asker)) circle(one).requests.delete(other);
  for (const [one, other] of bothWays(player, asker)) circle(one).friends.add(other);
  for (const [one] of bothWays(player, asker)) tellFriends(one);
}

function hasRoom(player: Player): boolean {
  const most = mostFriendsAt(player.role.level, table('xtcs_206')[MOST_FRIENDS]?.other ?? []);
  // A limit of 0 counts as no limit.
  return circle(player).friends.size < (most || Infinity);
}

/** What one has given and the other hasn't collected yet goes with the friendship. */
function part(player: Player, friend: Player): void {
  for (const [one, other] of bothWays(player, friend)) {
    circle(one).friends.delete(other);
    points(one).waiting.delete(other);
  }
  // Tells just the friend; the caller answers the player.
  tellFriends(friend);
}

function tellFriends(player: Player): void {
  const { requests, friends } = circle(player);
  player.send(messages.SC_830, {
    applyList: entriesOf(player, requests),
    friendList: entriesOf(player, friends),
  });
}

const bothWays = (one: Player, other: Player) =>
  [
    [one, other],
    [other, one],
  ] as const;

/**
 * friendPoint is worked out, not stored: 3 collected gifts make 3 × 20 = 60.
 */
function pointsOf(player: Player): Values<messages.FriendPointStruct> {
  const { given, waiting, collected } = points(player);
  const ids = (players: Iterable<Player>) => [...players].map(({ id }) => id);
  return {
    giveList: ids(given),
    collectList: ids(waiting),
    rewardList: ids(collected),
    collectNum: collected.size,
    friendPoint: collected.size * GIFT[2],
  };
}

function sharePoints(player: Player, { giveList, type }: Of<typeof messages.CS_831>): void {
  const { given, waiting, collected } = points(player);
  const gains: Goods[] = [];
  // The sets are checked anew for each friend, so a repeated id counts once and a long list stops
  // at the daily limit. When collecting, `waiting.delete` comes last in the condition because it
  // removes the gift as it tests for it; earlier, it would lose gifts over the limit.
  for (const friend of named(player.zone, giveList)) {
    if (
      type === PointDeed.Give &&
      isFriend(player, friend) &&
      !given.has(friend) &&
      given.size < numberIn(GIFTS_A_DAY)
    ) {
      given.add(friend);
      points(friend).waiting.add(player);
    } else if (
      type === PointDeed.Collect &&
      collected.size < numberIn(COLLECTIONS_A_DAY) &&
      waiting.delete(friend)
    ) {
      collected.add(friend);
      gains.push(GIFT);
    }
  }
  player.send(messages.SC_832, { pointStruct: pointsOf(player) });
  award(player, gains, false);
}

/**
 * Serves blocking and unblocking alike.
 */
function tellBlocked(player: Player): void {
  player.send(messages.SC_838, {
    blackList: entriesOf(player, blockedBy(player)),
    friendList: entriesOf(player, circle(player).friends),
  });
}

/** From now on these letters are read. */
function look(player: Player, { playerId }: Of<typeof messages.CS_841>): void {
  const { zone } = player;
  for (const partner of named(zone, [playerId])) {
    // One past the present, so that letters stamped with this very time also lie before the mark.
    circle(player).looks.set(partner, zone.time + 1);
    player.send(messages.SC_842, { playerId, chatList: lettersOf(player, partner) });
  }
}

function tellWhoIsHere(player: Player): void {
  const { friends, present } = circle(player);
  for (const friend of friends) {
    const isHere = friend.connection !== null;
    // `present` holds what the player was last told, so a message goes out just when that changes.
    // It starts empty, so friends already here are announced on the first beat.
    if (isHere === present.has(friend)) continue;
    if (isHere) present.add(friend);
    else present.delete(friend);
    player.send(messages.SC_840, { playerId: friend.id, state: Number(isHere) });
  }
}
