/*
 * Runs the view manager through opening, late loading, battles, closing and destruction with small
 * sample screens. These write their steps into the shared list heard, which the tests compare
 * along with the children of the layers. A new manager is started before each test, while the
 * decorated screens are registered once, when the module loads. Screens built on the package
 * 'Late' arrive with a delay, so tests let LATE_MS + 100 go by before they look at the outcome.
 */
import { User } from '@test/harness/User';
import { pass } from '@test/pass';
import { heard, LATE_MS, sampleScreen, startScreens } from '@test/sampleScreens';
import { beforeEach, expect, test, vi } from 'vitest';
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { provideRest } from '@/core/start/featureDownload';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { image, layout } from '@/layer/layout';
import { component } from '@/layer/layout/component';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIConstEnum } from '../ids/UIConstEnum';
import { LayerType } from './LayerType';
import { OrvaneViewReg } from './OrvaneDecorator';
import { ViewLoadUI } from './ViewLoadUI';
import { ViewMgr } from './ViewMgr';

/**
 * About 33,333 microseconds, the unit in which process.cpuUsage counts.
 */
const TWO_FRAMES_US = 2_000_000 / 60;
const RUNS = 5;

enum Id {
  Bag = 900_001,
  PetBag,
  LateBag,
  Shop,
  Locked,
  Hasty,
  Stubborn,
  City,
  Trial,
  LateTrial,
  Crowd,
  Broken,
  Coming,
  ComingHome,
  ComingPopUp,
}

/**
 * Decorators apply from the bottom up: Bag is registered first, then PetBag on the same class with
 * 'pets' as its data.
 */
@OrvaneViewReg(Id.PetBag, null, 'pets')
@OrvaneViewReg(Id.Bag)
class BagView extends sampleScreen('Full') {}

@OrvaneViewReg(Id.LateBag)
class LateBagView extends sampleScreen('Full', 'Late') {}

@OrvaneViewReg(Id.Shop)
class ShopView extends sampleScreen('Full') {
  #hear(): void {
    heard.push('ShopView hears');
  }

  /**
   * The same function and the same target are passed for on and off, so the listener added after
   * opening is the one removed on closing.
   */
  registerEvent(on: boolean): void {
    MsgCenter.register(on, MsgType.update_role_attribute, this.#hear, this);
  }
}

@OrvaneViewReg(Id.Locked)
class LockedView extends sampleScreen('Full') {
  /**
   * Static, so it can refuse before there is an instance.
   */
  static checkOpen(data: unknown): boolean {
    return data === 'key';
  }
}

@OrvaneViewReg(Id.Hasty)
class HastyView extends sampleScreen('Full') {
  /**
   * Closing from within open is the case for which onShow looks at mgrOpenFlag again before it
   * goes on to the tween and the listeners.
   */
  override open(): void {
    super.open();
    ViewMgr.close(Id.Hasty);
  }
}

@OrvaneViewReg(Id.Stubborn)
class StubbornView extends sampleScreen('Full') {
  override close(): void {
    super.close();
    // Ends the loop after one reopening: the first close finds two entries, open and close, and
    // opens again; the second finds four and stays closed. This holds only if heard was empty at
    // the start.
    if (heard.length < 3) ViewMgr.open(Id.Stubborn);
  }
}

@OrvaneViewReg(Id.Broken)
class BrokenView extends sampleScreen('Full') {
  /**
   * Throws before anything is written to heard, and before onShow gets to registerEvent.
   */
  override open(): never {
    throw new Error('broken');
  }
}

@OrvaneViewReg(Id.City, LayerType.towerLayer)
class CityView extends sampleScreen('Full') {}

@OrvaneViewReg(Id.Trial, LayerType.towerLayer)
class TrialView extends sampleScreen('Full') {}

@OrvaneViewReg(Id.LateTrial, LayerType.towerLayer)
class LateTrialView extends sampleScreen('Full', 'Late') {}

/**
 * Uses the id of the floating tips themselves, so that showTips opens this class.
 */
@OrvaneViewReg(UIConstEnum.float_tips, LayerType.floaterLayer)
class FloatTipsView extends sampleScreen('Full') {}

const Crowd = layout({
  size: [720, 1280],
  children: Object.fromEntries(Array.from({ length: 100 }, (_, index) => [`row${index}`, image('row')])),
});

@OrvaneViewReg(Id.Crowd)
class CrowdView extends component<typeof Crowd>('Sample', 'Crowd') {}

/**
 * These three carry no decorator: their ids stay unregistered until registerComing runs.
 */
