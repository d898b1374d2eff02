/*
 * Builds components from layout data and checks their fields, positions, visibility and disposal.
 * Three layouts are served as the package `Sample`, with the row layout nested in the other two.
 * The package is provided again before each test, and a test has to await its load before it
 * creates a component. After that the tests change sizes, pages or flags and read back what became
 * of the children.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { UIEvent } from '../events/UIEvent';
import { dropRun } from '../run';
import { Clock } from '../time/Clock';
import { UIComponent } from '../tree/UIComponent';
import { foot, middle, row } from './arrange';
import { component } from './component';
import { layout } from './layout';
import { container, group, text, use } from './parts';
import { providePackages, UIPackages } from './UIPackages';

const Row = layout({ size: [200, 40], children: { nameLb: text({ at: [8, 8], size: [100, 24] }) } });
/**
 * `second` depends on both the group `pair` and the page `busy`, so two conditions meet on one
 * child.
 */
const Panel = layout({
  size: [400, 300],
  controllers: { state: ['idle', 'busy'] },
  children: {
    pair: group(),
    first: use<RowView>('Sample/Row', { at: [10, 20], group: 'pair' }),
    second: use('Sample/Row', { at: [10, 70], group: 'pair', show: { state: 'busy' } }),
    stage: container({ at: [0, 200], size: [400, 40] }),
    corner: text({ right: 10, bottom: 10, size: [50, 20] }),
    foot: text({ left: 0, right: 0, bottom: 0, lineHeight: 30, text: '在下面' }),
    badge: text({ centerX: 0, centerY: 0, size: [50, 20], pivot: [0.5, 0.5], anchor: true }),
  },
  transitions: { rise: { moves: { foot: { from: { y: 30 }, seconds: 0.1 } } } },
});

/**
 * `left` and `right` have a plain place while `hung` has a top edge, so both ways of going down
 * with the foot are covered. `low` hangs on the bottom edge instead.
 */
const Tower = layout({
  size: [400, 300],
  controllers: { state: ['idle', 'busy'] },
  children: {
    ...foot({
      pair: group(),
      ...row({ at: [0, 200] }, { left: use('Sample/Row', { group: 'pair' }), right: use('Sample/Row') }),
      hung: use('Sample/Row', { centerX: 0, top: 240 }),
    }),
    ...middle({ half: use('Sample/Row', { at: [0, 100], when: { state: { busy: { at: [0, 30] } } } }) }),
    low: use('Sample/Row', { left: 0, bottom: 0, when: { state: { busy: { at: [0, 10] } } } }),
  },
});

class RowView extends component<typeof Row>('Sample', 'Row') {
  /**
   * Initializers run after the base constructor returns. Were the children built inside that
   * constructor, this line would overwrite what `onConstruct` had added.
   */
  built: string[] = ['fields'];

  override onConstruct(): void {
    this.built.push(this.nameLb.name);
  }
}

class PanelView extends component<typeof Panel>('Sample', 'Panel') {}
class TowerView extends component<typeof Tower>('Sample', 'Tower') {}

async function load(): Promise<void> {
  UIPackages.gInst().load('Sample', () => {});
  // The package arrives through a promise, and a turn of `setImmediate` lets the callbacks of
  // settled promises run first.
  await Clock.gInst().advance(20, () => new Promise(setImmediate));
}

async function loaded(): Promise<PanelView> {
  await load();
  return PanelView.createInstance();
}

beforeEach(() => {
  dropRun();
  providePackages({ Sample: () => Promise.resolve({ Row, Panel, Tower }) });
  // The type argument of `use<RowView>` is gone at run time; this is what makes `Sample/Row` a
  // RowView.
  UIPackages.gInst().attach(RowView.URL, RowView);
});

test('a layout gives a class its fields, after the class has set its own', async () => {
  const panel = await loaded();
  expect(panel.first).toBeInstanceOf(RowView);
  expect(panel.first.built).toEqual(['fields', 'nameLb']);
  expect(panel.second.parent).toBe(panel);
  expect(panel.state.selectedPage).toBe('idle');
});

