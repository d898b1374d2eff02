import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';

/** A way to an event of the celebration. */
export class KaifuBtn extends component<typeof KaiFuQingDian.KaifuBtn, NoticeButton>(
  'KaiFuQingDian',
  'KaifuBtn',
  NoticeButton,
) {}
