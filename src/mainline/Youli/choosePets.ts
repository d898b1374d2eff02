import type { YiShouVo } from '@/pets/YiShou/YiShouVo';

/** One pet with the stars that a job needs, and for its other camps the weakest; none when some camp lacks one. */
export function choosePets(
  pets: readonly YiShouVo[],
  camps: readonly number[],
  star: number,
): readonly YiShouVo[] {
  const fitting = pets.filter(({ realm }) => camps.includes(realm)).sort((a, b) => a.star - b.star);
  const leader = fitting.find((pet) => pet.star >= star);
  if (!leader) return [];
  const chosen = [leader];
  for (const camp of camps.toSpliced(camps.indexOf(leader.realm), 1)) {
    const next = fitting.find((pet) => pet.realm === camp && !chosen.includes(pet));
    if (!next) return [];
    chosen.push(next);
  }
  return chosen;
}
