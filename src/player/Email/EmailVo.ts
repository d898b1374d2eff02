/*
 * Turns a mail record and its table row into the title, text and items that the views show. A mail
 * from create has only its row until createWithServData fills in the rest.
 */
import { Config, type Row } from '@/tables/Config';
import { BroadCastManager } from '@/ui/framework/text/BroadCastManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { MailStrut } from './Email.messages';

export class EmailVo {
  data = MailStrut.create();
  cfg: Row<'youjian_203'> | undefined;
  title = '';
  content = '';
  /** What is attached. */
  adjunct: readonly AnyItem[] = [];

  static create(configId = 0): EmailVo {
    const mail = new EmailVo();
    mail.cfg = Config.youjian_203[configId];
    return mail;
  }

  createWithServData(data: MailStrut): void {
    this.data = data;
    this.cfg = Config.youjian_203[data.mailConfigId];
    this.title = this.cfg?.title ?? data.title;
    // With a row, the record's content goes into the row's text; without one, it is the text
    // itself.
    this.content = this.cfg
      ? BroadCastManager.fill(this.cfg.content, data.content, this.cfg.paramCall)
      : data.content;
    this.adjunct = CommonUtils.makeItemListArr(data.attack);
  }
}
