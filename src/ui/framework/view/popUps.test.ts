/*
 * Checks how pop-ups, their veil and the full screens behave together when they are opened,
 * tapped, closed and interrupted by a battle. Sample screens are registered under ids of their own
 * and opened through a manager started for each test. Hiding and the veil follow an opening or
 * closing by timer, so time has to pass before the tests look at them.
 */
import { User } from '@test/harness/User';
import { pass } from '@test/pass';
import { heard, LATE_MS, sampleScreen, startScreens } from '@test/sampleScreens';
import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { layout } from '@/layer/layout';
import { component } from '@/layer/layout/component';
import { UIRoot } from '@/layer/stage/UIRoot';
import { TouchInput } from '@/layer/touch/TouchInput';
import { UIComponent } from '@/layer/tree/UIComponent';
import { UIConstEnum } from '../ids/UIConstEnum';
import { LayerType } from './LayerType';
import { OrvaneViewReg } from './OrvaneDecorator';
import type { ViewMgr } from './ViewMgr';
import { ViewTemp } from './ViewTemp';

enum Id {
  City = 900_001,
  Trial,
  Bag,
  BagPreview,
  Shop,
  Ask,
  Tell,
  LateAsk,
  Broken,
  Trap,
}

@OrvaneViewReg(Id.City, LayerType.towerLayer)
class CityView extends sampleScreen('Full') {}

@OrvaneViewReg(Id.Trial, LayerType.towerLayer)
class TrialView extends sampleScreen('Full') {}

/**
 * Two ids lead to this one class, so opening the second moves the same view from the full screens
 * to the pop-ups.
 */
@OrvaneViewReg(Id.BagPreview, LayerType.tipsLayer)
@OrvaneViewReg(Id.Bag)
class BagView extends sampleScreen('Full') {}

@OrvaneViewReg(Id.Shop)
class ShopView extends sampleScreen('Full') {}

@OrvaneViewReg(Id.Ask, LayerType.tipsLayer)
class AskView extends sampleScreen('PopUp') {}

@OrvaneViewReg(Id.Tell, LayerType.tipsLayer)
class TellView extends sampleScreen('PopUp') {}

@OrvaneViewReg(Id.LateAsk, LayerType.tipsLayer)
class LateAskView extends sampleScreen('PopUp', 'Late') {}

@OrvaneViewReg(Id.Broken, LayerType.tipsLayer)
class BrokenView extends sampleScreen('PopUp') {
  /**
   * The limit is set before the error, yet a tap must still be able to close the pop-up that
   * failed.
   */
  override open(): void {
    this.base.maskClickLimit = 1;
    throw new Error('Without data');
  }
}

const Cover = layout({ size: [720, 1280], children: {} });

@OrvaneViewReg(Id.Trap, LayerType.tipsLayer)
class TrapView extends component<typeof Cover>('Sample', 'Cover') {
  open(): void {
    throw new Error('Without data');
  }
}

const VEIL = 'maskImg';
const CORNER = [5, 5] as const;
const MIDDLE = [360, 640] as const;
const user = new User();
let views: ViewMgr;

beforeEach(async () => {
  views = await startScreens({ Cover });
});

/** The pop-ups and their veil, bottom first. */
function popUps(): string[] {
  return views.tipsLayer.children.map((child) => child.name || child.constructor.name);
}

/** How much is seen of each pop-up's hint that a tap beside it closes it. */
function hints(): number[] {
  // The filter drops the veil, so each number belongs to a pop-up; one without a hint counts as 0.
  const screens = views.tipsLayer.children.filter((child) => child instanceof UIComponent);
  return screens.map((screen) => screen.getChild('hint')?.alpha ?? 0);
}

async function tapAt(x: number, y: number): Promise<void> {
  TouchInput.gInst().begin(1, x, y);
  TouchInput.gInst().end(1);
  await pass();
}

// The view exists at once at 0.6 of its size, but isShowById answers false until it has grown to
// 1.
test('a pop-up pops in, and counts as shown from then on', async () => {
  views.open(Id.Ask);
  expect([user.get(AskView).scaleX, views.isShowById(Id.Ask)]).toEqual([0.6, false]);
  await pass(210);
  expect([user.get(AskView).scaleX, views.isShowById(Id.Ask)]).toEqual([1, true]);
});

test('one that covers the screen shows no edges as it comes', () => {
  views.open(Id.BagPreview);
  expect(user.get(BagView).scaleX).toBeGreaterThanOrEqual(1);
});

test('pop-ups stay in the middle and full screens fill the height when the window changes', () => {
  views.open(Id.Ask);
  views.open(Id.Bag);
  UIRoot.gInst().resize(720, 1600);
  const bag = user.get(BagView);
  // Of 1600 in height 70 stay free for the camera, so the full screen starts at 70 and is 1530
  // high. As a pop-up it keeps both values.
  expect([user.get(AskView).y, bag.y, bag.height]).toEqual([650, 70, 1530]);
  views.open(Id.BagPreview);
  expect([bag.y, bag.height]).toEqual([70, 1530]);
});

test('the veil lies under the topmost pop-up, and a tap on it closes that one, but a double tap no other', async () => {
  // LateAsk is asked for first and arrives last, yet its smaller order number puts it below Tell.
  views.open(Id.LateAsk);
  views.open(Id.Tell);
  await pass(LATE_MS + 300);
  expect(popUps()).toEqual([LateAskView.name, VEIL, TellView.name]);
  expect(hints()).toEqual([0, 1]);
  await tapAt(...MIDDLE);
  // The first tap closes Tell; the second follows too soon to close LateAsk, which goes with the
  // tap 600 ms later.
  for (const _ of ['first', 'second']) await tapAt(...CORNER);
  expect(popUps()).toEqual([VEIL, 'LateAskView']);
  expect(hints()).toEqual([1]);
  await pass(600);
  await tapAt(...CORNER);
  expect(popUps()).toEqual([]);
});

