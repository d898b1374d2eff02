import { purseOf } from '@zone/purse';
import type { TestClient } from '@zone/TestClient';
import { DAY } from '@/core/time/duration';
import { fromTo } from '@/tables/fromTo';
import { wealthOf } from '../harness/wealthOf';

/** What the game sets as a goal, and whether a player comes there who does all that he can. */
export type Goal = readonly [goal: string, reach: (client: TestClient) => boolean];

/** What the player does on each of the next days. */
export function live(client: TestClient, days: number, act: () => void): void {
  for (const _ of fromTo(1, days)) {
    client.player.zone.calendar.time += DAY;
    client.beat();
    act();
  }
}

/** For goals that money alone doesn't reach. */
export function makeRich({ player }: TestClient): void {
  player.grant([...purseOf(player).keys()].map((currency) => [currency, 0, 1e7]));
}

/** Whether the player has got more of all these items by it. */
export function brings({ player }: TestClient, items: readonly number[], act: () => void): boolean {
  const before = wealthOf(player);
  act();
  const now = wealthOf(player);
  return items.every((item) => Number(now[item]) > Number(before[item]));
}
