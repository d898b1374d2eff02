import { MainManager } from '@/core/start/MainManager';
import { Skeleton } from '@/layer/skeleton/Skeleton';
import type { FrameEvent, SkeletonData } from '@/layer/skeleton/SkeletonData';
import { UIComponent } from '@/layer/tree/UIComponent';

/** Shows one skeleton at a time: the one that was asked for last. */
export class SpineDisplay extends UIComponent {
  /** What is shown, or on its way. */
  pathUrl = '';
  /** Free for battles, which order effects by it. */
  isUpChild = 0;
  spineFrameCb: ((event: FrameEvent) => void) | null = null;
  spineCompleteCb: ((animation: string) => void) | null = null;
  skeleton!: Skeleton;
  /** The path that the cache counts for this display. */
  #counted = '';

  override onConstruct(): void {
    this.skeleton = (this.getChildAt(0) ?? this).node.addComponent(Skeleton);
  }

  /** Does nothing if the figure can't do that. */
  play(name: string, loop = true): void {
    if (this.skeleton.data?.findAnimation(name)) this.#playAlone(name, loop);
  }

  /** By the position of the animation, 1 being the first. */
  playByIndex(index: number, loop = true): void {
    this.#playAlone(index, loop);
  }

  setPlayScale(scale: number): void {
    this.skeleton.timeScale = scale;
  }

  /** Where the skeleton stands within the display, counted downwards. */
  setOffset(x = 0, y = 0): void {
    this.skeleton.body.position.set(x, y);
  }

  protected isShowing(path: string): boolean {
    return this.pathUrl === path && this.#counted === path;
  }

  protected load(path: string, done: (data: SkeletonData) => void): void {
    this.pathUrl = path;
    MainManager.gInst().spineManager.create(path, (data) => {
      if (data && this.pathUrl === path && !this.disposed) done(data);
    });
  }

  protected show(data: SkeletonData, path: string): void {
    this.pathUrl = path;
    this.skeleton.data = data;
    this.#count(path);
  }

  protected empty(): void {
    this.pathUrl = '';
    this.skeleton.clearTracks();
    this.skeleton.data = null;
    this.#count('');
  }

  #playAlone(which: string | number, loop: boolean): void {
    this.skeleton.clearTracks();
    this.skeleton.play(which, loop);
  }

  /** Gives back exactly the use that was counted before. */
  #count(path: string): void {
    const spines = MainManager.gInst().spineManager;
    if (path) spines.changeRef(path);
    if (this.#counted) spines.changeRef(this.#counted, -1);
    this.#counted = path;
  }
}
