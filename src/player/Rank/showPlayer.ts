import type { UILoader } from '@/layer/pictures/UILoader';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { TitleComp } from '@/ui/widgets/heads/TitleComp';

const NOBODY = 0;

/** A portrait whose tap opens the player's card; without a player it is empty. */
export function showHead(head: HeadCom, player: PlayerBaseStrut | null | undefined): void {
  if (!player) {
    head.setIcon(NOBODY);
    return;
  }
  const { rid: playerId, zoneId } = player;
  head.setData(player.head, player.headIcon, player.level, { playerId, zoneId });
}

export function showTitle(title: TitleComp, titleId = 0): void {
  title.visible = titleId > 0;
  if (titleId) title.setData(titleId);
}

/** How far the player has come on the path of evolution. */
export function showEvolution(badge: UILoader, rank = 0): void {
  badge.visible = rank > 0;
  if (rank) CommonManager.setJinHuaUrl(badge, rank);
}
