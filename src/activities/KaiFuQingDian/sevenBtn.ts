import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';

/** The way to the seven-day targets, larger than the others. */
@registered
export class sevenBtn extends component<typeof KaiFuQingDian.sevenBtn, NoticeButton>(
  'KaiFuQingDian',
  'sevenBtn',
  NoticeButton,
) {}
