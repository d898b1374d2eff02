/*
 * Plays the card view inside a started game and checks which cards show their face and whose
 * portrait stands in front. Five of the tests send a made-up hatch result straight to the client
 * through hatch, then wait or tap and compare the count from turned with the name from name. The
 * last one hatches through the real page fifty times, with taps at random moments, and compares
 * the client's pets with what was drawn. Each test gets a new game from beforeEach, so no state
 * passes from one to the next.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MathUtils } from '@/core/utils/MathUtils';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { ItemStruct } from '@/protocol/ItemStruct';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_804 } from './FuHua.messages';
import { FuHuaCardLiHuiView } from './FuHuaCardLiHuiView';
import { FuHuaCardView } from './FuHuaCardView';
import { fuhuaVo } from './fuhuaVo';
import { IncubationType } from './IncubationType';

const { Friendly } = IncubationType;
const FRIENDSHIP = 10;
const [BIFANG, XUANWU, PHOENIX, TIGER] = [404130, 404240, 404080, 304060];

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/** The server's result, card by card. */
async function hatch(...kinds: number[]): Promise<void> {
  const rewards = kinds.map((configId) => ({
    item: ItemStruct.create({ type: 1, configId, num: 1 }),
    isNewOne: 1,
  }));
  // The message goes out as if the server had answered, so no eggs are spent and the test decides
  // the order of the cards.
  game.player.send(SC_804, { type: Friendly, rewards });
  await game.settle();
}

/**
 * Follows the page that the view shows: the single large card, or the ten places img_card0 to
 * img_card9. All ten are returned even if fewer pets were drawn, so a count of faces can be lower
 * than ten for good.
 */
const cards = () => {
  const view = game.get(FuHuaCardView);
  return view.c1.selectedPage === 'one'
    ? [view.img_oneCard]
    : view.children
        .filter((child) => /^img_card\d$/.test(child.name))
        .map((card) => card as typeof view.img_card0);
};
const turned = () => cards().filter(({ img_card }) => img_card.visible).length;
/**
 * Only the first space is removed, because replace with a string changes one occurrence.
 */
const name = () => game.read(game.get(FuHuaCardLiHuiView).names).replace(' ', '');

test('cards turn one after the other and wait while the best are greeted', async () => {
  // The second and the fourth card are greeted. So turning stops at 2, goes on to 4 after the
  // first portrait is closed, and runs through the other six to 10 after the second.
  await hatch(BIFANG, PHOENIX, XUANWU, TIGER, ...Array(6).fill(BIFANG));
  await game.wait(2);
  expect([turned(), name()]).toEqual([2, '凤凰']);
  // Time alone must not turn a card while a portrait stands; only closing it goes on.
  await game.wait(5);
  expect(turned()).toBe(2);
  await game.tap('FuHuaCardLiHuiView.img_bg');
  await game.wait(2);
  expect([turned(), name()]).toEqual([4, '白虎']);
  await game.tap('FuHuaCardLiHuiView.img_bg');
  await game.wait(3);
  expect([turned(), game.sees('FuHuaCardLiHuiView')]).toEqual([10, false]);
  await game.tap('FuHuaCardView.btn_sure');
  expect(game.sees('FuHuaCardView')).toBe(false);
});

test('who is in a hurry sees all cards after a tap, then the portraits, and leaves with the next tap', async () => {
  await hatch(PHOENIX, BIFANG, TIGER, ...Array(7).fill(BIFANG));
  // This tap comes before the first greeting: it shows all ten faces together and opens the first
  // of the two portraits.
  await game.tap('FuHuaCardView.BlackBg');
  expect([turned(), name()]).toEqual([10, '凤凰']);
  await game.tap('FuHuaCardLiHuiView.img_bg');
  expect(name()).toBe('白虎');
  await game.tap('FuHuaCardLiHuiView.img_bg');
  expect(game.sees('FuHuaCardLiHuiView')).toBe(false);
  await game.tap('FuHuaCardView.BlackBg');
  expect(game.sees('FuHuaCardView')).toBe(false);
});

