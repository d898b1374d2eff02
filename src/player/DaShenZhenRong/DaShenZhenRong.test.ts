/*
 * Plays the showcase through the game harness, from its opening by itself to votes, muting, the
 * limit of days, the level and a cut line. Each test begins in a freshly entered game with a
 * player of level 30, where the showcase has already opened. Tests that need it closed therefore
 * close it first, and those that change the player or the zone on the server's side reload and
 * enter again.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { SC_23400 } from './DaShenZhenRong.messages';
import { DaShenZhenRongCtrl } from './DaShenZhenRongCtrl';
import { DaShenZhenRongVo } from './DaShenZhenRongVo';

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // Set before the reload, so that the player enters with this level.
  game.player.role.level = 30;
  await game.reload();
  await game.enter();
});

/** The server shows the strongest players once more. */
async function showAgain(): Promise<void> {
  // Sends back what the client holds, so a test can alter that data first and then have it shown.
  game.player.send(SC_23400, DaShenZhenRongVo.gInst().getDataInfo() ?? {});
  await game.wait(1);
}

const isShown = () => game.sees('DaShenZhenRongMainView');

test('the showcase opens by itself, and a vote for a pet counts at once', async () => {
  const store = DaShenZhenRongVo.gInst();
  expect([isShown(), store.getZhanLiTop().length]).toEqual([true, 3]);
  expect(ReddotMgr.getValue(ReddotEnum.DashenZhnRong_Red)).toBe(1);
  await game.tap('DaShenZhenRongMainView.btn_rank');
  // Taken before the vote and compared after it: the store must count one more than this entry
  // still says.
  const [first] = store.getRankData();
  await game.tap('DaShenZhenRongRankView.list_rank[0].btn_dianzan');
  expect(store.getHeatByYishouId(first?.gid ?? 0)).toBe((first?.heat ?? 0) + 1);
  expect(game.read('DaShenZhenRongRankView.list_rank[0]')).toContain(String((first?.heat ?? 0) + 1));
  expect(game.read('DaShenZhenRongRankView')).not.toContain('投票');
  expect(ReddotMgr.getValue(ReddotEnum.DashenZhnRong_Red)).toBe(0);
});

test('muted, it stays closed for the day, until the mark is taken off', async () => {
  await game.tap('DaShenZhenRongMainView.com_checkBox');
  await game.tap('DaShenZhenRongMainView.baseBg.btnCloseBase');
  await showAgain();
  expect(isShown()).toBe(false);
  // Muting stops only the opening by itself; opened on request, the window is there to take the
  // mark off.
  await game.open(UIConstEnum.DaShenZhenRong_Main);
  await game.tap('DaShenZhenRongMainView.com_checkBox');
  await game.tap('DaShenZhenRongMainView.baseBg.btnCloseBase');
  await showAgain();
  expect(isShown()).toBe(true);
});

// Both sides of the limit: 14 is the last day on which it opens, 15 the first on which it doesn't.
test.each([
  [14, true],
  [15, false],
])('on day %d of the zone it opens: %s', async (day, opens) => {
  // Closes the window of the first entry, so that the check sees only what the second one opens.
  await game.tap('DaShenZhenRongMainView.baseBg.btnCloseBase');
  game.zone.calendar.openDays = day;
  await game.reload();
  await game.enter();
  DaShenZhenRongCtrl.gInst().CG23401();
  await game.wait(1);
  expect(isShown()).toBe(opens);
});

test('whoever comes a second time on a day, or reaches its level while he plays, can vote as well', async () => {
  // A function, so that each check asks the store anew, also after a reload.
  const first = () => DaShenZhenRongVo.gInst().getRankData()[0]?.heat;
  await game.reload();
  await game.enter();
  expect([isShown(), first()]).toEqual([true, expect.any(Number)]);

  // Too low a level for the showcase: no ranks arrive. Reaching 30 later brings them, but opens no
  // window.
  game.player.role.level = 1;
  await game.reload();
  await game.enter();
  await game.wait(3);
  expect(first()).toBeUndefined();
  game.player.setLevel(30);
  await game.wait(3);
  expect([isShown(), first()]).toEqual([false, expect.any(Number)]);
});

test('a line that comes back shows the showcase no second time', async () => {
  await game.tap('DaShenZhenRongMainView.baseBg.btnCloseBase');
  game.line?.cut();
  await game.wait(10);
  expect(isShown()).toBe(false);
});

test('without a third player his place is empty', async () => {
  const info = DaShenZhenRongVo.gInst().getDataInfo();
  // Removes the last of the three players from the held data itself, which showAgain then sends.
  info?.strengthRankList.pop();
  await showAgain();
  expect(game.read('DaShenZhenRongMainView.com_spine2')).toContain('虚位以待');
});
