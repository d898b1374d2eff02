import type { YiShouVo } from '../YiShou/YiShouVo';

/** Eight pets of four stars: the first gets its fifth, for which two of its kind and five of its camp are given. */
export type StarGroup = readonly [
  main: readonly [YiShouVo],
  kin: readonly YiShouVo[],
  camp: readonly YiShouVo[],
];

const KIN = 2;
const OF_CAMP = 5;

/** As many groups as come about in the order of the pets. Those that were tried are taken out of the pool. */
export function starGroups(pool: YiShouVo[]): StarGroup[] {
  return [...pool].flatMap((main) => (pool.includes(main) ? groupAround(main, pool) : []));
}

/** None, or one. The kin is spent also when the camp falls short. */
function groupAround(main: YiShouVo, pool: YiShouVo[]): StarGroup[] {
  pool.splice(pool.indexOf(main), 1);
  const kin = take(pool, KIN, ({ base_id }) => base_id === main.base_id);
  const camp = kin && take(pool, OF_CAMP, ({ realm }) => realm === main.realm);
  return camp ? [[[main], kin, camp]] : [];
}

/** The first ones that fit and stay at home, or null where there are too few. */
function take(pool: YiShouVo[], count: number, fits: (pet: YiShouVo) => boolean): YiShouVo[] | null {
  const taken = pool.filter((pet) => pet.pos <= 0 && fits(pet)).slice(0, count);
  if (taken.length < count) return null;
  for (const pet of taken) pool.splice(pool.indexOf(pet), 1);
  return taken;
}
