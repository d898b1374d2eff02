import { ChatChannel } from '@/core/enums/ChatChannel';

/** The channels as their tabs stand. */
export const ChatChannelTab = [
  ChatChannel.System,
  ChatChannel.Cross,
  ChatChannel.World,
  ChatChannel.Gang,
  ChatChannel.Private,
] as const;

/** Messages that are no plain words. All other kinds are rows of the table of notices. */
export enum ChatGid {
  /** A guild calls for members. */
  ZongZuRecruit = 8001,
  ZongZuHongBao = 9001,
  /** A member of the guild asks for aid. */
  ZongZuYuanZhu = 10001,
}
