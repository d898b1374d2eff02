/*
 * Gives three floating views their ids and an example of the data that their open() takes.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  FloatTipsView: { id: UIConstEnum.float_tips, data: '背包已满，请先整理' },
  BroadcastTextSkin: { id: UIConstEnum.broadcastText, data: '妖塔将在五分钟后开启，请各位上仙做好准备！' },
  ChangePowerView: { id: UIConstEnum.change_power, data: { cur_power: 98200, last_power: 91000 } },
} satisfies Samples;
