/*
 * Keeps the level of each player's resonance master, tells it on entering and raises it on CS_527.
 * The request carries no level: rise takes the next one from its own state and measures it against
 * the pets it holds itself.
 */
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import { Turn, type Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { isChaosPet, petsOf, tellStrength } from '../YiShou/YiShou.zone';
import { SC_526, SC_528 } from './GongMing.messages';

const RESONATING = 6;
/** As high as a newcomer's pets have come. */
const FIRST_LEVEL = 5;

const master = playerState(() => ({ level: FIRST_LEVEL }));

export default (zone: Zone): void => {
  // The client compares it with the pets.
  zone.onEnter((player) => player.send(SC_526, { masterLevel: master(player).level }), Turn.Complete);
  zone.on(NProtoNum.CS_527, rise);
  strengthen(zone, UIConstEnum.gongming, (player) => [rowIn(table('ysgm_209'), master(player).level).attr]);
};

function rise(player: Player): void {
  // Rows are found by id, so after the last level there is none and the request ends without an
  // answer.
  const next = table('ysgm_209')[master(player).level + 1];
  if (!next) return;
  // At level 12 the next row asks for 160; with a sixth pet at 140 the player is refused and told
  // 160.
  if (levelOfPets(player) < next.gmdj) {
    player.refuse(Refusal.PetsTooLow, next.gmdj);
    return;
  }
  // Must come before tellStrength, as the attributes given to strengthen are looked up by this
  // level.
  master(player).level = next.id;
  player.send(SC_528, { masterLevel: next.id });
  tellStrength(player);
}

/** Of the last among the best, to which chaos pets don't belong. */
function levelOfPets(player: Player): number {
  const pets = [...petsOf(player).values()].filter((pet) => !isChaosPet(pet));
  const levels = pets.map(({ level }) => level).sort((a, b) => b - a);
  // With fewer than six pets the last one there counts. Without any it is 0, too low for every
  // row.
  return levels.slice(0, RESONATING).at(-1) ?? 0;
}
