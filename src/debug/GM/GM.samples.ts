/*
 * Lists the windows to open as samples; the command panel comes twice, as it opens and after a tap
 * on its tab for activities.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  ViewGmPanel: { id: UIConstEnum.GM, sweep: 'once' },
  'ViewGmPanel.activities': { id: UIConstEnum.GM, taps: ['ViewGmPanel.activitiesTab'], sweep: 'once' },
  GmTestView: { id: UIConstEnum.GmTest },
  GmskillTest: { id: UIConstEnum.GMskill_Test },
} satisfies Samples;
