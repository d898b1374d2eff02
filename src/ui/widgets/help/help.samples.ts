/*
 * Names for each view of this folder its id and the data it opens with.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  RuleView: { id: UIConstEnum.wanfa_shuoming, data: 1 },
  ViewSkillTips: { id: UIConstEnum.skill_tips, data: 1 },
  ReconnectView: { id: UIConstEnum.reconnect, data: '网络连接中...' },
} satisfies Samples;
