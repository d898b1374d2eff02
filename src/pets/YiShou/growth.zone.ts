/*
 * Handles a player's requests to raise, step up, reset or lock a pet, or to choose its potential.
 * Handlers get the pet through `forOwn`, check their conditions, and change it only after any
 * price has been charged. Then they send the answer, and `tellStrength` follows where levels or
 * steps have changed. A failed check leaves the pet as it was.
 */
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { GeneralStrut } from '@/protocol/structs';
import { rowIn } from '@/tables/rowIn';
import { Constant } from './constants';
import { isHeldBack, levelOfOthers } from './isHeldBack';
import { levelsAhead } from './levelsAhead';
import {
  CS_503,
  CS_509,
  CS_517,
  CS_521,
  CS_523,
  SC_504,
  SC_510,
  SC_518,
  SC_522,
  SC_524,
} from './YiShou.messages';
import { costOfLevels, forOwn, isChaosPet, levelsGiven, petsOf, tellStrength } from './YiShou.zone';

/**
 * A level of the player's role, not of the pet.
 */
const LEVEL_OF_REBIRTH = 10;

/** Levels and steps, the way back to the first of them, locks and potentials. */
export default (zone: Zone): void => {
  zone.on(CS_503, forOwn(rise));
  zone.on(CS_509, forOwn(step));
  zone.on(CS_517, forOwn(beginAnew));
  zone.on(CS_521, forOwn(lock));
  zone.on(CS_523, forOwn(choosePotential));
};

function rise(player: Player, pet: GeneralStrut): void {
  const { guid, level } = pet;
  const growing = { level, step: stepOf(pet), star: rowIn(table('ysstar_209'), pet.star) };
  // The last step has 0 for its end, which counts as no limit, so only the stars cap the level. In
  // the first step, with a star cap of 80, the end is 40, and the pet must take the step to go on.
  const end = Math.min(growing.step.level || Infinity, growing.star.level_max);
  if (level >= end) return;
  const limits = table('ysdjxz_209');
  if (isHeldBack(level, levelsOfOthers(player), limits)) {
    player.refuse(Refusal.PetsTooLow, levelOfOthers(level, limits));
    return;
  }
  const slow = numberIn(Constant.FirstSlowLevel);
  const { count, cost } = levelsAhead(growing, table('yssj_209'), slow, (sum) => player.canPay(sum));
  // `canPay` above only asks; the goods are taken here, before the level changes.
  if (!player.charge(cost)) return;
  pet.level += count;
  player.send(SC_504, { guid, level: pet.level });
  tellStrength(player, [pet]);
}

/** Chaos pets don't rise by levels. */
function levelsOfOthers(player: Player): number[] {
  const pets = [...petsOf(player).values()].filter((pet) => !isChaosPet(pet));
  return pets.map(({ level }) => level);
}

function stepOf({ stageLevel }: GeneralStrut) {
  return rowIn(table('ysjie_209'), stageLevel);
}

function step(player: Player, pet: GeneralStrut): void {
  const { level, loss } = stepOf(pet);
  // The charge stands last so that nothing is taken from a pet on the last step or short of the
  // step's end.
  if (!level || pet.level < level || !player.charge(loss)) return;
  pet.stageLevel++;
  player.send(SC_510, { guid: pet.guid, stageLevel: pet.stageLevel });
  tellStrength(player, [pet]);
}

function beginAnew(player: Player, pet: GeneralStrut): void {
  if (pet.level <= 1 || isChaosPet(pet) || player.role.level < LEVEL_OF_REBIRTH) return;
  // Worked out before the reset, which wipes the level and step that it depends on.
  const refund = costOfLevels(pet);
  Object.assign(pet, { level: 1, stageLevel: 0 });
  levelsGiven(player).delete(pet.guid);
  player.send(SC_518, { guid: pet.guid });
  tellStrength(player, [pet]);
  award(player, refund);
}

function lock(player: Player, pet: GeneralStrut, { lockState }: Of<typeof CS_521>): void {
  // Any positive number is stored as 1, anything else as 0.
  pet.lockState = Number(lockState > 0);
  player.send(SC_522, { guid: pet.guid, lockState: pet.lockState });
}

/**
 * A pet holds one potential for each star, so a new choice replaces the former one. An unknown id
 * has no row, fits no star and is turned down.
 */
function choosePotential(player: Player, pet: GeneralStrut, { star, potencyId }: Of<typeof CS_523>): void {
  if (pet.star < star || table('ysxf_209')[potencyId]?.xj !== star) return;
  pet.potencyList = [...pet.potencyList.filter((one) => one.star !== star), { star, potencyId }];
  player.send(SC_524, { guid: pet.guid, star, potencyId });
}
