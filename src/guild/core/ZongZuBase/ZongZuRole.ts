import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as ZongZuBase from './ZongZuBase.pkg';

/** A member in person, with position and name. */
export class ZongZuRole extends component<typeof ZongZuBase.ZongZuRole, NoticeButton>(
  'ZongZuBase',
  'ZongZuRole',
  NoticeButton,
) {}
