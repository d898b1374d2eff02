/*
 * Asks for a player's card, or shows a tip.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Guards have no card. */
export function openCard(player: PlayerBaseStrut | null | undefined): void {
  // A zoneId of 0 marks a guard; without a player nothing happens.
  if (player?.zoneId) RoleCtrl.gInst().CS_191(player.rid, player.zoneId);
  else if (player) ViewMgr.gInst().showTips('无法查看守卫信息');
}
