/*
 * Plays the same story twice, with `TURNED` set to "1" and then to an empty string, and expects
 * equal snapshots of the day, the lit dots and the event icons. Each run starts its own game, and
 * its looks are compared one by one in order.
 */
import { startGame } from '@test/harness/Game';
import { afterEach, expect, test, vi } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { DAY } from '@/core/time/duration';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';

/** Until all is told, also what the client asks for. */
const NEWS = 30;

afterEach(() => vi.unstubAllEnvs());

/**
 * Sorted, so that the order in which ids were added makes no difference.
 */
const namesOf = (ids: readonly number[]) => ids.map((id) => String(UIConstEnum[id])).sort();

function litDots(): string[] {
  // A numeric enum also lists its names among its values, so only the numbers are kept.
  const ids = Object.values(UIConstEnum).filter((id) => typeof id === 'number');
  const isLit = (key: string | number) => ReddotMgr.getValue(key) > 0;
  return [...Object.values(ReddotEnum).filter(isLit), ...namesOf(ids.filter(isLit))];
}

/** What the city shows after a login, on later days, and after lost lines. */
async function play(turned: string): Promise<object[]> {
  vi.stubEnv('TURNED', turned);
  const game = await startGame();
  const seen: object[] = [];
  const look = async () => {
    await game.wait(NEWS);
    const day = game.zone.calendar.openDays;
    seen.push({ day, dots: litDots(), icons: namesOf([...CustomActCtrl.gInst().all_cfgID]) });
  };
  await look();
  // The steps add up: these looks come about 1, 2, 7 and 15 days after the first.
  for (const days of [1, 1, 5, 8]) {
    game.zone.calendar.time += days * DAY;
    await look();
  }
  game.line?.cut();
  await look();
  await game.reload();
  await game.enter();
  await look();
  return seen;
}

test('the same dots are lit, and the same events are on, in whichever order the server tells things', async () => {
  expect(await play('1')).toEqual(await play(''));
});
