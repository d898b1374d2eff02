import { Requests } from '@/core/ctrl/Requests';
import { component } from '@/layer/layout/component';
import { Clock } from '@/layer/time/Clock';
import { UILabel } from '@/layer/widgets/UILabel';
import type * as Common from '../Common.pkg';

/** Says that there is nothing, once the answers are here for which its screen has asked. */
export class EmptyTip extends component<typeof Common.EmptyTip, UILabel>('Common', 'EmptyTip', UILabel) {
  #isSure = false;
  #frame = 0;

  override onUpdate(): void {
    const { frame } = Clock.gInst();
    const hasJustCome = frame > this.#frame + 1;
    this.#frame = frame;
    this.#isSure = (this.#isSure && !hasJustCome) || !Requests.gInst().isBusy;
    for (const part of this.children) part.visible = this.#isSure;
  }
}
