import { component } from '@/layer/layout/component';
import type * as DaShenZhenRong from './DaShenZhenRong.pkg';

/** The strongest player. */
export class ComDaShenZhenRongItem2 extends component<typeof DaShenZhenRong.ComDaShenZhenRongItem2>(
  'DaShenZhenRong',
  'ComDaShenZhenRongItem2',
) {}
