import { type Container, Sprite } from 'pixi.js';
import type { Picture } from '../pictures/Picture';
import { Pictures } from '../pictures/Pictures';
import type { BonePicture, SkeletonData } from './SkeletonData';
import { SkeletonPose } from './SkeletonPose';
import type { Track } from './Track';

interface Part {
  readonly bone: number;
  readonly sprite: Sprite;
  readonly picture: Picture | null;
  readonly pivot: BonePicture['pivot'];
}

/** The pictures of a figure. They are fetched when it is drawn for the first time. */
export class SkeletonDrawing {
  #pose: SkeletonPose;
  #parts: Part[] | null = null;
  #skin = '';
  #hidden = new Set<string>();
  #ties = new Map<Container, number>();

  constructor(
    private readonly data: SkeletonData,
    private readonly body: Container,
  ) {
    this.#pose = new SkeletonPose(data);
  }

  draw(tracks: readonly (Track | null)[]): void {
    this.#parts ??= this.#dress();
    this.#pose.take(tracks);
    for (const { bone, sprite, picture, pivot } of this.#parts) {
      const place = this.#pose.places[bone];
      const texture = picture?.texture;
      sprite.visible = Boolean(texture) && !this.#hidden.has(sprite.label);
      if (!texture || !place) continue;
      if (sprite.texture !== texture) {
        sprite.texture = texture;
        const { width, height } = texture.orig;
        sprite.anchor.set((pivot?.[0] ?? width / 2) / width, (pivot?.[1] ?? height / 2) / height);
      }
      sprite.setFromMatrix(place.matrix);
      sprite.alpha = place.alpha;
      sprite.tint = reddened(place.redness);
    }
    for (const [container, bone] of this.#ties) {
      const place = this.#pose.places[bone];
      if (place) container.setFromMatrix(place.matrix);
    }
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
    return this.data.bones.some((bone) => bone.name === name && bone.picture !== undefined);
  }

  showAll(): void {
    this.#hidden.clear();
  }

  tie(container: Container, bone: string): void {
    const index = this.data.bones.findIndex(({ name }) => name === bone);
    this.body.addChild(container);
    this.#ties.set(container, index);
  }

  untieAll(): void {
    for (const container of this.#ties.keys()) container.removeFromParent();
    this.#ties.clear();
  }

  free(): void {
    this.untieAll();
    this.#undress();
  }

  #dress(): Part[] {
    const skin = this.data.skins[this.#skin] ?? {};
    const parts = this.data.bones.flatMap(({ name, picture }, bone) => {
      const worn = skin[name] ?? picture;
      return worn ? [partOf(name, bone, worn)] : [];
    });
    // Nodes that follow a bone stay in front.
    for (const [index, { sprite }] of parts.entries()) this.body.addChildAt(sprite, index);
    return parts;
  }

  #undress(): void {
    for (const { sprite, picture } of this.#parts ?? []) {
      sprite.destroy();
      picture?.decRef();
    }
    this.#parts = null;
  }
}

function reddened(share: number): number {
  const rest = Math.round(255 * (1 - share));
  return 0xff0000 + rest * 0x101;
}

function partOf(name: string, bone: number, worn: BonePicture): Part {
  const picture = Pictures.gInst().find(worn.sprite);
  picture?.addRef();
  picture?.load(() => {});
  return { bone, sprite: new Sprite({ label: name }), picture, pivot: worn.pivot };
}
