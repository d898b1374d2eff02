import { type SpriteDrawing, sprite } from '@art/drawings';
import type { Person } from './people';
import { type Looks, personFigure } from './personFigure';

interface Part {
  readonly drawing: SpriteDrawing;
  readonly at: readonly [x: number, y: number];
}

/** What only some movements show, or the ground. */
const LEFT_OUT = ['shadow', 'cloud', 'slash', 'aura'];

/** A person with his feet at a place, for pictures that don't move. */
export function personParts(who: Person | Looks, feet: Part['at']): Part[] {
  return personFigure(who, 'portrait', {}).bones.flatMap(({ name, at, picture }) => {
    if (!picture || LEFT_OUT.includes(name)) return [];
    const [x, y] = picture.pivot ?? [0, 0];
    return [{ drawing: sprite(picture.sprite), at: [feet[0] + at[0] - x, feet[1] + at[1] - y] as const }];
  });
}
