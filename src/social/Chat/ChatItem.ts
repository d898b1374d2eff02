/*
 * Shows a message with its writer, either as a bubble of words or as a card asking for aid, and
 * makes itself as high as the one shown. `setData` stores the message, and the handlers for links
 * and taps read it from there. A tap on words that can be reported is only announced, with the
 * bubble and the record, for a listener to act on.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as Chat from './Chat.pkg';
import { ChatGid } from './ChatConst';
import type { Exposure } from './ChatExposeView';
import { ChatVo } from './ChatVo';
import { followLink } from './followLink';
import { showWriter } from './showWriter';
import { wordsOf } from './wordsOf';

const FOOT = 16;

/** What somebody has said, or the aid that he asks for. */
export class ChatItem extends component<typeof Chat.ChatItem>('Chat', 'ChatItem') {
  /**
   * Begins as an empty message, so the handlers have no null to deal with before the first
   * `setData`.
   */
  #vo = new ChatVo();

  override onConstruct(): void {
    this.bubble.textLb.on(UIEvent.LINK, (target: string) => followLink(target, this.#vo));
    this.bubble.on(UIEvent.CLICK, this.#offerReport, this);
  }

  setData(vo: ChatVo): void {
    this.#vo = vo;
    const isOwn = showWriter(this, vo);
    const isRequest = vo.gid === ChatGid.ZongZuYuanZhu;
    this.aid.visible = isRequest;
    this.bubble.visible = !isRequest;
    if (isRequest) this.aid.setData(Number(vo.content), isOwn);
    else this.#speak(vo, isOwn);
    const content = isRequest ? this.aid : this.bubble;
    // Measured after filling, since the bubble sizes itself. Content at 40 that is 80 high gives
    // 136.
    this.height = content.y + content.height + FOOT;
  }

  #speak(vo: ChatVo, isOwn: boolean): void {
    const { bubble } = this;
    bubble.setData(wordsOf(vo), vo.playerData?.reincarnationLevel ?? 0, isOwn);
    // Own words keep the same margin on the right that others have on the left: in a width of 600,
    // a margin of 90 and a bubble of 288 give 222. The width is known only after `bubble.setData`.
    bubble.x = isOwn ? this.width - bubble.laidOut.x - bubble.width : bubble.laidOut.x;
  }

  /** Only what other players have typed can be reported. */
  #offerReport(): void {
    const { gid, playerData, type, content } = this.#vo;
    if (gid || !playerData || this.tabCtrl.selectedPage === 'own') return;
    if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.chat_expose)) return;
    const exposure: Exposure = {
      bubble: this.bubble,
      vo: { hid: playerData.rid, name: playerData.name, type, msg: content },
    };
    GameWorld.control.notify(MsgType.chat_expose_update, exposure);
  }
}
