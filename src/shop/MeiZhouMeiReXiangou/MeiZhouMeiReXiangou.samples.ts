/*
 * Describes two states of the packs screen: as it opens, and after a tap on the monthly tab.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const id = UIConstEnum.MeiZhouMeiYueXianGou;

export default {
  MeiZhouMeiYueXianGouView: { id },
  'MeiZhouMeiYueXianGouView.monthly': { id, taps: ['MeiZhouMeiYueXianGouView.btn_meiyue'] },
} satisfies Samples;
