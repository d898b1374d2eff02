import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** A step that isn't saved: no lesson goes on among the other samples. */
const ASIDE = 90_001;

export default {
  GuideView: { id: UIConstEnum.guide, data: ASIDE, seconds: 1 },
} satisfies Samples;
