/*
 * Tests the widgets as a player meets them: layouts become a panel on the stage, touches go in
 * through TouchInput, and the results are read from properties, events and children. Each test
 * gets a new run and a new panel. Touch positions are worked out from the places given in the
 * panel's layout, so moving a widget there can change what a touch hits.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { pass } from '../../../test/pass';
import { UIEvent } from '../events/UIEvent';
import { component } from '../layout/component';
import { layout } from '../layout/layout';
import { drawing, text, use } from '../layout/parts';
import { providePackages, UIPackages } from '../layout/UIPackages';
import { dropRun } from '../run';
import { UIRoot } from '../stage/UIRoot';
import type { UIText } from '../text/UIText';
import { TouchInput } from '../touch/TouchInput';
import type { UIObject } from '../tree/UIObject';
import { ButtonSound } from './ButtonSound';
import type { UIBar } from './UIBar';
import { UIButton } from './UIButton';
import type { UISlider } from './UISlider';

const Btn = layout({
  kind: 'button',
  size: [100, 40],
  reach: [72, 72],
  controllers: { selected: ['no', 'yes'], look: ['plain', 'greyed', 'disabled'] },
  children: { mark: drawing({ show: { selected: 'yes' } }), title: text({}) },
});
const Bar = layout({
  kind: 'bar',
  size: [220, 20],
  children: { bar: drawing({ left: 10, right: 10 }), title: text({}) },
});
const Slider = layout({
  kind: 'slider',
  size: [220, 20],
  children: { bar: drawing({ left: 10, right: 10 }), grip: drawing({ size: [20, 20] }) },
});
const Panel = layout({
  size: [720, 1280],
  controllers: { tab: ['bag', 'pet'] },
  children: {
    plain: use<UIButton>('Sample/Btn', { at: [0, 100], title: '挑 战' }),
    check: use<UIButton>('Sample/Btn', { at: [0, 200], toggle: 'check' }),
    bag: use<UIButton>('Sample/Btn', { at: [0, 300], opens: { tab: 'bag' } }),
    pet: use<UIButton>('Sample/Btn', { at: [0, 400], opens: { tab: 'pet' } }),
    bar: use<UIBar>('Sample/Bar', { at: [0, 500], value: 35, max: 30 }),
    slider: use<UISlider>('Sample/Slider', { at: [0, 600], max: 50 }),
  },
});

class PanelView extends component<typeof Panel>('Sample', 'Panel') {}
class OwnBtn extends component<typeof Btn>('Sample', 'Btn', UIButton) {}

let panel: PanelView;

beforeEach(async () => {
  dropRun();
  providePackages({ Sample: () => Promise.resolve({ Btn, Bar, Slider, Panel }) });
  UIPackages.gInst().load('Sample', () => {});
  // The package arrives through a promise, so the panel can be made only after this wait.
  await pass();
  panel = UIRoot.gInst().view.addChild(PanelView.createInstance());
});

/**
 * Takes x and y from the object's own corner. Adding just its position is enough for direct
 * children of the panel, not for anything deeper.
 */
function tap(object: UIObject, x = 5, y = 5): void {
  TouchInput.gInst().begin(1, object.x + x, object.y + y);
  TouchInput.gInst().end(1);
}

test('the layout makes the widgets, and gives them their values', () => {
  expect([panel.plain.title, panel.plain.getChild('title')]).toMatchObject(['挑 战', { text: '挑 战' }]);
  expect(OwnBtn.createInstance()).toBeInstanceOf(UIButton);
});

test('a check box has flipped, and a page has changed, before the handler runs', () => {
  const seen: unknown[] = [];
  panel.check.on(UIEvent.CLICK, () => seen.push(panel.check.selected));
  panel.pet.on(UIEvent.CLICK, () => {
    seen.push(panel.tab.selectedPage, panel.bag.selected, panel.pet.selected);
    panel.tab.selectedPage = 'bag';
  });
  tap(panel.check);
  tap(panel.check);
  tap(panel.pet);
  // The button does its own work before it passes the click on to the listeners. So the check box
  // reads true, then false, and the pet page is already open when its handler runs.
  expect(seen).toEqual([true, false, 'pet', false, true]);
  // The handler went back to the bag page, and both tabs follow the controller although the bag
  // button was never clicked.
  expect([panel.bag.selected, panel.pet.selected]).toEqual([true, false]);
});

