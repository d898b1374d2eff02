/*
 * Plays the eight logins from the first day to their end: with every gift claimed, with none
 * claimed, and with a player who stays away for days. The tests move the zone's days since opening
 * and wait a moment, then compare the icon, the red dot and the screen with what that day should
 * bring.
 */
import { startGame } from '@test/harness/Game';
import { TestClient } from '@zone/TestClient';
import { expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { SC_272 } from '@/protocol/server.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { SC_10140 } from './EightLogin.messages';

const { eight_login } = UIConstEnum;
const DAYS = 8;
const BEAT = 3;

const hasIcon = () => CustomActCtrl.gInst().all_cfgID.includes(eight_login);

test('eight days bring eight gifts, and the last one ends them', async () => {
  const game = await startGame();
  const dot = () => ReddotMgr.getValue(eight_login);
  await game.open(eight_login);
  expect([game.read('EightLoginView'), hasIcon()]).toEqual([expect.stringContaining('第二天相赠'), true]);
  for (let day = 1; day <= DAYS; day++) {
    game.zone.calendar.openDays = day;
    await game.wait(BEAT);
    // The day is part of the pair so that a failure names it.
    expect([day, dot()]).toEqual([day, 1]);
    await game.tap(`EightLoginView.item${day - 1}`);
    expect([day, dot()]).toEqual([day, 0]);
    await game.closeRewards();
    if (day === 2) expect(game.read('EightLoginView')).toContain('第八天相赠');
  }
  expect([game.sees('EightLoginView'), hasIcon()]).toEqual([false, false]);
});

test('what is left on the ninth day can’t be claimed any more, and the eighth may be told twice', async () => {
  const game = await startGame();
  // Nothing is claimed on the way, so all eight gifts are still waiting when the ninth day comes.
  for (let day = 1; day <= DAYS; day++) {
    game.zone.calendar.openDays = day;
    await game.wait(BEAT);
  }
  await game.open(eight_login);
  // Counting the same day again would make it nine and close the screen; the remaining time shows
  // that it didn't.
  game.player.send(SC_272, { openDays: DAYS, open08Day: DAYS });
  await game.settle();
  expect(game.read('EightLoginView.labTime')).toContain('剩余时间');
  game.zone.calendar.openDays = DAYS + 1;
  await game.wait(BEAT);
  expect(game.sees('EightLoginView')).toBe(false);
  // After a reload the client knows only what the zone tells it.
  await game.reload();
  await game.enter();
  expect(hasIcon()).toBe(false);
});

test('a day counts for whoever was there, whatever events have ended meanwhile', async () => {
  const game = await startGame();
  // This role is there on the first day and leaves at once. Its return on the ninth is its second
  // login day, so the count is 2.
  TestClient.withRole(game.zone, '梅').close();
  for (let day = 2; day <= DAYS + 1; day++) {
    game.zone.calendar.openDays = day;
    await game.wait(BEAT);
  }
  expect(TestClient.withRole(game.zone, '梅').latest(SC_10140)?.loginDays).toBe(2);
});
