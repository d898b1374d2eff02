/*
 * Answers where somebody starts on the map, from its named points in two groups: one for starts
 * and one for monsters. setMap() has to come first, as without a map every answer is null. Nothing
 * is copied out of the map: each call looks the name up again.
 */
import { Singleton } from '@/layer/run';
import type { Point, TileMap } from './maps/TileMap';

const STARTS = 'startLocation';
const MONSTERS = 'monsterBorn';

/** Knows the named places of the map that was loaded last. */
export class ModelwarMapManager extends Singleton {
  #map: TileMap | null = null;

  setMap(map: TileMap): void {
    this.#map = map;
    console.log('initMonsterData');
  }

  getBornPosition(): Point | null {
    return this.getBornPositionByName('born0');
  }

  getBornPositionByName(name = 'born1'): Point | null {
    return this.#map?.point(STARTS, name) ?? null;
  }

  getMonsterPositionByName(name = 'monster1_1'): Point | null {
    return this.#map?.point(MONSTERS, name) ?? null;
  }
}
