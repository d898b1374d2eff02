import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { CS_30901, SC_30902 } from '@/protocol/server.messages';
import type { PositionStruct, RecordStruct } from '@/protocol/structs';
import { formationOf } from '../BuZhen/BuZhen.zone';
import { BuzhenType } from '../BuZhen/BuzhenType';
import { madeUpTeam } from '../BuZhen/madeUpTeam';

interface Clear {
  readonly record: RecordStruct;
  readonly rounds: number;
}

/** The best clears of a stage. */
interface Best {
  readonly fastest: Clear;
  readonly lowest: Clear;
}

const DAY = 86_400;
/** The floor of the tower that two neighbours have cleared before everyone else. */
const [TOWER, FIRST_FLOOR] = [BuzhenType.TowerOfNine, 1];
const VETERANS = ['太初', '云中鹤'];

const best = zoneState((zone) => {
  const [strong, weak] = VETERANS.map((name, index) => veteranOf(zone, name, index));
  const stages = new Map<string, Best>();
  if (strong && weak) stages.set(keyOf(TOWER, FIRST_FLOOR), { fastest: strong, lowest: weak });
  return stages;
});

export default (zone: Zone): void => {
  zone.on(CS_30901, (player, { sysId, passId }) => {
    const { fastest, lowest } = best(zone).get(keyOf(sysId, passId)) ?? {};
    player.send(SC_30902, { sysId, passId, fastest: fastest?.record, lowest: lowest?.record });
  });
};

/** Remembers a battle that has cleared a stage, when it was faster or fought with less power than all before. */
export function keepClear(
  player: Player,
  sysId: BuzhenType,
  passId: number,
  reportId: number,
  rounds: number,
) {
  const pets = formationOf(player, sysId).teamList[0]?.pointData ?? [];
  const clear = clearOf(player, pets, reportId, rounds);
  const { fastest = clear, lowest = clear } = best(player.zone).get(keyOf(sysId, passId)) ?? {};
  best(player.zone).set(keyOf(sysId, passId), {
    fastest: rounds < fastest.rounds ? clear : fastest,
    lowest: powerIn(clear) < powerIn(lowest) ? clear : lowest,
  });
}

function powerIn({ record }: Clear): number {
  return record.playerInfo?.fight ?? 0;
}

function clearOf(player: Player, pointData: PositionStruct[], reportId: number, rounds: number): Clear {
  const record = { reportId, playerInfo: player.card, time: player.zone.time, pointData };
  return { record, rounds };
}

function veteranOf(zone: Zone, name: string, index: number): Clear | undefined {
  const player = zone.players.find(({ role }) => role.name === name);
  if (!player) return undefined;
  const clear = clearOf(player, madeUpTeam(index, player.role.level), index + 1, index + 3);
  return { ...clear, record: { ...clear.record, time: zone.time - (index + 2) * DAY } };
}

function keyOf(sysId: number, passId: number): string {
  return `${sysId} ${passId}`;
}
