import { expect, test, vi } from 'vitest';
import { Scheduler } from '@/layer/time/Scheduler';
import { Tweens } from '@/layer/tween/Tweens';
import { UIBar } from '@/layer/widgets/UIBar';
import { NProtoNum } from '@/protocol/NProtoNum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { type Game, startGame } from '../harness/Game';
import { beginRichly } from './beginRichly';
import { differences, type Look, lookOf } from './lookOf';
import { openAnew, ownScreens } from './ownScreens';
import { screensOpen, tappable } from './ways';

const HOUR = 3600;
/** Games begin at 10:00. */
const UNTIL_MIDNIGHT = 14;
const UNTIL_MORNING = 8;
/** Until the client has heard of the new day, and has asked for all of it. */
const NEW_DAY_SECONDS = 6;
const OUTAGE_SECONDS = 12;
const ANSWER_SECONDS = 1;
/** Enough for an answer, and too short for anything to move. */
const BLINK = 0.05;

/** What is different each time. */
const CHANGING = [
  /^TiandiBangView\.opponent/,
  /^ZongZuYaoQing\.list/,
  /^FriendView\.list/,
  /^ZongZuCreate\.(flag|emblem)/,
  // It flashes once.
  /^SiXiangTaGuanXingView\.com_reward\.com_texiao$/,
  // It is ticked before the player has confirmed that.
  /\.btn_smdl$/,
  // The buttons for testers add to it.
  /^ItemTips\.tipComp\.labNum$/,
];
/** What opens a second time reads otherwise, whatever has happened meanwhile. */
const ONCE = new Set([
  // They play, count or end by themselves.
  ...['CreateRoleView', 'DianFengDuiJueDuiJueView', 'ViewLoadUI', 'ViewKaifuTime', 'YiShouJinHuaTxView'],
  ...['TimeLimitedView', 'WakeUpGiftView'],
  // They tell what has happened.
  ...['ViewXianYuanGet', 'MainLineGuajiRewardView', 'QieCuoBattleView', 'QieCuoFailView'],
  // Their taps leave something else to tap.
  ...['EmailContentView', 'YuanShenUpStar', 'YuanShenUpStar.top'],
  // The home screens know what they ask for.
  ...['BaiChouEntry', 'BaiChouEntry.chapters', 'ModelwarView'],
]);
const lasting = ownScreens.filter((name) => !ONCE.has(name));

test.each(lasting)(
  '%s reads like opened anew after midnight, after 08:00 and after the line broke',
  async (name) => {
    const game = await startRichGame();
    await openAnew(game, name);
    for (const hours of [UNTIL_MIDNIGHT, UNTIL_MORNING]) {
      game.zone.calendar.time += hours * HOUR;
      await game.wait(NEW_DAY_SECONDS);
      expect(await staleParts(game, name)).toEqual([]);
    }
    const before = screensOpen();
    game.line?.cut();
    game.player.setLevel(81);
    game.zone.calendar.time += 24 * HOUR;
    await game.wait(OUTAGE_SECONDS);
    const opened = screensOpen().filter((screen) => !before.includes(screen));
    expect([...opened.map(String), ...(await staleParts(game, name))]).toEqual([]);
  },
);

async function startRichGame(): Promise<Game> {
  const game = await startGame();
  await beginRichly(game);
  return game;
}

async function staleParts(game: Game, name: string): Promise<string[]> {
  const shown = look();
  await openAnew(game, name);
  return differences(shown, look());
}

test.each(ownScreens)('%s leaves the player where he is', async (name) => {
  const { moved } = await walkThrough(name);
  expect(moved).toEqual([]);
});

test.each(ownScreens)('%s hears what was lost on the way', async (name) => {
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
});

interface Walk {
  /** What a refresh changes after which tap. */
  readonly moved: string[];
  /** The buttons that ask the zone, each of its kind once. */
  readonly asking: string[];
}

const walks = new Map<string, Promise<Walk>>();
const asked = new Set<string>();

function walkThrough(name: string): Promise<Walk> {
  const walk = walks.get(name) ?? tapAll(name);
  walks.set(name, walk);
  return walk;
}

async function tapAll(name: string): Promise<Walk> {
  const schedule = vi.spyOn(Scheduler.prototype, 'schedule');
  const countTicks = () => schedule.mock.results.filter(({ value }) => value.active && !value.repeat).length;
  const game = await startRichGame();
  await openAnew(game, name);
  const walk: Walk = { moved: [], asking: [] };
  for (const way of tappable(screensOpen()).keys()) {
    const serve = vi.spyOn(game.zone, 'serve');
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
    if (changes.length || requests.length || screensOpen().length > 1) await openAnew(game, name);
  }
  schedule.mockRestore();
  return walk;
}

async function lookAfterOutage(name: string, way: string, delay = 0): Promise<Look> {
  const game = await startRichGame();
  await openAnew(game, name);
  game.delayAnswers(delay);
  await tap(game, way);
  game.line?.cut();
  await game.wait(OUTAGE_SECONDS);
  // Fights may have gone on, and asked in vain.
  game.errors.length = 0;
  return look();
}

/** Other taps may have taken the target away. What the game says of odd ones doesn't matter here. */
async function tap(game: Game, way: string): Promise<void> {
  const target = tappable(screensOpen()).get(way);
  if (target) await game.tap(target);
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
