/*
 * Copies the kind of the current host into the shared Platform object as flags, which hold what
 * was true at the time of the call.
 */
import { Platform, PlatformType } from '@/core/start/Platform';
import { host } from '@/layer/host/currentHost';

/** Notes what the game runs in. */
export function detectPlatform(): void {
  const { native, mobile, miniGame, system } = host().kind;
  const platform = Object.assign(Platform.gInst(), {
    isNative: native,
    isMobile: mobile,
    isNativeMobile: native && mobile,
    isAndroid: system === 'Android',
    isIOS: system === 'iOS',
    isHarmonyOS: system === 'HarmonyOS',
    isMiniGame: miniGame,
    isBrowser: !miniGame,
  });
  // In a mini-game `platform.platform` keeps the value it had.
  if (platform.isBrowser) platform.platform = PlatformType.Browser;
  if (system !== 'other') console.log(`系统类型 ${system === 'iOS' ? 'IOS' : system}`);
}
