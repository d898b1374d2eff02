import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as Common from './Common.pkg';

/** The name of a place on a picture; a tap enters. */
export class MainBuildBtn extends component<typeof Common.MainBuildBtn, NoticeButton>(
  'Common',
  'MainBuildBtn',
  NoticeButton,
) {}
