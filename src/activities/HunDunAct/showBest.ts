/*
 * Fills the head, name and score of a leader into a view that has these three parts; without a
 * player it shows the empty head, 虚位以待 and no score.
 */
import type { UIText } from '@/layer/text/UIText';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { ChaosRankStrut } from './HunDunAct.messages';

const NOBODY = 0;

interface Best {
  readonly bestHead: HeadCom;
  readonly bestLb: UIText;
  readonly scoreLb: UIText;
}

/** Whoever leads, or nobody yet. */
export function showBest(
  { bestHead, bestLb, scoreLb }: Best,
  place: ChaosRankStrut | null,
  score: string,
): void {
  const player = place?.player;
  if (player) bestHead.setData(player.head, player.headIcon);
  else bestHead.setIcon(NOBODY);
  bestLb.text = player?.name ?? '虚位以待';
  scoreLb.text = player ? score : '';
}
