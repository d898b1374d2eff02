/*
 * Holds the library of each player on the zone's side: its experience, its level and the row
 * reached in each resonance group. Two requests raise the level or a group by one step; if their
 * conditions aren't met, they end without a reply. After a step the new value is sent first, then
 * tellStrength runs, because libraryGains now yields more or other attributes for the pets.
 */
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { OriginalSpiritInfo } from '@/protocol/structs';
import type { AttributeList } from '@/tables/attributeLists';
import { rowIn } from '@/tables/rowIn';
import { Constant } from './constants';
import { CS_10119, SC_10100, SC_10118, SC_10120 } from './YuanShen.messages';
import { activeSpirit } from './YuanShen.zone';

export const library = playerState(() => ({
  exp: 0,
  level: 0,
  /** The row that each group has reached. */
  resonances: new Map<number, number>(),
}));

/** The library of spirits and their resonance. */
export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_10117, rise);
  zone.on(CS_10119, resonate);
};

export function tellLibrary(player: Player, originalSpiritInfo: OriginalSpiritInfo[]): void {
  const { exp, level, resonances } = library(player);
  const resonanceInfo = [...resonances].map(([groupId, resonanceId]) => ({ groupId, resonanceId }));
  player.send(SC_10100, { exp, level, originalSpiritInfo, resonanceInfo });
}

/** The library's experience after it. */
export function gainExperience(player: Player, amount: number): number {
  // Experience only adds up here; rise() compares it with what a level needs but doesn't spend it.
  library(player).exp += amount;
  return library(player).exp;
}

/** What the library and the resonance give to every pet. */
export function libraryGains(player: Player): AttributeList {
  const { exp, level, resonances } = library(player);
  const { num, other } = rowIn(table('xtcs_206'), Constant.GainByExperience);
  // Only full steps count: if num were 100, 250 experience would make 2 steps, and an entry worth
  // 5 would give 10.
  const steps = Math.floor(exp / num);
  return [
    ...other.map(([id = 0, value = 0]) => [id, value * steps] as const),
    ...rowIn(table('ysdj_109'), level).attr,
    ...[...resonances.values()].flatMap((row) => rowIn(table('ysgm_111'), row).sx),
  ];
}

function rise(player: Player): void {
  const own = library(player);
  const needed = rowIn(table('ysdj_109'), own.level).jyz;
  // A level whose jyz is 0 is the last one.
  if (!needed || own.exp < needed) return;
  player.send(SC_10118, { level: ++own.level });
  tellStrength(player);
}

function resonate(player: Player, { groupId }: Of<typeof CS_10119>): void {
  const { resonances } = library(player);
  const reached = resonances.get(groupId);
  const rows = allRows('ysgm_111').filter(({ gmzid }) => gmzid === groupId);
  // A group starts with its first row and then goes on by number, from 5 to 6 for instance. As the
  // rows are those of this group alone, its end yields undefined instead of the next group's row.
  const next = reached ? rows.find(({ ysgm }) => ysgm === reached + 1) : rows[0];
  // Each star listed needs an active spirit at that star or a higher one; a spirit that isn't
  // active counts as 0. A group without a next row stops here too.
  if (!next?.gmz[0]?.every((star) => (activeSpirit(player, star)?.osId ?? 0) >= star)) return;
  resonances.set(groupId, next.ysgm);
  player.send(SC_10120, { groupId, resonanceId: next.ysgm });
  tellStrength(player);
}
