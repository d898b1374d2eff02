/*
 * Gives the YiShouLevelBtn layout the behaviour of NoticeButton and adds nothing of its own.
 */
import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as Common from './Common.pkg';

export class YiShouLevelBtn extends component<typeof Common.YiShouLevelBtn, NoticeButton>(
  'Common',
  'YiShouLevelBtn',
  NoticeButton,
) {}
