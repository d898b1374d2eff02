import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { UIRoot } from '@/layer/stage/UIRoot';
import { Clock } from '@/layer/time/Clock';
import { Scheduler } from '@/layer/time/Scheduler';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { Tweens } from '@/layer/tween/Tweens';
import { UIBar } from '@/layer/widgets/UIBar';
import { SetttingController } from '@/player/Setting/SetttingController';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Game } from '../harness/Game';
import { OwnAnswers } from '../OwnAnswers';
import { type Sample, samples } from '../samples';
import { startRichly } from './beginRichly';
import { buttonsOnScreen } from './buttonsOnScreen';
import { differences, type Look, lookOf } from './lookOf';
import { open, ownOpenings, REAL } from './openings';

const HOUR = 3600;
/** Games begin at 10:00. */
const UNTIL_MIDNIGHT = 14;
const UNTIL_MORNING = 8;
/** Until the client has heard of the new day, and has asked for all of it. */
const NEW_DAY_SECONDS = 6;
const OUTAGE_SECONDS = 12;
const ANSWER_SECONDS = 1;
const PAID_MS = 100;
/** Enough for an answer, and too short for anything to move. */
const BLINK = 0.05;

const GAINS: GoodsList = [
  [JADE, 0, 5000],
  [STONES, 0, 70_000_000],
];

/** They lie under every other screen. */
const HOMES = ['CityMain', 'ModelwarView', 'MainLineChalView', 'MainBottomSkin'];

/** What is different each time. */
const CHANGING = [
  /^TiandiBangView\.opponent/,
  /^ZongZuYaoQing\.list/,
  /^FriendView\.list/,
  /^ZongZuCreate\.(flag|emblem)/,
  /^SanHuangSearchView\.list/,
  /^CampBattleSelectView\.(group_chat|bubble|lab_random)/,
  // The neighbours build on.
  /\.tower\.com_lou\d\b/,
  // News run over the screen, or come once a day.
  /\.(com_danmu|list_xiaoxi)\b/,
  // It comes up once a day.
  /^HunDunActTips$/,
  // It flashes once.
  /^SiXiangTaGuanXingView\.com_reward\.com_texiao$/,
  // It is ticked before the player has confirmed that.
  /\.btn_smdl$/,
  // The buttons for testers add to it.
  /^ItemTips\.tipComp\.labNum$/,
  // The merchant is on his way to it.
  /^ZhuXianJianZhenView\.manBtn$/,
];

const screens = ownOpenings.filter((name) => samples[name]?.id);
const marked = (mark?: Sample['sweep']) => screens.filter((name) => samples[name]?.sweep === mark);
const [plain, once, decides, restless] = [marked(), marked('once'), marked('decides'), marked('restless')];

test.each([...plain, ...decides.map((name) => name + REAL)])(
  '%s reads like opened anew after the line broke, midnight and 08:00',
  staysTrue,
);

test.each([...plain, ...once, ...decides])('%s leaves the player where he is', leavesPlayer);

test.each([...plain, ...once, ...decides])('%s hears what was lost on the way', hearsAll);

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

async function staysTrue(opening: string): Promise<void> {
  const name = opening.replace(REAL, '');
  const game = await startRichly();
  await open(game, opening);
  OwnAnswers.gInst().end();
  const before = screensOpen();
  game.line?.cut();
  game.player.setLevel(81);
  await game.wait(OUTAGE_SECONDS);
  const opened = screensOpen().filter((screen) => !before.includes(screen));
  expect([...opened.map(String), ...(await staleParts(game, name))]).toEqual([]);

  // Claims and attempts of today make the next day another one.
  const walk = tapAll(game, name);
  walks.set(name, walk);
  await walk;
  await open(game, name + REAL);
  // From there alone a way leads on.
  if (screensOpen().every(({ parent }) => parent?.name === 'uiLayer')) {
    await changeElsewhere(game);
    expect(await staleParts(game, name)).toEqual([]);
  }
  for (const hours of [UNTIL_MIDNIGHT, UNTIL_MORNING]) {
    game.zone.calendar.time += hours * HOUR;
    await game.wait(NEW_DAY_SECONDS);
    expect(await staleParts(game, name)).toEqual([]);
  }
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
  const shown = look();
  await open(game, name + REAL);
  await game.wait(ANSWER_SECONDS);
  return differences(shown, look());
}

