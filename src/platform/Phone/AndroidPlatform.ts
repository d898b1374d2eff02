/*
 * Adds the Android channels to the message bridge: which server list a channel takes, and which
 * channels have a service page. When an account arrives, the name of a listed channel can also
 * replace the platform that the app sent.
 */
import { platformName as channels } from '@/core/enums/ComConst';
import { LoginParams } from '@/core/start/LoginParams';
import { BridgePlatform } from './BridgePlatform';
import type { PhoneAccount } from './PhonePlatform';

export class AndroidPlatform extends BridgePlatform {
  protected override readonly serverLists = {
    [channels.kova_sucai]: 'kova',
    [channels.kova_pingce]: 'kova',
    [channels.wechat_kova_android]: 'wechat',
    [channels.bytedance_kova_android]: 'bytedance',
    [channels.kova_android]: 'app',
    [channels.kova_qudao]: 'qudao',
    [channels.biaoyan]: 'biaoyan',
  } as const;

  protected override readonly servicePageChannels = [
    channels.wechat_kova_android,
    channels.bytedance_kova_android,
    channels.kova_android,
    channels.kova_qudao,
  ];

  /** The servers know these channels by their own codes, but for the maker's, which has several. */
  protected override useAccount(account: PhoneAccount): void {
    // The base method stores the app's platform, so the channel name has to be written after it.
    // An account of kova_android with platform "app" ends with "kova_android", while one of
    // kova_qudao keeps "app".
    super.useAccount(account);
    const { platformName = '' } = account;
    if (platformName in this.serverLists && platformName !== channels.kova_qudao)
      LoginParams.gInst().platform = platformName;
  }
}
