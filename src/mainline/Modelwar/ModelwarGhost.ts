/*
 * Shows a copy of a walking figure that stays where it was and fades. The calls go init(),
 * syncFromSource(), play(): the first clears the recycled mark, without which play() does nothing,
 * the second takes over the skeleton data and the place, and the third puts the ghost on its layer
 * and starts the fade. The end of the fade recycles it.
 */
import type { PointData } from 'pixi.js';
import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { Skeleton } from '@/layer/skeleton/Skeleton';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { type Tween, tween } from '@/layer/tween/tween';
import type * as Modelwar from './Modelwar.pkg';
import { ModelwarSpineGhostPool } from './ModelwarSpineGhostPool';

const OPACITY = 220;

/** An afterimage of a figure. It fades and returns to its pool. */
export class ModelwarGhost extends component<typeof Modelwar.ModelwarGhost>('Modelwar', 'ModelwarGhost') {
  #removeMs = 300;
  #isRecycled = false;
  #fade: Tween | null = null;

  init(removeMs = 300): void {
    this.#removeMs = removeMs;
    this.#isRecycled = false;
    this.node.opacity = OPACITY;
    this.com_hero.setPlayScale(0);
  }

  syncFromSource(skeleton: Skeleton, { x, y }: PointData): void {
    this.com_hero.skeleton.data = skeleton.data;
    this.setPosition(x, y);
    // Faces the way the hero does, or keeps scale 1 when no ModelwarVo is found.
    this.scaleX = findInstance('ModelwarVo')?.curDir ?? 1;
  }

  play(layer: UIComponent | null): void {
    if (this.#isRecycled || !layer) return;
    if (this.parent !== layer) layer.addChild(this);
    this.#fade?.stop();
    this.#fade = tween<UIComponent>(this)
      .to({ alpha: 0 }, this.#removeMs / 1000)
      .onComplete(() => this.recycle());
  }

  recycle(): void {
    if (this.#isRecycled) return;
    this.#isRecycled = true;
    this.#fade?.stop();
    this.com_hero.removeModel();
    // The fade has brought alpha down to 0, and the next use has to start visible.
    this.alpha = 1;
    ModelwarSpineGhostPool.instance.recycle(this);
  }

  /** For good: it doesn't return to the pool. */
  destroyGhost(): void {
    this.#isRecycled = true;
    this.dispose();
  }
}
