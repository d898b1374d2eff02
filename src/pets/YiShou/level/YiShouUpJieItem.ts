import { component } from '@/layer/layout/component';
import { GrowthRow } from '../GrowthRow';
import type * as YiShou from '../YiShou.pkg';

/** An attribute before and after a step that can be taken. */
export class YiShouUpJieItem extends component<typeof YiShou.YiShouUpJieItem, GrowthRow>(
  'YiShou',
  'YiShouUpJieItem',
  GrowthRow,
) {}
