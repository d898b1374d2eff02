/*
 * Keeps the wall of offers, one for the whole zone, and makes bonds out of them. Publishing
 * charges a ring and puts the offer in front; it then waits until a player accepts it or, after a
 * while, a neighbour without a bond takes it on a beat. Both ways end in the same step, which
 * clears the wall of both partners before it ties them. Checks come before the charge, so whoever
 * is refused by them has paid nothing.
 */
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { loginState, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { award } from '@/player/Bag/Bag.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { speak } from '../Chat/Chat.zone';
import { sidesOf, tie } from './bonds.zone';
import { CS_31941, CS_31943, CS_31945, type FormTiesOffer, SC_31942, SC_31944 } from './XianYuan.messages';
import { tellAll } from './XianYuan.zone';

interface Offer {
  readonly publisher: Player;
  /** The lowest VIP level that the partner must have. */
  readonly vipLv: number;
  /**
   * The row of the ring in its table; the refund is worked out from it.
   */
  readonly ring: number;
  readonly time: number;
}

/** Rows of the table of status texts. */
enum BondRefusal {
  Bonded = 31941,
  Gone = 31945,
  VipTooLow = 31946,
}

/** Notices. */
const BONDED = 5201;
const SEEKING = 5401;

const PAGE = 5;
/**
 * An offer made at 100 is taken on the first beat from 130 on, if a neighbour is free.
 */
const SECONDS_TO_TAKER = 30;
const WISHED_LEVELS = [0, 3, 1, 5];

/** The latest offer comes first. */
const wall = zoneState((zone) => ({
  offers: zone.players
    .filter(isNeighbour)
    .filter((_, index) => index % 5 === 3)
    .map(
      (publisher, index): Offer => ({
        publisher,
        vipLv: WISHED_LEVELS[index % WISHED_LEVELS.length] ?? 0,
        ring: 1 + (index % 2),
        time: zone.time,
      }),
    ),
}));

/** From which offer on the player sees the wall. */
const looks = loginState(() => ({ from: 0 }));

export default (zone: Zone): void => {
  zone.on(CS_31941, publish);
  zone.on(CS_31943, (player, { flag }) => showFrom(player, flag ? looks(player).from + PAGE : 0));
  zone.on(CS_31945, accept);
  zone.onBeat((player) => {
    const own = wall(zone).offers.find(({ publisher }) => publisher === player);
    const taker = zone.players.findLast((other) => isNeighbour(other) && !sidesOf(other));
    // The neighbour gives the same ring as the publisher and is not charged for it.
    if (own && taker && zone.time >= own.time + SECONDS_TO_TAKER) bond(own, taker, own.ring);
  });
};

/** After the last offer the first ones come again. */
function showFrom(player: Player, place: number): void {
  const { offers } = wall(player.zone);
  // With 12 offers the pages start at 0, 5 and 10; 15 is past the end and leads back to 0. An
  // empty wall gives 0 and an empty list.
  const from = place < offers.length ? place : 0;
  looks(player).from = from;
  const shown = offers.slice(from, from + PAGE);
  player.send(SC_31944, { formTiesList: shown.map(recordOf) });
}

function recordOf({ publisher, vipLv }: Offer): Values<FormTiesOffer> {
  const level = isNeighbour(publisher) ? 1 + (publisher.id % 8) : publisher.role.vipLevel;
  // The inner level is the publisher's own, the outer one is what he asks of a partner.
  return { formPlayer: { ...publisher.card, vipLv: level }, vipLv };
}

/** A new offer takes the place of the former one. */
function publish(player: Player, { vipLv, ring }: Of<typeof CS_31941>): void {
  if (sidesOf(player)) player.refuse(BondRefusal.Bonded);
  else if (payRing(player, ring)) {
    // Comes after the payment, so that an offer stays on the wall when the new ring can't be paid.
    withdraw(player);
    wall(player.zone).offers.unshift({ publisher: player, vipLv, ring, time: player.zone.time });
    player.send(SC_31942, {});
    showFrom(player, 0);
    speak(player, ChatChannel.World, '', SEEKING);
  }
}

function accept(player: Player, { hid, ring }: Of<typeof CS_31945>): void {
  const offer = wall(player.zone).offers.find(({ publisher }) => publisher.id === hid);
  if (sidesOf(player)) player.refuse(BondRefusal.Bonded);
  else if (!offer || offer.publisher === player) {
    player.refuse(BondRefusal.Gone);
    // Sends the page again, so that the player sees the wall as it is now.
    showFrom(player, looks(player).from);
  } else if (player.role.vipLevel < offer.vipLv) player.refuse(BondRefusal.VipTooLow);
  else if (payRing(player, ring)) {
    player.send(NProtoNum.SC_31946);
    bond(offer, player, ring);
  }
}

function payRing(player: Player, ring: number): boolean {
  const row = table('xyyjxz_270')[ring];
  // A number without a row fails here before anything is charged.
  return row !== undefined && player.charge(row.cost);
}

/** The ring comes back. */
function withdraw(player: Player): void {
  const offer = wall(player.zone).offers.find(({ publisher }) => publisher === player);
  if (!offer) return;
  remove(offer);
  award(player, rowIn(table('xyyjxz_270'), offer.ring).cost, false);
}

function remove(offer: Offer): void {
  const place = wall(offer.publisher.zone);
  // Compares the objects themselves, so exactly this offer goes.
  place.offers = place.offers.filter((other) => other !== offer);
}

function bond(offer: Offer, taker: Player, ring: number): void {
  const { publisher } = offer;
  // The publisher's ring goes into the bond, so his offer is only removed; an offer of the taker's
  // own is withdrawn and its ring refunded.
  remove(offer);
  withdraw(taker);
  tie([publisher, offer.ring], [taker, ring]);
  for (const player of [publisher, taker]) tellAll(player);
  showFrom(publisher, 0);
  speak(publisher, ChatChannel.World, `${publisher.role.name}_${taker.role.name}`, BONDED);
}
