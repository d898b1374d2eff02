/*
 * Plays the law forms through a whole game, with client and server together. A test grants goods
 * on the server, sends requests through the controller or taps on views, lets the game settle and
 * then reads the client's state, its red dots or what a view shows. The helpers activate and
 * raiseStar grant exactly the price, so that no shards are left over to disturb later checks. The
 * game is started afresh for each test.
 */
import { type Game, startGame } from '@test/harness/Game';
import { purseOf } from '@zone/purse';
import { beforeEach, expect, test } from 'vitest';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config } from '@/tables/Config';
import { STONES } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { FaxiangCtrl } from './FaxiangCtrl';
import { FormState } from './FaxiangEntry';
import { FaxiangTujianView } from './FaxiangTujianView';
import { FaxiangUpMainView } from './FaxiangUpMainView';
import { AWAKENING_STONE, DRAW_ITEM, INCENSE, runeId } from './lawForms';
import { ownedRunes } from './runes';

/**
 * The id of the first form. Its quality is 5, so it can awaken and has the long list of places.
 */
const FIRE = 1;
/** So long nothing follows what the server didn't answer. */
const REFUSED_SECONDS = 5;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Asked for at each use, since a new game starts before every test.
 */
const store = () => FaxiangCtrl.gInst();
const fire = () => store().faxiangInfo?.[FIRE];
const dot = (key: ReddotEnum) => ReddotMgr.getValue(key);

async function activate(): Promise<void> {
  const { item, sl } = rowIn(Config.fx_618, FIRE);
  game.player.grant([[1, item, sl]]);
  await game.settle();
  // The shards alone make the form ready: the client works this out from its bag before any
  // request is sent.
  expect([fire()?.statue, dot(ReddotEnum.faxiang_faxiang_active)]).toEqual([FormState.Ready, 1]);
  store().CS_10401(FIRE);
  await game.settle();
}

async function raiseStar(): Promise<void> {
  // Grants the price in the row of the present star: row 100 at star 0, row 101 at star 1.
  game.player.grant(rowIn(Config.fxsx_618, 100 * FIRE + (fire()?.star ?? 0)).cost);
  store().CS_10405(FIRE);
  await game.settle();
}

test('a form rises from its shards; a rune goes in and comes out again', async () => {
  await activate();
  // The pictorial has its dot because the form is active but not registered yet.
  expect([fire()?.statue, fire()?.lv, dot(ReddotEnum.faxiang_tujian)]).toEqual([FormState.Active, 1, 1]);
  // Not awaited by itself; the settling inside raiseStar covers this request too.
  store().CS_10409(FIRE);
  await raiseStar();
  expect([fire()?.star, dot(ReddotEnum.faxiang_tujian)]).toEqual([1, 0]);
  // Two runes for the same slot, of quality 1 and 2.
  const [weak, strong] = [runeId(1, 1), runeId(1, 2)];
  game.player.grant([
    [1, weak, 1],
    [1, strong, 1],
  ]);
  await game.settle();
  const amounts = () => [weak, strong].map(CommonUtils.getItemCount);
  store().CS_10413(FIRE, weak, 1);
  await game.settle();
  // The weak rune has left the bag for the slot, and the strong one still in the bag is better,
  // hence the dot.
  expect([amounts(), store().checkXqRed(FIRE)]).toEqual([[0, 1], true]);
  store().CS_10415(FIRE);
  await game.settle();
  // The strong rune has taken the slot and the weak one is back. A rune of lower quality gives no
  // dot.
  expect([amounts(), store().checkXqRed(FIRE)]).toEqual([[1, 0], false]);
  store().CS_10417(FIRE);
  await game.settle();
  expect(amounts()).toEqual([1, 1]);
});

test('a form that no table knows is not celebrated', async () => {
  // Calls the client's handler directly, because the server doesn't answer for an id without a
  // row.
  store().SC_10402({ lawFormId: 99 });
  await game.settle();
  expect(game.sees('FaxiangSuccView')).toBe(false);
});

