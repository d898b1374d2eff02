import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { samples } from '../samples';
import { BrowserGame } from './BrowserGame';

const PICTURES = 'test/browser/pictures';
/** Pictures and transitions have come to their end. */
const SETTLED_MS = 600;

let game: BrowserGame;

beforeAll(async () => {
  game = await BrowserGame.open();
  await game.page.waitForTimeout(SETTLED_MS);
});
afterAll(() => game?.close());

beforeEach(() => {
  game.errors.length = 0;
});
