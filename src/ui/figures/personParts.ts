import { type SpriteDrawing, sprite } from '@art/drawings';
import type { Person } from './people';
import { type Looks, personFigure } from './personFigure';

interface Part {
  readonly drawing: SpriteDrawing;
  readonly at: readonly [x: number, y: number];
}

/** What only some movements show, or the ground. */
const LEFT_OUT = ['shadow', 'cloud', 'slash', 'aura'];

/** A person as he stands, for pictures that don't move. */
export function personParts(who: Person | Looks): Part[] {
  return personFigure(who, 'portrait', {}).bones.flatMap(({ name, at, picture }) => {
    if (!picture || LEFT_OUT.includes(name)) return [];
    const [x, y] = picture.pivot ?? [0, 0];
    return [{ drawing: sprite(picture.sprite), at: [at[0] - x, at[1] - y] as const }];
  });
}
