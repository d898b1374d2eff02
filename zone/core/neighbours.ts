import { REALMS } from '../lobby/realms';
import type { Player } from '../Player';
import { zoneState } from '../states';
import type { Zone } from '../Zone';
import { train } from './madeUpPets';

/** Made-up players, never present: for ranks, cards, guilds and opponents. */
const NEIGHBOURS: readonly [name: string, level: number][] = [
  ['云中鹤', 12],
  ['白小狐', 18],
  ['剑无痕', 25],
  ['月下客', 33],
  ['青莲子', 41],
  ['玄霄', 52],
  ['苏九儿', 60],
  ['太初', 75],
];

/** Many more, named like 听雨客. */
const HABITS = ['听雨', '踏雪', '枕月', '扫花', '问剑', '采薇', '抱琴', '煮茶', '卧云', '观潮'];
const KINDS = ['客', '翁', '生', '童', '道人', '仙子'];

const CROWD = KINDS.flatMap((kind, row) =>
  HABITS.map((habit, column): (typeof NEIGHBOURS)[number] => {
    return [habit + kind, 10 + ((row * 17 + column * 7) % 45)];
  }),
);

/** For each figure its own face; one has none, and wears a fox. */
const PORTRAITS = [2001, 2002, 2005, 2007, 2006, 2008, 2004, 2003];

/** They live where newcomers arrive. */
const HOME = REALMS.at(-1)?.zoneid ?? 1;

const neighbours = zoneState(() => new Set<Player>());

export function settleNeighbours(zone: Zone): void {
  [...NEIGHBOURS, ...CROWD].forEach(([name, level], index) => {
    const militaryRank = 1 + (index % NEIGHBOURS.length);
    const player = zone.addPlayer(name, HOME);
    Object.assign(player.role, { militaryRank, ...looksOf(index) });
    train(player, level);
    neighbours(zone).add(player);
  });
}

/** Whether a player is made up, so that what he has done is too. */
export function isNeighbour(player: Player): boolean {
  return neighbours(player.zone).has(player);
}

/** How somebody made up looks, by the table of looks; only some wear a title. */
export function looksOf(index: number) {
  const person = index % PORTRAITS.length;
  return {
    modelId: 1001 + person,
    icon: PORTRAITS[person] ?? 0,
    frame: 3001 + (index % 3),
    titleId: index % 3 ? 0 : 4001 + (index % 2),
    chatFrame: 5001 + (index % 3),
  };
}
