/*
 * Drops a fading picture of the hero at fixed intervals while he walks. Until init has succeeded
 * nothing is drawn; after that each frame checks his moving flag and the clock, and takes a
 * picture from the pool.
 */
import { Clock } from '@/layer/time/Clock';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { ModelwarDamageNumPool } from './ModelwarDamageNumPool';
import { ModelwarImgGhostPool } from './ModelwarImgGhostPool';
import { ModelwarMonsterPool } from './ModelwarMonsterPool';
import type { ModelwarRole } from './ModelwarRole';

/** Leaves a trail of pictures behind the walking hero. */
export class ModelwarimgGhostManager extends NodeComponent {
  /** Milliseconds between two afterimages, and until one has faded. */
  ghostInterval = 100;
  /**
   * At one picture each 100 milliseconds, about five are seen at a time.
   */
  ghostRemoveTime = 500;
  /** Whose picture it is. */
  heroId = 0;
  #layer: UIComponent | null = null;
  #hero: ModelwarRole | null = null;
  #lastGhostTime = 0;

  init(layer: UIComponent | null, hero: ModelwarRole | null, model: number): void {
    if (!layer || !hero || !model) {
      console.error('残影管理器初始化失败：层级或主角ID为空');
      return;
    }
    this.#layer = layer;
    this.#hero = hero;
    this.heroId = model;
  }

  override lateUpdate(): void {
    if (!this.#layer?.node.valid || !this.#hero?.getIsMoveing()) return;
    const { now } = Clock.gInst();
    // Frames rarely fall on the interval itself: at 16 milliseconds a frame, 96 is too early and
    // 112 leaves the next picture.
    if (now - this.#lastGhostTime < this.ghostInterval) return;
    this.#lastGhostTime = now;
    const ghost = ModelwarImgGhostPool.instance.get(this.ghostRemoveTime);
    ghost.syncFromSource(this.heroId, this.#hero);
    ghost.play(this.#layer);
  }

  override onDestroy(): void {
    // Not only its own pool: monsters and damage numbers go as well when the map's node is
    // destroyed.
    for (const pool of [ModelwarMonsterPool, ModelwarDamageNumPool, ModelwarImgGhostPool])
      pool.instance.clear();
  }
}
