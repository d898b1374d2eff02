import { int, one, repeated, text } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message, type Of } from '@/protocol/message';

export enum Attachment {
  None,
  Waiting,
  Taken,
}

export const MailStrut = message('MailStrut', {
  mailId: int(1),
  /** Its template; none for a mail with words of its own. */
  mailConfigId: int(2),
  title: text(3),
  /** For a template its parameters, joined by "_". */
  content: text(4),
  /** What is attached. */
  attack: repeated(5, ItemStruct),
  time: int(6),
  /** 0 as long as nobody has read it. */
  read: int(7),
  /** See `Attachment`. */
  reward: int(8),
});
export type MailStrut = Of<typeof MailStrut>;

/** The whole mailbox. */
export const SC_304 = message('SC_304', {
  result: int(1),
  mailNum: int(2),
  mailList: repeated(3, MailStrut),
});

/** Marks mails as read. */
export const CS_305 = message('CS_305', { mailIds: repeated(1, int) });
export const SC_306 = message('SC_306', { rtn: int(1) });

/** Takes what is attached to a mail. */
export const CS_307 = message('CS_307', { mailId: int(1) });
export const SC_308 = message('SC_308', { result: int(1), mailId: int(2) });

/** The answer to taking all that is attached to any mail. */
export const SC_310 = message('SC_310', { result: int(1) });

/** A new mail. */
export const SC_312 = message('SC_312', { mail: one(1, MailStrut) });

/** Deletes all mails that are done with. */
export const CS_313 = message('CS_313', {}, ['SC_304', 'SC_316']);

/** Deletes a mail. */
export const CS_315 = message('CS_315', { mailId: int(1) });
export const SC_316 = message('SC_316', { rtnCode: int(1), mailId: int(2) });
