import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as FuHua from './FuHua.pkg';

/** A kind of hatching as a tab. */
@registered
export class fuhuabtnTable1 extends component<typeof FuHua.fuhuabtnTable1, NoticeButton>(
  'FuHua',
  'fuhuabtnTable1',
  NoticeButton,
) {}
