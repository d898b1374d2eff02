/*
 * Answers what bonded players ask of the zone: rings, gifts, reminders, tasks and parting.
 * Handlers look up the bond first and do nothing without one; then they check, charge, change the
 * members and tell one or both players. A gift lives in three fields: giftEnd of its giver,
 * hasThanks for what the giver has claimed and hasGift for what the receiver has. Gifts that have
 * run out are settled on each beat and before a new purchase, so that nothing unclaimed is
 * overwritten. The full state goes out with tellAll, the shared part with tellBond.
 */
import { isNeighbour } from '@zone/core/neighbours';
import { mailRest } from '@zone/kit/mailRest';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { lastSeen } from '@/guild/core/ZongZuBase/Guilds.zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GoodsList } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { whisper } from '../Chat/Chat.zone';
import {
  type Bond,
  type Member,
  partnered,
  type Sides,
  sidesOf,
  tellOf,
  untie,
  wornRing,
} from './bonds.zone';
import { Constant } from './constants';
import { claimTask, tasksOf, tellTasks } from './deeds.zone';
import { tree } from './wishes.zone';
import {
  CS_31947,
  CS_31949,
  CS_31953,
  CS_31955,
  CS_31959,
  CS_31963,
  type FormTiesStruct,
  SC_31940,
  SC_31948,
  SC_31950,
  SC_31956,
  SC_31960,
} from './XianYuan.messages';

/** What the mail calls them that brings the rest. */
const GIFTS = '仙缘礼赠';
const REMINDER = '道友，仙缘礼赠正等着你呢。';
/**
 * Counted in starts of days: a gift bought on day 5 ends as day 7 begins, so it lasts for more
 * than one day and at most two.
 */
const DAYS_OF_GIFT = 2;
/**
 * Added for each partner's own claim, so one task brings the bond 40 if both claim it.
 */
const EXP_OF_TASK = 20;

/** The rings whose reward a player has had, in whatever bond. */
const rewarded = playerState(() => new Set<number>());

export default (zone: Zone): void => {
  // Both partners' beats reach the same bond. The second one finds giftEnd at 0 and has nothing
  // left to give.
  zone.onBeat((player) => {
    const sides = sidesOf(player);
    if (sides) endOldGifts(sides);
  });
  zone.onDay(tellAll);
  zone.on(CS_31947, claimRing);
  zone.on(CS_31949, buyRing);
  zone.on(CS_31953, (player) => {
    const partner = partnered(player)?.other.player;
    if (partner) whisper(player, partner, REMINDER);
  });
  zone.on(CS_31955, claimGift);
  zone.on(CS_31959, (player) => {
    const sides = partnered(player);
    if (sides) part(sides);
  });
  zone.on(NProtoNum.CS_31961, buyGift);
  zone.on(CS_31963, claim);
};

/**
 * Also works without a bond: the spread then adds nothing, and only the tree and the rings are
 * sent. A ring counts among getRings if it is in the bond or if the player could pay its price,
 * and is sent as its item number.
 */
export function tellAll(player: Player): void {
  const sides = sidesOf(player);
  player.send(SC_31940, {
    ...(sides && { formTiesData: recordOf(sides.bond), ...ringsOf(sides.own), ...claimsOf(sides) }),
    ...tree(player),
    getRings: rings()
      .filter(({ bh, cost }) => sides?.own.rings.includes(bh) || player.canPay(cost))
      .flatMap(({ cost }) => cost.map(([, item]) => item)),
  });
}

function tellBond(bond: Bond): void {
  for (const { player } of bond.members) player.send(SC_31960, { formTiesData: recordOf(bond) });
}

/**
 * Written from each member's point of view: otherBuyGift is true for the one whose partner has a
 * running gift.
 */
function recordOf({ level, exp, members }: Bond): Values<FormTiesStruct> {
  const FormPlayers = members.map((member) => ({
    person: member.player.card,
    ring: wornRing(member),
    logoutTime: lastSeen(member.player),
    buyGift: Number(hasBought(member)),
    otherBuyGift: Number(members.some((other) => other !== member && hasBought(other))),
    dayGiftEnd: member.giftEnd,
    taskInfo: tasksOf(member.player),
  }));
  return { level, exp, FormPlayers };
}

const rings = () => allRows('xyyjxz_270');

/**
 * Splits the rings of a bond by whether their reward has been had. That record belongs to the
 * player and not to the bond, so a ring in a later bond doesn't pay again.
 */
function ringsOf({ player, rings }: Member) {
  const hasHad = (ring: number) => rewarded(player).has(ring);
  return { hasRing: rings.filter(hasHad), canRing: rings.filter((ring) => !hasHad(ring)) };
}

function claimRing(player: Player, { ring }: Of<typeof CS_31947>): void {
  const own = partnered(player)?.own;
  // This one check refuses both a ring that isn't in the bond and one whose reward has been had.
  if (!own || !ringsOf(own).canRing.includes(ring)) return;
  rewarded(player).add(ring);
  award(player, rowIn(table('xyyjxz_270'), ring).reward);
  player.send(SC_31948, ringsOf(own));
}