class ComingView extends sampleScreen('Full') {}
class ComingHomeView extends sampleScreen('Full') {}
class ComingPopUpView extends sampleScreen('PopUp') {}

/**
 * Plays the arrival of downloaded code, which registers its screens only once it has been loaded.
 */
function registerComing(): void {
  ViewMgr.register(Id.Coming, ComingView);
  ViewMgr.register(Id.ComingHome, ComingHomeView, null, LayerType.towerLayer);
  ViewMgr.register(Id.ComingPopUp, ComingPopUpView, null, LayerType.tipsLayer);
}

const user = new User();
let views: ViewMgr;

beforeEach(async () => {
  views = await startScreens({ Crowd });
});

/**
 * Lists what is attached to the layer. A full screen hidden by another is taken off it and so does
 * not appear.
 */
function shownOn(type: LayerType): string[] {
  return views.layers.get(type).children.map((screen) => screen.constructor.name);
}

test('a loaded screen opens within the call, with its own data unless other is given', () => {
  // Both ids lead to one class, so opening PetBag makes Bag count as shown too.
  expect([views.open(Id.PetBag), views.isShowById(Id.Bag)]).toEqual([true, true]);
  // 0 is falsy but still data that was given, so 'pets' must not replace it.
  views.open(Id.PetBag, 0);
  views.open(Id.Bag);
  expect(heard).toEqual(['BagView open pets', 'BagView open 0', 'BagView open']);
  // The one shared instance carries the id of its latest opening.
  expect(user.get(BagView).base.uid).toBe(Id.Bag);
});

test('a screen listens as long as it is open', () => {
  // The message goes out after each step, yet is heard once: the close has ended the listening.
  for (const step of [() => views.open(Id.Shop), () => views.close(Id.Shop)]) {
    step();
    MsgCenter.notify(MsgType.update_role_attribute);
  }
  expect(heard).toEqual(['ShopView open', 'ShopView hears', 'ShopView close']);
});

test('a screen can be unknown, closed by the server, or refuse to open', () => {
  LoginParams.gInst().closeList = [Id.Bag];
  expect([-1, Id.Bag, Id.Locked].map((id) => views.open(id))).toEqual([false, false, false]);
  expect(views.open(Id.Locked, 'key')).toBe(true);
  // The refused attempts have left no entry, not even Locked without its key.
  expect(heard).toEqual([`${LockedView.name} open key`]);
});

test('only the topmost full screen is shown, and the one below comes back', async () => {
  views.open(Id.Bag);
  views.open(Id.Shop);
  await pass();
  // With true as second argument, a screen that is open but hidden by another does not count as
  // shown.
  expect([shownOn(LayerType.uiLayer), views.isShowById(Id.Bag, true)]).toEqual([[ShopView.name], false]);
  await user.tap('ShopView.btnCloseBase');
  expect([shownOn(LayerType.uiLayer), views.isShowById(Id.Bag, true)]).toEqual([[BagView.name], true]);
  // The slice skips the two openings. ShopView closes before BagView is told that it shows again.
  expect(heard.slice(2)).toEqual(['BagView hide', 'ShopView close', 'BagView show']);
});

test('no frame is drawn without a full screen when one of them closes', async () => {
  views.open(Id.Bag);
  views.open(Id.Shop);
  await pass();
  views.close(Id.Shop);
  // No time is granted here, so a BagView that came back after a delay would fail the test.
  await pass(0);
  expect(shownOn(LayerType.uiLayer)).toEqual([BagView.name]);
});

test('a screen that fails to open can be closed', async () => {
  // Keeps the expected error out of the output and counts it: onShow must report it exactly once.
  const log = vi.spyOn(console, 'error').mockReturnValue();
  views.open(Id.Bag);
  views.open(Id.Broken);
  await pass();
  expect(log).toHaveBeenCalledOnce();
  // The button works although registerEvent was never reached, because the catch in onShow
  // connects it.
  await user.tap(`${BrokenView.name}.btnCloseBase`);
  expect(shownOn(LayerType.uiLayer)).toEqual([BagView.name]);
});

test('a home screen takes the place of the others, of those on their way too', async () => {
  views.open(Id.City);
  views.open(Id.LateTrial);
  // The home id changes with the request, while the screen itself is still loading.
  expect(GlobalCtrl.gInst().sysId).toBe(Id.LateTrial);
  views.open(Id.Trial);
  await pass(LATE_MS + 100);
  expect(heard).toEqual([`${CityView.name} open`, 'CityView close', `${TrialView.name} open`]);
  expect(user.sees(LateTrialView.name)).toBe(false);
});

