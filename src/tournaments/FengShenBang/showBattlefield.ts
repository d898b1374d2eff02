import { BattleType } from '@/core/enums/ComConst';
import type { UILoader } from '@/layer/pictures/UILoader';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';

/** Where the tournament is fought. */
export function showBattlefield(image: UILoader): void {
  CommonManager.setBattleBg(image, rowIn(Config.zdlx_008, BattleType.fengshenbang).scene);
}
