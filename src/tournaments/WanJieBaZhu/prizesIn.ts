import type { GoodsList } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';

/** What the places of a row bring. */
export function prizesIn({ reward1 = [], reward_c = [] }: Row<'wjbzqf_256'>): GoodsList {
  return reward1.length ? reward1 : reward_c;
}
