import { findInstance } from '@/layer/classes';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { SkillRowKind } from './SkillRowKind';

/** What is read of a row, by the kind of its list. */
export interface SkillEntries {
  [SkillRowKind.Artefact]: readonly [skill: number, star: number];
  [SkillRowKind.Constellation]: { readonly describe: string };
  [SkillRowKind.Talent]: readonly [star: number, ...rest: unknown[]];
  [SkillRowKind.Awakening]: { readonly lv: number; readonly tips: string };
  [SkillRowKind.Ability]: { readonly tips: string; readonly star: number };
  [SkillRowKind.Skin]: { readonly ms: string; readonly star: number };
}

export type SkillEntry = SkillEntries[SkillRowKind];

export interface SkillRow {
  readonly text: string;
  /** How many are needed; absent where stars don't matter. */
  readonly stars?: number;
  /** The step of an awakening. */
  readonly step?: number;
  /** A skill that is there from the start has no stars to show. */
  readonly isGrey?: boolean;
}

type Readers = { readonly [Kind in SkillRowKind]: (entry: SkillEntries[Kind]) => SkillRow };

const READERS: Readers = {
  [SkillRowKind.Artefact]: ([skill, star]) => ({
    text: Config.skill_001[skill]?.desc ?? '',
    stars: star,
    isGrey: star === 0,
  }),
  [SkillRowKind.Constellation]: ({ describe }) => ({ text: describe }),
  [SkillRowKind.Talent]: ([star]) => ({ text: talentText(star), stars: star, isGrey: star === 0 }),
  [SkillRowKind.Awakening]: ({ lv, tips }) => ({ text: tips, step: lv }),
  [SkillRowKind.Ability]: ({ tips, star }) => ({ text: tips, stars: star }),
  [SkillRowKind.Skin]: ({ ms, star }) => ({ text: ms, stars: star }),
};

export function readSkillRow(kind: SkillRowKind, entry: SkillEntry): SkillRow {
  return (READERS[kind] as (entry: SkillEntry) => SkillRow)(entry);
}

function talentText(star: number): string {
  const shown = findInstance('FaxiangCtrl')?.selectFxId;
  const [row] = DBRecord.fetchKvs('fxsx_618', { fxid: shown, star });
  return row?.tips ?? '';
}
