/*
 * Pairs two component names with the ids of their screens, as test samples.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  CityMain: { id: UIConstEnum.main_city },
  MainBottomSkin: { id: UIConstEnum.main_bottom },
} satisfies Samples;
