/*
 * Same behaviour as ComBtn0, but on the `second` face with cream lettering.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { NoticeButton } from './NoticeButton';

export class ComBtn1 extends component<typeof Common.ComBtn1, NoticeButton>(
  'Common',
  'ComBtn1',
  NoticeButton,
) {}
