import type { AttributeList } from '@/tables/attributeLists';
import { Config } from '@/tables/Config';
import { SLOTS } from './slots';

/** The two bonuses that the whole set earns. */
export enum Master {
  Strengthen,
  Quality,
}

/** What a master's level asks for, and what it gives. */
export interface MasterLevel {
  /** How far every piece has to come. */
  readonly goal: string;
  /** The end of the bar that shows the progress towards it. */
  readonly steps: number;
  readonly attr: AttributeList;
}

/** Where a master stands. */
export interface MasterState {
  readonly level: number;
  /** Of the first level as long as none is reached. */
  readonly current: MasterLevel;
  /** Undefined at the top. */
  readonly next: MasterLevel | undefined;
}

/** The rows of quality begin here. */
export const FIRST_TIER = 100;

const NONE: MasterLevel = { goal: '', steps: 0, attr: [] };

const READERS: Readonly<Record<Master, (level: number) => MasterLevel | undefined>> = {
  [Master.Strengthen]: (level) => {
    const row = Config.zbqhtz_208[level];
    return row && { goal: String(row.qhdj), steps: row.qhdj, attr: row.attr };
  },
  [Master.Quality]: (level) => {
    const row = Config.zbpztz_208[FIRST_TIER + level];
    return row && { goal: row.mingzi, steps: SLOTS.length, attr: row.attr };
  },
};

export function masterState(kind: Master, level: number): MasterState {
  const read = READERS[kind];
  return { level, current: read(level || 1) ?? NONE, next: read(level + 1) };
}
