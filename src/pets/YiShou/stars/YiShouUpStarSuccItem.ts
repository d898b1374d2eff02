import { component } from '@/layer/layout/component';
import { GrowthRow } from '../GrowthRow';
import type * as YiShou from '../YiShou.pkg';

/** An attribute before and after a new star. */
export class YiShouUpStarSuccItem extends component<typeof YiShou.YiShouUpStarSuccItem, GrowthRow>(
  'YiShou',
  'YiShouUpStarSuccItem',
  GrowthRow,
) {}
