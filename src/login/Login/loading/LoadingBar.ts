/*
 * Adds an animated figure to a progress bar. The skeleton component is made at construction, but
 * its data comes through a callback, and only then does the looping Move start.
 */
import { MainManager } from '@/core/start/MainManager';
import { component } from '@/layer/layout/component';
import { Skeleton } from '@/layer/skeleton/Skeleton';
import { UIBar } from '@/layer/widgets/UIBar';
import type * as Login from '../Login.pkg';

/** A progress bar with a figure that runs along. */
export class LoadingBar extends component<typeof Login.LoadingBar>('Login', 'LoadingBar', UIBar) {
  #runner!: Skeleton;

  override onConstruct(): void {
    this.#runner = this.spineImg.node.addComponent(Skeleton);
    MainManager.gInst().spineManager.create('Monster/3002', (data) => {
      // The bar may be gone by the time the data comes.
      if (this.disposed) return;
      this.#runner.data = data;
      this.#runner.play('Move', true);
    });
  }

  clearSpine(): void {
    this.#runner.clearTracks();
  }

  override dispose(): void {
    // Tracks are cleared before the base class disposes, and a repeated dispose skips this.
    if (!this.disposed) this.clearSpine();
    super.dispose();
  }
}
