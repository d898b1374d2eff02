/*
 * Plays fingers through `TouchInput` on a tree under the root and compares what objects hear, in
 * order, with a list. `box` builds the tree, `listen` writes events into the shared `heard`, and
 * `drag` and `tap` lead finger 1. These gestures run synchronously at one clock time; only an
 * awaited `pass` lets time go by, and the tests of repeated taps depend on that.
 */
import { pass } from '@test/pass';
import { Rectangle } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { UIEvent } from '../events/UIEvent';
import { dropRun } from '../run';
import { UIRoot } from '../stage/UIRoot';
import { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';
import { UIButton } from '../widgets/UIButton';
import { Popups } from './Popups';
import { TouchInput } from './TouchInput';

const { TOUCH_BEGIN, TOUCH_MOVE, TOUCH_END, CLICK, DRAG_START, DRAG_MOVE, DRAG_END } = UIEvent;

let heard: string[];
let root: UIComponent;

beforeEach(() => {
  // The root is asked for after the old run is dropped, so that a test builds on the tree of its
  // own run.
  dropRun();
  heard = [];
  root = UIRoot.gInst().view;
});

function box<T extends UIObject>(parent: UIComponent, object: T, name: string, x = 0, y = 0, size = 100): T {
  object.name = name;
  object.setSize(size, size);
  object.setPosition(x, y);
  return parent.addChild(object);
}

function listen(object: UIObject, ...types: string[]): void {
  for (const type of types)
    object.on(type, (event: UIEvent) =>
      heard.push(`${object.name} ${type}${event.cancelled ? ' cancelled' : ''}`),
    );
}

/**
 * Without further points the finger lifts where it came down, which makes this a tap.
 */
function drag(from: [number, number], ...to: [number, number][]): void {
  const touches = TouchInput.gInst();
  touches.begin(1, ...from);
  for (const point of to) touches.move(1, ...point);
  touches.end(1);
}

function fail(): never {
  // Swallows a single `console.error`, so the report of this expected failure doesn't clutter the
  // output.
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  throw new Error('handler');
}

const tap = (x: number, y: number): void => drag([x, y]);

test('a touch rises from the frontmost object that listens, and its click comes last', () => {
  const row = box(root, new UIComponent(), 'row');
  const button = box(row, new UIButton(), 'button', 10, 10, 50);
  box(button, new UIComponent(), 'picture', 0, 0, 50);
  // Covers the button and is in front of it, yet lets the touch through, as it isn't opaque.
  box(root, new UIComponent(), 'layer', 0, 0, 700);
  for (const object of [row, button]) listen(object, CLICK, TOUCH_BEGIN, TOUCH_END);
  tap(20, 20);
  expect(heard).toEqual([
    'button touchBegin',
    'row touchBegin',
    'button touchEnd',
    'row touchEnd',
    'button click',
    'row click',
  ]);
});

// Each case names who hears the click, from the inside out. A disabled button yields an empty list
// because the tap ends there and doesn't pass to the row, unlike with an untouchable or hidden
// one. When the handler disposes the row, the click is already on its way and skips the disposed
// object.
test.each<[string, (button: UIButton, row: UIComponent) => void, string[]]>([
  ['a greyed button answers', (button) => (button.greyed = true), ['button', 'row']],
  ['a tap ends on a disabled button', (button) => (button.enabled = false), []],
  ['it falls through an untouchable one', (button) => (button.touchable = false), ['row']],
  ['a hidden one is not there', (button) => (button.visible = false), ['row']],
  ['one that is not opaque has gaps', (button) => (button._opaque = false), ['row']],
  ['a clear one still is', (button) => (button.alpha = 0), ['button', 'row']],
  ['a stopped click stays below', (button) => button.on(CLICK, (event: UIEvent) => event.stop()), ['button']],
  ['a handler may end the screen', (button, row) => button.on(CLICK, () => row.dispose()), ['button']],
  ['a failing handler holds nobody up', (button) => button.onClick(fail), ['button', 'row']],
])('%s', (_, prepare, clicked) => {
  const row = box(root, new UIComponent(), 'row');
  const button = box(row, new UIButton(), 'button');
  listen(button, CLICK);
  listen(row, CLICK);
  prepare(button, row);
  tap(20, 20);
  expect(heard).toEqual(clicked.map((name) => `${name} click`));
});

test('the root hears every begin, the end goes to what lies under the finger and to who has claimed it', () => {
  const steering = box(root, new UIComponent(), 'steering');
  const target = box(root, new UIComponent(), 'target', 200);
  steering.on(TOUCH_BEGIN, (event: UIEvent) => {
    // Stopping keeps the event from rising, but the root follows every touch and hears it all the
    // same. The claim makes `steering` a follower too, so it hears the end although the finger
    // lifts over `target`. Followers come after the objects under the finger, and there is no
    // click, as the finger ends on another object.
    event.stop();
    event.claim();
  });
  listen(steering, TOUCH_END, CLICK);
  listen(target, TOUCH_END, CLICK);
  listen(root, TOUCH_BEGIN, TOUCH_MOVE);
  drag([10, 10], [250, 10]);
  expect(heard).toEqual(
    ['root touchBegin', 'root touchMove', 'target touchEnd', 'steering touchEnd'].map(rename),
  );
  heard = [];
  TouchInput.gInst().begin(1, 10, 10);
  TouchInput.gInst().cancel(1);
  expect(heard).toEqual(['root touchBegin', 'steering touchEnd cancelled'].map(rename));
});

// A higher number counts as something else, while the falling one in the next test doesn't.
test.each<[string, (button: UIButton) => unknown]>([
  ['says something else', (button) => (button.title = '删除')],
  ['costs more', (button) => (button.title = '50')],
  ['has given way to another', () => box(root, new UIButton(), 'other')],
])('a button that %s since the last tap is meant once it was there to be seen', async (_, change) => {
  const button = box(root, new UIButton(), 'button');
  button.title = '20';
  root.on(CLICK, () => heard.push('click'));
  tap(20, 20);
  await pass(200);
  change(button);
  // The change is at 200 ms and needs 600 ms to be seen: taps at 200, 400 and 600 add nothing,
  // those at 800 and 1000 count. A refused tap must not start the wait anew, or the fourth would
  // fail as well.
  for (const clicks of [1, 1, 1, 2, 3]) {
    tap(20, 20);
    expect(heard).toHaveLength(clicks);
    await pass(200);
  }
});

test('quick taps on a button that counts down all count, also after something has passed over it', async () => {
  const button = box(root, new UIButton(), 'button');
  root.on(CLICK, () => heard.push('click'));
  for (const left of [3, 2, 1]) {
    button.title = `领取(${left})`;
    tap(20, 20);
    // Lies over the button when the clock looks at the place, and is gone before the next tap.
    // What counts is whether the tapped button is there again, not how long it has been back.
    const flash = box(root, new UIButton(), 'flash');
    await pass(100);
    flash.dispose();
  }
  expect(heard).toHaveLength(3);
});

test('a tap beside the last one, or after a drag, is meant at once', () => {
  const page = box(root, new UIComponent(), 'page', 0, 0, 400);
  page.draggable = true;
  page.onClick(() => box(root, new UIButton(), 'new').onClick(() => heard.push('click')));
  tap(20, 20);
  tap(20, 20);
  expect(heard).toHaveLength(0);
  // 60 units from the last tap, beyond the 48 within which a new object has to wait.
  tap(80, 20);
  expect(heard).toHaveLength(1);
  box(root, new UIButton(), 'newer').onClick(() => heard.push('click'));
  // The page takes this as a drag, which forgets the last tap; otherwise `newer` would still be
  // too fresh at 80, 20.
  drag([200, 200], [200, 300]);
  tap(80, 20);
  expect(heard).toHaveLength(2);
});

test('a link is told before the click, which still rises', () => {
  class Term extends UIComponent {
    override _linkAt(x: number): string | null {
      return x < 50 ? 'term' : null;
    }
  }
  const row = box(root, new UIComponent(), 'row');
  box(row, new Term(), 'text');
  row.on(UIEvent.LINK, (target: string) => heard.push(target));
  listen(row, CLICK);
  tap(20, 20);
  tap(70, 20);
  expect(heard).toEqual(['term', 'row click', 'row click']);
});

function rename(line: string): string {
  // The expected lines say `root` for short; the real name is put in only at the start of a line.
  return line.replace(/^root/, root.name);
}

test('a drag moves its object within its bounds, is no click, and no second finger disturbs it', () => {
  const holder = box(root, new UIComponent(), 'holder', 100, 100, 400);
  const seat = box(holder, new UIComponent(), 'seat', 50, 50);
  seat.draggable = true;
  seat.dragBounds = new Rectangle(0, 0, 400, 400);
  listen(seat, CLICK, TOUCH_BEGIN, TOUCH_END, DRAG_START, DRAG_MOVE, DRAG_END);
  const touches = TouchInput.gInst();
  touches.begin(1, 160, 160);
  touches.move(1, 180, 190);
  // The seat moves by the finger's way from its first point, 20 and 30, so the distance before the
  // drag was recognised isn't lost.
  expect([seat.x, seat.y]).toEqual([70, 80]);
  touches.begin(2, 190, 200);
  touches.move(2, 300, 300);
  touches.cancel(2);
  expect([seat.x, seat.y]).toEqual([70, 80]);
  // Also drops what the seat heard of the second finger. From here on the dragging finger brings
  // it drag events only, no touch move or end.
  heard = [];
  touches.move(1, 700, 180);
  touches.end(1);
  // The right edge stops at 400 in the root: 100 for the holder, 200 for the place, 100 for the
  // width. Downwards the finger is free, 20 below its start, hence 50 + 20.
  expect([seat.x, seat.y]).toEqual([200, 70]);
  expect(heard).toEqual(['seat dragMove', 'seat dragEnd']);
  heard = [];
  tap(310, 180);
  expect(heard).toEqual(['seat touchBegin', 'seat touchEnd', 'seat click']);
});

test('a popup stays on the screen and with its owner, and goes with the next touch outside', () => {
  const button = box(root, new UIButton(), 'button', 600, 1000);
  const menu = new UIComponent();
  menu.setSize(200, 100);
  const popups = Popups.gInst();
  popups.show(menu, { x: 0, y: -100 }, button);
  // The button's corner would give 600, but 720 - 200 leaves 520 at most.
  expect([menu.x, menu.y]).toEqual([520, 900]);
  button.y = 1180;
  // Moving the button alone doesn't move the menu; the change of size places it again.
  root.setSize(720, 1460);
  expect([menu.x, menu.y]).toEqual([520, 1080]);
  root.setSize(720, 1280);
  popups.show(menu, { x: 700, y: 1270 }, root);
  expect([menu.x, menu.y]).toEqual([520, 1180]);
  // Inside the menu, so it stays; the tap at 10, 10 takes it off without disposing it.
  tap(600, 1200);
  expect(menu.parent).toBe(root);
  tap(10, 10);
  expect([menu.parent, menu.disposed]).toEqual([null, false]);
});