async function leavesPlayer(name: string): Promise<void> {
  const { moved } = await walkThrough(name);
  expect(moved).toEqual([]);
}

async function hearsAll(name: string): Promise<void> {
  const missing: string[] = [];
  const { asking } = await walkThrough(name);
  for (const way of asking) {
    const shown = await lookAfterOutage(name, way);
    const changes = differences(shown, await lookAfterOutage(name, way, Number.POSITIVE_INFINITY));
    // Some screens open or close only with the answer.
    const parts = changes.filter((change) => /^\w+\./.test(change));
    if (parts.length) missing.push(`${way}: ${parts}`);
  }
  expect(missing).toEqual([]);
}

interface Walk {
  /** What a refresh changes after which tap. */
  readonly moved: string[];
  /** The buttons that ask the zone, each of its kind once. */
  readonly asking: string[];
}

const walks = new Map<string, Promise<Walk>>();
const asked = new Set<string>();

async function walkThrough(name: string): Promise<Walk> {
  const walk = walks.get(name) ?? tapAll(await startRichly(), name);
  walks.set(name, walk);
  return walk;
}

async function tapAll(game: Game, name: string): Promise<Walk> {
  const schedule = vi.spyOn(Scheduler.prototype, 'schedule');
  const countTicks = () => schedule.mock.results.filter(({ value }) => value.active && !value.repeat).length;
  await open(game, name + REAL);
  const walk: Walk = { moved: [], asking: [] };
  for (const way of buttonsOnScreen().keys()) {
    const serve = vi.spyOn(game.zone, 'serve');
    // What is ordered for money is paid at once.
    Clock.gInst().after(PAID_MS, () => game.zone.beat(game.player));
    await tap(game, way);
    const requests = serve.mock.calls.map(([, id]) => id).filter((id) => id !== NProtoNum.CS_251);
    serve.mockRestore();
    const kind = `${way.replace(/\d+/g, '')} ${requests}`;
    if (requests.length && !asked.has(kind)) walk.asking.push(way);
    asked.add(kind);
    const before = look();
    const ticks = countTicks();
    const started = tweensOf(() => ViewMgr.gInst().refresh());
    if (countTicks() > ticks) started.push('a second tick');
    await game.wait(BLINK);
    const changes = [...differences(before, look()), ...started];
    if (changes.length) walk.moved.push(`${way}: ${changes}`);
    if (changes.length || requests.length || screensOpen().length > 1) await open(game, name + REAL);
  }
  schedule.mockRestore();
  return walk;
}

async function lookAfterOutage(name: string, way: string, delay = 0): Promise<Look> {
  const game = await startRichly();
  await open(game, name + REAL);
  game.delayAnswers(delay);
  await tap(game, way);
  game.line?.cut();
  await game.wait(OUTAGE_SECONDS);
  // Fights may have gone on, and asked in vain.
  game.errors.length = 0;
  return look();
}

/** Another tap may have taken the button away. What the game says of odd ones doesn't matter here. */
async function tap(game: Game, button: string): Promise<void> {
  const place = buttonsOnScreen().get(button);
  if (place) await game.hurry(place, [0]);
  await game.wait(ANSWER_SECONDS);
  game.errors.length = 0;
}

/** Bars may fill again to where they stand. */
function tweensOf(action: () => void): string[] {
  const add = vi.spyOn(Tweens.prototype, 'add');
  action();
  const targets = add.mock.calls.map(([tween]) => tween.target);
  add.mockRestore();
  return targets.filter((target) => !(target instanceof UIBar)).map(String);
}

function look(): Look {
  const parts = screensOpen().flatMap((screen) => [...lookOf(screen)]);
  return new Map(parts.filter(([way]) => !CHANGING.some((pattern) => pattern.test(way))));
}

/** What floats by doesn't count. */
function screensOpen(): UIObject[] {
  const layers = UIRoot.gInst().view.children.filter(({ name }) => name !== 'floaterLayer');
  const objects = layers.flatMap((layer) => (layer instanceof UIComponent ? layer.children : []));
  return objects.filter((object) => !HOMES.includes(object.constructor.name) && object.name !== 'maskImg');
}
