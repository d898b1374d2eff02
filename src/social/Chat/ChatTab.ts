import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as Chat from './Chat.pkg';

/** A channel of the chat; its page names it. */
export class ChatTab extends component<typeof Chat.ChatTab>('Chat', 'ChatTab', UIButton) {}
