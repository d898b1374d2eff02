import type { PointData } from 'pixi.js';
import { expect, test } from 'vitest';
import { Clock } from '@/layer/time/Clock';
import type { Game } from '../harness/Game';
import { beginRichly, startRichly } from './beginRichly';
import { buttonsOnScreen } from './buttonsOnScreen';
import { FrameButtons } from './FrameButtons';
import { type Deed, Ledger } from './Ledger';
import { open, ownFeatures } from './openings';
import { type Fault, provenFaults } from './provenFaults';

const ANSWER_MS = 600;
/** Before the answer to the first tap and soon after it; then on what they have brought under the finger. */
const TAPS_MS = [
  [0, 100, 300, 500, 700, 900],
  [0, 100, 300, 500],
];
const REST_SECONDS = 2;
const AT_ONCE_MS = 50;
const frames = new FrameButtons();
/** Once it is switched on, the rod is lifted by itself when the float is there. */
const BY_ITSELF = /ChuiDiaoMainView\.checkBt .* CS_23101/;

test.each(ownFeatures)('hurried fingers pay once in %s: %s', async (_feature, _names, openings) => {
  expect(await provenFaults(openings, tapAll)).toEqual([]);
});

async function tapAll(openings: readonly string[]): Promise<Fault[]> {
  const game = await startRichly();
  const ledger = new Ledger(game);
  const faults: Fault[] = [];
  for (const opening of openings) {
    const own = await tapButtons(opening, game, ledger).catch((error) => [String(error)]);
    faults.push(...own.map((fault) => ({ opening, fault })));
  }
  // Made-up news may speak of what the tables lack.
  game.errors.length = 0;
  return faults;
}

/** In the same game until something has been given or taken there. */
async function tapButtons(opening: string, game: Game, ledger: Ledger): Promise<string[]> {
  const faults: string[] = [];
  const beginAnew = async () => {
    await beginRichly(game);
    ledger.watch(game);
  };
  const show = async () => {
    await open(game, opening);
    return buttonsOnScreen();
  };
  if (ledger.isGameUsed) await beginAnew();
  const buttons = [...(await show()).keys()];
  for (const button of buttons.filter((one) => frames.isToTry(one, opening))) {
    let place = ledger.deeds.length ? undefined : (await show().catch(() => undefined))?.get(button);
    if (!place) {
      await beginAnew();
      place = (await show()).get(button);
    }
    if (!place) continue;
    const own = await faultsAt(place, game, ledger);
    faults.push(...own.map((fault) => `${button} ${fault}`));
  }
  return faults.filter((fault) => !BY_ITSELF.test(fault));
}

async function faultsAt(place: PointData, game: Game, ledger: Ledger): Promise<string[]> {
  const faults: string[] = [];
  ledger.deeds.length = 0;
  game.delayAnswers(ANSWER_MS);
  for (const taps of TAPS_MS) {
    const start = Clock.gInst().now;
    await game.hurry(place, taps);
    await game.wait(REST_SECONDS);
    faults.push(...hurriedDeeds(ledger.deeds, start));
  }
  game.delayAnswers(0);
  const orders = ledger.deeds.filter(({ isOrder }) => isOrder);
  if (orders.length > 1) faults.push(`orders ${orders.length} times`);
  const gifts = [...ledger.silentGifts].map((request) => `${request} gives something in silence`);
  return [...faults, ...gifts];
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
