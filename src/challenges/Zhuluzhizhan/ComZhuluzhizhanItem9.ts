import { component } from '@/layer/layout/component';
import { StarBoxRow } from './StarBoxRow';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';

/** A box in the pop-up over the map. */
export class ComZhuluzhizhanItem9 extends component<typeof Zhuluzhizhan.ComZhuluzhizhanItem9, StarBoxRow>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanItem9',
  StarBoxRow,
) {}
