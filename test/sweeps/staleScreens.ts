import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { SetttingController } from '@/player/Setting/SetttingController';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Game } from '../harness/Game';
import { OwnAnswers } from '../OwnAnswers';
import { type Sample, samples } from '../samples';
import { startRichly } from './beginRichly';
import { differences } from './lookOf';
import { lookOfScreens } from './lookOfScreens';
import { newsMissed } from './lostAnswers';
import { isMadeUp, open, ownFeatures, ownOpenings, REAL } from './openings';
import { type Fault, provenFaults } from './provenFaults';
import { screensOpen } from './screensOpen';
import { Walker } from './Walker';
import { walkIn, walkThrough } from './walks';

const HOUR = 3600;
/** Games begin at 10:00. */
const UNTIL_MIDNIGHT = 14;
const UNTIL_MORNING = 8;
/** Until the client has heard of the new day, and has asked for all of it. */
const NEW_DAY_SECONDS = 6;
const OUTAGE_SECONDS = 12;
const ANSWER_SECONDS = 1;

const GAINS: GoodsList = [
  [JADE, 0, 5000],
  [STONES, 0, 70_000_000],
];

const screens = ownOpenings.filter((name) => samples[name]?.id);
const marked = (mark?: Sample['sweep']) => screens.filter((name) => samples[name]?.sweep === mark);
const [plain, once, decides, restless] = [marked(), marked('once'), marked('decides'), marked('restless')];
const steady = [...plain, ...once, ...decides];
const madeUp = byFeature(isSteadyNews);

test.each([...plain, ...decides.map((name) => name + REAL)])(
  '%s reads like opened anew after midnight, 08:00 and a broken line',
  staysTrue,
);

test.each(steady.map((name) => name + REAL))(
  '%s leaves the player where he is, and with what he has chosen',
  leavesPlayer,
);

test.each(madeUp)('so does made-up news in %s: %s', async (_feature, _names, news) => {
  expect(await provenFaults(news, walkTogether)).toEqual([]);
});

test.each(byFeature((opening) => steady.includes(opening)))(
  'what was lost on the way is heard in %s: %s',
  (_feature, _names, openings) => hearsAll(...openings),
);

describe('a mark that is no longer needed fails', () => {
  const { stackTraceLimit } = Error;
  // Vitest looks up where each of them fails, which holds up all others for a minute.
  beforeAll(() => {
    Error.stackTraceLimit = 0;
  });
  afterAll(() => {
    Error.stackTraceLimit = stackTraceLimit;
  });

  test.fails.each([...once, ...decides])('%s', staysTrue);

  test.fails.each(restless)('%s', async (name) => {
    for (const check of [staysTrue, leavesPlayer, hearsAll]) await check(name);
  });
});

function byFeature(isMeant: (opening: string) => boolean) {
  return ownFeatures.flatMap(([feature, , openings]) => {
    const meant = openings.filter(isMeant);
    return meant.length ? [[feature, meant.join(', '), meant] as const] : [];
  });
}

function isSteadyNews(opening: string): boolean {
  return isMadeUp(opening) && samples[opening]?.sweep !== 'restless';
}

async function staysTrue(opening: string): Promise<void> {
  const name = opening.replace(REAL, '');
  const game = await startRichly();
  // Claims and attempts of today make the next day another one.
  await walkIn(game, name + REAL);
  await open(game, name + REAL);
  // From there alone a way leads on.
  if (screensOpen().every(({ parent }) => parent?.name === 'uiLayer')) {
    await changeElsewhere(game);
    expect(await staleParts(game, name)).toEqual([]);
  }
  for (const hours of [UNTIL_MIDNIGHT, UNTIL_MORNING]) {
    const isOpen = screensOpen().length > 0;
    game.zone.calendar.time += hours * HOUR;
    await game.wait(NEW_DAY_SECONDS);
    const stale = await staleParts(game, name);
    // What was claimed can be there again.
    if (isOpen) expect(stale).toEqual([]);
  }

  // What is made up comes last.
  await open(game, opening);
  OwnAnswers.gInst().end();
  const before = screensOpen();
  game.line?.cut();
  game.player.setLevel(83);
  await game.wait(OUTAGE_SECONDS);
  const opened = screensOpen().filter((screen) => !before.includes(screen));
  expect([...opened.map(String), ...(await staleParts(game, name))]).toEqual([]);
}

/** The player goes on to another screen, gets goods, a level and a name there, and comes back. */
async function changeElsewhere(game: Game): Promise<void> {
  const { SettingMain, email } = UIConstEnum;
  const elsewhere = ViewMgr.gInst().isShowById(SettingMain) ? email : SettingMain;
  await game.open(elsewhere);
  SetttingController.gInst().changeName_CS_143({ name: '听雪' });
  game.player.setLevel(82);
  game.player.grant(GAINS);
  await game.settle();
  await game.closeRewards();
  ViewMgr.close(elsewhere);
  await game.wait(ANSWER_SECONDS);
}

async function staleParts(game: Game, name: string): Promise<string[]> {
  const shown = lookOfScreens();
  await open(game, name + REAL);
  await game.wait(ANSWER_SECONDS);
  return differences(shown, lookOfScreens());
}

async function leavesPlayer(opening: string): Promise<void> {
  const { faults } = await walkThrough(opening);
  expect(faults).toEqual([]);
}

/** What is made up changes little in the game; but some screens open only once. */
async function walkTogether(openings: readonly string[]): Promise<Fault[]> {
  const game = await startRichly();
  const faults: Fault[] = [];
  for (const opening of openings) {
    const walk = new Walker(game, opening).tapAll();
    const { faults: own } = await walk.catch((error) => ({ faults: [String(error)] }));
    faults.push(...own.map((fault) => ({ opening, fault })));
  }
  return faults;
}

async function hearsAll(...names: string[]): Promise<void> {
  expect(await provenFaults(names, newsMissed)).toEqual([]);
}
