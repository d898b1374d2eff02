import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as DaShenZhenRong from './DaShenZhenRong.pkg';

/** The button to the board of pets. */
export class ComDaShenZhenRongItem4 extends component<typeof DaShenZhenRong.ComDaShenZhenRongItem4, UIButton>(
  'DaShenZhenRong',
  'ComDaShenZhenRongItem4',
  UIButton,
) {}
