/*
 * Checks the helpers of `Utils2` with worked values: time texts, geometry, tweens and the mapping
 * between cameras. The tween test moves the clock by hand, so its halfway values don't depend on
 * real time.
 */
import { expect, test, vi } from 'vitest';
import { Clock } from '@/layer/time/Clock';
import { SceneNode } from '@/layer/tree/SceneNode';
import { BattleCamera } from '@/ui/framework/effects/BattleCamera';
import { Utils2 } from './Utils2';

// 90061 seconds are 86400 + 3600 + 60 + 1, one of each unit. The last case expects a time eight
// hours ahead of UTC.
test.each([
  [Utils2.timeFormat(59), '00:00:59'],
  [Utils2.timeFormat(3661), '01:01:01'],
  [Utils2.timeFormat(90061), '1天01:01:01'],
  [Utils2.TimeFormat(90061), '1:01:01:01'],
  [Utils2.TimeFormat(90061, 'h:m'), '01:01'],
  [Utils2.TimeFormat(90061, 'm:s'), '01:01'],
  [Utils2.dateFormat(0), '1970-01-01  08:00:00'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});

test('points and lists are compared strictly', () => {
  const corners = [
    { x: 0, y: 0 },
    { x: 4, y: 0 },
    { x: 0, y: 4 },
  ] as const;
  const points = [
    { x: 1, y: 1 },
    { x: 2, y: 0 },
    { x: 3, y: 3 },
  ];
  // The second point lies on the edge from the first corner to the second, where the cross product
  // is 0, so it counts as outside. The third is beyond the slanted edge.
  expect(points.map((point) => Utils2.isPointInTriangle(...corners, point))).toEqual([true, false, false]);
  expect(Utils2.areTuplesEqual([1, Number.NaN], [1, Number.NaN])).toBe(true);
  expect(Utils2.areTuplesEqual([1], [1, 2])).toBe(false);
});

test('nodes fly along a curve, and leap and fade', async () => {
  const [flying, leaping] = [new SceneNode(), new SceneNode()];
  const done = vi.fn();
  Utils2.nodeBezierMoving({ x: 0, y: 0 }, { x: 10, y: 20 }, { x: 20, y: 0 }, flying, 1, done);
  Utils2.nodeJump(leaping, done);
  // Half of the flight, but all of the leap: 0.2 + 0.3 seconds, ending at 25 - 10 = 15.
  await Clock.gInst().advance(500);
  expect([flying.x, flying.y]).toEqual([expect.closeTo(10), expect.closeTo(10)]);
  expect([leaping.y, leaping.opacity]).toEqual([expect.closeTo(15), 0]);
  expect(done).toHaveBeenCalledTimes(1);
  await Clock.gInst().advance(500);
  expect([flying.x, done.mock.calls.length]).toEqual([20, 2]);
});

test('what one camera shows at a point, another shows elsewhere', () => {
  const [a, b] = [new SceneNode().addComponent(BattleCamera), new SceneNode().addComponent(BattleCamera)];
  Object.assign(b.node, { x: 100, y: 0 });
  b.orthoHeight /= 2;
  // The point is 360 and 640 away from the middle; half the height shows half as much, which
  // leaves 180 and 320.
  const corner = Utils2.worldPositionCameraAToCameraB({ x: 720, y: 1280 }, a, b);
  expect(corner).toEqual({ x: 360 + 100 + 180, y: 640 + 320 });
});
