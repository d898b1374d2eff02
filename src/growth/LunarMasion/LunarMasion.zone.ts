import { type Goods, GoodsKind } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { attrCombin } from '@/tables/attributeLists';
import type { GoodsList } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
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
  readonly type: number;
  /** Its stars or its level. */
  value: number;
  /** All that it has cost, which a reset gives back. */
  readonly paid: Goods[];
}

const POWER_OF_A_STAR = 160;
const POWER_OF_A_LEVEL = 900;

/** By the ids of the mansions. */
const mansionsOf = playerState(() => new Map<number, Raised>());
/** By the first rows of the skills. */
const skillsOf = playerState(() => new Map<number, Raised>());

export default (zone: Zone): void => {
  zone.onDay((player) => {
    const groups = new Set(Object.values(table('xingxiu_260')).map(({ type }) => type));
    player.send(SC_23600, { constellationList: [...groups].map((type) => groupOf(player, type)) });
  });
  zone.on(CS_23601, addStar);
  zone.on(CS_23603, raiseSkill);
  zone.on(CS_23605, reset);
  zone.on(CS_23607, tellTotals);
};

function groupOf(player: Player, type: number): ConstellationStruct {
  const mansions = [...mansionsOf(player)].filter(([, mansion]) => mansion.type === type);
  const skills = [...skillsOf(player)].filter(([, skill]) => skill.type === type);
  return {
    type,
    starNum: mansions.reduce((sum, [id, { value }]) => sum + table('xingxiu_260')[id].xingli * value, 0),
    starList: mansions.map(([key, { value }]) => ({ key, value })),
    skillList: skills.map(([first, { value }]) => ({ key: levelsOf(first)[value].ID, value })),
  };
}

/** All levels of the skill to which a row belongs. */
function levelsOf(id: number): Row<'xxjn_260'>[] {
  const rows = table('xxjn_260');
  return Object.values(rows).filter(({ type, xuhao }) => {
    return type === rows[id]?.type && xuhao === rows[id]?.xuhao;
  });
}

function addStar(player: Player, { id, useHb }: Of<typeof CS_23601>): void {
  const row = table('xingxiu_260')[id];
  if (!row || (mansionsOf(player).get(id)?.value ?? 0) >= row.star) return;
  const cost = useHb === Payment.WithDust ? withDust(player, row.reduce) : row.reduce;
  if (player.charge(cost))
    raise(player, mansionsOf(player), id, { type: row.type, cost, power: POWER_OF_A_STAR });
}

/** Star dust instead of what the player lacks. */
function withDust(player: Player, cost: GoodsList): Goods[] {
  const items = player.zone.keeperOf(GoodsKind.Item);
  return cost.flatMap(([type, id, count]): Goods[] => {
    const held = Math.min(count, items.count(player, id));
    const [[, , price]] = table('xxhb_260')[id].reduce;
    return [
      [type, id, held],
      [STAR_DUST, 0, (count - held) * price],
    ];
  });
}

function raiseSkill(player: Player, { id }: Of<typeof CS_23603>): void {
  const levels = levelsOf(id);
  const [first] = levels;
  const level = skillsOf(player).get(first?.ID)?.value ?? 0;
  const row = levels[level];
  if (row?.ID !== id || !levels[level + 1] || groupOf(player, row.type).starNum < row.xl) return;
  const { type, reduce: cost } = row;
  if (player.charge(cost)) raise(player, skillsOf(player), first.ID, { type, cost, power: POWER_OF_A_LEVEL });
}

interface Step {
  readonly type: number;
  readonly cost: GoodsList;
  readonly power: number;
}

function raise(player: Player, owned: Map<number, Raised>, id: number, { type, cost, power }: Step): void {
  const raised = owned.get(id) ?? { type, value: 0, paid: [] };
  raised.value++;
  raised.paid.push(...cost);
  owned.set(id, raised);
  tellChange(player, type, power);
}

function tellChange(player: Player, type: number, power: number): void {
  player.setPower(player.role.totalStrendth + power);
  player.send(SC_23602, { constellation: groupOf(player, type) });
}

function reset(player: Player, { type, subType }: Of<typeof CS_23605>): void {
  const owned = subType ? skillsOf(player) : mansionsOf(player);
  const [first] = levelsOf(subType);
  const lost = [...owned].filter(([id, raised]) => raised.type === type && (!subType || id === first?.ID));
  if (!lost.length) return;
  for (const [id] of lost) owned.delete(id);
  award(
    player,
    lost.flatMap(([, { paid }]) => paid),
    false,
  );
  const steps = lost.reduce((sum, [, { value }]) => sum + value, 0);
  tellChange(player, type, -steps * (subType ? POWER_OF_A_LEVEL : POWER_OF_A_STAR));
}

function tellTotals(player: Player, { type }: Of<typeof CS_23607>): void {
  const { starList, skillList } = groupOf(player, type);
  const totals = attrCombin([
    ...starList.map(({ key, value }) =>
      table('xingxiu_260')[key].attr.map(([id, perStar]) => [id, perStar * value]),
    ),
    ...skillList.map(({ key }) => table('xxjn_260')[key].attr),
  ]);
  player.send(SC_23608, { attrList: totals.map(([attrKey, attrValue]) => ({ attrKey, attrValue })) });
}
