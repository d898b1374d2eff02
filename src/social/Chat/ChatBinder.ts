/*
 * Gathers the component classes of the chat under one name and hands them to the framework's
 * `binder`.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChatAid } from './ChatAid';
import { ChatBubble } from './ChatBubble';
import { ChatEmojiView } from './ChatEmojiView';
import { ChatExposeView } from './ChatExposeView';
import { ChatGangHelpComp } from './ChatGangHelpComp';
import { ChatHead } from './ChatHead';
import { ChatItem } from './ChatItem';
import { ChatPacktItem } from './ChatPacktItem';
import { ChatSysItem } from './ChatSysItem';
import { ChatTab } from './ChatTab';
import { ChatView } from './ChatView';
import { ChatZongZuZmItem } from './ChatZongZuZmItem';
import { EmojiBtn } from './EmojiBtn';

/**
 * The list holds the classes themselves, so importing this constant loads the module of each. A
 * component that is added to the chat's classes has to be entered here by hand to be among them.
 */
export const ChatBinder = binder('ChatBinder', [
  ChatAid,
  ChatBubble,
  ChatEmojiView,
  ChatExposeView,
  ChatGangHelpComp,
  ChatHead,
  ChatItem,
  ChatPacktItem,
  ChatSysItem,
  ChatTab,
  ChatView,
  ChatZongZuZmItem,
  EmojiBtn,
]);
