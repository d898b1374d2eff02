/*
 * Shows the privilege page once on each of its tabs.
 */
import type { Samples } from '@test/samples';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const id = UIConstEnum.meiri_tequan;
/**
 * The view takes its tab from selectNum when it opens, so this must be set before.
 */
const onSecondTab = () => {
  const [activity] = CustomActCtrl.gInst().getActVoBySysId(id);
  if (activity) activity.selectNum = 1;
};

export default {
  MeiRiTeQuanView: { id },
  'MeiRiTeQuanView.supreme': { prepare: onSecondTab, id, sweep: 'decides' },
} satisfies Samples;
