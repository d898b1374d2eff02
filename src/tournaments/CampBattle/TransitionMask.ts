import { component } from '@/layer/layout/component';
import type * as CampBattle from './CampBattle.pkg';
import { makeWay } from './makeWay';

/** Hides that one screen gives way to the next. */
export class TransitionMask extends component<typeof CampBattle.TransitionMask>(
  'CampBattle',
  'TransitionMask',
) {
  /** The stage has moved on, maybe further by the end, and with it the screens. */
  lead(from: number): void {
    this.visible = true;
    this.t1.play(() => makeWay(from));
  }
}
