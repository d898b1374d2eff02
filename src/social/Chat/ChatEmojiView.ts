/*
 * Offers one button for each number from 1 to `EMOJI_COUNT`; the choice is fixed, so the list is
 * filled once, on construction.
 */
import { component } from '@/layer/layout/component';
import { fromTo } from '@/tables/fromTo';
import type * as Chat from './Chat.pkg';
import { EMOJI_COUNT } from './withEmoji';

const EMOJI = fromTo(1, EMOJI_COUNT);

/** All emoji to choose from. */
export class ChatEmojiView extends component<typeof Chat.ChatEmojiView>('Chat', 'ChatEmojiView') {
  override onConstruct(): void {
    this.list.show(EMOJI, (button, emoji) => button.setData(emoji));
  }
}
