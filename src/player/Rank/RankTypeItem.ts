import { component } from '@/layer/layout/component';
import { BoardCard } from './BoardCard';
import type * as Rank from './Rank.pkg';

/** A board of a mode or a tower. */
export class RankTypeItem extends component<typeof Rank.RankTypeItem, BoardCard>(
  'Rank',
  'RankTypeItem',
  BoardCard,
) {}
