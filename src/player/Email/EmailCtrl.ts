import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './Email.messages';
import { Attachment, type MailStrut } from './Email.messages';
import { EmailVo } from './EmailVo';

const DONE = 1;

/** Why nothing could be taken. */
const FAULTS: Readonly<Record<number, string>> = {
  2: '邮件不存在',
  3: '附件没物品',
  4: '装备背包格子不足',
  5: '非本人的邮件',
};
const FAULTS_OF_ALL: typeof FAULTS = { ...FAULTS, 6: '附件已领取' };

/** Keeps the player's mails. */
@controller
export class EmailCtrl extends CtrlBase<typeof messages> {
  readonly emailDic = new Map<number, EmailVo>();
  /** Whether the mailbox has ever arrived. */
  isOpenMail = false;
  isShowNoteice = false;
  /** For each answer awaited, the mails that it marks as read. */
  tempReadArr: (readonly number[])[] = [];

  /** What a lost connection still owed does not come any more. */
  override reqDataBeforeEnter(): void {
    this.tempReadArr = [];
  }

  /** Marks mails as read. */
  CG305(ids: readonly number[]): void {
    if (this.sendSocket(NProtoNum.CS_305, { mailIds: ids }) === SendResult.HeldBack) return;
    this.tempReadArr.push(ids);
  }

  /** Takes what is attached to a mail. */
  CG307(id: number): void {
    this.sendSocket(NProtoNum.CS_307, { mailId: id });
  }

  /** Takes all that is attached to any mail. */
  CG309(): void {
    this.sendSocket(NProtoNum.CS_309);
  }

  /** Deletes all mails that are done with. */
  CG313(): void {
    this.sendSocket(NProtoNum.CS_313);
  }

  CG315(id: number): void {
    this.sendSocket(NProtoNum.CS_315, { mailId: id });
  }

  SC_304({ result, mailList }: Of<typeof messages.SC_304>): void {
    this.emailDic.clear();
    if (result === DONE) {
      this.isOpenMail = true;
      for (const mail of mailList) this.#keep(mail);
    }
    this.#changed();
  }

  SC_306({ rtn }: Of<typeof messages.SC_306>): void {
    const ids = this.tempReadArr.shift() ?? [];
    if (rtn !== DONE) return;
    for (const id of ids) this.#update(id, { read: 1 });
    this.#changed();
  }

  SC_308({ result, mailId }: Of<typeof messages.SC_308>): void {
    if (result !== DONE) {
      tell(FAULTS[result]);
      return;
    }
    this.#update(mailId, { reward: Attachment.Taken, read: 1 });
    this.#changed();
  }

  /** The mails whose attachments were taken come anew. */
  SC_310({ result }: Of<typeof messages.SC_310>): void {
    tell(FAULTS_OF_ALL[result]);
  }

  SC_312({ mail }: Of<typeof messages.SC_312>): void {
    if (!mail) return;
    this.#keep(mail);
    this.#changed();
  }

  SC_316({ rtnCode, mailId }: Of<typeof messages.SC_316>): void {
    if (rtnCode !== DONE) return;
    this.emailDic.delete(mailId);
    this.#changed();
  }

  /** Something is unread or can be taken. */
  checkNotice(): void {
    if (!this.isOpenMail) return;
    this.isShowNoteice = [...this.emailDic.values()].some(
      ({ data }) => !data.read || data.reward === Attachment.Waiting,
    );
    ReddotMgr.setValue(UIConstEnum.email, this.isShowNoteice);
  }

  #keep(record: MailStrut): void {
    const mail = EmailVo.create();
    mail.createWithServData(record);
    this.emailDic.set(record.mailId, mail);
  }

  #update(id: number, change: Partial<MailStrut>): void {
    Object.assign(this.emailDic.get(id)?.data ?? {}, change);
  }

  #changed(): void {
    this.checkNotice();
    this.notifyGlobal(MsgType.email_update);
  }
}

function tell(fault: string | undefined): void {
  if (fault) ViewMgr.gInst().showTips(fault);
}
