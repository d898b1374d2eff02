import { LoginParams } from '@/core/start/LoginParams';
import { PlatformMgr } from '@/platform/PlatformMgr';
import { Config } from '@/tables/Config';

/** Lets the platform of a mini game remind the player when the idle income is full. */
export function askForReminders(): void {
  const template = Config.W_118[LoginParams.gInst().appShowType === 1 ? 2 : 1]?.id;
  if (template) PlatformMgr.gInst().subscribeMessage([template]);
}

export function askForFeed(): void {
  if (!LoginParams.gInst().feedSubscribeStatus) PlatformMgr.gInst().requestFeedSubscribe();
}
