import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/** A zone to bet on. */
export class ZonePick extends component<typeof WanJieBaZhu.ZonePick, UIButton>(
  'WanJieBaZhu',
  'ZonePick',
  UIButton,
) {}
