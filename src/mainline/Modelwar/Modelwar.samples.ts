/*
 * Tells how the view is shown as a sample: main_bottom is opened before it.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

export default {
  ModelwarView: {
    sweep: 'restless',
    prepare: () => ViewMgr.open(UIConstEnum.main_bottom),
    id: UIConstEnum.MainLineChallenge,
    seconds: 2,
  },
} satisfies Samples;
