import { Container } from 'pixi.js';
import { guarded } from '../guarded';
import { Clock } from '../time/Clock';
import { isShown } from '../tree/isShown';
import { NodeComponent } from '../tree/NodeComponent';
import type { SceneNode } from '../tree/SceneNode';
import type { FrameEvent, SkeletonData } from './SkeletonData';
import { SkeletonDrawing } from './SkeletonDrawing';
import { Skeletons } from './Skeletons';
import { type Progress, Track } from './Track';

/** One listener of each kind; each hears the animation's name, the event's first hears the event. */
export interface SkeletonListeners {
  start?: ((animation: string) => void) | null;
  event?: ((event: FrameEvent, animation: string) => void) | null;
  /** It was replaced or cleared. */
  end?: ((animation: string) => void) | null;
  /** It came to its end, which a looping one does again and again. */
  complete?: ((animation: string) => void) | null;
}

/** Shows a figure on its node and plays its animations, on one track or several. */
export class Skeleton extends NodeComponent {
  /** They stay when the figure changes. */
  readonly listeners: SkeletonListeners = {};
  /** What is drawn. Its place, scale, tint and alpha are free for the game. */
  readonly body = new Container();
  timeScale = 1;
  paused = false;

  #data: SkeletonData | null = null;
  #drawing: SkeletonDrawing | null = null;
  #tracks: (Track | null)[] = [];

  override onLoad(): void {
    this.node.container.addChild(this.body);
    this.body.onRender = () => {
      if (this.#drawing && isShown(this.body)) this.#drawing.draw(this.#tracks);
    };
  }

  override onDestroy(): void {
    this.#setTracks([]);
    this.#drawing?.free();
    this.body.removeFromParent();
  }

  get data(): SkeletonData | null {
    return this.#data;
  }
  /** Ends what plays, without telling. */
  set data(data: SkeletonData | null) {
    if (data === this.#data) return;
    this.#setTracks([]);
    this.#drawing?.free();
    this.#data = data;
    this.#drawing = data && new SkeletonDrawing(data, this.body);
  }

  set skin(name: string) {
    this.#drawing?.wear(name);
  }

  /** An animation by name or by position, 1 being the first. A single play always completes, if need be at once. */
  play(which: string | number, loop = false, track = 0): void {
    const isGone = this.body.parent === null;
    if (isGone) return;
    const animation = this.#data?.findAnimation(which) ?? null;
    const next = new Track(animation?.name ?? String(which), animation, loop);
    this.#end(track);
    this.#setTracks(Object.assign([...this.#tracks], { [track]: next }));
    guarded(() => this.listeners.start?.(next.name));
  }

  /** The animation on a track, also after its end. */
  playing(track = 0): string | null {
    return this.#tracks[track]?.name ?? null;
  }

  get trackCount(): number {
    return this.#tracks.length;
  }

  clearTrack(track: number): void {
    this.#end(track);
    const tracks = this.#tracks.map((one, index) => (index === track ? null : one));
    this.#setTracks(tracks.slice(0, tracks.findLastIndex(Boolean) + 1));
  }

  clearTracks(): void {
    for (let track = this.#tracks.length - 1; track >= 0; track--) this.clearTrack(track);
  }

  /** Takes the picture of a bone off, or puts it back. */
  showPart(bone: string, shown: boolean): void {
    if (!this.#drawing?.show(bone, shown)) console.warn(`The figure has no part ${bone}`);
  }

  /** Puts back every picture that was taken off. */
  resetPose(): void {
    this.#drawing?.showAll();
  }

  /** Lets a node follow a bone, which is given by the path to it. */
  tie(node: SceneNode, path: string): void {
    this.#drawing?.tie(node.container, path.split('/').at(-1) ?? '');
  }

  /** Lets go and takes off every node that follows a bone. */
  untieAll(): void {
    this.#drawing?.untieAll();
  }

  /** Moves on and tells the frame events; what has come to its end is added to the completions, to be told later. */
  advance(seconds: number, completions: (() => void)[]): void {
    if (this.paused) return;
    const { frame } = Clock.gInst();
    this.#tracks.forEach((track, index) => {
      if (!track || track.sinceFrame >= frame) return;
      if (!track.isOver) this.#drawing?.change();
      const progress = track.advance(seconds * this.timeScale);
      if (progress) completions.push(...this.#tell(index, track, progress));
    });
  }

  #tell(index: number, track: Track, { events, passes }: Progress): (() => void)[] {
    const isOn = () => this.#tracks[index] === track;
    for (const event of events) if (isOn()) guarded(() => this.listeners.event?.(event, track.name));
    return Array.from({ length: passes }, () => () => {
      if (isOn()) this.listeners.complete?.(track.name);
    });
  }

  #end(track: number): void {
    const former = this.#tracks[track];
    if (former) guarded(() => this.listeners.end?.(former.name));
  }

  #setTracks(tracks: (Track | null)[]): void {
    if (this.#tracks.length && !tracks.length) Skeletons.gInst().remove(this);
    if (!this.#tracks.length && tracks.length) Skeletons.gInst().add(this);
    this.#tracks = tracks;
    this.#drawing?.change();
  }
}
