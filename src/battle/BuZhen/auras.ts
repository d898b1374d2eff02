import { hundun_realm } from '@/core/enums/ComConst';
import { Config } from '@/tables/Config';

/** Numbers of pets by camp. */
export type CampCounts = Readonly<Record<number, number>>;

export function countCamps(kinds: readonly number[]): CampCounts {
  const counts: Record<number, number> = {};
  for (const kind of kinds) {
    const camp = Config.yishou_209[kind]?.zhenying;
    if (camp !== undefined) counts[camp] = (counts[camp] ?? 0) + 1;
  }
  return counts;
}

/** The camp aura that such a team has; 0 for none. */
export function auraOf(counts: CampCounts): number {
  const joined = withChaosPetsJoined(counts);
  const numbers = ordinaryCamps(joined).map(([, count]) => count);
  const auras = Object.values(Config.zhenying_603).sort((a, b) => a.sort - b.sort);
  const reached = auras.find(({ condition: [minima = []] }) => {
    return Object.keys(joined).length >= minima.length && meets(numbers, minima);
  });
  return reached?.id ?? 0;
}

/** Chaos pets count for one of the other camps, too. */
function withChaosPetsJoined(counts: CampCounts): CampCounts {
  const chaosPets = counts[hundun_realm] ?? 0;
  let joined = 0;
  // The count is compared with the number of the camp chosen so far, not with its count.
  for (const [camp, count] of ordinaryCamps(counts)) if (count > joined) joined = camp;
  if (!joined) return { ...counts, 1: chaosPets };
  return { ...counts, [joined]: (counts[joined] ?? 0) + chaosPets };
}

function ordinaryCamps(counts: CampCounts): [camp: number, count: number][] {
  const camps = Object.entries(counts).map(([camp, count]): [number, number] => [Number(camp), count]);
  return camps.filter(([camp]) => camp < hundun_realm);
}

/** Every camp meets at most one of the minima. */
function meets(numbers: readonly number[], minima: readonly number[]): boolean {
  const open = [...minima];
  for (const number of numbers) {
    const met = open.findIndex((minimum) => number >= minimum);
    if (met >= 0) open.splice(met, 1);
  }
  return !open.length;
}