test('a tap that comes before a pop-up stands leaves it open', async () => {
  views.open(Id.Tell);
  await pass(100);
  await tapAt(...CORNER);
  await user.settle();
  expect(popUps()).toEqual([VEIL, 'TellView']);
});

test('taps on the veil can be forbidden for one pop-up, or for all', async () => {
  views.open(Id.Ask);
  // This limit belongs to Ask alone, while setTouchBg holds for whichever pop-up is on top.
  // Allowing taps again therefore closes Tell but leaves Ask.
  user.get(AskView).base.maskClickLimit = 1;
  await user.settle();
  await tapAt(...CORNER);
  views.setTouchBg(false);
  views.open(Id.Tell);
  await user.settle();
  await tapAt(...CORNER);
  expect(popUps()).toEqual(['AskView', VEIL, 'TellView']);
  views.setTouchBg(true);
  await user.settle();
  await tapAt(...CORNER);
  expect(popUps()).toEqual([VEIL, 'AskView']);
});

// Both openings fail and log one error each. Broken stays and can be tapped away, while Trap
// leaves no place beside it to tap and has to close by itself.
test('a pop-up that fails to open can be closed, or closes if it covers all', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  views.open(Id.Broken);
  views.open(Id.Trap);
  await user.settle();
  expect([popUps(), log.mock.calls.length, user.sees(TrapView.name)]).toEqual([
    [VEIL, BrokenView.name],
    2,
    false,
  ]);
  await tapAt(...CORNER);
  expect(popUps()).toEqual([]);
});

test('a full screen that opens again as a pop-up uncovers the one below', async () => {
  views.open(Id.Shop);
  views.open(Id.Bag);
  await pass();
  // Moving to the pop-up layer takes Bag off the stack, so Shop is topmost there again.
  views.open(Id.BagPreview);
  await pass();
  expect([user.sees(ShopView.name), popUps()]).toEqual([true, [VEIL, BagView.name]]);
});

test('a battle closes the pop-ups, hides the screens and brings them back', async () => {
  views.open(Id.City);
  views.open(Id.Bag);
  views.open(Id.Ask);
  await user.settle();
  views.enterBattle(true);
  // Tell opens before the battle's delayed render, so it is hidden with the battle and returns
  // afterwards; Ask was closed and does not.
  views.open(Id.Tell);
  await user.settle();
  const seen = () => [BagView, AskView, TellView, ViewTemp].map(({ name }) => user.sees(name));
  expect([...seen(), GlobalCtrl.gInst().sysId]).toEqual([
    false,
    false,
    false,
    true,
    UIConstEnum.MainLineChallenge,
  ]);
  views.enterBattle(false);
  await user.settle();
  expect([...seen(), GlobalCtrl.gInst().sysId]).toEqual([true, false, true, false, Id.City]);
  expect(popUps()).toEqual([VEIL, 'TellView']);
});

test('after a battle the home screen opens again once no full screen is left', async () => {
  views.open(Id.City);
  views.open(Id.Bag);
  await pass();
  views.enterBattle(true);
  views.enterBattle(false);
  heard.length = 0;
  await pass();
  // Bag is still open, so the home screen has to wait.
  expect(heard).toEqual([]);
  // As when a tower is climbed unseen.
  views.enterBattle(false);
  // The extra leave had no battle to end and must not disturb the wait: City opens right after Bag
  // has closed.
  views.close(Id.Bag);
  expect(heard).toEqual(['BagView close', `${CityView.name} open`]);
});

test.each([
  ['his home', Id.City],
  ['another one', Id.Trial],
])(
  'who goes to %s during a battle, and on from its result, finds the screens from before it',
  async (_, home) => {
    for (const id of [Id.City, Id.Bag]) views.open(id);
    views.enterBattle(true);
    // Going home leaves the battle running, and entering again returns to it. Even after a visit
    // to Trial, its end restores City as sysId and beneath Bag.
    views.open(home);
    views.enterBattle(true);
    views.enterBattle(false);
    await pass();
    const seen = () => [BagView, CityView, TrialView].map(({ name }) => user.sees(name));
    expect([...seen(), GlobalCtrl.gInst().sysId]).toEqual([true, false, false, Id.City]);
    views.close(Id.Bag);
    await pass();
    expect(seen()).toEqual([false, true, false]);
  },
);

test('what opens by itself waits until its own screen is seen again, and is forgotten with it', async () => {
  const opened: string[] = [];
  // A screen holds one waiting action: the newer one replaces 'first', which is never run.
  const follow = (word: string) => views.getViewById(Id.Bag)?.whenSeen(() => opened.push(word));
  for (const id of [Id.Bag, Id.Shop, Id.Ask]) views.open(id);
  await pass();
  follow('first');
  follow('latest');
  // With Ask gone Shop still covers Bag, so the action runs only after the second closing.
  for (const id of [Id.Ask, Id.Shop]) {
    expect(opened).toEqual([]);
    views.close(id);
    await pass();
  }
  expect(opened).toEqual(['latest']);
  views.open(Id.Ask);
  follow('late');
  for (const id of [Id.Bag, Id.Ask]) views.close(id);
  // Closing Bag has dropped 'late', and 'later' is given to a screen already closed; neither
  // survives to the next opening.
  follow('later');
  views.open(Id.Bag);
  await pass();
  expect(opened).toEqual(['latest']);
});
