/*
 * Checks that `lifeAfter` reads from a report the same life that the zone keeps in its wounds.
 * Each of 20 seeds fights two battles with one wounds map, and the reports are encoded and decoded
 * before they are read.
 */
import { fight } from '@zone/battle/fight';
import type { Team } from '@zone/battle/Team';
import type { Wounds } from '@zone/battle/wounds';
import { expect, test } from 'vitest';
import { KINDS } from '@/pets/YiShou/kinds';
import { POSITIONS } from '../BuZhen/positions';
import { SC_690 } from './Fight.messages';
import { lifeAfter } from './lifeAfter';

const TERMS = { system: 0, type: 1 };
const OWN = 1;

/** Their ids are those of their seats. */
function team(firstKind: number, life: number): Team {
  const warriors = POSITIONS.map((site) => {
    const gid = KINDS[(firstKind + site) % KINDS.length]?.id ?? 0;
    return { guid: site, site, gid, level: 1, star: 1, life, attack: 100, defence: 20 };
  });
  return { playerId: 0, playerName: '', icon: 0, frame: 0, strength: 0, warriors };
}

/** What is left of each own pet by the report. */
function leftBy(report: SC_690): Map<number, number> {
  const left = lifeAfter(report.roundSkillStruct);
  const own = report.campData.find(({ camp }) => camp === OWN)?.formStrut ?? [];
  // A pet that the fight hasn't changed is missing from `left` and keeps the life it came with.
  return new Map(own.map(({ site, puid, nowHp }) => [site, left.get(puid) ?? nowHp]));
}

test('wounds last from battle to battle, and reports tell the same of them', () => {
  let fallen = 0;
  for (let seed = 1; seed <= 20; seed++) {
    const wounds: Wounds = new Map();
    let before = new Map(POSITIONS.map((site) => [site, 1000]));
    for (const kind of [seed, seed + 6]) {
      const fought = fight([team(seed, 1000), team(kind, 400)], { ...TERMS, seed, wounds });
      const report = SC_690.decode(SC_690.encode(fought));
      const own = report.campData[0]?.formStrut ?? [];
      expect(own.map(({ site, nowHp }) => [site, nowHp])).toEqual([...before].filter(([, life]) => life));
      // Pets that fell in the first battle aren't in the second report, so their zeros have to be
      // carried over from `before`.
      before = new Map([...before, ...leftBy(report)]);
      expect(new Map([...wounds].map(([pet, share]) => [pet, Math.round(1000 * share)]))).toEqual(before);
    }
    fallen += [...before.values()].filter((life) => !life).length;
  }
  // If no pet fell in any run, the filter for the living above would have proved nothing.
  expect(fallen).toBeGreaterThan(0);
});
