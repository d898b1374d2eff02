import { train } from '../core/madeUpPets';
import { isNeighbour, looksOf } from '../core/neighbours';
import { Player } from '../Player';
import type { Zone } from '../Zone';

/** Each place is a zone of its own; the first zones all lead into this one. */
const PLACES = ['玄洲', '炎洲', '凤麟', '聚窟', '员峤', '岱舆', '流沙', '天墉'];
const FIRST_ZONE = 8;
const CALLINGS = ['剑客', '散人', '真君', '女冠', '狂生'];
const GUARD = '守卫';
const GUARDS = 6;
const NO_ZONE = 0;
/** Far from those of the zone's own players. */
const FIRST_ID = 900_001;
const NEIGHBOURS = 24;

const strongestFirst = (a: Player, b: Player) => b.role.totalStrendth - a.role.totalStrendth;

/** Made-up players of other zones, whom only the modes between zones meet, and the guards of free places. */
export function settleStrangers(zone: Zone): void {
  const guards = Array.from({ length: GUARDS }, (_, index) => [GUARD, NO_ZONE, 3 + index] as const);
  const people = PLACES.flatMap((place, row) =>
    CALLINGS.map((calling, column) => {
      const level = 6 + 2 * ((row * 11 + column * 17) % 35);
      return [place + calling, row + FIRST_ZONE, level] as const;
    }),
  );
  for (const [index, [name, zoneId, level]] of [...people, ...guards].entries()) {
    const stranger = new Player(zone, FIRST_ID + index, name, zoneId);
    Object.assign(stranger.role, { militaryRank: 1 + (index % 8), ...looksOf(index) });
    train(stranger, level);
    zone.strangers.push(stranger);
  }
}

/** Who has always taken part in the modes between zones: some 70 made-up players, the strongest first. */
export function contestantsOf(zone: Zone): Player[] {
  const neighbours = zone.players.filter(isNeighbour).sort(strongestFirst).slice(0, NEIGHBOURS);
  return [...neighbours, ...zone.strangers].sort(strongestFirst);
}

/** Whether nobody plays him, in this zone or in another. */
export function isMadeUp(player: Player): boolean {
  return isNeighbour(player) || player.zone.strangers.includes(player);
}

/** So many of the players from all over their row, others each turn. */
export function chooseSome(players: readonly Player[], count: number, turn: number): Player[] {
  const step = Math.max(1, Math.floor(players.length / count));
  const chosen = Math.min(count, players.length);
  return Array.from(
    { length: chosen },
    (_, index) => players[(index * step + turn) % players.length] as Player,
  );
}

/** A player's card as the modes between zones show it: 0 stands for the own zone. */
export function crossCard(player: Player): Player['card'] {
  return { ...player.card, zoneId: player.zone.strangers.includes(player) ? player.zoneId : NO_ZONE };
}
