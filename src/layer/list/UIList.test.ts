/*
 * Drives `UIList` as a running layer would: packages are loaded, panels stand on the stage,
 * `Clock` is moved by hand and `TouchInput` gets the finger's steps. Before each test the previous
 * run is dropped and `Sample` loaded; `made` or `shown` then builds the panel, and `frames` lets
 * loading and motion go on. Many expected numbers rest on rows of 100 by 50 in a view of 300 by
 * 200, which four rows in a column fill.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { UIEvent } from '../events/UIEvent';
import { layout } from '../layout/layout';
import { list, listOf, text, use } from '../layout/parts';
import { providePackages, UIPackages } from '../layout/UIPackages';
import { PageController } from '../pages/PageController';
import { dropRun } from '../run';
import { UIRoot } from '../stage/UIRoot';
import type { UIText } from '../text/UIText';
import { Clock } from '../time/Clock';
import { TouchInput } from '../touch/TouchInput';
import type { UIComponent } from '../tree/UIComponent';
import { tween } from '../tween/tween';
import type { UIButton } from '../widgets/UIButton';
import type { ListOptions } from './ListOptions';
import { UIList } from './UIList';

type Rows = UIList<UIButton>;

/**
 * It has to be a button, since the list marks the selection on `UIButton` rows only. Another
 * height would shift many of the expected positions below.
 */
const Row = layout({ kind: 'button', size: [100, 50], children: {} });
const Tall = layout({ size: [100, 120], children: {} });
const Player = layout({ size: [100, 50], children: { nameLb: text({ size: [100, 50] }) } });

beforeEach(async () => {
  dropRun();
  providePackages({ Sample: () => Promise.resolve({ Row, Tall, Player }) });
  UIPackages.gInst().load('Sample', () => {});
  // The package comes through a promise, so time must pass before a test can create rows from it.
  await frames(2);
});

function frames(count: number): Promise<void> {
  // The extra hundredth of a millisecond keeps rounding from ending the run just short of the last
  // frame, and `setImmediate` gives waiting promises their turn.
  return Clock.gInst().advance((count * 1000) / 60 + 0.01, () => new Promise(setImmediate));
}

async function made(options: Omit<ListOptions, 'item'>, size: [number, number] = [300, 200]): Promise<Rows> {
  const Panel = layout({
    size: [720, 1280],
    children: { rows: list<UIButton>('Sample/Row', { size, ...options }) },
  });
  return (await shown({ Panel })).getChild('rows') as Rows;
}

async function shown(items: Record<string, ReturnType<typeof layout>>): Promise<UIComponent> {
  // A test may show two panels, and a random name keeps their packages apart.
  const name = `Panels${Math.random()}`;
  providePackages({ [name]: () => Promise.resolve(items) });
  UIPackages.gInst().load(name, () => {});
  await frames(2);
  return UIRoot.gInst().view.addChild(UIPackages.gInst().create(name, 'Panel'));
}

function places(rows: Rows): string {
  // Sorting is stable, so rows at the same height stay in child order. The snake case needs this
  // to read 120,55 before 0,55.
  const shown = rows.children.filter((row) => row.visible).sort((a, b) => a.y - b.y);
  return shown.map(({ x, y }) => `${x},${y}`).join(' ');
}

/**
 * With no `toY` the finger goes down and lifts at the same spot, which makes a tap. No frame runs
 * between the steps.
 */
function drag(fromY: number, ...toY: number[]): void {
  const touches = TouchInput.gInst();
  touches.begin(1, 20, fromY);
  for (const y of toY) touches.move(1, 20, y);
  touches.end(1);
}

