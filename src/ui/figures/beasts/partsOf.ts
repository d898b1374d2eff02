/*
 * Flattens a beast's portrait bones into sprites with places.
 */
import { type SpriteDrawing, sprite } from '@art/drawings';
import { beastBones } from './beastBones';
import type { Beast } from './rigOf';

interface Part {
  readonly drawing: SpriteDrawing;
  readonly at: readonly [x: number, y: number];
}

/** A beast as it stands, for pictures that don't move. */
export function partsOf(beast: Beast): Part[] {
  return beastBones(beast, 'portrait').flatMap(({ at, picture }) => {
    if (!picture?.sprite.startsWith('beasts/')) return [];
    const [x, y] = picture.pivot ?? [0, 0];
    // Joints count from between the feet, not from the parent, so nothing is summed: joint [10,
    // -100] with pivot [30, 40] gives [-20, -140].
    return [{ drawing: sprite(picture.sprite), at: [at[0] - x, at[1] - y] as const }];
  });
}
