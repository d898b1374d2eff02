/*
 * Gives the layout of a home tab the behaviour of NoticeButton, adding nothing.
 */
import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as Common from './Common.pkg';

export class HomeTab extends component<typeof Common.HomeTab, NoticeButton>(
  'Common',
  'HomeTab',
  NoticeButton,
) {}
