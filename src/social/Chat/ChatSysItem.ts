/*
 * Draws a line with markup through a rich text node, made once with the place, width and style of
 * `textLb`.
 */
import { component } from '@/layer/layout/component';
import { RichTextEx } from '@/ui/framework/richtext/RichTextEx';
import { UBBParserEx } from '@/ui/framework/richtext/UBBParserEx';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Chat from './Chat.pkg';
import type { ChatVo } from './ChatVo';

/** A line that nobody has written. */
export class ChatSysItem extends component<typeof Chat.ChatSysItem>('Chat', 'ChatSysItem') {
  #text: RichTextEx | null = null;

  override onConstruct(): void {
    const { x, y, width, height, fontSize, color } = this.textLb;
    // The gap between rows is what the label has beyond its font: 30 high with a font of 22 leaves
    // 8.
    const style = { fontSize, color, rowDis: height - fontSize };
    const node = CommonUtils.createRichText(this.node, { width, height }, { x, y: -y }, style);
    this.#text = node.getComponent(RichTextEx);
  }

  setData({ content }: ChatVo): void {
    if (!this.#text) return;
    this.#text.string = new UBBParserEx().parse(content);
    // Repeats the upper margin below: text 60 high at 5 gives 70.
    this.height = this.#text.height + 2 * this.textLb.y;
  }
}
