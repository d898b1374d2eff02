import type { SortKey } from '@/core/utils/TableUtil';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';

type Key = SortKey<keyof YiShouVo & string>;

/** How pets are sorted to choose from them; the level counts or doesn't. */
export function strongestFirst(byLevel = true): readonly Key[] {
  const keys: Key[] = [
    { key: 'isHundunSort', asc: true },
    { key: 'hy_lv', asc: true },
    { key: 'star', asc: true },
    { key: 'lev', asc: true },
    { key: 'cfgMaxStar', asc: true },
    { key: 'base_id' },
  ];
  return byLevel ? keys : keys.filter(({ key }) => key !== 'lev');
}
