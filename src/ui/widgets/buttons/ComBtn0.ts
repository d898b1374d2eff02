/*
 * Joins NoticeButton's red dot handling to the golden `ComBtn0` layout.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { NoticeButton } from './NoticeButton';

export class ComBtn0 extends component<typeof Common.ComBtn0, NoticeButton>(
  'Common',
  'ComBtn0',
  NoticeButton,
) {}
