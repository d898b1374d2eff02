import { Config, type Row } from '@/tables/Config';
import { grouped } from '@/tables/grouped';
import { YuanShenRequests } from './YuanShenRequests';

/** What there is of spirits and resonances: rows of the tables in groups, made when they are first asked for. */
export abstract class YuanShenGroups extends YuanShenRequests {
  tbCfgData: ReadonlyMap<number, readonly Row<'ysjcdj_110'>[]> | undefined;
  colorData: ReadonlyMap<number, readonly number[]> | undefined;
  gmGroupData: ReadonlyMap<number, readonly Row<'ysgm_111'>[]> | undefined;
  gmCfgData: ReadonlyMap<number, readonly number[]> | undefined;

  /** The stars of a spirit, from the first on. */
  getCfgDataByTb(key: number): readonly Row<'ysjcdj_110'>[] {
    this.tbCfgData ??= grouped(Object.values(Config.ysjcdj_110), ({ ystb }) => ystb);
    return this.tbCfgData.get(key) ?? [];
  }

  /** The keys of all spirits, by quality. */
  getBaseColorData(): ReadonlyMap<number, readonly number[]> {
    this.colorData ??= distinct(
      Object.values(Config.ysjcdj_110),
      ({ yspz }) => yspz,
      ({ ystb }) => ystb,
    );
    return this.colorData;
  }

  /** The levels of a resonance, from the first on. */
  getGmCfgArrByGroupId(group: number): readonly Row<'ysgm_111'>[] {
    this.gmGroupData ??= grouped(Object.values(Config.ysgm_111), ({ gmzid }) => gmzid);
    return this.gmGroupData.get(group) ?? [];
  }

  /** The resonances of a tab. */
  getGmCfgData(tab: number): readonly number[] {
    return this.resonances.get(tab) ?? [];
  }

  /** All of them, by their tabs. */
  protected get resonances(): ReadonlyMap<number, readonly number[]> {
    this.gmCfgData ??= distinct(
      Object.values(Config.ysgm_111),
      ({ bqfl }) => bqfl,
      ({ gmzid }) => gmzid,
    );
    return this.gmCfgData;
  }
}

/** One value for each that the rows have, in groups. */
function distinct<T>(
  rows: readonly T[],
  groupOf: (row: T) => number,
  memberOf: (row: T) => number,
): Map<number, number[]> {
  return new Map([...grouped(rows, groupOf)].map(([key, group]) => [key, [...new Set(group.map(memberOf))]]));
}
