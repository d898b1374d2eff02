/*
 * Gives a payer's name and opens his card, and keeps both back while hide is set; an empty place
 * opens nothing.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Payer } from './ChongZhiPaiHangVo';

export function nameOf({ hide, playerInfo }: Payer): string {
  return hide ? '神秘人' : (playerInfo?.name ?? '');
}

export function openCard(payer: Payer | undefined): void {
  if (payer?.hide) ViewMgr.gInst().showTips('此人身份神秘，无法查看');
  else if (payer?.playerInfo) RoleCtrl.gInst().CS_191(payer.playerInfo.rid, payer.playerInfo.zoneId);
}
