/*
 * Ties the BookTab layout to NoticeButton and adds no behaviour of its own.
 */
import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as YiShouBag from './YiShouBag.pkg';

export class BookTab extends component<typeof YiShouBag.BookTab, NoticeButton>(
  'YiShouBag',
  'BookTab',
  NoticeButton,
) {}
