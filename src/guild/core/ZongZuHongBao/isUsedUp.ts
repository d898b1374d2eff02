import { Config } from '@/tables/Config';
import type { RedPacket } from './ZongZuHongBao.messages';

/** Whether all shares are taken. */
export function isUsedUp({ configId, rodList }: RedPacket): boolean {
  return rodList.length >= (Config.zzhb_217[configId]?.num ?? 0);
}
