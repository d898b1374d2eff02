import type { PointData } from 'pixi.js';
import { Singleton } from '../run';
import { UIRoot } from '../stage/UIRoot';
import type { UIObject } from '../tree/UIObject';
import { hitTest, pathFrom } from './hitTest';

/** Menus and the like that lie above everything until the next touch outside of them. */
export class Popups extends Singleton {
  #open: UIObject[] = [];

  /** With its corner at a point of the root, such as that of a click, but wholly on the screen. */
  show(popup: UIObject, at: PointData): void {
    const root = UIRoot.gInst().view;
    root.addChild(popup);
    popup._opaque ??= true;
    popup.setPosition(
      Math.max(0, Math.min(at.x, root.width - popup.width)),
      Math.max(0, Math.min(at.y, root.height - popup.height)),
    );
    this.#open = [...this.#open.filter((other) => other !== popup), popup];
  }

  /** Takes it off; it can be shown again. */
  hide(popup: UIObject): void {
    this.#open = this.#open.filter((other) => other !== popup);
    popup.removeFromParent();
  }

  closeOutside(touch: PointData): void {
    if (!this.#open.length) return;
    const touched = pathFrom(hitTest(touch));
    for (const popup of this.#open) if (!touched.includes(popup)) this.hide(popup);
  }
}
