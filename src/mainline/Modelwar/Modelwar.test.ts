import { pass } from '@test/pass';
import { startWidgets } from '@test/startWidgets';
import { expect, test } from 'vitest';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ModelwarGhost } from './ModelwarGhost';
import { ModelwarGhostManager } from './ModelwarGhostManager';
import { ModelwarSpineGhostPool } from './ModelwarSpineGhostPool';

const PLAYER = 1001;

test('a hero who walks leaves a copy every 100 ms, which fades and comes again', async () => {
  await startWidgets();
  UIPackages.gInst().load('Modelwar', () => {});
  const [map, layer] = [new UIComponent(), new UIComponent()];
  UIRoot.gInst().view.addChild(map).addChild(layer);
  const com_hero = map.addChild(UIRoleSpine.createInstance());
  com_hero.setModel({ id: PLAYER });
  await pass();
  const hero = { com_hero, x: 30, y: 40, isMoving: true, getIsMoveing: () => hero.isMoving };
  const trail = layer.node.addComponent(ModelwarGhostManager);
  trail.init(layer, hero);

  // Ghosts come at about 0, 100, 200, 300 and 400 ms, which makes five. None is gone yet, as
  // fading takes 500 ms.
  await pass(450);
  const ghosts = [...layer.children] as ModelwarGhost[];
  const [first, last] = [ghosts[0], ghosts.at(-1)];
  expect(ghosts).toHaveLength(5);
  expect([first?.x, first?.y, first?.node.layer]).toEqual([30, 40, 1]);
  expect(first?.com_hero.skeleton.data).toBe(com_hero.skeleton.data);
  expect(first?.alpha).toBeLessThan(last?.alpha ?? 0);

  hero.isMoving = false;
  await pass(600);
  expect(layer.numChildren).toBe(0);
  // It has been recycled already, so this must not put it into the pool twice: the pool gives out
  // the five, and then a sixth that is none of them.
  first?.recycle();
  const pool = ModelwarSpineGhostPool.instance;
  expect(ghosts.map(() => pool.get())).toEqual(ghosts);
  expect(ghosts).not.toContain(pool.get());
});
