/*
 * Shows a wide board through BoardCard, but takes power and level straight from the leader's
 * profile; the figures of other boards come from the inherited method.
 */
import { component } from '@/layer/layout/component';
import { BoardCard } from './BoardCard';
import type * as Rank from './Rank.pkg';
import { rankType } from './RankConst';
import type { RankItemVo } from './RankItemVo';

/** A board as wide as the page of strength. */
export class RankItem extends component<typeof Rank.RankItem, BoardCard>('Rank', 'RankItem', BoardCard) {
  protected override figure(vo: RankItemVo): string {
    if (vo.type === rankType.zhanli) return `战力：${vo.player?.fight}`;
    return vo.type === rankType.lv ? `Lv.${vo.player?.level}` : super.figure(vo);
  }
}
