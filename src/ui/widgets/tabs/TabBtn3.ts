/*
 * Binds the layout of the same name to NoticeButton and adds no behaviour of its own.
 */
import { component } from '@/layer/layout/component';
import { NoticeButton } from '../buttons/NoticeButton';
import type * as Common from '../Common.pkg';

export class TabBtn3 extends component<typeof Common.TabBtn3, NoticeButton>(
  'Common',
  'TabBtn3',
  NoticeButton,
) {}