test('a home screen lasts although the former one took all others with it', async () => {
  MainManager.gInst().destroyTime = 1000;
  views.open(Id.City);
  // Closing CityView sends this message while TrialView is taking its place, so all others are
  // closed in the middle of the change. Listening once keeps the closes that follow from calling
  // it again.
  MsgCenter.gInst().once(MsgType.close_view_fixed, () => views.closeOtherView());
  views.open(Id.Trial);
  // Well past the destroyTime of 1000, so a TrialView wrongly left marked for destruction would be
  // gone by now.
  await pass(3000);
  expect(shownOn(LayerType.towerLayer)).toEqual([TrialView.name]);
});

test('who goes to another home during a battle comes back there from the next one', async () => {
  views.open(Id.City);
  views.enterBattle(true);
  // Moves sysId from the battle to Trial. Leaving then finds that the player is elsewhere and
  // reopens nothing; the second battle remembers Trial as lastId and restores it at its end.
  views.open(Id.Trial);
  views.enterBattle(false);
  views.enterBattle(true);
  views.enterBattle(false);
  await pass();
  expect([shownOn(LayerType.towerLayer), GlobalCtrl.gInst().sysId]).toEqual([[TrialView.name], Id.Trial]);
});

test('a page that a battle has left below another home is gone by the next one', async () => {
  views.open(Id.City);
  views.open(Id.Bag);
  views.enterBattle(true);
  views.open(Id.Trial);
  views.enterBattle(false);
  views.open(Id.Shop);
  // lastId is 0 again and Trial is on show, so enter closes what lies below it. That takes Bag,
  // opened before Trial, but not Shop, opened after it.
  views.enterBattle(true);
  views.enterBattle(false);
  await pass();
  expect([views.isShowById(Id.Bag), views.isShowById(Id.Shop)]).toEqual([false, true]);
});

test('a page that arrives after the end of a battle lies above the home', async () => {
  views.open(Id.City);
  views.enterBattle(true);
  views.open(Id.LateBag);
  views.enterBattle(false);
  await pass(LATE_MS + 100);
  expect([LateBagView, CityView].map(({ name }) => user.sees(name))).toEqual([true, false]);
  // Closing the page must uncover the home, whether leave reopened it at once or exitBattleView
  // does so now.
  views.close(Id.LateBag);
  await pass();
  expect(user.sees(CityView.name)).toBe(true);
});

test('a full screen that arrives late lies below those opened after it', async () => {
  views.open(Id.LateBag);
  views.open(Id.Bag);
  // LateBag was asked for first and keeps that place: on arrival it goes under Bag, hence hidden.
  await pass(LATE_MS + 100);
  expect(shownOn(LayerType.uiLayer)).toEqual([BagView.name]);
  views.close(Id.Bag);
  await pass();
  expect(shownOn(LayerType.uiLayer)).toEqual([LateBagView.name]);
});

// The rows are functions because the table is built when the module loads, before beforeEach has
// set views. The lists in two of them name Bag, which must not keep LateBag open.
test.each<[string, () => void]>([
  ['by its id', () => views.close(Id.LateBag)],
  ['with its layer', () => views.closeViewsByLayer(views.layers.get(LayerType.uiLayer), [Id.Bag])],
  ['for the main screen', () => views.closeAllExceptMainView()],
  ['with all screens', () => views.closeOtherView(['BagView'])],
])('a screen closed %s while it loads never appears, and gives its package back', async (_, close) => {
  views.open(Id.LateBag);
  close();
  await pass(LATE_MS + 100);
  // No entry at all: a screen that was never opened is not closed either.
  expect([heard.length, UIPackages.gInst().find('Late')]).toEqual([0, null]);
  // The cancelled load must not stand in the way of a later opening.
  views.open(Id.LateBag);
  await pass();
  expect(user.sees('LateBagView')).toBe(true);
});

test('a screen may close itself while it opens, and open itself while it closes', async () => {
  const closed: number[] = [];
  views.open(Id.Hasty);
  await pass();
  // Taking the entries out with splice also empties heard, on whose length StubbornView relies
  // below.
  expect(heard.splice(0)).toEqual([`${HastyView.name} open`, 'HastyView close']);
  expect([views.isShowById(Id.Hasty), shownOn(LayerType.uiLayer)]).toEqual([false, []]);

  MsgCenter.on(MsgType.close_view_fixed, (id) => id === Id.Stubborn && closed.push(id));
  views.open(Id.Stubborn);
  views.close(Id.Stubborn);
  // Outlasts the destruction due after the first close: the screen has been reopened meanwhile and
  // must survive it.
  await pass(MainManager.gInst().destroyTime + 1000);
  await user.tap(`${StubbornView.name}.btnCloseBase`);
  expect(heard.map((line) => line.split(' ')[1])).toEqual(['open', 'close', 'open', 'close']);
  // Both closes are announced, also the one during which the screen opened itself again.
  expect(closed).toHaveLength(2);
});

