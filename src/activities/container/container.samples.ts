import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  ActComView: { id: UIConstEnum.recharge_main, data: { sysId: UIConstEnum.recharge_main } },
} satisfies Samples;
