/*
 * Lists the mails and offers to take or delete them together. The mails run from EmailCtrl's
 * dictionary through a sorted copy into the rows, on opening and again at each email_update. The
 * buttons and rows change no mail here: they send a request, open a mail or show a tip.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { Attachment } from './Email.messages';
import type * as Email from './Email.pkg';
import { EmailCtrl } from './EmailCtrl';
import type { EmailItem } from './EmailItem';
import type { EmailVo } from './EmailVo';

/** The player's mails. */
@OrvaneViewReg(UIConstEnum.email)
export class EmailView extends component<typeof Email.EmailView>('Email', 'EmailView') {
  /**
   * Stands in the order of the rows, since #openMail finds the mail by the index of the tapped
   * row. #draw sets both together.
   */
  #mails: readonly EmailVo[] = [];

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#openMail, this);
    this.drawBt.onClick(this.#takeAll, this);
    this.delBt.onClick(this.#deleteAll, this);
  }

  open(): void {
    this.baseBg.setData([UIConstEnum.email]);
    this.baseBg.tabList.selectedIndex = 0;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.email_update, this.#draw, this);
    ReddotMgr.registerEvent(on, UIConstEnum.email, this.baseBg.tabList.rowAt(0)?.redImg);
  }

  #draw(): void {
    // Spreading makes a new array, so sorting leaves the dictionary's order alone. Among equally
    // urgent mails the newest comes first.
    this.#mails = [...EmailCtrl.gInst().emailDic.values()].sort(
      (a, b) => urgencyOf(b) - urgencyOf(a) || b.data.time - a.data.time,
    );
    this.list.show(this.#mails, (row, mail) => row.setData(mail));
    this.emptyTip.visible = !this.#mails.length;
  }

  #openMail(row: EmailItem): void {
    ViewMgr.open(UIConstEnum.email_content, this.#mails[this.list.indexOf(row)]);
  }

  #takeAll(): void {
    // Looks at the mails already held, so a useless request is not sent.
    const canTake = this.#mails.some(({ data }) => data.reward === Attachment.Waiting);
    if (canTake) EmailCtrl.gInst().CG309();
    else ViewMgr.gInst().showTips('无可领取邮件');
  }

  #deleteAll(): void {
    if (this.#mails.length) EmailCtrl.gInst().CG313();
    else ViewMgr.gInst().showTips('无可删除邮件');
  }
}

/** What can be taken comes first, then what is unread. */
function urgencyOf({ data: { read, reward } }: EmailVo): number {
  // Waiting and unread gives 11,000, waiting and read 10,000, merely unread 1,000 and read 0; a
  // read value of 2 with nothing waiting gives -1 and sinks to the end.
  const unread = read === 0 ? 1000 : 0;
  if (reward === Attachment.Waiting) return 10_000 + unread;
  return read === 2 ? -1 : unread;
}
