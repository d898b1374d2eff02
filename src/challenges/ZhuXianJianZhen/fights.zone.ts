/*
 * Runs the battles of the dungeon, against the enemies in cells and the guardian of a layer, and
 * lets the player keep a buff after a victory. Both handlers go through fight, which builds the
 * player's team with the gains of the run, records the battle and grants the points of a victory.
 * The foe is found by foeIn from the cell's index, with 0 standing for the guardian. A won cell
 * leads to an offer of buffs, which keepBuff later checks and adds to the run.
 */
import type { Team, Warrior } from '@zone/battle/Team';
import type { Goods } from '@zone/goods';
import { structsOf } from '@zone/goods';
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { type Foe, setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { madeUpName } from '@/battle/BuZhen/madeUpTeam';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { enemyTeam, hasWon, ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MathUtils } from '@/core/utils/MathUtils';
import { KINDS } from '@/pets/YiShou/kinds';
import { petsOf, withStars } from '@/pets/YiShou/YiShou.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { strengthened } from '../XiXingZhiLu/run.zone';
import { BOONS } from './boons';
import { countLayer } from './rewards.zone';
import { isCleared, keepFirst, offerTo, openCell, petIn, runOf, spiritsIn, tell, tellPets } from './run.zone';
import { eventIndex } from './ZhuXianJIanConst';
import { CS_31003, CS_31005, CS_31015, SC_31004, SC_31006, SC_31016 } from './ZhuXianJianZhen.messages';

const { npc, jynpc, szys } = eventIndex;
const SWORD_POINTS = AttrNameConst.sword_point;
const ALL_DEAD = 31_003;
const OFFERED = 3;
/**
 * Added to the attack factor for each star gained in the run: 2 stars give 1 + 0.05 * 2 = 1.1.
 */
const MIGHT_OF_A_SPIRIT = 0.05;
/** The level of the enemies, against the player's best pet: by layer, and by rank. */
const LEVELS = [0.4, 0.55, 0.7, 0.85];
const ABOVE: Readonly<Record<number, number>> = { [npc]: 0, [jynpc]: 0.05, [szys]: 0.1 };
/** What victories bring, and which buffs are offered then. */
const POINTS: Readonly<Record<number, number>> = { [npc]: 4, [jynpc]: 10, [szys]: 40 };
/**
 * The guardian has no entry, and his victory opens no choice of buffs.
 */
const QUALITIES: Readonly<Record<number, readonly number[]>> = { [npc]: [2, 3], [jynpc]: [3, 4] };

export default (zone: Zone): void => {
  setFoe(zone, BuzhenType.zhuXianJian, foeIn);
  zone.on(CS_31003, fightCell);
  zone.on(CS_31005, fightGuardian);
  zone.on(CS_31015, keepBuff);
};

/** Whom a cell hides, or without one the guardian. His own kind leads the team. */
function foeIn(player: Player, index: number): Foe | undefined {
  const { cells, layer } = runOf(player);
  const finds = table('zxjz_219');
  const guardian = Object.values(finds).find(({ lx, cs }) => lx === szys && cs === layer);
  // Index 0 reads cells[-1], which is undefined, and so falls through to the guardian of the
  // layer.
  const { model, lx } = finds[cells[index - 1]?.id ?? 0] ?? guardian ?? {};
  const seed = KINDS.findIndex(({ id }) => id === model);
  if (seed < 0) return undefined;
  // Without pets this is -Infinity, and the lower bound of 1 below still gives a valid level.
  const best = Math.max(...[...petsOf(player).values()].map(({ level }) => level));
  // On layer 2 an elite has 0.55 + 0.05 = 0.6, so against a best pet of level 50 it gets level 30.
  // Layers beyond the list count as 1.
  const share = (LEVELS[layer - 1] ?? 1) + (ABOVE[lx ?? npc] ?? 0);
  return { name: madeUpName(seed), seed, level: Math.max(1, Math.round(best * share)) };
}

/** What the client shows after a battle is told before its report. */
function fightCell(player: Player, { index }: Of<typeof CS_31003>): void {
  const ceil = openCell(player, index, npc, jynpc);
  const rank = table('zxjz_219')[ceil?.id ?? 0]?.lx ?? npc;
  const fought = ceil && fight(player, index, rank);
  if (!fought) return;
  // A lost fight leaves the cell unused, so it can be fought again.
  if (hasWon(fought)) Object.assign(ceil, { npcHp: 0, used: 1 });
  const buffs = hasWon(fought) ? offer(player, rank) : [];
  // The offer goes into a copy for the message; the cell in the run does not keep it.
  player.send(SC_31004, { ceil: { ...ceil, buffs } });
  tellPets(player);
  player.send(SC_690, fought);
}

function fightGuardian(player: Player): void {
  const run = runOf(player);
  // A guardian can be beaten once in each layer, and only after isCleared accepts the run.
  const fought = run.beaten < run.layer && isCleared(run) && fight(player, 0, szys);
  if (!fought) return;
  player.send(SC_31006, {});
  tellPets(player);
  player.send(SC_690, fought);
  if (!hasWon(fought)) return;
  // Set after a victory alone. From here the check above refuses another fight until the layer is
  // higher than beaten.
  run.beaten = run.layer;
  countLayer(player, run.layer);
  tell(player);
}

function fight(player: Player, index: number, rank: number) {
  const { layer, wounds } = runOf(player);
  const own = teamOf(player);
  // A pet missing from wounds gives undefined, not 0, and counts as alive. An empty team is
  // refused too, because every is true for an empty list.
  if (own.warriors.every(({ guid = 0 }) => wounds.get(guid) === 0)) {
    player.refuse(ALL_DEAD);
    return undefined;
  }
  // Counts for the task whether the battle is won or lost, but not when it was refused above.
  report(player, TaskKind.Battle);
  // Points rise with the layer: the guardian of layer 3 brings 40 * 3 = 120. They go into the
  // record in any case but are granted for a win.
  const rewards: Goods[] = [[SWORD_POINTS, 0, (POINTS[rank] ?? 0) * layer]];
  const fought = recordBattle(player.zone, own, enemyTeam(player, BuzhenType.zhuXianJian, index), {
    system: UIConstEnum.zhuxianjianzhen,
    details: (isWon) => (isWon && rank === szys ? { bossFloor: layer } : {}),
    rewards: structsOf(rewards),
    wounds,
  });
  if (hasWon(fought)) player.grant(rewards);
  return fought;
}

/** With the stars and the buffs of the run. */
function teamOf(player: Player): Team {
  const { buffs, stars } = runOf(player);
  // Buff ids start at 1. A buff for two camps becomes two entries, and an unknown id adds none.
  const boons = buffs.flatMap((id) => {
    const { camps = [], attack, defence } = BOONS[id - 1] ?? {};
    return camps.map((camp) => ({ camp, attack, defence }));
  });
  const spirits = spiritsIn(player).map(({ spirtId }) => {
    return { attack: 1 + MIGHT_OF_A_SPIRIT * (stars.get(spirtId) ?? 0) };
  });
  const team = ownTeam(player, BuzhenType.zhuXianJian);
  // The stars are applied first, so the factors of buffs and spirits work on the raised values.
  const warriors = team.warriors.map((one) => strengthened(raised(player, one), [...boons, ...spirits]));
  return { ...team, warriors };
}

function raised(player: Player, warrior: Warrior): Warrior {
  const pet = petsOf(player).get(warrior.guid ?? 0);
  if (!pet) return warrior;
  const { star } = petIn(player, pet);
  // Compares the pet's strength at its star in this run with its usual strength. If they are 1200
  // and 1000, life, attack and defence are all multiplied by 1.2.
  const factor = withStars(player, pet, star).strength / pet.strength;
  const { life, attack, defence } = warrior;
  return { ...warrior, star, life: life * factor, attack: attack * factor, defence: defence * factor };
}

function offer(player: Player, rank: number): readonly number[] {
  const { buffs } = runOf(player);
  // Buffs already held are left out, so the choice shrinks during a run and may hold fewer than
  // three, or none.
  const left = allRows('zxbuff_219').filter(({ id, pz }) => {
    return QUALITIES[rank]?.includes(pz) && !buffs.includes(id);
  });
  MathUtils.mix(left);
  const ids = left.slice(0, OFFERED).map(({ id }) => id);
  // Must come before the next line, which overwrites the ids of the previous offer.
  keepFirst(player, offerTo(player));
  // Stores the run's own array, not a copy, because keepBuff recognises the run by it.
  Object.assign(offerTo(player), { ids, buffs });
  return ids;
}

function keepBuff(player: Player, { index, buffIndex }: Of<typeof CS_31015>): void {
  const offered = offerTo(player);
  const { buffs, cells } = runOf(player);
  const ceil = cells[index - 1];
  // Compares the arrays by identity: an offer made under another buffs array is refused, even if
  // the contents are equal. buffIndex is the id of a buff and must be among those offered.
  if (!ceil || offered.buffs !== buffs || !offered.ids.includes(buffIndex)) return;
  // Emptied so that one offer yields one buff; a repeated request finds nothing to take.
  offered.ids = [];
  buffs.push(buffIndex);
  player.send(SC_31016, { ceil, buffs });
}
