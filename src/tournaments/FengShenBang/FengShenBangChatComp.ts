/*
 * Shows the shared chat and sends the player's own words through the controller, which keeps the
 * messages and the pause between them. The view holds nothing but the typed text and redraws the
 * whole list whenever the controller announces a change. `open` draws once by itself, and
 * `registerEvent` attaches or detaches the later updates.
 */
import { SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Constant } from '@/social/Chat/constants';
import type { EmojiBtn } from '@/social/Chat/EmojiBtn';
import { emojiCode } from '@/social/Chat/withEmoji';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { typeOnHost } from '@/ui/widgets/typeOnHost';
import type * as FengShenBang from './FengShenBang.pkg';
import { FengShenBangCtrl } from './FengShenBangCtrl';

/** Whoever has scrolled further up stays there when something new is said. */
const NEAR = 5;

const tell = (text: string) => ViewMgr.gInst().showTips(text);

/** What all who watch say to each other. */
export class FengShenBangChatComp extends component<typeof FengShenBang.FengShenBangChatComp>(
  'FengShenBang',
  'FengShenBangChatComp',
) {
  override onConstruct(): void {
    this.input.maxLength = CommonUtils.getConstNum(Constant.LongestText);
    typeOnHost(this.input);
    this.emojiView.list.on(UIEvent.CLICK_ITEM, ({ data }: EmojiBtn) => {
      this.input.text += emojiCode(Number(data));
    });
    this.sendBtn.onClick(this.#send, this);
    this.myBtn.onClick(() => ViewMgr.open(UIConstEnum.fengshenbang_jingcai_log));
    this.rewardBtn.onClick(() => ViewMgr.open(UIConstEnum.fengshenbang_jc_reward));
  }

  open(): void {
    this.face.selectedPage = 'closed';
    this.#draw();
  }

  close(): void {
    // With no rows left, the next drawing counts as near the end and so begins at the latest
    // message.
    this.list.numItems = 0;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_chat_update, this.#draw, this);
  }

  #draw(): void {
    // Nothing is known before the first answer, whose arrival triggers a drawing.
    const messages = FengShenBangCtrl.gInst().data31104?.chatMsg;
    if (!messages) return;
    // Asked before the rows change: of 20 rows, 15 as the first in view follows the news, 14
    // stays.
    const isNear = this.list.firstInView >= this.list.numItems - NEAR;
    this.list.show(messages, (row, message) => row.setData(message));
    if (isNear && messages.length) this.list.scrollTo(messages.length - 1);
  }

  #send(): void {
    const { text } = this.input;
    this.input.text = '';
    // Spreading the text below counts an emoji of two code units as one character.
    if (!text) tell('请输入聊天内容');
    else if ([...text].length > CommonUtils.getConstNum(Constant.LongestText)) tell('发言字数超出限制');
    // It can be said a little later.
    else if (FengShenBangCtrl.gInst().CS_31105(text) === SendResult.Dropped) this.input.text = text;
  }
}
