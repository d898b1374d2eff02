/*
 * Runs the goals of three lists as separate tests, with a new zone and a new player for each, so
 * that nothing carries over between them.
 */
import { TestClient } from '@zone/TestClient';
import { expect, test } from 'vitest';
import { startRichZone } from './collection';
import { firstDays } from './goals/firstDays';
import { firstWeeks } from './goals/firstWeeks';
import { growth } from './goals/growth';

/** A Monday. */
const MORNING = Date.UTC(2026, 2, 2, 2);

test.each([...firstDays, ...firstWeeks, ...growth])('a player can reach %s', (_, reach) => {
  const zone = startRichZone(() => MORNING);
  expect(reach(TestClient.withRole(zone, '林'))).toBe(true);
});