// In the middle, two rows and a gap take 210 of 300, and half of the remaining 90 gives 45. At the
// right, the third row is alone in its line and has 200 before it. In the snake, a full line is
// 220 wide and the second one runs backwards, so entry 2 starts at 220 - 100 = 120.
test.each<[string, Omit<ListOptions, 'item'>, number, string]>([
  ['column', { gap: 10 }, 3, '0,0 0,60 0,120'],
  ['row in the middle', { rows: 'across', gap: 10, align: 'middle' }, 2, '45,0 155,0'],
  ['grid of as many as fit', { rows: 'grid', padding: [0, 5] }, 4, '0,5 100,5 200,5 0,55'],
  ['grid at the right', { rows: 'grid', perLine: 2, align: 'end' }, 3, '100,0 200,0 200,50'],
  ['snake', { rows: 'snake', perLine: 2, gap: [20, 5] }, 5, '0,0 120,0 120,55 0,55 0,110'],
])('arranges a %s', async (_, options, count, expected) => {
  const rows = await made(options);
  rows.numItems = count;
  expect(places(rows)).toBe(expected);
});

test('rows are drawn within the call and kept on a redraw; hidden ones take no room', async () => {
  const rows = await made({});
  const drawn: number[] = [];
  rows.renderer = (index, row) => {
    drawn.push(index);
    row.title = index;
  };
  rows.numItems = 3;
  expect(drawn).toEqual([0, 1, 2]);
  const second = rows.rowAt(1) as UIButton;
  tween(second).to({ x: 90 }, 1);
  // Both the tween and the alpha are leftovers that a redraw has to clear: the row stays the same
  // object, but its alpha is 1 again and x is still 0 three frames later.
  second.alpha = 0;
  rows.numItems = 3;
  expect([rows.rowAt(1), second.alpha, rows.indexOf(second)]).toEqual([second, 1, 1]);
  await frames(3);
  expect(second.x).toBe(0);
  second.visible = false;
  expect(places(rows)).toBe('0,0 0,50');
  // The two visible rows are 100 long together, so the limit of 80 decides.
  rows.fit(80);
  expect(rows.height).toBe(80);
  rows.numItems = 0;
  expect([rows.numChildren, second.disposed]).toEqual([0, false]);
});

test('a failing renderer leaves the list usable, and a renderer may fill its list anew', async () => {
  const rows = await made({ virtual: true });
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  rows.renderer = (index) => {
    if (index === 1) throw new Error('row');
  };
  rows.numItems = 9;
  // The error of row 1 is logged once and doesn't keep rows 2 and 3 from being built.
  expect([rows.numChildren, error.mock.calls.length]).toEqual([4, 1]);
  error.mockRestore();
  rows.renderer = (index) => {
    // Setting `numItems` draws again from within the draw. The check for 9 ends this after one
    // round, as the count is 3 by then.
    if (index === 2 && rows.numItems === 9) rows.numItems = 3;
  };
  rows.redraw();
  expect(places(rows)).toBe('0,0 0,50 0,100');
});

test('a long virtual list builds only what is in view and scrolls to any row at once', async () => {
  const rows = await made({ virtual: true });
  const built = new Set<UIButton>();
  rows.renderer = (_, row) => built.add(row);
  rows.numItems = 10_000;
  // Row 5000 ends at 250,050, and taking off the view of 200 gives 249,850, where entry 4997
  // begins.
  rows.scrollTo(5000);
  expect([rows.scroll.position, rows.firstInView, rows.rowAt(5000)?.y]).toEqual([249_850, 4997, 250_000]);
  // Row 4999 is in view already, so the position must not move.
  rows.scrollTo(4999);
  expect(rows.firstInView).toBe(4997);
  rows.scroll.toEnd();
  expect([rows.scroll.atEnd, rows.rowAt(9999)?.y]).toEqual([true, 499_950]);
  rows.scroll.position = 1e9;
  expect(rows.scroll.position).toBe(499_800);
  rows.numItems = 10;
  // Ten rows are 500 long, which pulls the position back to 300. The four rows built at first have
  // served every jump.
  expect([rows.scroll.position, built.size]).toEqual([300, 4]);
});

