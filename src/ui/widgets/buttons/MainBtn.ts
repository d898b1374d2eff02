import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { NoticeButton } from './NoticeButton';

export class MainBtn extends component<typeof Common.MainBtn, NoticeButton>(
  'Common',
  'MainBtn',
  NoticeButton,
) {}
