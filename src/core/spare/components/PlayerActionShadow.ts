/*
 * Sets still copies of a node's skeletons along its way and lets them fade. `start` puts their
 * container beside the node, and each `update` ages the copies before it measures the way since
 * the last one and perhaps adds another. A record per copy keeps its age and its skeletons, found
 * once when it is made, so fading needs no new search of the tree. The list runs from the oldest
 * copy to the newest.
 */
import { Skeleton } from '@/layer/skeleton/Skeleton';
import { Clock } from '@/layer/time/Clock';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import { SceneNode } from '@/layer/tree/SceneNode';

interface ShadowCopy {
  readonly node: SceneNode;
  readonly skeletons: readonly Skeleton[];
  timer: number;
  readonly maxLife: number;
}

/** Leaves a trail of fading figures behind a node that moves. */
export class PlayerActionShadow extends NodeComponent {
  active = true;
  maxShadows = 6;
  /** The alpha from 0 to 255. */
  shadowColor = { tint: 0x000000, alpha: 200 };
  /** Seconds. */
  shadowLifetime = 1.5;
  createDistance = 50;
  readonly shadowContainer = new SceneNode();
  #shadows: ShadowCopy[] = [];
  #lastCreatePos = { x: 0, y: 0 };

  override start(): void {
    const { node, shadowContainer } = this;
    shadowContainer.name = `${node.name}_Shadows`;
    // Taking the node's own index pushes the node up by one, so the copies are drawn behind it.
    node.container.parent?.addChildAt(shadowContainer.container, node.childIndex);
    this.#lastCreatePos = node.worldPosition;
  }

  override update(seconds: number): void {
    // While inactive, copies do not age either, and the last position stays as it was.
    if (!this.active) return;
    for (const shadow of this.#shadows.toReversed()) this.#age(shadow, seconds);
    const { x, y } = this.node.worldPosition;
    if (Math.hypot(x - this.#lastCreatePos.x, y - this.#lastCreatePos.y) < this.createDistance) return;
    this.#lastCreatePos = { x, y };
    this.#addShadow();
  }

  override onDestroy(): void {
    this.clearAllShadows();
    this.shadowContainer.destroy();
  }

  setShadowActive(active: boolean): void {
    this.active = active;
    this.shadowContainer.active = active;
  }

  clearAllShadows(): void {
    for (const shadow of this.#shadows) shadow.node.destroy();
    this.#shadows = [];
  }

  #addShadow(): void {
    // New copies are pushed at the end, so the first is the oldest and makes room.
    if (this.#shadows.length >= this.maxShadows) this.#shadows.shift()?.node.destroy();
    const node = stillCopy(this.node);
    node.name = `Shadow_${Clock.gInst().now}`;
    this.shadowContainer.addChild(node);
    // The life is fixed here, so a later change of `shadowLifetime` touches new copies only, while
    // `shadowColor` is read anew at each tint.
    const shadow = { node, skeletons: skeletonsIn(node), timer: 0, maxLife: this.shadowLifetime };
    this.#shadows.push(shadow);
    this.#tint(shadow);
  }

  #age(shadow: ShadowCopy, seconds: number): void {
    shadow.timer += seconds;
    if (shadow.timer < shadow.maxLife) this.#tint(shadow);
    else {
      shadow.node.destroy();
      this.#shadows = this.#shadows.filter((one) => one !== shadow);
    }
  }

  #tint({ skeletons, timer, maxLife }: ShadowCopy): void {
    const { tint, alpha } = this.shadowColor;
    for (const { body } of skeletons) {
      body.tint = tint;
      // With an alpha of 200, a copy aged 0.75 of 1.5 seconds gets 100 / 255, about 0.39.
      body.alpha = Math.floor((1 - timer / maxLife) * alpha) / 255;
    }
  }
}

/** The figures of a node and of all below it, without anything that moves them. */
function stillCopy(source: SceneNode): SceneNode {
  const { x, y, scaleX, scaleY, angle } = source;
  const copy = Object.assign(new SceneNode(source.name), { x, y, scaleX, scaleY, angle });
  const figure = source.getComponent(Skeleton);
  if (figure) {
    const still = copy.addComponent(Skeleton);
    still.data = figure.data;
    still.body.position.copyFrom(figure.body.position);
    still.body.scale.copyFrom(figure.body.scale);
  }
  for (const child of source.children) copy.addChild(stillCopy(child));
  return copy;
}

function skeletonsIn(node: SceneNode): Skeleton[] {
  // The empty list stands for a missing skeleton and vanishes in `flat`.
  return [node.getComponent(Skeleton) ?? [], node.children.flatMap(skeletonsIn)].flat();
}
