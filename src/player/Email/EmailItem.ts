/*
 * Fills one row of the mailbox with a mail's title, time and first attachment, and decides whether
 * the row is grey.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Attachment } from './Email.messages';
import type * as Email from './Email.pkg';
import type { EmailVo } from './EmailVo';

/** A mail in the list; one that is done with is grey. */
export class EmailItem extends component<typeof Email.EmailItem>('Email', 'EmailItem', UIButton) {
  setData({ title, data, adjunct }: EmailVo): void {
    const [first] = adjunct;
    this.nameLb.text = title;
    this.timeLb.text = DateUtil.formatTime(data.time);
    this.grid.visible = first !== undefined;
    this.grid.setData(first);
    // An attachment has to be taken before the row turns grey; reading is enough only where there
    // is none.
    this.greyed = data.reward === Attachment.Taken || (data.reward === Attachment.None && data.read > 0);
    if (this.greyed) this.grid.clearSpineEff();
  }
}
