import type { Row } from '@/tables/Tables';

/** The activity under which the event is announced. */
export const CHOSEN_STAR = 1005;

const BEST_GRADE = 4;
const FEWEST_STARS = 5;

/** Whether a pet of a grade, with so many stars, can be chosen. */
export const isCandidate = (grade: number | undefined, star: number) =>
  grade === BEST_GRADE && star >= FEWEST_STARS;

/** The paid reward, with fragments of the chosen kind. */
export function paidReward(
  { reward2, zdys }: Row<'zxsx_245'>,
  kind: number,
  recipes: Readonly<Record<number, Row<'hecheng_212'>>>,
): Row<'zxsx_245'>['reward2'] {
  // What makes a pet at once is no fragment.
  const fragment = Object.values(recipes).find(({ hero, num }) => kind && hero === kind && num > 1);
  return fragment && zdys ? [...reward2, [1, fragment.id, zdys]] : reward2;
}
