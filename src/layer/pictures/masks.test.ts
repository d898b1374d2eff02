/*
 * Checks clipping and masking on components built from small layouts, looking at what ends up on
 * their Pixi containers. Before each test the run is dropped and the package provided and loaded
 * again, since components can be created only after that.
 */
import { AlphaMask, type Container } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { pass } from '../../../test/pass';
import { layout } from '../layout/layout';
import { drawing, image } from '../layout/parts';
import { providePackages, UIPackages } from '../layout/UIPackages';
import { dropRun } from '../run';
import type { UIComponent } from '../tree/UIComponent';
import { maskWith } from './masks';

const children = {
  shape: drawing({ size: [50, 50], shape: 'ellipse' }),
  veil: image('pop', { size: [50, 50] }),
};

beforeEach(async () => {
  dropRun();
  providePackages({
    Masked: async () => ({
      Clipped: layout({ size: [100, 40], clip: true, children }),
      ByShape: layout({ size: [100, 40], mask: 'shape', children }),
      AroundPicture: layout({ size: [100, 40], mask: '!veil', children }),
    }),
  });
  UIPackages.gInst().load('Masked', () => {});
  await pass();
});

function make(item: string): UIComponent {
  return UIPackages.gInst().create('Masked', item);
}

// The clip shape is first drawn at 100 by 40 and must follow the later size, because it is drawn
// again on each size change.
test('a component that clips keeps to its box at every size', () => {
  const clipped = make('Clipped');
  clipped.setSize(300, 80);
  const { width, height } = (clipped.node.container.mask as Container).getLocalBounds();
  expect([clipped._clips, width, height]).toEqual([true, 300, 80]);
});

test('a child masks by its outline, or by its opacity when it is a picture, and can stop to', () => {
  const byShape = make('ByShape');
  const shape = byShape.getChild('shape');
  expect(byShape.node.container.mask).toBe(shape?.node.container);
  const around = make('AroundPicture');
  // A picture masks through an added `AlphaMask` effect, not through `container.mask`, so its
  // presence is read from the effects.
  const effects = () => around.node.container.effects?.filter((effect) => effect instanceof AlphaMask) ?? [];
  expect(effects()).toHaveLength(1);
  maskWith(around, null);
  expect(effects()).toHaveLength(0);
});
