import type { SceneNode } from '@/layer/tree/SceneNode';
import { stopTweens, tween } from '@/layer/tween/tween';

const ITEM_HEIGHT = 60;

/** Lets tips stand above each other for a moment, rise and fade. */
export const Prompt = {
  /** Empties the list when the tips begin to fade. */
  refreshTipPosition(nodes: SceneNode[]): void {
    nodes.forEach((node, index) => {
      const y = ITEM_HEIGHT * index;
      stopTweens(node);
      Object.assign(node, { x: 0, y });
      const fade = () => {
        nodes.length = 0;
        node.opacity = 255;
      };
      tween(node)
        .wait(0.8)
        .to({ y: y + 50 }, 0.2)
        .call(fade)
        .to({ y: y + 120, opacity: 0 }, 0.3)
        .onComplete(() => node.removeFromParent());
    });
  },
};
