/*
 * Turns a figure's pose into sprites, one for each bone that has a picture. Work is put off:
 * changes only mark the drawing as stale, and the next draw makes the sprites if there are none,
 * has the pose computed from the tracks, and places sprites and tied containers. Another skin
 * throws the sprites away, so that the following draw builds them anew, while hidden names and
 * ties outlast it.
 */
import { AlphaFilter, Container } from 'pixi.js';
import { loadAtLast } from '../pictures/loadAtLast';
import type { Picture } from '../pictures/Picture';
import { Pictures } from '../pictures/Pictures';
import type { BonePose } from './BonePose';
import { PartSprite } from './PartSprite';
import type { BonePicture, SkeletonData } from './SkeletonData';
import { SkeletonPose } from './SkeletonPose';
import type { Track } from './Track';

interface Part {
  readonly bone: BonePose;
  readonly sprite: PartSprite;
  readonly picture: Picture | null;
  readonly pivot: BonePicture['pivot'];
}

/** The pictures of a figure. They are fetched when it is drawn for the first time, and appear together. */
export class SkeletonDrawing {
  #pose: SkeletonPose;
  #figure = new Container();
  #parts: Part[] | null = null;
  /**
   * Pictures not yet loaded; the figure stays invisible until this is 0.
   */
  #awaited = 0;
  #skin = '';
  #hidden = new Set<string>();
  #ties = new Map<Container, BonePose | undefined>();
  #fading: AlphaFilter | null = null;
  #isStale = true;

  constructor(
    private readonly data: SkeletonData,
    private readonly body: Container,
  ) {
    this.#pose = new SkeletonPose(data);
    body.addChildAt(this.#figure, 0);
  }

  /** Tells that it looks different from now on. */
  change(): void {
    this.#isStale = true;
  }

  draw(tracks: readonly (Track | null)[]): void {
    if (!this.#isStale) return;
    this.#parts ??= this.#dress();
    this.#pose.take(tracks);
    this.#figure.visible = this.#awaited === 0;
    if (this.#figure.visible) {
      for (const part of this.#parts) this.#put(part);
      this.#fade(this.#pose.opacity);
    }
    // Tied containers follow their bones even while pictures are awaited.
    for (const [container, bone] of this.#ties) if (bone) container.setFromMatrix(bone.matrix);
    // While pictures are awaited it stays stale, so that a later draw can show them without
    // another change.
    this.#isStale = this.#awaited > 0;
  }

  wear(skin: string): void {
    if (skin === this.#skin) return;
    this.#undress();
    this.#skin = skin;
  }

  /** Says whether there is such a part. */
  show(name: string, shown: boolean): boolean {
    if (shown) this.#hidden.delete(name);
    else this.#hidden.add(name);
    this.change();
    return this.data.bones.some((bone) => bone.name === name && bone.picture !== undefined);
  }

  showAll(): void {
    this.#hidden.clear();
    this.change();
  }

  tie(container: Container, bone: string): void {
    this.body.addChild(container);
    // For an unknown bone this stores undefined: the container is added to the body, but draw
    // never moves it.
    this.#ties.set(container, this.#pose.bones[this.data.bones.findIndex(({ name }) => name === bone)]);
    this.change();
  }

  untieAll(): void {
    for (const container of this.#ties.keys()) container.removeFromParent();
    this.#ties.clear();
  }

  free(): void {
    this.untieAll();
    this.#undress();
    this.#figure.destroy();
  }

  #put({ bone, sprite, picture, pivot }: Part): void {
    const texture = picture?.texture;
    sprite.visible = Boolean(texture) && bone.opacity > 0 && !this.#hidden.has(sprite.label);
    if (!texture || !sprite.visible) return;
    // Anchors are shares of the picture's size: a pivot of 20, 10 in a picture of 80 by 40 gives
    // 0.25, 0.25, and no pivot gives 0.5, 0.5.
    if (sprite.texture !== texture) {
      sprite.texture = texture;
      const { width, height } = texture.orig;
      sprite.anchor.set((pivot?.[0] ?? width / 2) / width, (pivot?.[1] ?? height / 2) / height);
    }
    sprite.place(bone.matrix);
    sprite.alpha = bone.opacity;
    sprite.tint = reddened(bone.red);
  }

  #fade(opacity: number): void {
    // No filter counts as an opacity of 1, so a figure that never fades gets none.
    if (opacity === (this.#fading?.alpha ?? 1)) return;
    this.#fading ??= new AlphaFilter({ alpha: opacity, resolution: 'inherit' });
    this.#fading.alpha = opacity;
    this.#figure.filters = opacity < 1 ? [this.#fading] : [];
  }

  #dress(): Part[] {
    const skin = this.data.skins[this.#skin] ?? {};
    return this.data.bones.flatMap(({ name, picture }, index) => {
      const worn = skin[name] ?? picture;
      const bone = this.#pose.bones[index];
      return worn && bone ? [this.#makePart(name, bone, worn)] : [];
    });
  }

  #makePart(name: string, bone: BonePose, { sprite: path, pivot, isLight }: BonePicture): Part {
    const picture = Pictures.gInst().find(path);
    const sprite = this.#figure.addChild(
      new PartSprite({ label: name, blendMode: isLight ? 'add' : 'inherit' }),
    );
    if (picture) {
      picture.addRef();
      this.#awaited++;
      // A sprite that #undress has destroyed no longer counts: the count was set to 0 there, and a
      // late picture would take it below.
      const isWanted = () => !sprite.destroyed;
      loadAtLast(picture, isWanted, () => {
        if (isWanted()) this.#awaited--;
      });
    }
    return { bone, sprite, picture, pivot };
  }

  #undress(): void {
    for (const { sprite, picture } of this.#parts ?? []) {
      sprite.destroy();
      // Matches the addRef in #makePart.
      picture?.decRef();
    }
    this.#parts = null;
    this.#awaited = 0;
    this.change();
  }
}

function reddened(share: number): number {
  // A share of 0.5 leaves 128 of 255, which 0x101 puts into both green and blue: 0xff8080. A share
  // of 0 gives white.
  const rest = Math.round(255 * (1 - share));
  return 0xff0000 + rest * 0x101;
}