test('a star that brings a new attribute compares it with nothing', async () => {
  await activate();
  await raiseStar();
  const rows = [0, 1, 2, 3].map((row) => game.read(`FaxiangSuccView.list[${row}]`));
  // At quality 5, star 0 has power 100 and gives 6000 life and 900 attack. Star 1 has power 200
  // and gives 12000 and 1800, with 600 armour and 600 ward as new ones that start from 0.
  expect(rows).toEqual(['0 600', '0 600', '900 1800', '6000 12000']);
});

test('a newcomer can merge his runes at his first form, which keeps its dot when they are used up', async () => {
  const runes = ownedRunes();
  // A newcomer has one kind of rune, and it must have a row in the table; an entry without an id
  // would fail as well.
  expect([runes.length, runes.filter(({ id = 0 }) => !Config.fxdw_618[id])]).toEqual([1, []]);
  game.player.grant([
    [1, INCENSE, 100],
    [1, runeId(1, 1), 3],
  ]);
  await game.settle();
  // Three equal runes are enough to merge, but there is no active form yet.
  expect(dot(ReddotEnum.faxiang_faxiang_hc)).toBe(0);
  await activate();
  expect([dot(ReddotEnum.faxiang_faxiang_hc), dot(ReddotEnum.faxiang_faxiang)]).toEqual([1, 1]);
  store().CS_10421(FIRE);
  await game.settle();
  // The runes are used up, yet the incense still pays for a level, so the dot of the forms must
  // outlast the one below it.
  expect([dot(ReddotEnum.faxiang_faxiang_hc), dot(ReddotEnum.faxiang_faxiang)]).toEqual([0, 1]);
});

// Both cases send the same request; in the second the line is cut while the answer is still on its
// way.
test.each([
  ['is made', () => {}],
  ['is made as the line breaks', () => game.line?.cut()],
])('after a rune %s, the first kind that can be made is offered again', async (_, happen) => {
  const [rest, ready] = [runeId(2, 1), runeId(2, 2)];
  game.player.grant([
    [1, rest, 4],
    [1, ready, 6],
  ]);
  await game.settle();
  await game.open(UIConstEnum.faxiang_hecheng);
  const offered = () => game.read('FaxiangHechengView.ownLb');
  expect(offered()).toBe('4/3');
  game.delayAnswers(1000);
  await game.tap('FaxiangHechengView.confirmBtn');
  happen();
  await game.wait(10);
  // Merging three of the four leaves one, too few to go on, and turns six of the next kind into
  // seven.
  expect(offered()).toBe('7/3');
});

test('awakening waits for its star; pets assist where the form has room', async () => {
  await activate();
  game.player.grant([[1, AWAKENING_STONE, 100]]);
  store().CS_10407(FIRE);
  await game.settle();
  // At star 0 the server gives no answer, and stones alone bring no dot.
  expect([fire()?.jie, store().checkJieRed(FIRE)]).toEqual([0, false]);
  await game.wait(REFUSED_SECONDS);
  // Three stars are what the constant AwakeningStar asks for.
  for (let star = 0; star < 3; star++) await raiseStar();
  expect(store().checkJieRed(FIRE)).toBe(true);
  store().CS_10407(FIRE);
  await game.settle();
  // At star 3 and awakening 1 the places for stars 0 and 2 are open, the one for star 4 is not.
  expect([fire()?.jie, store().getSkillLv(FIRE), store().getZhuzhanEmptyNum(FIRE)]).toEqual([1, 2, 2]);
  const [pet] = [...YiShouCtrl.gInst().yiShouData.values()].filter(({ star }) => star >= 4);
  // The same pet is sent to both places; the second request is refused, so it is listed once
  // below.
  for (const place of [1, 2]) store().CS_10411(FIRE, pet?.id ?? 0, place);
  await game.settle();
  expect(store().getHadZhuArr(FIRE)).toEqual([pet?.id]);
});

