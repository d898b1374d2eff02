import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ServerTime } from '@/core/time/ServerTime';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { EightLoginCtrl } from '@/shop/EightLogin/EightLoginCtrl';
import { SC_452, SC_456 } from '@/social/Chat/Chat.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { leadTo } from '../ZhuxianGuaji/ZhuxianGuaji.zone';
import { CityMain } from './CityMain';
import { isDay } from './isDay';
import { MainActView } from './MainActView';

const DAY = 86_400;
const ROW = 110;
/** Rows of icons at the left, in the middle, at the right and at the lower left. */
const ROOM = [3, 2, 3, 1];
const DAYS_OF_EVENTS = [1, 2, 4, 8, 9, 11, 15, 22, 29, 36, 43, 50, 64];
/** New events have begun by then. */
const BEAT = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.tap('MainBottomSkin.townBt');
});

test('a building, its sign and the edges of the city lead to their systems', async () => {
  await game.tap('CityMain.rightList[1]');
  expect(game.sees('BagView')).toBe(true);
  await game.tap('BagView.baseBg.btnCloseBase');
  await game.tap('CityMain.leftList[4]');
  expect(game.sees('EmailView')).toBe(true);
  await game.tap('EmailView.baseBg.btnCloseBase');
  for (const way of ['zongzuBt', 'zongzuBt1']) {
    await game.tap(`CityMain.${way}`);
    expect(game.sees('ZongZuJoin')).toBe(true);
    ViewMgr.close(UIConstEnum.zongzu_join_list);
    await game.settle();
  }
});

test('what the city has only at times stays away until then', async () => {
  const { zzyqBt, zzldbaoBt, xianMozzZhuduiBt, com_10lianani } = game.get(CityMain);
  const seen = () => [zzyqBt, zzldbaoBt, xianMozzZhuduiBt, com_10lianani].map(({ visible }) => visible);
  expect(seen()).toEqual([true, false, false, false]);
  ZongZuBaseCtrl.gInst().syData = [];
  GameWorld.control.notify(MsgType.zongzu_shouyao);
  ReddotMgr.setValue(ReddotEnum.fuhua_zhujiemianjiantou, 1);
  expect(seen()).toEqual([false, false, false, true]);
});

test('events come one after the other, and cover no building', async () => {
  leadTo(game.player, 3001);
  game.player.setLevel(60);
  const rowsOf = (area: UIComponent) =>
    Math.max(0, ...area.children.filter(({ visible }) => visible).map(({ y }) => 1 + y / ROW));
  for (const day of DAYS_OF_EVENTS) {
    game.zone.calendar.time += DAY * (day - game.zone.calendar.openDays);
    await game.reload();
    await game.enter();
    await game.wait(BEAT);
    EightLoginCtrl.gInst().CS_10141(EightLoginCtrl.gInst().loginDays);
    await game.open(UIConstEnum.main_city);
    const { leftGroup, middleGroup, rightGroup, leftBottomGroup } = game.get(MainActView);
    const rows = [leftGroup, middleGroup, rightGroup, leftBottomGroup].map(rowsOf);
    const isFree = rows.every((count, area) => count <= (ROOM[area] ?? 0));
    expect(isFree, `on day ${day} they stand in ${rows} rows`).toBe(true);
  }
});

test.each([
  ['5:59:59', false],
  ['6:00:00', true],
  ['18:00:00', true],
  ['18:00:01', false],
])('at %s it is day: %s', (time, expected) => {
  ServerTime.gInst().serverTime = new Date(`2026-03-02 ${time}`).getTime() / 1000;
  expect(isDay()).toBe(expected);
});

test.each([
  ['[#12]hi', '梅：[表情]hi'],
  ['一'.repeat(40), `梅：${'一'.repeat(24)}…`],
])('the city shows what a player has said last, and no notice: %s', async (content, words) => {
  game.player.send(SC_452, { type: ChatChannel.World, content, playerdata: { rid: 5, name: '梅' } });
  game.player.send(SC_452, {
    type: ChatChannel.World,
    content: '8',
    gid: 2011,
    playerdata: { rid: 6, name: '兰' },
  });
  game.player.send(SC_456, { id: 1004, params: '兰' });
  await game.settle();
  expect(game.read('CityMain.chatLb')).toBe(words);
});
