/*
 * Binds the MainLineJhBtn component to a class that takes its behaviour from NoticeButton and adds
 * none.
 */
import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

export class MainLineJhBtn extends component<typeof ZhuxianGuaji.MainLineJhBtn, NoticeButton>(
  'ZhuxianGuaji',
  'MainLineJhBtn',
  NoticeButton,
) {}