test('rows that set their own height are measured, and what is in view stays in place', async () => {
  const rows = await made({ virtual: true });
  rows.renderer = (index, row) => {
    row.height = index % 2 ? 90 : 30;
  };
  rows.numItems = 100;
  // Entries are expected to be 50 high and turn out as 30 and 90 in turn, so the fourth row starts
  // at 150 and ends beyond the view at 240.
  expect(places(rows)).toBe('0,0 0,30 0,120 0,150');
  rows.scrollTo(99);
  const last = rows.rowAt(99) as UIButton;
  const bottom = () => last.y + last.height - rows.scroll.position;
  expect(bottom()).toBe(200);
  // Rows above get their true height only as they come into view, which must not make the last row
  // jump. Ten steps of 7 move it by 70, less than its height of 90, so `last` still shows entry 99
  // at the end.
  for (let step = 1; step <= 10; step++) {
    rows.scroll.position -= 7;
    expect(bottom()).toBe(200 + 7 * step);
  }
});

test('a finger pulls past the ends and the list springs back; it may grow meanwhile', async () => {
  const rows = await made({ virtual: true });
  rows.numItems = 6;
  // A drag that starts on a row must not end as a click on it.
  rows.rowAt(0)?.on(UIEvent.CLICK, () => expect.unreachable());
  drag(150, 100, 60);
  expect(rows.scroll.position).toBe(90);
  const beyond = vi.fn();
  const watch = (): void => {
    // Positions up to 100 are within the content of 300, and after the first growth the count
    // stops the listener from filling the list again.
    if (rows.scroll.position <= 100 || rows.numItems > 6) return;
    beyond(rows.scroll.position);
    rows.numItems = 12;
  };
  rows.on(UIEvent.SCROLL, watch);
  // From 90 the finger asks for 140, which is 40 past the end at 100. Only 0.4 of that is
  // followed, hence 116; pulling 100 past the start gives -40 in the same way.
  drag(150, 100);
  expect(beyond).toHaveBeenCalledExactlyOnceWith(116);
  expect(rows.scroll.position).toBe(116);
  rows.scroll.toStart();
  drag(50, 150);
  expect(rows.scroll.position).toBe(-40);
  await frames(60);
  expect(rows.scroll.position).toBe(0);
  TouchInput.gInst().wheel(20, 20, 0, 120);
  expect(rows.scroll.position).toBe(120);
});

test('a flick runs on, and the finger that stops it selects nothing', async () => {
  const rows = await made({ virtual: true });
  rows.numItems = 1000;
  const touches = TouchInput.gInst();
  touches.begin(1, 20, 180);
  for (let y = 160; y >= 60; y -= 20) {
    touches.move(1, 20, y);
    await frames(1);
  }
  touches.end(1);
  expect(rows.scroll.position).toBe(120);
  await frames(10);
  // A tap on the running list only stops it: the position then holds for ten frames and nothing is
  // selected.
  drag(100);
  const stopped = rows.scroll.position;
  await frames(10);
  expect(stopped).toBeGreaterThan(200);
  expect([rows.scroll.position, rows.selectedIndex]).toEqual([stopped, -1]);
});

// Times are in milliseconds and are handed over with the touches, while no frame runs until the
// finger has lifted. In the last case the finger rests from 80 to 400 before it lifts, so the list
// stays at the 120 it was dragged.
test.each<[string, number[], number, number]>([
  ['in many moves', [20, 40, 60, 80], 85, 500],
  ['in a single one', [120], 125, 500],
  ['after the finger has rested', [1020, 1040, 1060, 1080], 1085, 500],
  ['and stops before it lifts', [20, 40, 60, 80], 400, 120],
])(
  'a flick that a slow phone tells late, %s, goes as far as the finger meant',
  async (_, moves, liftedAt, reaches) => {
    const rows = await made({ virtual: true });
    rows.numItems = 1000;
    const touches = TouchInput.gInst();
    touches.begin(1, 20, 180, 0);
    for (const [index, time] of moves.entries())
      touches.move(1, 20, 180 - (120 * (index + 1)) / moves.length, time);
    touches.end(1, liftedAt);
    await frames(200);
    // A flick may run beyond 500, so the cap makes this mean "at least 500" without fixing the
    // exact end.
    expect(Math.min(500, rows.scroll.position)).toBe(reaches);
  },
);

