/*
 * Keeps the stars and skill levels of each player on the server and answers the constellation
 * requests. Two maps per player hold what was raised and what was paid for it; the messages and
 * the strength are worked out from them anew each time. A raise checks the request, charges the
 * player and only then changes a map, while a reset deletes entries and awards what they had cost.
 * Both end in tellChange, which must run after the maps have changed because it reads them.
 */
import { type Goods, GoodsKind } from '@zone/goods';
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { type AttributeList, attrCombin, scaled } from '@/tables/attributeLists';
import type { GoodsList } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { STAR_DUST } from './constellations';
import {
  type ConstellationStruct,
  CS_23601,
  CS_23603,
  CS_23605,
  CS_23607,
  Payment,
  SC_23600,
  SC_23602,
  SC_23608,
} from './LunarMasion.messages';

/** A mansion or a skill. */
interface Raised {
  /**
   * The group, kept here so that entries can be picked by group without a look into the tables.
   */
  readonly type: number;
  /** Its stars or its level. */
  value: number;
  /** All that it has cost, which a reset gives back. */
  readonly paid: Goods[];
}

/** By the ids of the mansions. */
const mansionsOf = playerState(() => new Map<number, Raised>());
/** By the first rows of the skills. */
const skillsOf = playerState(() => new Map<number, Raised>());

export default (zone: Zone): void => {
  zone.onDay((player) => {
    // Groups without any stars are sent as well, with a starNum of 0 and empty lists.
    player.send(SC_23600, { constellationList: groups().map((type) => groupOf(player, type)) });
  });
  strengthen(zone, UIConstEnum.LunarMasion, (player) => groups().flatMap((type) => gainsOf(player, type)));
  zone.on(CS_23601, addStar);
  zone.on(CS_23603, raiseSkill);
  zone.on(CS_23605, reset);
  zone.on(CS_23607, tellTotals);
};

function groups(): number[] {
  return [...new Set(allRows('xingxiu_260').map(({ type }) => type))];
}

/**
 * Skills are stored under their first row but sent under the row of their current level: first row
 * 1100 at level 1 goes out with the key 1101. Star power is xingli times stars, so three stars on
 * mansion 101 give 12 * 3 = 36.
 */
function groupOf(player: Player, type: number): ConstellationStruct {
  const mansions = [...mansionsOf(player)].filter(([, mansion]) => mansion.type === type);
  const skills = [...skillsOf(player)].filter(([, skill]) => skill.type === type);
  return {
    type,
    starNum: mansions.reduce(
      (sum, [id, { value }]) => sum + rowIn(table('xingxiu_260'), id).xingli * value,
      0,
    ),
    starList: mansions.map(([key, { value }]) => ({ key, value })),
    skillList: skills.map(([first, { value }]) => ({ key: rowIn(levelsOf(first), value).ID, value })),
  };
}

/** All levels of the skill to which a row belongs. */
function levelsOf(id: number): Row<'xxjn_260'>[] {
  // The place in the result serves as the level, which holds because the ids rise with the level
  // and integer keys are listed in ascending order. An id without a row matches nothing and gives
  // an empty list.
  const rows = table('xxjn_260');
  return Object.values(rows).filter(({ type, xuhao }) => {
    return type === rows[id]?.type && xuhao === rows[id]?.xuhao;
  });
}

function addStar(player: Player, { id, useHb }: Of<typeof CS_23601>): void {
  const row = table('xingxiu_260')[id];
  // An unknown mansion or one with all its stars is passed over without an answer.
  if (!row || (mansionsOf(player).get(id)?.value ?? 0) >= row.star) return;
  const cost = useHb === Payment.WithDust ? withDust(player, row.reduce) : row.reduce;
  // If the charge fails, nothing is stored or sent.
  if (player.charge(cost)) raise(player, mansionsOf(player), id, { type: row.type, cost });
}

/** Star dust instead of what the player lacks. */
function withDust(player: Player, cost: GoodsList): Goods[] {
  const items = player.zone.keeperOf(GoodsKind.Item);
  // With 3 of 8 sand held and a price of 10, the 3 are taken and (8 - 3) * 10 = 50 dust. When
  // nothing is lacking, the dust entry stays in the list with a count of 0.
  return cost.flatMap(([type, id, count]): Goods[] => {
    const held = Math.min(count, items.count(player, id));
    const [[, , price]] = rowIn(table('xxhb_260'), id).reduce;
    return [
      [type, id, held],
      [STAR_DUST, 0, (count - held) * price],
    ];
  });
}

function raiseSkill(player: Player, { id }: Of<typeof CS_23603>): void {
  const levels = levelsOf(id);
  const [{ ID: first } = { ID: 0 }] = levels;
  const level = skillsOf(player).get(first)?.value ?? 0;
  const row = levels[level];
  // The id must be the row of the current level, so the same request sent twice raises once: after
  // the first, level 1 expects 1101 and 1100 is refused. The last level has no successor and stops
  // here too. Both threshold and cost stand in the current row, not in the next one.
  if (row?.ID !== id || !levels[level + 1] || groupOf(player, row.type).starNum < row.xl) return;
  const { type, reduce: cost } = row;
  if (player.charge(cost)) raise(player, skillsOf(player), first, { type, cost });
}

interface Step {
  readonly type: number;
  readonly cost: GoodsList;
}

/**
 * Expects the cost to be charged already. A first purchase starts from 0 and ends at 1, and the
 * cost is added exactly as paid, dust included, so that a reset can return the same goods.
 */
function raise(player: Player, owned: Map<number, Raised>, id: number, { type, cost }: Step): void {
  const raised = owned.get(id) ?? { type, value: 0, paid: [] };
  raised.value++;
  raised.paid.push(...cost);
  owned.set(id, raised);
  tellChange(player, type);
}

function tellChange(player: Player, type: number): void {
  tellStrength(player);
  player.send(SC_23602, { constellation: groupOf(player, type) });
}

/**
 * Any level row of a skill will do as subType, since it is traced back to the first row, the key
 * of the map. Taking back the mansions leaves the skills as they are.
 */
function reset(player: Player, { type, subType }: Of<typeof CS_23605>): void {
  const owned = subType ? skillsOf(player) : mansionsOf(player);
  const [first] = levelsOf(subType);
  const lost = [...owned].filter(([id, raised]) => raised.type === type && (!subType || id === first?.ID));
  // With nothing to take back, no goods and no message go out.
  if (!lost.length) return;
  for (const [id] of lost) owned.delete(id);
  award(
    player,
    lost.flatMap(([, { paid }]) => paid),
    false,
  );
  tellChange(player, type);
}

function gainsOf(player: Player, type: number): AttributeList[] {
  const { starList, skillList } = groupOf(player, type);
  // A mansion's row says what one star adds and is multiplied by the stars; a skill's row already
  // holds the sum for its level and is taken as it is.
  return [
    ...starList.map(({ key, value }) => scaled(rowIn(table('xingxiu_260'), key).attr, value)),
    ...skillList.map(({ key }) => rowIn(table('xxjn_260'), key).attr),
  ];
}

function tellTotals(player: Player, { type }: Of<typeof CS_23607>): void {
  const totals = attrCombin(gainsOf(player, type));
  player.send(SC_23608, { attrList: totals.map(([attrKey, attrValue]) => ({ attrKey, attrValue })) });
}
