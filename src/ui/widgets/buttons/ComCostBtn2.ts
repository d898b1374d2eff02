import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { ComCostBtn1 } from './ComCostBtn1';

/** The same beside a golden button. */
export class ComCostBtn2 extends component<typeof Common.ComCostBtn2, ComCostBtn1>(
  'Common',
  'ComCostBtn2',
  ComCostBtn1,
) {}
