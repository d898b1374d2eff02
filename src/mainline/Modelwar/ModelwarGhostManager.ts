/*
 * Drops an afterimage behind the hero at intervals while he walks. init() supplies the layer and
 * the hero; from then on lateUpdate() takes a ghost from the pool, copies the hero onto it and
 * lets it fade on the layer. Ghosts go back to the pool by themselves.
 */
import type { PointData } from 'pixi.js';
import type { Skeleton } from '@/layer/skeleton/Skeleton';
import { Clock } from '@/layer/time/Clock';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { ModelwarDamageNumPool } from './ModelwarDamageNumPool';
import { ModelwarImgGhostPool } from './ModelwarImgGhostPool';
import { ModelwarMonsterPool } from './ModelwarMonsterPool';
import { ModelwarSpineGhostPool } from './ModelwarSpineGhostPool';

/** Whoever walks over the map, at his place on the layer of the ghosts. */
interface Walker extends PointData {
  readonly com_hero?: { readonly skeleton: Skeleton | null };
  getIsMoveing(): boolean;
}

/** Leaves a trail of afterimages behind the hero of the wandering map. */
export class ModelwarGhostManager extends NodeComponent {
  /** Milliseconds between two ghosts, and until one has faded. */
  ghostInterval = 100;
  /**
   * With a ghost every 100 ms, 500 ms of fading make a trail of about five.
   */
  ghostRemoveTime = 500;
  ghostLayer: UIComponent | null = null;
  hero: Walker | null = null;
  #spine: Skeleton | null = null;
  #lastGhostTime = 0;

  init(layer: UIComponent | null, hero: Walker | null): void {
    if (!layer || !hero) {
      console.error('残影管理器初始化失败：层级或主角为空');
      return;
    }
    this.ghostLayer = layer;
    this.hero = hero;
    // Read once: if the hero gets another skeleton object, init() has to be called again.
    this.#spine = hero.com_hero?.skeleton ?? null;
    if (!this.#spine) console.error('未找到主角的Spine组件');
  }

  override lateUpdate(): void {
    const { ghostLayer, hero } = this;
    if (!this.#spine?.node.valid || !ghostLayer?.node.valid || !hero?.getIsMoveing()) return;
    const { now } = Clock.gInst();
    if (now - this.#lastGhostTime < this.ghostInterval) return;
    // Counts from this frame, not from when the ghost was due, so gaps are never shorter than the
    // interval: with frames of 16 ms the next one comes after 112 ms.
    this.#lastGhostTime = now;
    const ghost = ModelwarSpineGhostPool.instance.get(this.ghostRemoveTime);
    ghost.syncFromSource(this.#spine, hero);
    ghost.play(ghostLayer);
  }

  override onDestroy(): void {
    const others = [ModelwarMonsterPool, ModelwarDamageNumPool, ModelwarImgGhostPool];
    // Clears the pools of monsters, numbers and picture ghosts as well, though this component
    // takes nothing from them.
    for (const pool of [ModelwarSpineGhostPool, ...others]) pool.instance.clear();
    this.ghostLayer = null;
    this.hero = null;
    this.#spine = null;
  }
}
