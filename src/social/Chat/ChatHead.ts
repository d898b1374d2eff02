/*
 * Shows a partner of the private talk, or the entry for adding a friend when the partner is 0, and
 * lets the player end the conversation.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { FriendCtrl } from '../Friend/FriendCtrl';
import type * as Chat from './Chat.pkg';
import { ChatCtrl } from './ChatCtrl';
import { writerOf } from './writerOf';

/** With whom the player talks in private; 0 stands for who may come. */
export class ChatHead extends component<typeof Chat.ChatHead>('Chat', 'ChatHead', UIButton) {
  /**
   * Kept from the last `setData`, so that the handler, bound once, acts on whom the head shows
   * now.
   */
  #partner = 0;

  override onConstruct(): void {
    this.btnDel.on(UIEvent.CLICK, this.#remove, this);
  }

  setData(partner: number): void {
    this.#partner = partner;
    this.kindCtrl.selectedPage = partner ? 'partner' : 'add';
    this.redImg.visible = ChatCtrl.gInst().redPrivate.has(partner);
    const { name, headId, headUi, level } = writerOf(partner);
    this.head.setData2(headId, headUi, level);
    this.nameLb.text = partner ? name : '添加好友';
  }

  #remove(event: UIEvent): void {
    // The head is a button itself; without this the same click would go on to it while its
    // conversation is being removed.
    event.stop();
    FriendCtrl.gInst().CG843(this.#partner);
    ChatCtrl.gInst().removePrivateVo(this.#partner);
  }
}
