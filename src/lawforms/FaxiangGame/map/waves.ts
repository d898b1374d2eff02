import type { Row } from '@/tables/Tables';
import { FightSpiritInfo, WaveInfo } from '../FaxiangGame.messages';

export enum SpiritType {
  Energy = 1,
  Monster,
}

const ENERGIES = 5;

/** What comes onto the map, wave by wave: each spirit has a number of its own, and monsters grow stronger. */
export function makeWaves(rows: readonly Row<'slsc_618'>[]): WaveInfo[] {
  return rows.map((row, place) => {
    const { id: wave } = row;
    const energies = Array.from({ length: ENERGIES }, (_, index) => {
      return { spiritType: SpiritType.Energy, type: 1 + (index % 2) };
    });
    const monsters = [rows[place - 1] ?? row, row, rows[place + 1] ?? row].map(({ id }) => {
      return { spiritType: SpiritType.Monster, level: id };
    });
    const fightSpiritInfo = [...energies, ...monsters].map((spirit, index) =>
      FightSpiritInfo.create({ ...spirit, spiritUid: 100 * wave + index }),
    );
    return WaveInfo.create({ wave, fightSpiritInfo });
  });
}
