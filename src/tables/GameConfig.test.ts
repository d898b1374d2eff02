/*
 * Runs the real loader against files and packages held in memory, and lets time pass by hand
 * through the clock. The loads go through `load`, which fails as often as `failures` says, so a
 * test sets that record before it starts the loader. Progress and completion land in `events` in
 * the order in which they are sent, and the tests compare that list or the decoded tables.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { LoginParams } from '@/core/start/LoginParams';
import { provideFiles } from '@/layer/assets/files';
import { providePackages } from '@/layer/layout/UIPackages';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { Config } from './Config';
import { GameConfig } from './GameConfig';
import { mergeRows } from './mergeRows';

const files: Record<string, unknown> = {
  'pictures/index.json': { atlases: [], pictures: {} },
  'config/json/config2.json': mergeRows([{ B_115: [{ id: 1 }], B_116: [{ gift_id: 1 }] }]),
  'config/json/config0.json': mergeRows([{ B_115: [{ id: 2 }] }]),
  'config/json/config3.json': {},
};

let failures: Record<string, number>;
let events: unknown[];

const play = (ms: number) => Clock.gInst().advance(ms, () => new Promise(setImmediate));

/** Fails as often as `failures` says of the name. */
async function load<T>(name: string, content: T): Promise<T> {
  // Counts down at each call: with Common at 2 the first two calls throw and the third gives the
  // content.
  const left = failures[name] ?? 0;
  failures[name] = left - 1;
  if (left > 0) throw new Error(`${name} is out of reach`);
  return content;
}

beforeEach(() => {
  dropRun();
  events = [];
  provideFiles({ names: Object.keys(files), json: (file) => load(file, files[file]) });
  providePackages({ Common: () => load('Common', {}), Fight: () => load('Fight', {}) });
  GameWorld.control.on(MsgType.login_loading_update, ({ per }: { per: number }) =>
    events.push(per.toFixed(2)),
  );
  GameWorld.control.on(MsgType.config_load_complete, () => events.push('complete'));
});

it('loads tables and packages, tries again what fails, and then says that it is complete', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  failures = { Common: 2, 'config/json/config0.json': 1 };
  GameConfig.gInst().StartloadConfigs();
  await play(200);
  // Three things are awaited, the config folder and two packages. Fight alone loads at the first
  // go, so 1 - 2/3 gives 0.33.
  expect(events).toEqual(['0.33']);
  expect(LoginParams.gInst().loadResComplete).toBe(false);
  await play(1000);
  expect(events).toEqual(['0.33', '0.67', '1.00', 'complete']);
  expect(log.mock.calls.filter(([text]) => text === '资源加载异常')).toEqual(
    Array(2).fill(['资源加载异常', 'Common']),
  );
  expect(LoginParams.gInst().loadResComplete).toBe(true);
});

it('takes a table that two files hold from the later one', async () => {
  failures = {};
  GameConfig.gInst().StartloadConfigs();
  await play(1000);
  // config0.json is listed after config2.json, so its B_115 replaces the other one whole: row 1 is
  // gone, not joined with row 2.
  expect([Object.keys(Config.B_115), Object.keys(Config.B_116)]).toEqual([['2'], ['1']]);
});
