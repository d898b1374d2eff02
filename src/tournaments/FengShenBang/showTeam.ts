import { StringUtil } from '@/core/utils/StringUtil';
import type { UIText } from '@/layer/text/UIText';
import type { ChampionTeamData } from './FengShenBang.messages';

/** Who leads a side of a match, and how strong its line-up is. */
export function showTeam(
  name: UIText,
  power: UIText,
  side: ChampionTeamData | null | undefined,
  nobody = '',
): void {
  name.text = side?.baseInfo?.name ?? nobody;
  power.text = `战力 ${StringUtil.convertNumber(side?.team?.npc?.fight ?? 0)}`;
}
