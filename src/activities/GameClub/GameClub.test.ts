/*
 * Tests the club from the player's side: sharing and drawing, claiming tasks that the platform
 * measures, and the platform's own button on WeChat. Most tests drive a whole game through its
 * screens, while the last ones feed replies straight to clubProgress. The WeChat test replaces the
 * ordinary game with one whose host objects are mocks.
 */
import { find } from '@test/harness/find';
import { type Game, openLogin, startGame } from '@test/harness/Game';
import { hostObject } from '@test/harness/hostObject';
import { beforeEach, expect, test, vi } from 'vitest';
import { memoryHost } from '@/layer/host/memoryHost';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { MiniGameService } from '@/platform/MiniGame/MiniGameService';
import type { WechatHost } from '@/platform/Wechat/WechatHost';
import { TaskState } from '@/player/Task/Task.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { getItemCount } from '@/ui/widgets/common/costs';
import { makeItemVo } from '@/ui/widgets/common/itemLists';
import { clubProgress } from './clubProgress';
import { GameClubCtrl } from './GameClubCtrl';
import { taskOf } from './showClubTask';

const { game_club, game_club_circle } = UIConstEnum;
const TICKET = 206_100;
const FIRST_SHARE = 101;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

test('a burst of shares counts once; its tickets turn the wheel', async () => {
  await game.open(game_club);
  await game.tap('GameClubShareView.drawBtn');
  expect(game.read('FloatTipsView')).toBe('抽奖次数不足');
  // Three taps in a row must leave only one share counted.
  for (const _ of [1, 2, 3]) await game.tap('GameClubShareView.list[0].shareBtn');
  // Longer than the 5 seconds that the tables set between a share and its report.
  await game.wait(6);
  expect(taskOf(FIRST_SHARE)?.state).toBe(TaskState.Done);
  await game.tap('GameClubShareView.list[0].getBtn');
  await game.tapBeside();
  expect([getItemCount(TICKET), game.read('GameClubShareView.ticketLb')]).toEqual([1, ':1次']);
  // With two tickets in hand, a second draw could be paid for, so only the client's own restraint
  // keeps the quick touches below to one.
  game.player.grant([[1, TICKET, 1]]);
  await game.settle();
  // Two quick touches, on a line that is slower than they are.
  for (const _ of [1, 2]) GameClubCtrl.gInst().CS_22603();
  await game.wait(3);
  expect(game.sees('ViewReward')).toBe(true);
  // Two tickets less one draw leave one, and one slot is won.
  expect([getItemCount(TICKET), GameClubCtrl.gInst().indexList.length]).toEqual([1, 1]);
  const [slot = 0] = GameClubCtrl.gInst().indexList;
  // Four full turns, 1440 degrees, and then 45 for each slot: slot 3 would end at 1575.
  expect(find('GameClubShareView.arrow').rotation).toBe(1440 + 45 * slot);
});

test('what the platform measures counts for its tasks', async () => {
  await game.open(game_club, game_club_circle);
  expect(game.read('GameClubCircleView.list[0].desLb')).toBe('加入游戏圈（1/1）');
  await game.tap('GameClubCircleView.list[0].getBtn');
  await game.tapBeside();
  expect(taskOf(1)?.state).toBe(TaskState.Claimed);
});

test('on WeChat the platform lays its own button over ours, on tall phones too, and tells what counts', async () => {
  const [screenWidth, screenHeight] = [390, 844];
  const button = { show: vi.fn(), hide: vi.fn() };
  const reply = { encrypted: 'data' };
  // A datum of type 1 carries the time of joining, not a count.
  const data = JSON.stringify({ dataList: [{ dataType: { type: 1 }, value: 1_700_000_000 }] });
  const service = hostObject<MiniGameService>({
    createGameClubButton: () => button,
    gameClubDecrypt: (_reply, done) => done({ code: 0, data }),
  });
  const wx = hostObject<WechatHost>({
    getAccountInfoSync: () => ({}),
    getSetting: () => {},
    getWindowInfo: () => ({ screenWidth, screenHeight }),
    getGameClubData: ({ success }) => success(reply),
  });
  const kind = { ...memoryHost().kind, miniGame: true };
  // Replaces the game from beforeEach, since platform and host have to be there from the login on.
  game = await openLogin(
    'lin',
    { platform: 'wechat_kova', platformName: 'wechat_kova', wechatAppIds: [] },
    { kind, globals: { SDK_kq: service, wx } },
  );
  await game.wait(1);
  UIRoot.gInst().fit(screenWidth, screenHeight);
  await game.open(game_club, game_club_circle);
  const { x, y } = find('GameClubCircleView.btnClub').toRoot({ x: 0, y: 0 });
  // The width decides the scale on both axes: 390 / 720 is about 0.54, and a taller screen only
  // gains room.
  const scale = screenWidth / 720;
  expect(service.createGameClubButton.mock.lastCall).toMatchObject([
    { style: { left: expect.closeTo(x * scale), top: expect.closeTo(y * scale) } },
  ]);
  expect(service.gameClubDecrypt.mock.lastCall?.[0]).toBe(reply);
  expect(taskOf(1)?.state).toBe(TaskState.Done);
  // These are the mocks' own arrays, which go on growing, so the lengths below always tell the
  // latest count.
  const [shown, hidden] = [button.show.mock.calls, button.hide.mock.calls];
  // A reward window over the button must hide it, as the platform's button would otherwise lie on
  // top and catch the touches.
  ViewMgr.open(UIConstEnum.reward_show, [makeItemVo(4, 0, 1)]);
  await game.wait(1);
  expect([shown.length, hidden.length]).toEqual([1, 1]);
  await game.tapBeside();
  await game.wait(1);
  // Closing the window shows the button again, without another call to hide.
  expect([shown.length, hidden.length]).toEqual([2, 1]);
  await game.tap('GameClubEntry.baseBg.tabList[1]');
  // Changing the tab closes the circle page, which hides the button for the second time.
  expect([shown.length, hidden.length]).toEqual([2, 2]);
});

test.each(['', '{"errMsg":"ok"}', 'Bad Gateway'])('the reply %j of the platform counts nothing', (reply) => {
  expect(clubProgress(reply, [11])).toEqual([]);
});

test('the time at which somebody has joined counts as one', () => {
  const datum = (type: number, value: number) => ({ dataType: { type }, value });
  const data = JSON.stringify({ dataList: [datum(1, 1_700_000_000), datum(4, 7)] });
  // Keys are paired with the data by position; the joining time shrinks to 1, while the other
  // value passes as it is.
  expect(clubProgress(data, [11, 12])).toEqual([
    { key: 11, value: 1 },
    { key: 12, value: 7 },
  ]);
});
