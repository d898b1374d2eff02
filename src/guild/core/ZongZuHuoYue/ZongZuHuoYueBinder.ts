/*
 * Groups the four components of the guild's activity views under one name, for the UI framework to
 * bind.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChildZongZuHuoYue } from './ChildZongZuHuoYue';
import { ZongZuHuoYueRank } from './ZongZuHuoYueRank';
import { ZongZuHyItem } from './ZongZuHyItem';
import { ZongZuHyRankItem } from './ZongZuHyRankItem';

export const ZongZuHuoYueBinder = binder('ZongZuHuoYueBinder', [
  ChildZongZuHuoYue,
  ZongZuHuoYueRank,
  ZongZuHyItem,
  ZongZuHyRankItem,
]);
