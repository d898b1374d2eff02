import { ChatChannel } from '@/core/enums/ChatChannel';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';

interface Channel {
  readonly type: ChatChannel;
  /** Its tab stands while this system is open. */
  readonly sysId: UIConstEnum;
  readonly dot?: ReddotEnum;
}

/** The channels as their tabs stand. */
export const ChatChannelTab: readonly Channel[] = [
  { type: ChatChannel.System, sysId: UIConstEnum.chat_system },
  { type: ChatChannel.Cross, sysId: UIConstEnum.chat_cross },
  { type: ChatChannel.World, sysId: UIConstEnum.chat_world },
  { type: ChatChannel.Gang, sysId: UIConstEnum.chat_gang, dot: ReddotEnum.zongzu_yuanzhuRed },
  { type: ChatChannel.Private, sysId: UIConstEnum.chat_private, dot: ReddotEnum.chat_private },
];

/** Messages that are no plain words. All other kinds are rows of the table of notices. */
export enum ChatGid {
  /** A guild calls for members. */
  ZongZuRecruit = 8001,
  ZongZuHongBao = 9001,
  /** A member of the guild asks for aid. */
  ZongZuYuanZhu = 10001,
}
