import type { PointData } from 'pixi.js';
import { UIEvent } from '../events/UIEvent';
import { Singleton } from '../run';
import { UIRoot } from '../stage/UIRoot';
import type { UIObject } from '../tree/UIObject';
import { hitTest, pathFrom } from './hitTest';

/** Menus and the like that lie above everything until the next touch outside of them. */
export class Popups extends Singleton {
  /** Those that are shown, with what puts each in its place. */
  #open = new Map<UIObject, () => void>();

  /**
   * With its corner at a point of the object that it belongs to, such as the button tapped, but wholly on the screen.
   * It goes along when the window changes, as it does when a phone's keyboard closes.
   */
  show(popup: UIObject, at: PointData, owner: UIObject): void {
    this.hide(popup);
    const root = UIRoot.gInst().view;
    const place = () => {
      const { x, y } = owner.toRoot(at);
      popup.setPosition(
        Math.max(0, Math.min(x, root.width - popup.width)),
        Math.max(0, Math.min(y, root.height - popup.height)),
      );
    };
    root.addChild(popup);
    popup._opaque ??= true;
    place();
    root.on(UIEvent.SIZE_CHANGED, place, popup);
    this.#open.set(popup, place);
  }

  /** Takes it off; it can be shown again. */
  hide(popup: UIObject): void {
    const place = this.#open.get(popup);
    if (place) UIRoot.gInst().view.off(UIEvent.SIZE_CHANGED, place, popup);
    this.#open.delete(popup);
    popup.removeFromParent();
  }

  closeOutside(touch: PointData): void {
    if (!this.#open.size) return;
    const touched = pathFrom(hitTest(touch));
    for (const popup of this.#open.keys()) if (!touched.includes(popup)) this.hide(popup);
  }
}