test('only the player raises a change', () => {
  const changed = vi.fn();
  panel.check.on(UIEvent.CHANGED, changed);
  panel.check.selected = true;
  expect(panel.check.getChild('mark')?._shown).toBe(true);
  expect(changed).not.toHaveBeenCalled();
  // The box was selected by code, so this tap turns it off, and that raises the one event.
  tap(panel.check);
  expect(changed).toHaveBeenCalledOnce();
});

test('a click on what lies in a check box turns it as well, and sounds once', () => {
  const play = vi.fn();
  ButtonSound.gInst().play = play;
  const inside = panel.check.addChild(new UIButton());
  // Large enough to lie under the tap at 5, 5, so the inner button gets the click first.
  inside.setSize(20, 20);
  tap(panel.check);
  // The first button to receive the click is noted in the event, and only that one plays the
  // sound. The box around it still toggles.
  expect([panel.check.selected, play.mock.calls.length]).toEqual([true, 1]);
  // Stopping the click here keeps it from the check box, which therefore stays selected after the
  // second tap.
  inside.on(UIEvent.CLICK, (event: UIEvent) => event.stop());
  tap(panel.check);
  expect(panel.check.selected).toBe(true);
});

test('greyed, disabled and untouchable are three things', () => {
  const clicked = vi.fn();
  panel.plain.on(UIEvent.CLICK, clicked);
  // Grey is a matter of looks alone: the tap still counts. Disabling is what keeps the second tap
  // from becoming a click.
  panel.plain.greyed = true;
  tap(panel.plain);
  expect(clicked).toHaveBeenCalledTimes(1);
  panel.plain.enabled = false;
  tap(panel.plain);
  expect(clicked).toHaveBeenCalledTimes(1);
  panel.plain.enabled = true;
  // Enabling leaves the greyed flag as it was, so the look goes from page 2 back to page 1, which
  // is "greyed", not "plain".
  expect([
    panel.plain.greyed,
    panel.plain.touchable,
    panel.plain.getController('look')?.selectedPage,
  ]).toEqual([true, true, 'greyed']);
});

test('a press moves the button without touching its scale, sounds, and reaches beyond a small picture', async () => {
  const play = vi.fn();
  Object.assign(ButtonSound.gInst(), { play, volume: 0.5 });
  const face = () => panel.plain._content.scale.x;
  // The button begins at y 100, so this is 10 above it and within the 16 that its reach adds.
  TouchInput.gInst().begin(1, 50, 90);
  // Longer than the 0.09 s of shrinking, as the 200 below is longer than the 0.14 s of growing
  // back.
  await pass(120);
  expect([face(), panel.plain.scaleX]).toEqual([0.95, 1]);
  TouchInput.gInst().end(1);
  await pass(200);
  expect(face()).toBe(1);
  expect(play).toHaveBeenCalledExactlyOnceWith(0.5);
});

test.each([
  { value: 35, max: 30, width: 200, title: '35/30' },
  { value: -5, max: 30, width: 0, title: '-5/30' },
  { value: 0, max: 0, width: 0, title: '0/0' },
  { value: 7.5, max: 30, width: 50, title: '7.5/30' },
  { value: 10 / 3, max: 20, width: 200 / 6, title: '3.33/20' },
])('a bar at $title fills $width pixels', ({ value, max, width, title }) => {
  panel.bar.max = max;
  panel.bar.value = value;
  expect(panel.bar.getChild('bar')?.width).toBe(width);
  const label = panel.bar.getChild('title') as UIText;
  expect(label.text).toBe(title);
  label.text = '已满级';
  // A new size fills the bar again without writing the title, so the text set by code stays. A new
  // value would replace it.
  panel.bar.width += 20;
  expect(label.text).toBe('已满级');
});

test('a slider follows the finger in whole steps, wherever it goes', () => {
  const changed = vi.fn();
  panel.slider.on(UIEvent.CHANGED, changed);
  panel.slider.value = 10;
  expect(changed).not.toHaveBeenCalled();
  const touch = TouchInput.gInst();
  touch.begin(1, 112, 610);
  expect(panel.slider.value).toBe(26);
  // Far outside the slider, yet still followed. The share is held at 1, so the value is 50 and the
  // grip lies at 10 + 200 - 20 / 2 = 200.
  touch.move(1, 700, 900);
  touch.end(1);
  expect([panel.slider.value, panel.slider.getChild('grip')?.x]).toEqual([50, 200]);
  // Once for 26 and once for 50. Neither the value set by code nor the end of the touch adds
  // another.
  expect(changed).toHaveBeenCalledTimes(2);
});
