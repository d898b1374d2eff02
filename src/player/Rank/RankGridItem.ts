import { component } from '@/layer/layout/component';
import { BoardCard } from './BoardCard';
import type * as Rank from './Rank.pkg';

/** A board half as wide as the page of strength. */
export class RankGridItem extends component<typeof Rank.RankGridItem, BoardCard>(
  'Rank',
  'RankGridItem',
  BoardCard,
) {}