test('a list in a row scrolls its own way and leaves the other to the list around it', async () => {
  const rows = await made({ virtual: true });
  rows.renderer = (index, row) => {
    // A row may be drawn again or for another entry, and must not get a second inner list.
    if (row.numChildren) return;
    const cells = new UIList();
    // `_setUp` replaces the rows of the list, so it comes before the count is set.
    cells._setUp({ item: 'Sample/Row', rows: 'across' });
    cells.setSize(100, 50);
    cells.numItems = index + 1;
    row.addChild(cells);
  };
  rows.numItems = 20;
  const cells = rows.rowAt(1)?.getChildAt(0) as UIList;
  const touches = TouchInput.gInst();
  touches.begin(1, 90, 70);
  // 40 sideways against 10 upwards counts as the inner list's way. Row 1 holds two cells, 200 in a
  // view of 100, so there is room to scroll.
  touches.move(1, 50, 60);
  touches.end(1);
  expect([cells.scroll.position, rows.scroll.position]).toEqual([40, 0]);
  drag(70, 40);
  expect([cells.scroll.position, rows.scroll.position]).toEqual([40, 30]);
});

test('a tap selects first, then tells the row, then the list; marks follow the entries', async () => {
  const rows = await made({ virtual: true });
  rows.numItems = 20;
  const heard: unknown[] = [];
  rows.rowAt(1)?.on(UIEvent.CLICK, () => heard.push(rows.selectedIndex));
  rows.on(UIEvent.CLICK_ITEM, (row: UIButton, event: UIEvent) =>
    heard.push(rows.indexOf(row), row.selected, event.sender === row),
  );
  drag(70);
  expect(heard).toEqual([1, 1, true, true]);
  // The row that showed entry 1 now serves another entry and must lose its mark; scrolling back
  // brings the mark again.
  rows.scrollTo(15);
  expect(rows.children.some((row) => (row as UIButton).selected)).toBe(false);
  rows.scrollTo(0);
  expect(rows.rowAt(1)?.selected).toBe(true);
  rows.selectedIndex = -1;
  expect(rows.rowAt(1)?.selected).toBe(false);
  const outside = vi.fn();
  rows.parent?.on(UIEvent.CLICK, outside);
  drag(70);
  // Stopping the row's event also stops the list's own click, so `outside` hears the first of the
  // two taps only.
  rows.on(UIEvent.CLICK_ITEM, (_: UIButton, event: UIEvent) => event.stop());
  drag(70);
  expect(outside).toHaveBeenCalledOnce();
});

test('several rows can be selected, and a page controller can be the selection', async () => {
  const several = await made({ selection: 'several' });
  several.numItems = 4;
  // The second tap at 20 takes entry 0 out of the selection again.
  for (const y of [70, 20, 120, 20]) drag(y);
  expect(several.selection.indexes).toEqual([1, 2]);
  // The first list has to go, or it would lie where the next taps are meant for `tabs`.
  UIRoot.gInst().view.removeChildren();

  const tabs = await made({});
  tabs.numItems = 3;
  const pages = new PageController('tabs', ['a', 'b', 'c']);
  tabs.selection.follow(pages);
  drag(70);
  expect(pages.selectedPage).toBe('b');
  pages.setSilently(2);
  expect([tabs.selectedIndex, tabs.rowAt(2)?.selected]).toEqual([2, true]);
});

test('rows of several kinds stand in one list, and an endless one begins anew', async () => {
  const rows = await made({ virtual: true, endless: true });
  rows.rowUrl = (index) => `ui://Sample/${index ? 'Row' : 'Tall'}`;
  rows.numItems = 5;
  expect(rows.scroll.contentLength).toBe(320);
  // One round is 120 + 4 * 50 = 320. From 250 to 450 the view shows entries 3 and 4, then entry 0
  // at 320 and entry 1 at 440.
  rows.scroll.position = 250;
  expect(places(rows)).toBe('0,220 0,270 0,320 0,440');
  // 350 is past the round of 320, so the position goes on at 30.
  rows.scroll.position += 100;
  expect(rows.scroll.position).toBe(30);
});

