/*
 * Checks the icons of running activities: their areas and order, the turns of the great events,
 * the room kept for the bubble, and the countdowns. Each test starts with all activities begun and
 * the city open, so an icon that is missing was taken away by what the test did. Time is moved on
 * through game.wait, and names and times are read from the icons' own texts.
 */
import { cityIcon } from '@test/harness/cityIcon';
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, restartActivity } from '@zone/core/activities';
import { beforeEach, expect, test, vi } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ServerTime } from '@/core/time/ServerTime';
import { TianMingQianChouCtrl } from '@/draws/QianChou/TianMingQianChouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { MainActIcon } from './MainActIcon';
import { MainActView } from './MainActView';

const { jbp, welfare_hall, treasure_main, TianMingQianChou } = UIConstEnum;
const HALF_HOUR = 1800;
/**
 * A quarter of an hour as a part of a day, for a length given in days: 24 × 60 / 96 = 15 minutes.
 */
const QUARTER = 1 / 96;
/** Every event of the game has an icon here, too. */
const WATCHED = ['福利', '每日特惠', '冲榜', '寻宝', '聚宝盆', '天命千抽'];

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.tap('MainBottomSkin.townBt');
});

/**
 * Sorting by y and then by x gives the order in which a player reads the icons, whatever the order
 * of the children. The first word of an icon's text is its name, and the time follows it.
 */
const namesIn = (area: 'leftGroup' | 'middleGroup' | 'rightGroup' | 'leftBottomGroup') =>
  game
    .get(MainActView)
    [area].children.filter(({ visible }) => visible)
    .sort((a, b) => a.y - b.y || a.x - b.x)
    .map((icon) => game.read(icon).split(' ')[0] ?? '')
    .filter((name) => WATCHED.includes(name));

test('what is on stands in its area, by rank, and opens its system with its activities', async () => {
  expect(namesIn('rightGroup')).toEqual(['冲榜']);
  expect(namesIn('leftBottomGroup')).toEqual(['寻宝']);
  expect(namesIn('middleGroup')).toEqual(['福利', '每日特惠', '聚宝盆', '天命千抽']);
  const open = vi.spyOn(ViewMgr, 'open');
  await game.tap(cityIcon(treasure_main));
  expect(open).toHaveBeenCalledWith(treasure_main, { sysId: treasure_main });
});

test('the great events take turns every three seconds, each with its dot, also when the city is opened again', async () => {
  // The city is open already. Opening it once more must not leave two timers running, or the
  // events would change faster than every three seconds.
  await game.open(UIConstEnum.main_city);
  const { bigAct } = game.get(MainActView);
  // Without its dot the second event differs from the first, which shows that the notice changes
  // along with the title.
  ReddotMgr.gInst().setValue(UIConstEnum.north_fish_main, 0, true);
  const turns = [];
  for (let turn = 0; turn < 3; turn++) {
    turns.push([bigAct.title, bigAct.checkNotice]);
    await game.wait(3);
  }
  expect(turns).toEqual([
    ['开服庆典', true],
    ['北冥有鱼', false],
    ['开服庆典', true],
  ]);
});

test('the bubble of the first recharge covers no icon, and leaves its room to them when it is closed', async () => {
  const { middleGroup, FirstRechargeTips: bubble } = game.get(MainActView);
  const places = () => middleGroup.children.filter(({ visible }) => visible).map(({ x, y }) => `${x} ${y}`);
  const before = places();
  GameWorld.control.notify(MsgType.first_charge_tips);
  // Only the paper of the bubble counts, and it begins 70 below the bubble's top, level with the
  // icon it belongs to.
  const paper = { right: bubble.x + bubble.width, top: bubble.y + 70, bottom: bubble.y + bubble.height };
  // An icon is covered when its disc, 8 in from its left, begins before the paper's right edge and
  // its upper 90 overlap the paper's height.
  const covered = middleGroup.children.filter(({ visible, x, y }) => {
    const top = middleGroup.y + y;
    return visible && middleGroup.x + x + 8 < paper.right && top < paper.bottom && top + 90 > paper.top;
  });
  expect([bubble.visible, covered.length]).toEqual([true, 0]);
  await game.tap(bubble.closeBtn);
  expect(places()).toEqual(before);
});

test('an entry whose time is up goes while others count on', async () => {
  const { serverTime } = ServerTime.gInst();
  CustomActCtrl.gInst().addCityIcon({ sysId: welfare_hall, endTime: serverTime + HALF_HOUR });
  CustomActCtrl.gInst().addCityIcon({ sysId: jbp, endTime: serverTime + HALF_HOUR });
  // These fifteen minutes end within the twenty waited for below, while the two half hours run on:
  // after 2 seconds 29 minutes 58 are left, and 20 minutes later 9 minutes 58.
  restartActivity(game.zone, TianMingQianChou, { days: QUARTER });
  await game.wait(2.1);
  expect(game.read(game.get(MainActView).middleGroup)).toContain('29分58秒');
  await game.wait(20 * 60);
  expect(namesIn('middleGroup')).toEqual(['福利', '每日特惠', '聚宝盆']);
  expect(game.read(game.get(MainActView).middleGroup)).toContain('09分58秒');
});

test('a city that was left no longer counts the hundredths of draws without limit', async () => {
  // Spying on the prototype catches the calls on whichever icon is there, even one made later.
  const tell = vi.spyOn(MainActIcon.prototype, 'setWuxianChouTime');
  TianMingQianChouCtrl.gInst().CG22801(TianMingQianChou);
  await game.wait(2);
  expect(tell).toHaveBeenLastCalledWith(expect.stringContaining(':'), true);
  ViewMgr.close(UIConstEnum.main_city);
  // Closing itself tells the icon an empty text once, so the calls are cleared before listening
  // for further ones.
  tell.mockClear();
  await game.wait(2);
  expect(tell).not.toHaveBeenCalled();
});
