/*
 * Gives the PoolTab layout of the ShenTong package the behaviour of a NoticeButton.
 */
import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as ShenTong from './ShenTong.pkg';

export class PoolTab extends component<typeof ShenTong.PoolTab, NoticeButton>(
  'ShenTong',
  'PoolTab',
  NoticeButton,
) {}