test('a child on an edge keeps its distance, and transitions end there', async () => {
  const panel = await loaded();
  // 400 - 10 - 50 = 340 and 300 - 10 - 20 = 270; the foot, 30 high, lies at 300 - 30 = 270.
  expect([panel.corner.x, panel.corner.y, panel.foot.y]).toEqual([340, 270, 270]);
  panel.setSize(500, 400);
  // The badge's corner is at (500 - 50) / 2 = 225, but with `anchor` its x is that of the pivot,
  // 25 further.
  expect([panel.corner.x, panel.corner.y, panel.badge.x, panel.badge.y]).toEqual([440, 370, 250, 200]);
  panel.rise.play();
  // The transition starts 30 below the new resting place, 370, not below the designed one.
  expect(panel.foot.y).toBe(400);
  await Clock.gInst().advance(200);
  expect([panel.foot.y, panel.foot.laidOut.width]).toEqual([370, 500]);
});

test('children of the foot and the middle go down as the component grows, and pages place them there', async () => {
  await load();
  const tower = TowerView.createInstance();
  const places = () => [tower.left, tower.right, tower.hung, tower.half].map(({ y }) => y);
  const designed = places();
  tower.setSize(400, 400);
  // The first three are in the foot and go down by the whole growth of 100, `half` by 50.
  expect(places()).toEqual(designed.map((y, index) => y + (index < 3 ? 100 : 50)));
  tower.state.selectedPage = 'busy';
  // The page says 30, and the 50 already sunk are added to it.
  expect(tower.half.y).toBe(80);
  tower.setSize(400, 300);
  // Back at the designed height nothing is left of the sinking, and `half` lies where its page
  // says. The group has followed its members.
  expect([...places(), tower.pair.y]).toEqual([200, 200, 240, 30, 200]);
});

test('what hangs on an edge lies where the page says, and hangs there again on the next one', async () => {
  await load();
  const tower = TowerView.createInstance();
  const hung = tower.low.y;
  tower.state.selectedPage = 'busy';
  tower.setSize(400, 400);
  // While the page places it, the new height doesn't move it.
  expect(tower.low.y).toBe(10);
  tower.state.selectedPage = 'idle';
  // The resize was missed on the other page, so the edge has to be measured again: 400 - 40 = 360
  // instead of 260.
  expect(tower.low.y).toBe(hung + 100);
});

test('code fills a container, which lies where the layout put it', async () => {
  const panel = await loaded();
  const added = panel.stage.addChild(new UIComponent());
  // The added child lies at 0 in the container, so its place in the root is the container's own
  // 200.
  expect([panel.stage.numChildren, added.toRoot({ x: 0, y: 0 }).y]).toEqual([1, 200]);
  expect(panel.second.numChildren).toBe(1);
});

test('a page and a group show a child only together with its own flag', async () => {
  const panel = await loaded();
  const shown = () => [panel.first._shown, panel.second._shown];
  expect(shown()).toEqual([true, false]);
  panel.state.selectedPage = 'busy';
  expect(shown()).toEqual([true, true]);
  panel.pair.visible = false;
  expect(shown()).toEqual([false, false]);
  panel.second.visible = false;
  // Showing the group again must not undo the flag set on the member itself.
  panel.pair.visible = true;
  expect(shown()).toEqual([true, false]);
  panel.pair.x += 5;
  // Moving a group moves its members by the same 5, from 10 to 15.
  expect(panel.second.x).toBe(15);
});

test('a package that is not loaded fails by name, and one that is answers within the call', async () => {
  expect(() => UIPackages.gInst().create('Sample', 'Panel')).toThrow(/Panel.*Sample/);
  await loaded();
  const done = vi.fn();
  UIPackages.gInst().load('Sample', done);
  // No clock is advanced here: callers may count on the answer before `load` returns.
  expect(done).toHaveBeenCalledOnce();
});

test('disposing reaches what is inside, not what was taken off before', async () => {
  const panel = await loaded();
  const kept = panel.first;
  kept.removeFromParent();
  panel.dispose();
  expect([panel.disposed, panel.second.disposed, kept.disposed]).toEqual([true, true, false]);
  // Late code may still touch a disposed child, so neither this nor adding a listener may throw.
  panel.second.x = 3;
  panel.second.on(UIEvent.CLICK, () => {});
  expect(new UIComponent().addChild(kept).parent).not.toBeNull();
});
