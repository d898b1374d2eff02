import { Config, type Row } from '@/tables/Config';
import { type AnyItem, makeItemListArr } from './itemLists';

/** A system constant. */
export function getConstCfg(id: number): Row<'xtcs_206'> | undefined {
  return Config.xtcs_206?.[id];
}

/** The number that a system constant sets; 0 for one that does not exist. */
export function getConstNum(id: number): number {
  return getConstCfg(id)?.num ?? 0;
}

/** The costs or rewards that a system constant lists. */
export function getConstItems(id: number): AnyItem[] {
  return makeItemListArr(getConstCfg(id)?.other ?? []);
}

/** The figure of a pet's skin grows with its level. */
export function getCommonModelId(skinId: number, level: number): number {
  const row = Config.yspf_209?.[skinId];
  if (!row) return 0;
  if (level <= 2) return row.model1;
  return level <= 4 ? row.model2 : row.model3;
}

/** The portrait that belongs to a player's appearance. */
export function getLihuiIdBysettingcfg(id: number): number {
  const [kind, value] = Config.shezhi_210?.[id]?.condition?.[0] ?? [];
  if (kind === 1) return Config.yishou_209?.[Number(value)]?.lihui ?? 0;
  if (kind === 2) return Config.yspf_209?.[Number(value)]?.lh ?? 0;
  return 0;
}

const CAMPS = ['', '轩辕', '九黎', '荒兽', '古神'];

export function getZhenyinName(camp: number): string {
  return CAMPS[camp] ?? '';
}
