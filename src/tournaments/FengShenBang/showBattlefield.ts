/*
 * Puts the scene that the battle type's table row names on the given loader, with an empty name
 * without a row.
 */
import { BattleType } from '@/core/enums/ComConst';
import type { UILoader } from '@/layer/pictures/UILoader';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';

/** Where the tournament is fought. */
export function showBattlefield(image: UILoader): void {
  CommonManager.setBattleBg(image, Config.zdlx_008[BattleType.fengshenbang]?.scene ?? '');
}
