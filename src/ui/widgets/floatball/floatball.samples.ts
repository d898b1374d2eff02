/*
 * Offers the float ball's view as a sample.
 */
import type { Samples } from '@test/samples';
import { type FloatData, LoginParams } from '@/core/start/LoginParams';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  KovaFloatView: {
    id: UIConstEnum.kova_float_ball,
    // The view takes no data but reads LoginParams when it opens, so the picture must be there
    // before.
    prepare() {
      LoginParams.gInst().floatData = { float_pop_img: 'people/guide-glad' } as FloatData;
    },
  },
} satisfies Samples;
