import { component } from '@/layer/layout/component';
import type * as DaShenZhenRong from './DaShenZhenRong.pkg';

/** Who follows the strongest player. */
export class ComDaShenZhenRongItem5 extends component<typeof DaShenZhenRong.ComDaShenZhenRongItem5>(
  'DaShenZhenRong',
  'ComDaShenZhenRongItem5',
) {}
