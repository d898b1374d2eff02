/*
 * Plays the server's part for the spirits: it keeps them per player, answers the requests to
 * activate, advance and level them, and counts what they add to strength. A request first finds
 * the spirit, then charges the price, changes the stored spirit, and only then sends it with the
 * resonances, which are worked out anew from the stored spirits. Talents are read here but not
 * rolled.
 */
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type AttributeList, attrCombin } from '@/tables/attributeLists';
import { grouped } from '@/tables/grouped';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { gifts } from './gifts.zone';
import {
  CS_23901,
  CS_23903,
  type DemonSpiritEntryStruct,
  type DemonSpiritStruct,
  SC_23900,
  SC_23904,
  SC_23910,
  SC_23912,
} from './YaoLing.messages';

/** A player's spirits by their ids. */
export const spiritsOf = playerState(() => new Map<number, DemonSpiritStruct>());

/** A row of the table of status texts. */
const ASLEEP = 23_901;

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.on(CS_23901, takeStep);
  zone.on(CS_23903, raiseLevel);
  strengthen(zone, UIConstEnum.yaoLing, gainsOf);
  // Registered by its bare number, and the answer needs nothing but the player.
  zone.on(NProtoNum.CS_23911, (player) => {
    player.send(SC_23912, {
      attrList: attrCombin(gainsOf(player)).map(([attrKey, attrValue]) => ({ attrKey, attrValue })),
    });
  });
};

function tell(player: Player): void {
  // An element without activated spirits gets no list at all, and the client reads that as asleep.
  const byElement = grouped([...spiritsOf(player).values()], ({ id }) => elementOf(id));
  player.send(SC_23900, {
    typeList: [...byElement].map(([type, list]) => ({ type, list })),
    ...resonancesOf(player),
    giftList: gifts.takenBy(player),
  });
}

const elementOf = (id: number) => rowIn(table('yllx_268'), id).type;

/** How far both resonances have come. */
export function resonancesOf(player: Player): { gmLv: number; gmXlLv: number } {
  // Goes through every spirit of the table, not just the activated ones. One that sleeps counts as
  // level 0 and so holds the lowest level down.
  const levels = Object.keys(table('yllx_268')).map((id) => spiritsOf(player).get(Number(id))?.level ?? 0);
  const lowest = Math.min(...levels);
  const qualities = talentsOf(player).map(({ ctId }) => table('yltfct_268')[ctId]?.quality ?? 0);
  // A row that asks for 3 talents of quality 5 is reached by qualities 6, 5, 5 and 2, since better
  // ones count too. An empty slot has quality 0.
  const isReached = (row: Row<'yltfgm_268'>) =>
    qualities.filter((quality) => quality >= row.quality).length >= row.number;
  // The last row that fits wins, so the rows must stand in rising order. The level is 0 when none
  // fits.
  return {
    gmLv: allRows('yldjgm_268').findLast(({ yldj }) => yldj <= lowest)?.ID ?? 0,
    gmXlLv: allRows('yltfgm_268').findLast(isReached)?.id ?? 0,
  };
}

function talentsOf(player: Player): DemonSpiritEntryStruct[] {
  return [...spiritsOf(player).values()].flatMap(({ entryList }) => entryList);
}

function stepsOf(id: number): Row<'ylsx_268'>[] {
  return allRows('ylsx_268').filter(({ yl }) => yl === id);
}

function stepAt({ id, star, starStage }: DemonSpiritStruct): number {
  // Gives -1 when no row fits; takeStep then cuts out only the last row, finds no next one and
  // stops.
  return stepsOf(id).findIndex((row) => row.star === star && row.jd === starStage);
}

/** Activates a spirit or takes it a stage further; the row before the first stage is only its price. */
function takeStep(player: Player, { id }: Of<typeof CS_23901>): void {
  const known = spiritsOf(player).get(id);
  // The first row holds the price, the second the state that it buys. A sleeping spirit pays row 0
  // and arrives at row 1; one at row 4 pays row 4 and arrives at row 5.
  const [row, next] = stepsOf(id).slice(known ? stepAt(known) : 0);
  // The charge comes last, so a spirit at its final step pays nothing.
  if (!row || !next || !player.charge(row.cost)) return;
  const spirit = known ?? { id, level: 0, star: 0, starStage: 0, entryList: [] };
  Object.assign(spirit, { star: next.star, starStage: next.jd });
  spiritsOf(player).set(id, spirit);
  // Must come before the answer, which carries the new slots along.
  openSlots(spirit);
  player.send(SC_23910, { struct: spirit, ...resonancesOf(player) });
  tellStrength(player);
}

function openSlots({ star, entryList }: DemonSpiritStruct): void {
  // Only missing slots are added, so talents in open ones survive each further star.
  for (const { id: pos, ylxj } of allRows('yltf_268'))
    if (star >= ylxj && !entryList.some((entry) => entry.pos === pos))
      entryList.push({ pos, ctId: 0, lock: 0, pz: 0, attrType: 0, attrValue: 0 });
}

function raiseLevel(player: Player, { id }: Of<typeof CS_23903>): void {
  const spirit = spiritsOf(player).get(id);
  if (!spirit) {
    player.refuse(ASLEEP);
    return;
  }
  // The row of the current level holds the price of the next: going from 0 to 1 pays row 0. A row
  // without a price ends the climb.
  const cost = table('ylsj_268')[spirit.level]?.cost;
  if (!cost?.length || !player.charge(cost)) return;
  spirit.level++;
  player.send(SC_23904, { struct: spirit, ...resonancesOf(player) });
  tellStrength(player);
}

/** Of levels, stars, talents and the three resonances. */
function gainsOf(player: Player): AttributeList[] {
  const { gmLv, gmXlLv } = resonancesOf(player);
  const spirits = [...spiritsOf(player).values()];
  // A spirit that sleeps counts as 0 stars, so one of them holds back its whole element.
  const isReached = ({ type, star }: Row<'ylxjgm_268'>) =>
    allRows('yllx_268')
      .filter((row) => row.type === type)
      .every(({ ID }) => (spiritsOf(player).get(ID)?.star ?? 0) >= star);
  // Levels and talents give only the one resonance row they have reached, but star rows add up: an
  // element at 3 stars gets its rows for 1, 2 and 3.
  return [
    ...spirits.map(({ id, level }) => table('ylsj_268')[level]?.[`attr${elementOf(id)}`] ?? []),
    ...spirits.map((spirit) => stepsOf(spirit.id)[stepAt(spirit)]?.attr ?? []),
    talentsOf(player).flatMap(({ attrType, attrValue }) =>
      attrType ? [[attrType, attrValue] as const] : [],
    ),
    table('yldjgm_268')[gmLv]?.attr ?? [],
    table('yltfgm_268')[gmXlLv]?.attr ?? [],
    ...allRows('ylxjgm_268')
      .filter(isReached)
      .map(({ attr }) => attr),
  ];
}