/** Its reward can be claimed then. */
function buyRing(player: Player, { ring }: Of<typeof CS_31949>): void {
  const sides = partnered(player);
  const row = table('xyyjxz_270')[ring];
  // The charge has to stay last, since it takes the price as it succeeds; any check after it could
  // refuse a ring already paid for.
  if (!sides || !row || sides.own.rings.includes(ring) || !player.charge(row.cost)) return;
  const { own, other } = sides;
  own.rings.push(ring);
  player.send(SC_31950, ringsOf(own));
  for (const hearer of [player, other.player]) tellOf(own, hearer);
}

/**
 * A giftEnd of 0 means no gift, and a gift is over at the very second of its end.
 */
const hasBought = ({ player, giftEnd }: Member) => giftEnd > player.zone.time;

/** What was claimed of a gift that has run out doesn't count for the next one. */
const claimsOf = ({ own, other }: Sides) => ({
  rewardGift: Number(own.hasGift && hasBought(other)),
  rewardActiveGift: Number(own.hasThanks && hasBought(own)),
});

/** Somebody made up returns it at once. */
function buyGift(player: Player): void {
  const sides = partnered(player);
  // A second gift can't be bought while the first one runs. The charge is again the last
  // condition.
  if (!sides || hasBought(sides.own) || !player.charge(goodsIn(Constant.GiftPrice))) return;
  // Has to come before give, which resets the claims and moves the end; what is left of the old
  // gift would otherwise be lost.
  endOldGifts(sides);
  const { bond, own, other } = sides;
  give(own, other);
  if (isNeighbour(other.player)) give(other, own);
  tellBond(bond);
}

/** The gift lasts until a morning. */
function give(giver: Member, receiver: Member): void {
  const { calendar } = giver.player.zone;
  giver.giftEnd = calendar.beginOf(calendar.openDays + DAYS_OF_GIFT);
  giver.hasThanks = false;
  receiver.hasGift = false;
}

function claimGift(player: Player, { type }: Of<typeof CS_31955>): void {
  const sides = partnered(player);
  if (!sides) return;
  const { own, other } = sides;
  // Any type but 1 is treated as a claim of the partner's gift.
  const goods = type === 1 ? takeThanks(own) : takeGift(own, other);
  if (!goods.length) return;
  award(player, goods);
  player.send(SC_31956, claimsOf(sides));
}

/** What a gift brings whoever has bought it. */
function takeThanks(giver: Member): GoodsList {
  // The claim is marked before the goods are returned, so a second call gets an empty list. The
  // same holds for takeGift.
  if (giver.hasThanks || !giver.giftEnd) return [];
  giver.hasThanks = true;
  return goodsIn(Constant.Thanks);
}

function takeGift(receiver: Member, giver: Member): GoodsList {
  if (receiver.hasGift || !giver.giftEnd) return [];
  receiver.hasGift = true;
  return goodsIn(Constant.Gift);
}

/** What of it wasn't claimed comes by mail. */
function endGift(giver: Member, receiver: Member): void {
  mailRest(giver.player, GIFTS, takeThanks(giver));
  mailRest(receiver.player, GIFTS, takeGift(receiver, giver));
  // Cleared last, because both calls above give nothing once it is 0.
  giver.giftEnd = 0;
}

/**
 * The two gifts are independent, so each member is once the giver and once the receiver.
 */
const bothWays = ({ own, other }: Sides) =>
  [
    [own, other],
    [other, own],
  ] as const;

function endOldGifts(sides: Sides): void {
  for (const [giver, receiver] of bothWays(sides)) if (!hasBought(giver)) endGift(giver, receiver);
}

function claim(player: Player, { taskId }: Of<typeof CS_31963>): void {
  const sides = partnered(player);
  if (!sides || !claimTask(player, taskId)) return;
  tellTasks(player);
  grow(sides.bond);
  tellBond(sides.bond);
}

/** In the last level the experience stays full. */
function grow(bond: Bond): void {
  // At level 1 with 40 experience, 20 more make the 60 that fill it: level 2 begins with 0. Since
  // 20 is less than any level takes, one claim can't raise the bond by two levels.
  const levels = table('xydj_270');
  const full = rowIn(levels, bond.level).xyjy;
  bond.exp += EXP_OF_TASK;
  if (bond.exp < full) return;
  const isLast = !levels[bond.level + 1];
  bond.exp = isLast ? full : bond.exp - full;
  if (isLast) return;
  bond.level++;
  // The attributes come from the level, so the strength of both changes with it.
  for (const { player } of bond.members) tellStrength(player);
}

/** Both get their rings back, and what they haven't claimed yet. */
function part(sides: Sides): void {
  // Gifts end here even if they still have time left. This comes before untie, while both sides
  // are still bonded.
  for (const [giver, receiver] of bothWays(sides)) endGift(giver, receiver);
  untie(sides.bond);
  for (const { player, rings } of sides.bond.members) {
    // Returns the price of every ring in the bond, later purchases included, to the member who
    // brought it.
    award(
      player,
      rings.flatMap((ring) => rowIn(table('xyyjxz_270'), ring).cost),
      false,
    );
    tellAll(player);
  }
}
