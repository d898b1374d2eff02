import { component } from '@/layer/layout/component';
import type * as YuanShen from '../YuanShen.pkg';
import { SlotCell } from './SlotCell';

/** A slot that always says what opens it. */
export class YuanShenGrid2 extends component<typeof YuanShen.YuanShenGrid2, SlotCell>(
  'YuanShen',
  'YuanShenGrid2',
  SlotCell,
) {}