test('the layout can give the rows, which are fields of the list', async () => {
  const Panel = layout({
    size: [300, 300],
    controllers: { state: ['long', 'short'] },
    children: {
      page: listOf(
        { size: [100, 300], gap: 10 },
        {
          head: use('Sample/Tall'),
          more: use<UIButton>('Sample/Row', { show: { state: 'long' }, opens: { state: 'short' } }),
          foot: use('Sample/Row', { left: 0, right: 20 }),
        },
      ),
    },
  });
  const { page, state } = (await shown({ Panel })) as unknown as {
    page: NonNullable<typeof Panel.children.page.made>;
    state: PageController;
  };
  expect(page.foot.y).toBe(190);
  // The tap lands on `more`, which reaches from 130 to 180. It opens the state in which `more`
  // itself is hidden, so `foot` moves up to 130 while the entry still counts.
  drag(140);
  expect(state.selectedPage).toBe('short');
  expect([page.numItems, page.foot.y, page.foot.width]).toEqual([3, 130, 80]);
  page.head.height = 20;
  expect(page.foot.y).toBe(30);
  // Hidden entries at the beginning share the line of the first visible one, so no gap is left
  // before `foot`.
  page.head.visible = false;
  expect(page.foot.y).toBe(0);
});

test('a line that is too long gets smaller, and keeps no touch from what lies below', async () => {
  const Panel = layout({
    size: [300, 300],
    children: {
      names: listOf(
        { size: [150, 50], rows: 'line', gap: 10 },
        { name: use('Sample/Row'), badge: use('Sample/Row'), title: use('Sample/Row') },
      ),
    },
  });
  const names = (await shown({ Panel })).getChild('names') as UIList;
  const right = () => names._content.toGlobal({ x: (names.getChildAt(2)?.x ?? 0) + 100, y: 0 }).x;
  // Three rows and two gaps are 320 long and are scaled to the 150 of the list, so the scroller is
  // told 150 and has nothing to scroll.
  expect([right(), names.scroll.contentLength]).toEqual([150, 150]);
  for (const row of names.children.slice(0, 2)) row.visible = false;
  // A single row of 100 fits, and the scale doesn't go above 1 to fill the list.
  expect(right()).toBe(100);
});

test('a content that gets shorter tells of the position that it takes along', async () => {
  const rows = await made({});
  rows.numItems = 6;
  rows.scroll.toEnd();
  const positions: number[] = [];
  rows.on(UIEvent.SCROLL, () => positions.push(rows.scroll.position));
  // Without its sixth row the content is 250 long, so the end moves from 100 to 50; the 20 added
  // to the view then bring it to 30.
  Object.assign(rows.rowAt(5) ?? {}, { visible: false });
  rows.height += 20;
  expect(positions).toEqual([50, 30]);
});

test('a quick second tap reaches its own row as often as that changes, but none that has moved up', async () => {
  const rows = list('Sample/Player', { size: [300, 200] });
  const panel = await shown({ Panel: layout({ size: [720, 1280], children: { rows } }) });
  const players = panel.getChild('rows') as UIList;
  const taps: string[] = [];
  const show = (names: string[]) =>
    players.show(names, (row, name) => {
      Object.assign(row.getChild('nameLb') as UIText, { text: name });
      row.onClick(() => taps.push(name));
    });
  // The first two rounds put a new name in the first row, and the tap counts. In the third, 云客 12
  // has moved up from the second row under the finger, so the tap must not reach it.
  for (const names of [['云客 7', '云客 12'], ['云客 8', '云客 12'], ['云客 12']]) {
    show(names);
    drag(20);
  }
  expect(taps).toEqual(['云客 7', '云客 8']);
});
