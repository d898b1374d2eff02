import { PoolManager } from '@/core/res/PoolManager';
import { component } from '@/layer/layout/component';
import type { Skeleton } from '@/layer/skeleton/Skeleton';
import type { SkeletonData } from '@/layer/skeleton/SkeletonData';
import type * as Common from '../Common.pkg';
import { SpineDisplay } from './SpineDisplay';

/** Effects that a camera of their own draws have a pool of their own. */
const POOLS = ['SpineEffComp', 'SpineEffComp1'] as const;

/** A skeleton that is loaded already. */
export interface LoadedEffect {
  readonly skeletonData: SkeletonData;
  readonly url: string;
  readonly isLoop?: boolean;
  readonly animationName?: string;
}

/** Plays an effect. Those that come and go with battles return to a pool when they end. */
export class SpineEffComp extends component<typeof Common.SpineEffComp, SpineDisplay>(
  'Common',
  'SpineEffComp',
  SpineDisplay,
) {
  isAutoRemove = false;

  static override createInstance<C>(this: new () => C): C {
    return (PoolManager.gInst().getGObjectInPool(POOLS[0]) ?? super.createInstance()) as C;
  }

  /** For objects on render layer 1. */
  static createInstance1(): SpineEffComp {
    return (PoolManager.gInst().getGObjectInPool(POOLS[1]) ?? super.createInstance()) as SpineEffComp;
  }

  get seklton(): Skeleton {
    return this.skeleton;
  }

  /** An effect of the screen, which stays until it is cleared. */
  setUIEff(id: number | string, loop = true, index = 1): void {
    const path = `UI/${id}`;
    this.load(path, (data) => {
      this.show(data, path);
      this.playByIndex(index, loop);
    });
  }

  /** An effect of a battle. */
  setAniId(id: number | string, isLoop: boolean): void {
    const url = `buff/${id}`;
    this.load(url, (skeletonData) => this.setSkeleData({ skeletonData, url, isLoop }));
  }

  setSkeleData({ skeletonData, url, isLoop = true, animationName }: LoadedEffect): void {
    if (this.disposed) return;
    this.show(skeletonData, url);
    this.isAutoRemove = !isLoop;
    if (animationName) this.play(animationName, isLoop);
    else this.playByIndex(1, isLoop);
    this.skeleton.listeners.event = (event) => this.spineFrameCb?.(event);
    this.skeleton.listeners.complete = isLoop ? null : (animation) => this.#end(animation);
  }

  setAniScale(x: number, y: number): void {
    this.skeleton.body.scale.set(x, y);
  }

  clearSpineEff(): void {
    this.setOffset();
    this.setAniScale(1, 1);
    this.setPlayScale(1);
    this.isAutoRemove = false;
    Object.assign(this.skeleton.listeners, { event: null, complete: null });
    this.empty();
  }

  /** Empties it and puts it back into its pool. */
  removeEff(): void {
    this.clearSpineEff();
    this.setPosition(0, 0);
    this.setScale(1, 1);
    if (!this.parent) return;
    this.removeFromParent();
    this.visible = true;
    this.spineFrameCb = null;
    this.spineCompleteCb = null;
    PoolManager.gInst().addGObject(POOLS[this.node.layer === 1 ? 1 : 0], this);
  }

  override dispose(): void {
    if (!this.disposed) this.clearSpineEff();
    super.dispose();
  }

  #end(animation: string): void {
    const told = this.spineCompleteCb;
    if (this.isAutoRemove) this.removeEff();
    told?.(animation);
  }
}
