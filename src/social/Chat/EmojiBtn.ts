/*
 * Shows one emoji and keeps its number in `data`, where `ChatView` reads it when the button is
 * tapped.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as Chat from './Chat.pkg';
import { emojiAddress } from './withEmoji';

/** An emoji to choose, by its number. */
export class EmojiBtn extends component<typeof Chat.EmojiBtn>('Chat', 'EmojiBtn', UIButton) {
  setData(emoji: number): void {
    this.data = emoji;
    this.icon = emojiAddress(emoji);
  }
}
