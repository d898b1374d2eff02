import { int, text } from '@/protocol/fields';
import { message } from '@/protocol/message';

export const SC_22700 = message('SC_22700', {
  isOpenPanel: int(1),
  /** JSON, as the other data; its `photo` is the address of the picture. */
  panelData: text(2),
  isOpenContact: int(3),
  contactData: text(4),
  isFall: int(5),
  mpLink: text(6),
  isRemind: int(7),
});