test('a single pet has a large card; a new result takes the place of one that still shakes', async () => {
  await hatch(PHOENIX);
  expect([turned(), game.get(FuHuaCardView).btn_zhao10.title]).toEqual([0, '再招1次']);
  // The second result arrives before the first card has turned. No portrait may follow, since the
  // list that held the phoenix was emptied and the new pet is not greeted.
  await hatch(XUANWU);
  await game.wait(2);
  expect([turned(), game.sees('FuHuaCardLiHuiView')]).toEqual([1, false]);
});

test('a pet that no table knows yet keeps its back, and the others turn', async () => {
  // Three pets use the page of ten. The unknown one counts as turned in the view's order although
  // its face stays hidden, so two faces are seen and the next tap already closes.
  await hatch(99, XUANWU, BIFANG);
  await game.wait(2);
  expect(turned()).toBe(2);
  await game.tap('FuHuaCardView.BlackBg');
  expect(game.sees('FuHuaCardView')).toBe(false);
});

test('a new result that comes while a portrait stands begins with its first card', async () => {
  await hatch(PHOENIX, ...Array(9).fill(BIFANG));
  await game.wait(2);
  expect(name()).toBe('凤凰');
  // The count of 2 shows that turning began again at the first place: one plain card, then the
  // tiger, whose portrait halts it.
  await hatch(XUANWU, TIGER, ...Array(8).fill(BIFANG));
  await game.wait(2);
  expect([turned(), name()]).toEqual([2, '白虎']);
});

test('fifty reveals with taps at any moment: each ends, with every card in its place and no portrait too many', async () => {
  const drawn: number[] = [];
  // One round can hatch several times, as the random taps may press btn_zhao10. Each completed
  // hatch therefore adds its pets to the list, and the list is checked for at least ten.
  GameWorld.control.on(MsgType.FuHua_complete, () => drawn.push(...kindsDrawn()), game);
  for (let time = 0; time < 50; time++) {
    drawn.length = 0;
    // Pets are removed on the server's side and in the client's data alike, so that after the
    // round the client holds just what this round has drawn.
    petsOf(game.player).clear();
    YiShouCtrl.gInst().yiShouData.clear();
    game.player.grant([[FRIENDSHIP, 0, 5000]]);
    await game.open(UIConstEnum.youqingfuhua);
    await game.tap('FuHuaView.btn_fuhua10');
    // The cards are taken before the taps, because the view is closed by the time their places are
    // compared.
    const { children } = game.get(FuHuaCardView);
    await tapAtRandom();
    expect(game.sees('FuHuaCardView')).toBe(false);
    expect(drawn.length).toBeGreaterThanOrEqual(10);
    // Whatever moment a tap interrupts, the card must be back at the position that the layout gave
    // it.
    for (const { x, y, laidOut } of children) expect([x, y]).toEqual([laidOut.x, laidOut.y]);
    expect([...YiShouCtrl.gInst().yiShouData.values()].map(({ base_id }) => base_id)).toEqual(drawn);
  }
});

const kindsDrawn = () =>
  fuhuaVo
    .gInst()
    .getCardRewardArr(Friendly)
    .map(({ item }) => item?.configId ?? 0);

/**
 * Taps whatever lies on top until the card view is gone, at most 60 times; the caller then checks
 * that it has really closed.
 */
async function tapAtRandom(): Promise<void> {
  let greeted: string[] = [];
  for (let tap = 0; tap < 60 && game.sees('FuHuaCardView'); tap++) {
    await game.wait(MathUtils.random(1.5));
    if (game.sees('ViewComAlert')) await game.tap('ViewComAlert.cancelBt');
    else if (game.sees('FuHuaCardLiHuiView')) {
      greeted.push(name());
      // Two pets of the same name may both be greeted, so a name may appear as often as the last
      // result contains pets of that name, but not more often.
      const namesakes = kindsDrawn().filter((kind) => Config.yishou_209[kind]?.name === name());
      expect(greeted.filter((one) => one === name()).length).toBeLessThanOrEqual(namesakes.length);
      await game.tap('FuHuaCardLiHuiView.img_bg');
    } else {
      // BlackBg is listed twice, so the background is hit more often than either button.
      const button = ['BlackBg', 'BlackBg', 'btn_sure', 'btn_zhao10'][MathUtils.randomInt(0, 4)];
      // A further hatch brings its own portraits, so counting starts anew.
      if (button === 'btn_zhao10') greeted = [];
      await game.tap(`FuHuaCardView.${button}`);
    }
  }
}
