/*
 * Drives a started game through its city and checks what a player would find there: where taps
 * lead, which buttons are visible, that icons leave buildings and signs uncovered, and which chat
 * line is shown. Each test begins with a new game in which the town tab was tapped, so CityMain is
 * already open. The layout is judged by numbers, either rows of icons or boxes in root
 * coordinates, and the server's side is played through the zone and the player of that game.
 */
import { cityIcon } from '@test/harness/cityIcon';
import { type Game, startGame } from '@test/harness/Game';
import { reach } from '@test/harness/reach';
import { beginActivities } from '@zone/core/activities';
import { beforeEach, expect, test, vi } from 'vitest';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { platformName } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { LoginParams } from '@/core/start/LoginParams';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { overlap } from '@/lawforms/FaxiangGame/boxes';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { NProtoNum } from '@/protocol/NProtoNum';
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

/**
 * The height of a MainActIcon, so an icon at y 220 stands in row 1 + 220 / 110 = 3.
 */
const ROW = 110;
/** Rows of icons at the left, in the middle and at the right. */
const ROOM = [3, 2, 3];
/**
 * Ascending, as the calendar is moved on by the difference to the day before: from 4 to 8 it gains
 * four days.
 */
const DAYS_OF_EVENTS = [1, 2, 4, 8, 9, 11, 15, 22, 29, 36, 43, 50, 64];
/** New events have begun by then. */
const BEAT = 3;
/** What can be seen of an icon, without the air around it. */
const DISC = { x: 14, y: 2, width: 72, height: 84 };

/**
 * Only the corner is converted to root coordinates; width and height are taken over as they are.
 * Without a second argument the whole object counts.
 */
const boxOf = (object: UIObject, { x, y, width, height } = outlineOf(object)) => ({
  ...object.toRoot({ x, y }),
  width,
  height,
});
const outlineOf = ({ width, height }: UIObject) => ({ x: 0, y: 0, width, height });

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
  // The building and its sign must open the same screen, which is closed in between so that the
  // second tap has to open it again.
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
  // Emptying the data changes nothing on the screen by itself; CityMain reads it again when the
  // notice below arrives.
  ZongZuBaseCtrl.gInst().syData = [];
  GameWorld.control.notify(MsgType.zongzu_shouyao);
  ReddotMgr.setValue(ReddotEnum.fuhua_zhujiemianjiantou, 1);
  expect(seen()).toEqual([false, false, false, true]);
});

test('events come one after the other, and cover no building', async () => {
  leadTo(game.player, 3001);
  game.player.setLevel(60);
  // The leading 0 gives an area without visible icons zero rows, where Math.max of nothing would
  // be -Infinity.
  const rowsOf = (area: UIComponent) =>
    Math.max(0, ...area.children.filter(({ visible }) => visible).map(({ y }) => 1 + y / ROW));
  for (const day of DAYS_OF_EVENTS) {
    game.zone.calendar.time += DAY * (day - game.zone.calendar.openDays);
    await game.reload();
    await game.enter();
    await game.wait(BEAT);
    EightLoginCtrl.gInst().CS_10141(EightLoginCtrl.gInst().loginDays);
    await game.open(UIConstEnum.main_city);
    const { leftGroup, middleGroup, rightGroup } = game.get(MainActView);
    const rows = [leftGroup, middleGroup, rightGroup].map(rowsOf);
    const isFree = rows.every((count, area) => count <= (ROOM[area] ?? 0));
    expect(isFree, `on day ${day} they stand in ${rows} rows`).toBe(true);
    // What greets the player lies over the city.
    while (ViewMgr.gInst().tipsLayer.children.some(({ visible }) => visible)) {
      ViewMgr.gInst().closeTipsLayer();
      await game.settle();
    }
    expect(() => reach(cityIcon(UIConstEnum.yaoLingMiJing_Main)), `on day ${day}`).not.toThrow();
  }
});

test.each([1280, 1560, 1680])(
  'however many stand among the buildings, at a height of %i they cover no sign and no hint',
  async (height) => {
    UIRoot.gInst().resize(720, height);
    // Its city has most of them.
    LoginParams.gInst().platform = platformName.bytedance_kova;
    leadTo(game.player, 3001);
    beginActivities(game.zone, Infinity);
    await game.open(UIConstEnum.main_city);
    const city = game.get(CityMain);
    const { leftList, rightList, demonBtn1, yijieBtn1, btn_fuhua1, fssBt1, zongzuBt1, jinHuaBtn, zzyqBt } =
      city;
    const signs = [demonBtn1, yijieBtn1, btn_fuhua1, fssBt1, zongzuBt1, jinHuaBtn, zzyqBt];
    // The arrow is needed: map passes the index as a second argument, which boxOf would take for
    // an outline.
    const boxes = [...signs, leftList, rightList, city.com_10lianani].map((sign) => boxOf(sign));
    const icons = city.mainAct.leftBottomGroup.children
      .filter(({ visible }) => visible)
      .map((icon) => boxOf(icon, DISC));
    // The exact number keeps the loop below from passing merely because no icon was there to
    // compare.
    expect(icons).toHaveLength(8);
    // Each pair of icons is compared once, the first with the seven after it, the second with the
    // six after that, and each icon with all signs.
    for (const [index, icon] of icons.entries())
      expect([...boxes, ...icons.slice(index + 1)].filter((other) => overlap(icon, other))).toEqual([]);
  },
);

test.each([
  ['5:59:59', false],
  ['6:00:00', true],
  ['18:00:00', true],
  ['18:00:01', false],
])('at %s it is day: %s', (time, expected) => {
  // The text names no time zone and is read as local time; dividing by 1000 turns milliseconds
  // into the seconds that serverTime holds.
  ServerTime.gInst().serverTime = new Date(`2026-03-02 ${time}`).getTime() / 1000;
  expect(isDay()).toBe(expected);
});

// The first case turns the code of an emoji into a word, the second cuts 40 characters to 24 and
// adds an ellipsis; the name in front is not counted.
test.each([
  ['[#12]hi', '梅：[表情]hi'],
  ['一'.repeat(40), `梅：${'一'.repeat(24)}…`],
])('the city shows what a player has said last, and no notice: %s', async (content, words) => {
  // Of the three messages only this one may be shown: the next carries a gid, and the last comes
  // as SC_456.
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

test('after a lost line the city asks for its news once', async () => {
  game.line?.cut();
  // Set up after the cut, so that requests from the first entry into the city are not counted.
  const serve = vi.spyOn(game.zone, 'serve');
  await game.wait(12);
  expect(serve.mock.calls.filter(([, id]) => id === NProtoNum.CS_821)).toHaveLength(1);
});
