/*
 * Starts the battle of a result once more. The role is marked as watching a replay before any
 * fight starts, and the result screen takes that mark back when it opens. A match of several bouts
 * goes its own way, everything else replays the current round.
 */
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { ResultRecord } from './ResultRecord';

/** Plays a battle again, which closes its result. */
export function replay({ sysid }: ResultRecord): void {
  const swordFormation = findInstance('ZhuXianJianZhenCtrl');
  if (swordFormation) swordFormation.isHuikan = false;
  const role = RoleCtrl.gInst().getRoleInfo();
  if (role) role.isHuifang = true;
  if (sysid === UIConstEnum.DianFengDuiJue_jiesuan) replayMatch();
  else FightCtrl.gInst().replayCurRoundFight();
}

/** From its first bout on. */
function replayMatch(): void {
  // The result screen lies on the tips layer, so it closes here even if no bout is found to play.
  ViewMgr.gInst().closeTipsLayer();
  const duel = findInstance('DianFengDuiJueVo');
  if (!duel) return;
  duel.isHuifang = true;
  const [first] = duel.getHuiFangArr();
  if (first) FightCtrl.gInst().replayCurRoundFightByArr(first);
}
