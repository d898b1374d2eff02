/*
 * Draws a chat message as runs of text, the coloured name before the words, and fits the row to
 * it.
 */
import { component } from '@/layer/layout/component';
import { withEmoji } from '@/social/Chat/withEmoji';
import type { ChampionChatMsg } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';

const WRITER = '#D86362';
const FOOT = 5;
const EMOJI = 30;

/** What somebody has said. No markup counts in it, nor in his name. */
export class FengShenBangChatItem extends component<typeof FengShenBang.FengShenBangChatItem>(
  'FengShenBang',
  'FengShenBangChatItem',
) {
  setData({ name, msg }: ChampionChatMsg): void {
    const words = withEmoji([{ text: msg, marks: {} }], EMOJI);
    this.textLb.setRuns([{ text: `【${name}】`, marks: { color: WRITER } }, ...words]);
    // Measured after the runs are set, since a long message wraps and needs a taller row.
    this.height = this.textLb.y + this.textLb.height + FOOT;
  }
}
