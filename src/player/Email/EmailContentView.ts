/*
 * Shows one mail in a window of the tips layer. Opening it keeps the mail, asks to mark it as read
 * and draws it; each later email_update looks the mail up again by its id and redraws. One button
 * serves two ends, taking the attachments while they wait and deleting the mail otherwise, so its
 * label and its action rest on the same check.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { Attachment } from './Email.messages';
import type * as Email from './Email.pkg';
import { EmailCtrl } from './EmailCtrl';
import { EmailVo } from './EmailVo';
import { TERM } from './term';

/** Longer texts scroll: a line that is half in view tells so. */
const MOST_TEXT = 595;
/** Between the text and the lower edge. */
const FOOT = 216;
const ATTACHMENTS = 136;

/** One mail: to read, to take what is attached, to delete. */
@OrvaneViewReg(UIConstEnum.email_content, LayerType.tipsLayer)
export class EmailContentView extends component<typeof Email.EmailContentView>('Email', 'EmailContentView') {
  #mail = new EmailVo();

  override onConstruct(): void {
    this.drawBt.onClick(this.#takeOrDelete, this);
  }

  open(mail: EmailVo): void {
    this.#mail = mail;
    EmailCtrl.gInst().CG305([mail.data.mailId]);
    this.#draw();
    this.page.scroll.toStart();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.email_update, this.#update, this);
  }

  /** The mail may have come anew. */
  #update(): void {
    // EmailCtrl puts a new EmailVo into the dictionary whenever a record arrives, so the one held
    // here may be out of date. A mail that has left the dictionary stays on show as it was.
    this.#mail = EmailCtrl.gInst().emailDic.get(this.#mail.data.mailId) ?? this.#mail;
    this.#draw();
  }

  #draw(): void {
    const { title, content, data, adjunct } = this.#mail;
    // Seconds left until the mail expires: one that is a day old has 15 - 1 = 14 days to go.
    const timeLeft = data.time + TERM - GlobalCtrl.gInst().serverTime;
    this.titleLb.text = title;
    this.page.contentLb.text = content;
    this.page.fit(MOST_TEXT);
    this.nameLb.text = '发件人：系统';
    this.timeLb0.text = `${DateUtil.formatUsedTime2(timeLeft)}后过期`;
    this.timeLb1.text = DateUtil.formatTime(data.time);
    this.drawBt.title = this.#canTake ? '领 取' : '删 除';
    this.list.show(adjunct, (cell, item) => cell.setData(item));
    this.list.visible = adjunct.length > 0;
    // Below the text come 216 without attachments and 216 + 136 = 352 with them.
    this.height = this.page.y + this.page.height + FOOT + (adjunct.length ? ATTACHMENTS : 0);
  }

  get #canTake(): boolean {
    return this.#mail.data.reward === Attachment.Waiting;
  }

  #takeOrDelete(): void {
    const { mailId } = this.#mail.data;
    if (this.#canTake) {
      // The window stays open, because a successful answer marks the reward as taken and the
      // update then turns the button to deleting.
      EmailCtrl.gInst().CG307(mailId);
      return;
    }
    EmailCtrl.gInst().CG315(mailId);
    ViewMgr.close(UIConstEnum.email_content);
  }
}
