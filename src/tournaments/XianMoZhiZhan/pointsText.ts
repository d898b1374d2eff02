import { StringUtil } from '@/core/utils/StringUtil';
import type { RankStruct } from '@/player/Rank/Rank.messages';

/** What somebody has in the season; a part of it may stand apart, in a colour of its own. */
export function pointsText({ value, attach }: RankStruct, color: string): string {
  const apart = Number(attach);
  const extra = apart ? StringUtil.formatColorString(`(+${apart})`, color) : '';
  return `赛季积分:${value - apart}${extra}`;
}

/** What it takes to stand on a free place. */
export const limitText = (points = 0): string => (points > 0 ? `上榜积分：${points}` : '');
