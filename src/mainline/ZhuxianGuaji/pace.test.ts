/*
 * Plays the main road against a zone whose clock the test moves itself, and checks how many stages
 * are won after so many days. The helpers share `now`, `client` and `player`, which are made anew
 * before each test.
 */
import type { Player } from '@zone/Player';
import { startZone } from '@zone/startZone';
import { TestClient } from '@zone/TestClient';
import { allRows, table } from '@zone/tables';
import { beforeEach, expect, test } from 'vitest';
import { CS_503, CS_509 } from '@/pets/YiShou/YiShou.messages';
import { petsOf, tellStrength } from '@/pets/YiShou/YiShou.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_551 } from './ZhuxianGuaji.messages';

const HOUR = 3_600_000;
const LOOKS_A_DAY = 2;
const BEST_STARS = 10;
const BEST_LEVEL = 200;

let now: number;
let client: TestClient;
let player: Player;

beforeEach(() => {
  now = Date.UTC(2026, 2, 2, 2);
  const zone = startZone(() => now);
  client = TestClient.withRole(zone, '梅');
  [player] = zone.players.slice(-1) as [Player];
});

const stagesWon = () => table('zhuxian_601')[player.role.guanqia]?.xuhao ?? 0;
const team = () => [...petsOf(player).values()].filter(({ formState }) => formState);

/** Fights until the way ends, and says whether that was by a defeat. */
function goOn(): 'beaten' | 'held up' {
  // A win raises the number of stages won, so a number that stays the same after the request means
  // defeat. A missing next stage or too low a level ends the loop without a fight.
  for (;;) {
    const won = stagesWon();
    const next = allRows('zhuxian_601').find(({ xuhao }) => xuhao === won + 1);
    if (!next || player.role.level < next.level) return 'held up';
    client.ask(CS_551, { insId: next.id });
    if (stagesWon() === won) return 'beaten';
  }
}

/** Until the stones or the stars end it. */
function raisePets(): void {
  const levels = () => team().reduce((sum, { level, stageLevel }) => sum + level + stageLevel, 0);
  // Goes on as long as the last round raised something; a request that changes nothing adds
  // nothing to the sum.
  for (let before = 0; before < levels(); ) {
    before = levels();
    for (const { guid } of team()) {
      client.ask(CS_503, { guid });
      client.ask(CS_509, { guid });
    }
  }
}

function idle(days: number): void {
  for (let look = 0; look < days * LOOKS_A_DAY; look++) {
    // Two looks a day are 12 hours apart, so 14 days make 28 looks.
    now += (24 * HOUR) / LOOKS_A_DAY;
    player.zone.beat(player);
    client.ask(NProtoNum.CS_555);
    client.ask(NProtoNum.CS_557);
    goOn();
  }
}

test('who raises nothing is beaten near the end of the second chapter, and gets on as soon as he does', () => {
  expect(goOn()).toBe('beaten');
  idle(3);
  expect(stagesWon()).toBeGreaterThan(15);
  expect(stagesWon()).toBeLessThan(22);
  raisePets();
  goOn();
  expect(stagesWon()).toBeGreaterThan(30);
});

test('nobody wins the last stages within two weeks, and who never loses has won them after four', () => {
  for (const pet of team()) Object.assign(pet, { level: BEST_LEVEL, star: BEST_STARS });
  // The values above were written straight into the pets, without a request, so the strength is
  // told here by hand.
  tellStrength(player);
  idle(14);
  expect(stagesWon()).toBeLessThan(80);
  idle(14);
  // Eight chapters of ten stages.
  expect(stagesWon()).toBe(80);
});
