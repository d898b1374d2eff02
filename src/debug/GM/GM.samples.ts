import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  ViewGmPanel: { id: UIConstEnum.GM },
  'ViewGmPanel.activities': { id: UIConstEnum.GM, taps: ['ViewGmPanel.activitiesTab'] },
  GmTestView: { id: UIConstEnum.GmTest },
  GmskillTest: { id: UIConstEnum.GMskill_Test },
} satisfies Samples;
