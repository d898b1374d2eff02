/*
 * Fills one row of the activity ranking, both in the list and for the player himself.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { component } from '@/layer/layout/component';
import type * as ZongZuHuoYue from './ZongZuHuoYue.pkg';

/**
 * The part of a player's data that a row needs, so a plain object will do as well as a protocol
 * struct.
 */
interface Member {
  readonly name: string;
  readonly head: number;
  readonly headIcon: number;
  readonly level: number;
}

/** A member's place by his activity. */
export class ZongZuHyRankItem extends component<typeof ZongZuHuoYue.ZongZuHyRankItem>(
  'ZongZuHuoYue',
  'ZongZuHyRankItem',
) {
  setData(place: number, { name, head, headIcon, level }: Member, points: number): void {
    showPlace(this, place);
    this.head.setData(head, headIcon, level);
    this.nameLb.text = name;
    this.numLb.text = points;
  }
}
