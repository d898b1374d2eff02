import { RenderLayer } from 'pixi.js';
import { NodeComponent } from '@/layer/tree/NodeComponent';
import type { SceneNode } from '@/layer/tree/SceneNode';
import { MergeItem } from './MergeItem';

/**
 * Draws its children level by level, so that the same pictures of all of them follow one another and are drawn
 * at once. While one has no `MergeItem`, all are drawn as usual.
 */
export class MergeRoot extends NodeComponent {
  static bMergeItem = true;
  #layers: RenderLayer[] = [];
  #hasTold = false;

  override lateUpdate(): void {
    const items = this.node.children.map((child) => child.getComponent(MergeItem));
    const merged = MergeRoot.bMergeItem && items.every((item) => item !== null) ? items : [];
    if (merged.length) this.#tellOnce(merged.length);
    const depth = Math.max(this.#layers.length, ...merged.map(({ levelChildren }) => levelChildren.length));
    for (let level = 0; level < depth; level++) this.#draw(level, nodesOn(level, merged));
  }

  override onDestroy(): void {
    for (const layer of this.#layers) {
      layer.detach(...layer.renderLayerChildren);
      layer.destroy();
    }
  }

  #tellOnce(count: number): void {
    if (!this.#hasTold) console.log(` total children render count ... ${count}`);
    this.#hasTold = true;
  }

  #draw(level: number, nodes: readonly SceneNode[]): void {
    this.#layers[level] ??= this.node.container.addChild(new RenderLayer());
    const layer = this.#layers[level];
    const drawn = layer.renderLayerChildren;
    if (drawn.length === nodes.length && nodes.every(({ container }, index) => container === drawn[index]))
      return;
    layer.detach(...drawn);
    layer.attach(...nodes.map(({ container }) => container));
  }
}

/** The first of each item, then the second of each, and so on. */
function nodesOn(level: number, items: readonly MergeItem[]): SceneNode[] {
  const rows = items.map(({ levelChildren }) => levelChildren[level] ?? []);
  const widest = Math.max(0, ...rows.map((row) => row.length));
  return Array.from({ length: widest }, (_, place) => rows.flatMap((row) => row[place] ?? [])).flat();
}
