import { component } from '@/layer/layout/component';
import { StarBoxRow } from './StarBoxRow';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';

/** A box on the page of its chapter. */
export class ComZhuluzhizhanItem8 extends component<typeof Zhuluzhizhan.ComZhuluzhizhanItem8, StarBoxRow>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanItem8',
  StarBoxRow,
) {}
