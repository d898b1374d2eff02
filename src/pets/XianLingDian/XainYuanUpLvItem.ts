import { component } from '@/layer/layout/component';
import { GrowthRow } from '../YiShou/GrowthRow';
import type * as XianLingDian from './XianLingDian.pkg';

/** What an element gives now and with its next level. */
export class XainYuanUpLvItem extends component<typeof XianLingDian.XainYuanUpLvItem, GrowthRow>(
  'XianLingDian',
  'XainYuanUpLvItem',
  GrowthRow,
) {}