test('closed screens are destroyed after a while, and their package with the last of them', async () => {
  MainManager.gInst().destroyTime = 5000;
  views.open(Id.LateTrial);
  views.open(Id.LateBag);
  await pass(LATE_MS + 100);
  const screen = user.get(LateBagView);
  views.close(Id.LateBag);
  await pass(6000);
  // The screen is destroyed after 5000 ms, but LateTrial still needs the package, so that stays.
  expect([screen.disposed, UIPackages.gInst().find('Late')?.name]).toEqual([true, 'Late']);
  views.close(Id.LateTrial);
  await pass(6000);
  expect(UIPackages.gInst().find('Late')).toBeNull();
  views.open(Id.LateBag);
  await pass();
  expect(user.get(LateBagView)).not.toBe(screen);
});

test('the first tip opens the floating tips, and the next ones are handed to them', () => {
  const texts = vi.fn();
  MsgCenter.on(MsgType.str_float_tips_evt, (text) => texts(text));
  // Dropped: loadResComplete is not yet set, so neither a screen nor a message comes of it.
  views.showTips('before the tables are there');
  LoginParams.gInst().loadResComplete = true;
  views.showTips('一');
  views.showTips('二');
  // 一 travels as the data of the opening; only 二 goes out as a message.
  expect([heard, texts.mock.calls]).toEqual([[`${FloatTipsView.name} open 一`], [['二']]]);
});

test('the loading indicator stands while a screen loads, but for three seconds at most', async () => {
  views.open(Id.LateBag);
  views.open(Id.City);
  await pass();
  // The indicator belongs to LateBag; City, already loaded, opens without waiting for it.
  expect([user.sees(CityView.name), user.sees(ViewLoadUI.name)]).toEqual([true, true]);
  await pass(LATE_MS);
  expect(user.sees(ViewLoadUI.name)).toBe(false);
  views.open(UIConstEnum.load_ui);
  // Just over LONGEST_SECONDS. Nothing is loading now, so the timer alone has to close the
  // indicator.
  await pass(3100);
  expect(user.sees(ViewLoadUI.name)).toBe(false);
});

test('screens open as soon as their code has come, but for those that were closed meanwhile', async () => {
  // Replaced when the download starts and its promise is made; calling it then lets the code
  // arrive.
  let bring = () => {};
  // registerComing runs before the returned promise resolves, so whoever waits for it finds the
  // screens registered.
  const download = vi.fn(() => new Promise<void>((resolve) => (bring = resolve)).then(registerComing));
  provideRest(download);
  LoginParams.gInst().isEnterGame = true;
  for (const id of [Id.ComingHome, Id.ComingPopUp]) views.open(id);
  // City takes the place of ComingHome, and closing the tips layer cancels ComingPopUp. Neither
  // may open once the code is there.
  views.open(Id.City);
  views.closeTipsLayer();
  expect(download).not.toHaveBeenCalled();
  user.get(CityView).onClick(() => views.open(Id.Coming, 'tapped'));
  await user.tap('CityView');
  // Twice the usual limit of three seconds: while isHurrying holds, the timer leaves the indicator
  // open.
  await pass(6000);
  expect(user.sees(ViewLoadUI.name)).toBe(true);
  bring();
  await pass();
  expect(user.sees(ViewLoadUI.name)).toBe(false);
  expect(heard).toEqual(['CityView open', 'ComingView open tapped', 'CityView hide']);
});

test('a screen of 100 children opens within two frames of processor time', async () => {
  const times: number[] = [];
  // What else goes on in the process counts as well, but not each time.
  for (let run = 0; run < RUNS; run++) {
    // Starting afresh makes each run build the screen anew instead of showing the one from the run
    // before.
    views = await startScreens({ Crowd });
    const start = process.cpuUsage();
    views.open(Id.Crowd);
    // Processor time, not elapsed time, so waiting for other processes does not count. It is read
    // before the assertion, whose cost stays out.
    const { user: own, system } = process.cpuUsage(start);
    expect(user.get(CrowdView).numChildren).toBe(100);
    times.push(own + system);
  }
  // The smallest of the five runs is the one least disturbed by other work such as garbage
  // collection.
  expect(Math.min(...times)).toBeLessThan(TWO_FRAMES_US);
});
