/*
 * Binds the layout `kongBtn` of the package `Common` to the behaviour of `NoticeButton`, adding
 * nothing itself.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { NoticeButton } from './NoticeButton';

@registered
export class kongBtn extends component<typeof Common.kongBtn, NoticeButton>(
  'Common',
  'kongBtn',
  NoticeButton,
) {}
