import { component } from '@/layer/layout/component';
import { ComZhuluzhizhanItem10 } from './ComZhuluzhizhanItem10';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';

/** The same on the formation's field, where two lines fit between both sides. */
export class FormationCondition extends component<
  typeof Zhuluzhizhan.FormationCondition,
  ComZhuluzhizhanItem10
>('Zhuluzhizhan', 'FormationCondition', ComZhuluzhizhanItem10) {}
