/*
 * NoticeButton drives only `redImg` here; the layout's lock starts hidden.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { NoticeButton } from './NoticeButton';

export class IconBtn1 extends component<typeof Common.IconBtn1, NoticeButton>(
  'Common',
  'IconBtn1',
  NoticeButton,
) {}
