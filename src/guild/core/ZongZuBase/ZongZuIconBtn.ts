import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as ZongZuBase from './ZongZuBase.pkg';

/** A building of the guild, with its name on a sign. */
export class ZongZuIconBtn extends component<typeof ZongZuBase.ZongZuIconBtn, NoticeButton>(
  'ZongZuBase',
  'ZongZuIconBtn',
  NoticeButton,
) {}
