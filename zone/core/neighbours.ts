import type { Zone } from '../Zone';

/** Made-up players, never present: for ranks, cards, guilds and opponents. */
const NEIGHBOURS: readonly [name: string, level: number, power: number][] = [
  ['云中鹤', 12, 8_600],
  ['白小狐', 18, 15_200],
  ['剑无痕', 25, 31_000],
  ['月下客', 33, 68_500],
  ['青莲子', 41, 120_000],
  ['玄霄', 52, 286_000],
  ['苏九儿', 60, 540_000],
  ['太初', 75, 1_330_000],
];

export function settleNeighbours(zone: Zone): void {
  for (const [name, level, totalStrendth] of NEIGHBOURS) {
    Object.assign(zone.addPlayer(name, 1).role, { level, totalStrendth });
  }
}
