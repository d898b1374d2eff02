/*
 * Buys privileges in a running game and checks the term shown, the held state and the red dot.
 * Purchases go through the real buttons, after which the tests wait for the payment and close the
 * rewards.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { PrivilegeByType } from '@/core/mainline/MainLineGuajiVo';
import { DAY } from '@/core/time/duration';
import { openPrivileges } from '@/mainline/ZhuxianGuaji/privilege';
import { SC_20102 } from '@/player/TeQuan/TeQuan.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';

const { meiri_tequan, teQuan } = UIConstEnum;
const { MainQuestAFKTimesPrivilege } = PrivilegeByType;
const PAYING_SECONDS = 3;

test('both privileges are bought on the page, whose dot lights until one has looked', async () => {
  const game = await startGame();
  expect(ReddotMgr.getValue(meiri_tequan)).toBe(1);
  openPrivileges();
  await game.settle();
  // The page opens on the supreme tab first. Closing it resets the tab, so the second pass finds
  // the daily privilege.
  for (const [offered, held] of [
    ['有限期：30天', '剩余时间：30天00时'],
    ['有限期：永久', '剩余时间：永久'],
  ]) {
    // Opening the page has already put the dot out, before anything is bought.
    expect([game.read('MeiRiTeQuanView.timeLb'), ReddotMgr.getValue(meiri_tequan)]).toEqual([offered, 0]);
    await game.tap('MeiRiTeQuanView.buyBtn');
    await game.wait(PAYING_SECONDS);
    await game.closeRewards();
    // Seven characters reach as far as 剩余时间：30, which leaves out the unit and the hours, as these
    // depend on the time that has passed.
    expect(game.read('MeiRiTeQuanView.timeLb').slice(0, 7)).toBe(held?.slice(0, 7));
    await game.tap('ActComView.baseBg.btnCloseBase');
    await game.open(meiri_tequan);
  }
});

test('a privilege that never ends says so', async () => {
  const game = await startGame();
  // Sent straight to the client, without a purchase, to give the privilege a time of -1.
  game.player.send(SC_20102, { infoList: [{ cfgId: MainQuestAFKTimesPrivilege, time: -1 }] });
  openPrivileges();
  await game.settle();
  expect(game.read('MeiRiTeQuanView.timeLb')).toBe('剩余时间：永久');
});

test('the dot lights again each morning, until the privilege is bought', async () => {
  const game = await startGame();
  await game.open(meiri_tequan);
  // Looking puts the dot out, so the first value is 0. One day later, with nothing bought, it must
  // be 1.
  const dots = [ReddotMgr.getValue(meiri_tequan)];
  await game.tap('ActComView.baseBg.btnCloseBase');
  game.zone.calendar.time += DAY;
  await game.wait(PAYING_SECONDS);
  dots.push(ReddotMgr.getValue(meiri_tequan));
  expect(dots).toEqual([0, 1]);
});

test('cards are bought with money or goods', async () => {
  const game = await startGame();
  await game.open(teQuan);
  // The two cards are bought with different buttons, but both must end as 已激活.
  for (const [card, button] of [
    [0, 'activateBtn'],
    [1, 'buyBtn'],
  ]) {
    await game.tap(`TeQuanView.list[${card}].${button}`);
    await game.wait(PAYING_SECONDS);
    await game.closeRewards();
    expect(game.read(`TeQuanView.list[${card}]`)).toContain('已激活');
  }
});
