import { Singleton } from '@/layer/run';

export enum PlatformType {
  Android = 1,
  IOS = 2,
  HarmonyOS = 3,
  WX = 4,
  Alipay = 5,
  Bytedance = 6,
  HuaweiQuick = 7,
  Browser = 8,
}

/** What the game runs in, as the platform manager finds it at the start. */
export class Platform extends Singleton {
  isNative = false;
  isMobile = false;
  isNativeMobile = false;
  isAndroid = false;
  isIOS = false;
  isHarmonyOS = false;
  isMiniGame = false;
  isBrowser = false;
  platform: PlatformType | undefined;
}
