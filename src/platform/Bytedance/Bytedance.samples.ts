import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  BytedanceCeBianLan: { id: UIConstEnum.bytedance_cebianlan },
  BytdanceAddShortcut: { id: UIConstEnum.bytedance_addshort },
} satisfies Samples;
