/*
 * Tests the figures, pools and camera of the map one by one, without the view's tour. Each test
 * starts a game of its own and puts what it needs straight on the root view; pass lets the given
 * milliseconds go by, so that models load and animations run.
 */
import { startGame } from '@test/harness/Game';
import { pass } from '@test/pass';
import { beforeEach, expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { RoleInfo } from '@/core/role/RoleInfo';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import { UIObject } from '@/layer/tree/UIObject';
import { ModelwarCamera } from './ModelwarCamera';
import { ModelwarDamageNumPool } from './ModelwarDamageNumPool';
import { ModelwarMonsterPool } from './ModelwarMonsterPool';
import { ModelwarRole, PLAYER } from './ModelwarRole';
import { ModelwarVo } from './ModelwarVo';
import { walkAlong } from './walkAlong';

const MUSHROOM = 601001;

beforeEach(async () => {
  await startGame();
});

/**
 * Takes one from the pool rather than making it, so that recycling can be followed, and gives its
 * model time to load.
 */
async function monster() {
  const monster = ModelwarMonsterPool.instance.get();
  UIRoot.gInst().view.addChild(monster);
  monster.init(MUSHROOM);
  await pass(100);
  return monster;
}

test('a monster falls to its last point, tells each blow, and is not alive in its pool', async () => {
  RoleCtrl.gInst().roleData = Object.assign(new RoleInfo(), { level: 1 });
  const foe = await monster();
  const numbers = () => foe.children.filter((child) => child.visible).length;
  const before = numbers();
  foe.takeDamage(55);
  foe.takeDamage(20);
  // 104 less 55 and 20 leaves 29. Two blows in the same moment add only one more visible child.
  expect([foe.maxHp, foe.currentHp, numbers() - before]).toEqual([104, 29, 1]);
  // 29 less 55 would be below nothing, so the points stop at 0, and the last blow finds them
  // there.
  foe.takeDamage(55);
  foe.takeDamage(55);
  expect([foe.currentHp, foe.isAlive]).toEqual([0, false]);
  // Time for its end to play; it then leaves the stage by itself, without a call to recycle.
  await pass(2000);
  expect([foe.parent, foe.isAlive]).toEqual([null, false]);
  // The very same monster comes back, still not alive because nobody has called init on it again.
  expect(ModelwarMonsterPool.instance.get()).toBe(foe);
});

test('an attack deals its damage hit by hit, and none begins before it has ended', async () => {
  RoleCtrl.gInst().roleData = Object.assign(new RoleInfo(), { level: 1, totalStrendth: 120_000 });
  const hero = UIRoot.gInst().view.addChild(ModelwarRole.createInstance());
  hero.initModel(PLAYER, 1001);
  await pass(100);
  const hits: number[] = [];
  hero.playAttack((damage) => hits.push(damage));
  // Comes while the first attack runs. Had it been accepted, -1 would be among the hits and break
  // the check for a single value.
  hero.playAttack(() => hits.push(-1));
  await pass(3000);
  expect(hits.reduce((sum, damage) => sum + damage, 0)).toBeGreaterThan(1326);
  // Every hit is the same rounded share of the whole damage.
  expect(new Set(hits).size).toBe(1);
  hits.length = 0;
  // The end of the first attack has cleared the flag, so this one is accepted.
  hero.playAttack((damage) => hits.push(damage));
  await pass(3000);
  expect(hits.length).toBeGreaterThan(0);
});

test.each([
  [20, -1],
  [31, 1],
])('a hero who looks to the right, and goes %i pixels to the left, then looks to %i', async (way, looks) => {
  const hero = UIRoot.gInst().view.addChild(ModelwarRole.createInstance());
  hero.face(-1);
  // Both ways lead to the left, but only the longer one turns him; on the short one he goes on
  // looking to the right.
  walkAlong(hero, [{ x: hero.x - way, y: hero.y }], () => {});
  await pass(50);
  expect(ModelwarVo.gInst().curDir).toBe(looks);
});

test('a full pool lets go of what it can not hold', async () => {
  const pool = ModelwarMonsterPool.instance;
  // With room for one, the first monster is kept and the second is disposed of when it comes back.
  pool.init(1);
  const [first, second] = [await monster(), await monster()];
  first.recycle();
  second.recycle();
  expect([first.disposed, second.disposed]).toEqual([false, true]);
  // Numbers come out of their pool hidden, and so aren't seen before they are given a value.
  expect(ModelwarDamageNumPool.instance.get().visible).toBe(false);
});

test('the camera stops at the edges of the map, also in a window whose shape has changed', () => {
  const scene = UIRoot.gInst().view.addChild(new UIComponent());
  const [map, hero] = [scene.addChild(new UIObject()), scene.addChild(new UIObject())];
  map.setSize(2000, 3000);
  const camera = new ModelwarCamera();
  camera.setLockTarget(hero, map, scene.addChild(new UIObject()));
  // Called once, before the sizes change: lateUpdate has to cope with the new window by itself.
  camera.initCameraRangeBox();
  for (const height of [1600, 1280]) {
    UIRoot.gInst().resize(720, height);
    camera.lateUpdate();
    const { x, y } = map.toRoot({ x: 0, y: 0 });
    // The hero stands in the map's corner, so centring on him would show what lies beyond; the
    // corner has to stay at the root's own.
    expect([x, y]).toEqual([expect.closeTo(0), expect.closeTo(0)]);
  }
});
