import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  TaskCjTipsView: { id: UIConstEnum.taskCjTipsView, data: 301 },
} satisfies Samples;
