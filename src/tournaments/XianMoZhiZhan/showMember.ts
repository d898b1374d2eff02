import type { UIText } from '@/layer/text/UIText';
import { showHead } from '@/player/Rank/showPlayer';
import type { PlayerBaseStrut } from '@/protocol/structs';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GodDemonTeam, GodDemonTeamMember } from './XianMoZhiZhan.messages';

interface MemberCard {
  readonly head: HeadCom;
  readonly txt_name: UIText;
  readonly txt_power: UIText;
}

export const SEATS = [1, 2, 3] as const;
export const CAPTAIN = 1;

/** Members sit where their order says, whatever their place in the list. */
export function memberAt(team: GodDemonTeam | null, seat: number): GodDemonTeamMember | undefined {
  return team?.teamMembers.find(({ warOrder }) => warOrder === seat);
}

/** Who it is, and how strong; a tap on the head may open the player's card. */
export function showMember(card: MemberCard, player: PlayerBaseStrut, opensCard = false): void {
  if (opensCard) showHead(card.head, player);
  else card.head.setData(player.head, player.headIcon, player.level);
  card.txt_name.text = player.name;
  card.txt_power.text = `战力：${player.fight}`;
}
