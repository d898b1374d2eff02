/*
 * Builds one row from a layout, puts it under the root view, and drives its controller and
 * transitions the way a game would. Each test starts from a fresh row on page 0, so none depends
 * on what another has selected. Time moves on only through `pass`, whose milliseconds are set
 * against the layout's seconds.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { pass } from '../../../test/pass';
import { UIEvent } from '../events/UIEvent';
import { construct } from '../layout/construct';
import { layout } from '../layout/layout';
import { drawing, text } from '../layout/parts';
import { dropRun } from '../run';
import { UIRoot } from '../stage/UIRoot';
import { UIComponent } from '../tree/UIComponent';
import { PageController } from './PageController';

/**
 * The key 2 in the box's `when` is the index of "done": pages may be keyed by name or by index,
 * and the name is tried when the index has no entry.
 */
const Row = layout({
  size: [200, 100],
  controllers: { state: ['closed', 'open', 'done'] },
  children: {
    box: drawing({
      at: [10, 0],
      size: [20, 20],
      alpha: 0.5,
      when: { state: { open: { at: [50, 5], scale: 2, greyed: true }, 2: { alpha: 1 } } },
    }),
    name: text({ text: '未开', when: { state: { open: { text: '已开', color: '#ff0000' } } } }),
    lock: drawing({ show: { state: ['closed', 'done'] } }),
  },
  transitions: {
    enter: {
      moves: {
        box: [{ from: { y: 24, alpha: 0 }, seconds: 0.2 }],
        self: { from: { scale: 0 }, seconds: 0.1 },
      },
    },
    empty: {},
    hop: { auto: true, moves: { lock: [{ to: { y: -6 }, seconds: 0.1 }, { seconds: 0.1 }] } },
  },
});

let row: UIComponent;
let state: PageController;

beforeEach(() => {
  dropRun();
  row = UIRoot.gInst().view.addChild(construct(new UIComponent(), Row));
  state = row.getController('state') as PageController;
});

const look = () => {
  const [box, name, lock] = row.children;
  return [
    box?.x,
    box?.scaleX,
    box?.greyed,
    box?.alpha,
    (name as unknown as { text: string }).text,
    lock?._shown,
  ];
};
const CLOSED = [10, 1, false, 0.5, '未开', true];

test('a page sets what the layout says, and another takes it back', () => {
  expect(look()).toEqual(CLOSED);
  state.selectedPage = 'open';
  expect(look()).toEqual([50, 2, true, 0.5, '已开', false]);
  state.selectedPage = 'done';
  expect(look()).toEqual([10, 1, false, 1, '未开', true]);
});

test('code keeps what it has set when the pages do not differ in it', () => {
  const box = row.getChild('box');
  // Neither "closed" nor "done" places the box, so both use the very array that was read at the
  // start; it counts as unchanged and 77 is not overwritten.
  Object.assign(box ?? {}, { x: 77 });
  state.selectedPage = 'done';
  expect(box?.x).toBe(77);
});

test('an index without a page is kept, and looks as if none were selected', () => {
  const looks = [-1, 7, 99].map((index) => {
    state.selectedPage = 'open';
    state.selectedIndex = index;
    return [state.selectedIndex, ...look()];
  });
  // Without a page the values are those of "closed", but the lock is hidden, because -1 matches no
  // entry of its `show` list.
  expect(looks).toEqual([-1, 7, 99].map((index) => [index, ...CLOSED.slice(0, -1), false]));
  state.selectedIndex = '1';
  expect(state.selectedPage).toBe('open');
});

test('listeners hear of real changes only, and a page can be opened afresh', () => {
  const changed = vi.fn();
  const pages = new PageController();
  pages.on(UIEvent.STATE_CHANGED, (event) => changed(event.sender.selectedIndex));
  pages.addPage('ctr_1');
  // Index 0 is selected from the start, so this emits nothing; the silent 3 then makes both -1 and
  // 0 real changes.
  pages.selectedIndex = 0;
  pages.setSilently(3);
  pages.selectedIndex = -1;
  pages.selectedIndex = 0;
  pages.clearPages();
  expect(changed.mock.calls).toEqual([[-1], [0]]);
  expect([pages.selectedIndex, pages.selectedPage]).toEqual([0, '']);
});

test('a transition starts from its poses and ends as the layout has it', async () => {
  const box = row.getChild('box');
  const now = () => [box?.y, box?.alpha, row.scaleX];
  const ends: unknown[] = [];
  row.getTransition('enter')?.play(() => ends.push(now()));
  // The first poses are set within `play` itself, before any time passes: y is 0 + 24, alpha 0.5 *
  // 0 and scale 1 * 0.
  expect(now()).toEqual([24, 0, 0]);
  await pass(190);
  expect(ends).toEqual([]);
  await pass(20);
  expect(ends).toEqual([[0, 0.5, 1]]);
});

test('an empty transition completes, a stopped one and one whose component is gone do not', async () => {
  const [empty, stopped, gone] = [vi.fn(), vi.fn(), vi.fn()];
  // With no moves, the delay of 0.1 seconds is the whole length.
  row.getTransition('empty')?.play(empty, 0.1);
  await pass(90);
  expect(empty).not.toHaveBeenCalled();
  await pass(20);
  expect(empty).toHaveBeenCalledOnce();
  const enter = row.getTransition('enter');
  enter?.play(stopped);
  enter?.stop();
  enter?.play(gone);
  row.dispose();
  await pass(300);
  expect([stopped, gone].flatMap((done) => done.mock.calls)).toEqual([]);
});

test('one that plays by itself does so only while it can be seen', async () => {
  const hop = row.getTransition('hop');
  // One round of `hop` lasts 0.2 seconds, so still playing after 500 ms means that it was started
  // again.
  await pass(500);
  expect(hop?.playing).toBe(true);
  // Hiding only prevents the next start; a round under way has to run out first.
  UIRoot.gInst().view.visible = false;
  await pass(500);
  expect(hop?.playing).toBe(false);
});
