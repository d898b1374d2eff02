/*
 * The layout must keep a `redImg`, which NoticeButton reads and unregisters.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { NoticeButton } from './NoticeButton';

export class ThingBtn extends component<typeof Common.ThingBtn, NoticeButton>(
  'Common',
  'ThingBtn',
  NoticeButton,
) {}
