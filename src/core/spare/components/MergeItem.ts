import { NodeComponent } from '@/layer/tree/NodeComponent';
import type { SceneNode } from '@/layer/tree/SceneNode';

/** Sorts the nodes from its own downwards by levels, for the `MergeRoot` above. */
export class MergeItem extends NodeComponent {
  levelChildren: SceneNode[][] = [];

  override onLoad(): void {
    this.node.events.on('merge_item_node_changed', this.refresh, this);
    this.refresh();
  }

  refresh(): void {
    this.levelChildren = [[this.node]];
    this.#sortBelow(this.node);
  }

  /** What follows a node and its children is never sorted before them, so that it still covers them. */
  #sortBelow(node: SceneNode): void {
    const isMasked = !!node.container.effects?.length;
    if (isMasked || !node.children.length) return;
    this.levelChildren.push([]);
    for (const child of node.children) {
      this.levelChildren.at(-1)?.push(child);
      this.#sortBelow(child);
    }
  }
}
