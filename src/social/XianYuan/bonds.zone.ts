import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { lastSeen } from '@/guild/core/ZongZuBase/Guilds.zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31968 } from './XianYuan.messages';

/** One of both partners, with what is his as long as the bond lasts. */
export interface Member {
  readonly player: Player;
  /** The numbers of the rings that he has paid for. He wears the best one. */
  readonly rings: number[];
  /** When the gift runs out that he has bought. */
  giftEnd: number;
  /** Whether he has claimed the other one's gift, and what his own one has brought him. */
  hasGift: boolean;
  hasThanks: boolean;
}

export interface Bond {
  level: number;
  exp: number;
  readonly members: readonly Member[];
}

export interface Sides {
  readonly bond: Bond;
  readonly own: Member;
  readonly other: Member;
}

const ALONE = 31961;
const tied = playerState(() => ({ sides: null as Sides | null, isOtherHere: false }));

/** Tells who has a partner when that one comes or goes. */
export default (zone: Zone): void => {
  strengthen(zone, UIConstEnum.xianYuan_Main, (player) => {
    const { sides } = tied(player);
    return sides ? [rowIn(table('xydj_270'), sides.bond.level).attr] : [];
  });
  zone.onEnter(lookForOther);
  zone.onBeat((player) => {
    const { sides, isOtherHere } = tied(player);
    lookForOther(player);
    if (sides && tied(player).isOtherHere !== isOtherHere) tellOf(sides.other, player);
  });
};

function lookForOther(player: Player): void {
  const { sides } = tied(player);
  tied(player).isOtherHere = sides !== null && !lastSeen(sides.other.player);
}

/** The player's bond, from his side; null while he has none. */
export function sidesOf(player: Player): Sides | null {
  return tied(player).sides;
}

/** The player's bond. Without one he is refused. */
export function partnered(player: Player): Sides | null {
  const sides = sidesOf(player);
  if (!sides) player.refuse(ALONE);
  return sides;
}

export function tie(first: readonly [Player, ring: number], second: readonly [Player, ring: number]): void {
  const [own, other] = [first, second].map(
    ([player, ring]): Member => ({
      player,
      rings: [ring],
      giftEnd: 0,
      hasGift: false,
      hasThanks: false,
    }),
  ) as [Member, Member];
  const bond = { level: 1, exp: 0, members: [own, other] };
  tied(own.player).sides = { bond, own, other };
  tied(other.player).sides = { bond, own: other, other: own };
  for (const { player } of bond.members) {
    lookForOther(player);
    tellStrength(player);
  }
}

export function untie({ members }: Bond): void {
  for (const { player } of members) {
    tied(player).sides = null;
    tellStrength(player);
  }
}

export const wornRing = ({ rings }: Member) => Math.max(...rings);

/** Tells a player of one of both. */
export function tellOf(member: Member, hearer: Player): void {
  const { player } = member;
  const news = { logoutTime: lastSeen(player), ring: wornRing(member), person: player.card };
  hearer.send(SC_31968, { hid: player.id, ...news });
}
