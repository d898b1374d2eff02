import { expect, test } from 'vitest';
import { Clock } from '@/layer/time/Clock';
import type { Game } from '../harness/Game';
import { beginRichly, startRichly } from './beginRichly';
import { buttonsOnScreen } from './buttonsOnScreen';
import { type Deed, Ledger } from './Ledger';
import { open, ownOpenings } from './openings';

const ANSWER_MS = 600;
/** Before the answer to the first tap and soon after it; then on what they have brought under the finger. */
const TAPS_MS = [
  [0, 100, 300, 500, 700, 900],
  [0, 100, 300, 500],
];
const REST_SECONDS = 2;
const AT_ONCE_MS = 50;

test.each(ownOpenings)('hurried fingers pay once: %s', async (opening) => {
  const game = await startRichly();
  const faults: string[] = [];
  let ledger = new Ledger(game);
  await open(game, opening);
  for (const button of [...buttonsOnScreen().keys()]) {
    const comeBack = async () => {
      await open(game, opening);
      return buttonsOnScreen().get(button);
    };
    let place = ledger.deeds.length ? undefined : await comeBack().catch(() => undefined);
    if (!place) {
      ledger = await begin(game);
      place = await comeBack();
    }
    if (!place) continue;
    ledger.deeds.length = 0;
    game.delayAnswers(ANSWER_MS);
    for (const taps of TAPS_MS) {
      const start = Clock.gInst().now;
      await game.hurry(place, taps);
      await game.wait(REST_SECONDS);
      faults.push(...hurriedDeeds(ledger.deeds, start).map((deed) => `${button} ${deed}`));
    }
    game.delayAnswers(0);
    const orders = ledger.deeds.filter(({ isOrder }) => isOrder);
    if (orders.length > 1) faults.push(`${button} orders ${orders.length} times`);
    faults.push(...ledger.strangeAnswers);
    faults.push(...[...ledger.silentGifts].map((request) => `${request} gives something in silence`));
  }
  // Made-up news may speak of what the tables lack.
  game.errors.length = 0;
  expect(faults).toEqual([]);
});

async function begin(game: Game): Promise<Ledger> {
  await beginRichly(game);
  return new Ledger(game);
}

/** What has cost something since then, but for the first tap, and for late ones on a button that has stayed as it was. */
function hurriedDeeds(deeds: readonly Deed[], start: number): string[] {
  const first = deeds.find(({ at }) => at >= start && at < start + AT_ONCE_MS);
  const isMeant = ({ at, request }: Deed) =>
    at >= start + ANSWER_MS && (!first || (first.costs && first.request === request));
  return deeds
    .filter((deed) => deed.costs && deed.at >= start && deed !== first && !isMeant(deed))
    .map(({ request, at }) => `${request} after ${at - start} ms`);
}