test('the board gives every prize once, and the grand one at the latest with the last draw', async () => {
  game.player.grant([[1, DRAW_ITEM, 100]]);
  store().CS_10453();
  await game.settle();
  // Without a chosen prize a draw brings nothing.
  expect(store().chouRewards).toEqual([]);
  await game.wait(REFUSED_SECONDS);
  store().CS_10451(FIRE);
  await game.settle();
  let draws = 0;
  while (store().chouSelectId) {
    // The list takes in new prizes alone, so a repeated one would leave it shorter than the number
    // of draws.
    expect(store().chouRewards).toHaveLength(draws++);
    store().CS_10453();
    await game.settle();
  }
  expect(draws).toBeLessThanOrEqual(15);
  // The grand prize empties the board and brings enough shards to make the form ready.
  expect([store().chouRewards, fire()?.statue]).toEqual([[], FormState.Ready]);
});

test('whoever leaves the upgrade screen is back at the list, but not who goes elsewhere', async () => {
  await activate();
  // Closes the pop-up of success that activation has opened.
  await game.tapBeside();
  await game.open(UIConstEnum.faxiang_up, FIRE);
  await game.tap('FaxiangUpMainView.baseBg.btnCloseBase');
  expect([game.sees('FaxiangMainView'), game.sees('FaxiangUpMainView')]).toEqual([true, false]);
  await game.tap('FaxiangView.list[0]');
  expect([game.sees('FaxiangMainView'), game.sees('FaxiangUpMainView')]).toEqual([false, true]);
  // Closing everything must not bring the list back, unlike the close button above.
  ViewMgr.gInst().closeAllExceptMainView();
  await game.settle();
  expect([game.sees('FaxiangMainView'), game.sees('FaxiangUpMainView')]).toEqual([false, false]);
});

test('the dots of the tabs follow the bag, the purse, and the form that the arrows bring', async () => {
  const MOON = 2;
  const [STAR, LEVEL] = [3, 4];
  await activate();
  game.player.grant([[1, rowIn(Config.fx_618, MOON).item, 50]]);
  store().CS_10401(MOON);
  await game.settle();
  await game.tapBeside();
  await game.open(UIConstEnum.faxiang_up, FIRE);
  const hasDot = (tab: number) => game.get(FaxiangUpMainView).baseBg.tabList.rowAt(tab)?.redImg.visible;
  // Activation has used up all the shards.
  expect(hasDot(STAR)).toBe(false);
  // Ten shards are the price of the first star.
  game.player.grant([[1, rowIn(Config.fx_618, FIRE).item, 10]]);
  await game.settle();
  expect(hasDot(STAR)).toBe(true);
  await game.tap('FaxiangUpView.rightBtn');
  // The second form has no shards left, so the tab must be judged anew for it.
  expect(hasDot(STAR)).toBe(false);
  game.player.grant([[1, INCENSE, 100]]);
  await game.settle();
  expect(hasDot(LEVEL)).toBe(true);
  // A level costs stones besides incense, so an empty purse puts the dot out although the bag is
  // unchanged.
  game.player.charge([[STONES, 0, purseOf(game.player).get(STONES) ?? 0]]);
  await game.settle();
  expect(hasDot(LEVEL)).toBe(false);
});

test('the pictorial stays where the player has registered his last form', async () => {
  const MOUNTAIN = 5;
  const { item, sl } = rowIn(Config.fx_618, MOUNTAIN);
  game.player.grant([[1, item, sl]]);
  store().CS_10401(MOUNTAIN);
  await game.settle();
  await game.tapBeside();
  await game.open(UIConstEnum.faxiang_tujian);
  const { list } = game.get(FaxiangTujianView);
  const place = list.scroll.position;
  // At position 0 the comparison below would prove nothing.
  expect(place).toBeGreaterThan(0);
  await game.tap('FaxiangTujianView.list[2].card0');
  expect([store().lawFormIdArr, list.scroll.position]).toEqual([[MOUNTAIN], place]);
});
