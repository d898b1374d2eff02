/*
 * Joins the layout of one way's button to NoticeButton, and adds nothing of its own.
 */
import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as ZhuZhen from './ZhuZhen.pkg';

export class WayToGrow extends component<typeof ZhuZhen.WayToGrow, NoticeButton>(
  'ZhuZhen',
  'WayToGrow',
  NoticeButton,
) {}
