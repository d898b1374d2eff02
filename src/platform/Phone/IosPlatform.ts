/*
 * Gives the message bridge its iOS channels: one has a server list of its own, two have a service
 * page.
 */
import { platformName } from '@/core/enums/ComConst';
import { BridgePlatform } from './BridgePlatform';

export class IosPlatform extends BridgePlatform {
  protected override readonly serverLists = { [platformName.kova_qudao]: 'qudao' } as const;

  protected override readonly servicePageChannels = [
    platformName.wechat_kova_android,
    platformName.bytedance_kova_android,
  ];
}
