import { component } from '@/layer/layout/component';
import type * as Chat from './Chat.pkg';
import { EMOJI_COUNT } from './withEmoji';

const EMOJI = Array.from({ length: EMOJI_COUNT }, (_, index) => index + 1);

/** All emoji to choose from. */
export class ChatEmojiView extends component<typeof Chat.ChatEmojiView>('Chat', 'ChatEmojiView') {
  override onConstruct(): void {
    this.list.show(EMOJI, (button, emoji) => button.setData(emoji));
  }
}
