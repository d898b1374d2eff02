import { Config } from '@/tables/Config';
import { BroadCastManager } from '@/ui/framework/text/BroadCastManager';
import type { PengLaiMsg } from './PengLaiGe.messages';

/** Empty when the table doesn't know of it. */
export function newsText({ brocastId, params }: Pick<PengLaiMsg, 'brocastId' | 'params'>): string {
  const row = Config.guangbo_207[brocastId];
  return row ? BroadCastManager.repText(row.notice, params, row.key) : '';
}
