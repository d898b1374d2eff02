import { component } from '@/layer/layout/component';
import { GrowthRow } from '../GrowthRow';
import type * as YiShou from '../YiShou.pkg';

/** An attribute before and after a step that was taken. */
export class YiShouUpJieSuccItem extends component<typeof YiShou.YiShouUpJieSuccItem, GrowthRow>(
  'YiShou',
  'YiShouUpJieSuccItem',
  GrowthRow,
) {}
