import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { CampBattleData } from './CampBattle.messages';

/** Shows a match again, once it has been fought. */
export function replay(match: CampBattleData | undefined): void {
  if (match?.reportId) GlobalCtrl.gInst().CS_707(UIConstEnum.campBattle, match.reportId);
}
