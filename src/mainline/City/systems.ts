import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type { System } from './SystemEntry';

/** Down the left edge: those that are open. */
export const SOCIAL: readonly System[] = [
  { id: UIConstEnum.xianYuan_Main, name: '仙缘', dot: ReddotEnum.xianyuan_red },
  { id: UIConstEnum.rank, name: '排行', dot: ReddotEnum.rank },
  { id: UIConstEnum.chat, name: '聊天', dot: ReddotEnum.chat },
  { id: UIConstEnum.friend, name: '好友', dot: ReddotEnum.friend },
  { id: UIConstEnum.email, name: '邮件', dot: UIConstEnum.email },
];

/** Down the right edge. */
export const BELONGINGS: readonly System[] = [
  { id: UIConstEnum.shop, name: '商城', dot: UIConstEnum.shop },
  { id: UIConstEnum.bag, name: '背包', dot: UIConstEnum.bag },
  { id: UIConstEnum.task, name: '任务', dot: ReddotEnum.task },
];
