/*
 * Checks what objects in a tree take from their parents: frames, fading, movement and disposal.
 * Several tests push words into one shared array that is renewed before each test, so the order of
 * entries counts too. Time moves only by awaiting pass, in steps of FRAME_MS.
 */
import { inspect } from 'node:util';
import { beforeEach, expect, test } from 'vitest';
import { pass } from '../../../test/pass';
import { construct } from '../layout/construct';
import { layout } from '../layout/layout';
import { drawing, group } from '../layout/parts';
import { Pictures } from '../pictures/Pictures';
import { dropRun } from '../run';
import { UIRoot } from '../stage/UIRoot';
import { UIText } from '../text/UIText';
import { FRAME_MS } from '../time/Clock';
import { NodeComponent } from './NodeComponent';
import { UIComponent } from './UIComponent';
import { UIObject } from './UIObject';

let heard: string[];

beforeEach(() => {
  dropRun();
  heard = [];
});

test('a walk over children bears their removal', () => {
  const parent = new UIComponent();
  for (let count = 0; count < 4; count++) parent.addChild(new UIObject());
  // Every step shrinks the list being walked. An iterator over the live array would skip every
  // second child and leave two of four.
  for (const child of parent.children) child.removeFromParent();
  expect(parent.numChildren).toBe(0);
});

test('a component hears the frames while it is on the stage', async () => {
  class Runner extends UIComponent {
    override onUpdate(seconds: number): void {
      heard.push(seconds.toFixed(3));
    }
  }
  const runner = new Runner();
  // Passes before the runner is on the stage and must leave no entry, like the frame after its
  // removal. Each of the two between gives 1/60 s, printed as 0.017.
  await pass(FRAME_MS);
  UIRoot.gInst().view.addChild(runner);
  await pass(FRAME_MS * 2);
  runner.removeFromParent();
  await pass(FRAME_MS);
  expect(heard).toEqual(['0.017', '0.017']);
});

test('all new node components start before any is updated, and hear of being switched off and on', async () => {
  class Part extends NodeComponent {
    override start = () => heard.push('start');
    override update = () => heard.push('update');
    override onEnable = () => heard.push('on');
    override onDisable = () => heard.push('off');
  }
  const { node } = UIRoot.gInst().view;
  const first = node.addComponent(Part);
  node.addComponent(Part);
  await pass(FRAME_MS);
  // Splice empties the array, so the last check sees only what follows: one update, from the
  // second part, and no second start when the first is switched on again.
  expect(heard.splice(0)).toEqual(['on', 'on', 'start', 'start', 'update', 'update']);
  first.enabled = false;
  await pass(FRAME_MS);
  first.enabled = true;
  expect(heard).toEqual(['off', 'update', 'on']);
});

test('groups within groups fade and move with them', () => {
  const children = {
    outer: group(),
    inner: group({ group: 'outer' }),
    member: drawing({ size: [10, 10], alpha: 0.5, group: 'inner' }),
  };
  const panel = construct(new UIComponent(), layout({ size: [100, 100], children }));
  const [outer, , member] = panel.children;
  Object.assign(outer ?? {}, { alpha: 0.5, x: 7 });
  // The member's own alpha stays 0.5, as opacity 127.5 of 255, rounded to 128. Its container also
  // takes in the outer group: 0.5 * 0.5 = 0.25.
  expect([member?.alpha, member?.node.opacity, member?.node.container.alpha, member?.x]).toEqual([
    0.5, 128, 0.25, 7,
  ]);
});

test('whole degrees are read as they were written, and objects print as one line', () => {
  const object = new UIObject();
  object.name = 'seat';
  // Folding the angle into one turn would change 1440, and a way through radians could leave
  // fractions. The comparison is exact and allows neither.
  for (const degrees of [-255, 35, 249, 1440]) {
    object.rotation = degrees;
    expect(object.rotation).toBe(degrees);
  }
  expect(inspect({ object })).toBe('{ object: UIObject(seat) }');
});

test('what hangs under an object by its node alone is disposed of with it', () => {
  class Prop extends UIObject {
    override dispose(): void {
      heard.push('disposed');
      super.dispose();
    }
  }
  const owner = new UIComponent();
  // Hung on the node, not with the owner's own addChild, so the disposal has to find it through
  // the nodes.
  owner.node.addChild(new Prop().node);
  owner.dispose();
  expect(heard).toEqual(['disposed']);
});

test('a disposed text gives back the pictures among its letters', () => {
  const entry = { atlas: 0, size: [30, 40], frame: [0, 0, 30, 40] } as const;
  Pictures.gInst().use({ atlases: [{ file: 'a.png', scale: 1 }], pictures: { '': { coin: entry } } });
  const text = new UIText();
  text._setUp({ markup: true, text: '<img src="coin"/>' });
  const { container } = text.node;
  // Stands in for a rendered frame, after which the text holds one reference to the picture.
  container.onRender?.call(container, undefined as never);
  const counts = [Pictures.gInst().find('coin')?.refCount];
  text.dispose();
  expect([...counts, Pictures.gInst().find('coin')?.refCount]).toEqual([1, 0]);
});
