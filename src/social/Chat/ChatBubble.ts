/*
 * Dresses a bubble for its side and frame, then fits its size to the words.
 */
import { component } from '@/layer/layout/component';
import type { Run } from '@/layer/text/Run';
import { SetttingController } from '@/player/Setting/SetttingController';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Chat from './Chat.pkg';

const SIDES = 88;
const ENDS = 46;
const LOWEST = 80;

/** Words in the bubble that their writer has chosen. */
export class ChatBubble extends component<typeof Chat.ChatBubble>('Chat', 'ChatBubble') {
  setData(words: readonly Run[], frame: number, isOwn: boolean): void {
    this.tabCtrl.selectedIndex = Number(isOwn);
    CommonManager.setChatFrameIcon(this.face, SetttingController.gInst().getBubbleBg(frame));
    this.textLb.setRuns(words);
    // Comes last because it measures the text just set. Text 200 wide and 20 high gives 288 by 80,
    // as 20 + 46 is below `LOWEST`.
    this.setSize(this.textLb.width + SIDES, Math.max(LOWEST, this.textLb.height + ENDS));
  }
}
