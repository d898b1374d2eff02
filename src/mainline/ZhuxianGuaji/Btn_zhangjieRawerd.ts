import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

/** The next reward for cleared stages. */
export class Btn_zhangjieRawerd extends component<typeof ZhuxianGuaji.Btn_zhangjieRawerd, NoticeButton>(
  'ZhuxianGuaji',
  'Btn_zhangjieRawerd',
  NoticeButton,
) {}
