/*
 * Puts the icon and the shortened amount of a packet's reward on any component that has the two
 * fields of Packet.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIText } from '@/layer/text/UIText';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

interface Packet {
  readonly itemImg: UILoader;
  readonly sumLb: UIText;
}

/** What a kind of packet holds for all who grab it. */
export function showSum({ itemImg, sumLb }: Packet, configId: number): void {
  // Just the first reward is shown. An unknown kind gives an empty list, hence no icon name and a
  // sum of 0.
  const [item] = CommonUtils.makeItemListArr(Config.zzhb_217[configId]?.reward ?? []);
  CommonManager.setItemIconUrl(itemImg, item?.cfg?.icon ?? '');
  sumLb.text = StringUtil.convertNumber(item?.count ?? 0);
}
