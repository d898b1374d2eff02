import type { Game } from '../harness/Game';
import { startRichly } from './beginRichly';
import { type Walk, Walker } from './Walker';

const walks = new Map<string, Promise<Walk>>();

/** Walks through an opening in a game that the test goes on with. */
export function walkIn(game: Game, opening: string): Promise<Walk> {
  const walk = new Walker(game, opening).tapAll();
  walks.set(opening, walk);
  return walk;
}

/** The walk through an opening, which all tests share. */
export async function walkThrough(opening: string): Promise<Walk> {
  return walks.get(opening) ?? walkIn(await startRichly(), opening);
}
