import { UIDrawing } from '@/layer/pictures/UIDrawing';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { VEIL } from '@/ui/look';
import type { Screen } from './Screen';
import type { ViewFguiBase } from './ViewFguiBase';

const VEILED = `${VEIL}8c`;

/** The veil under the topmost pop-up; a tap on it closes the pop-up, whose hint alone says so. */
export class ViewMask {
  /** Whether taps on the veil count; decided whenever it is laid. */
  isTouchBg = true;
  #veil = new UIDrawing();
  #screen: Screen | null = null;
  #targetView: ViewFguiBase | null = null;

  constructor(private readonly popUps: UIComponent) {}

  render(): void {
    this.#veil.removeFromParent();
    const screens = this.popUps.children as readonly Screen[];
    const top = screens.findLast(({ visible, base }) => visible && base?.showMask);
    this.#targetView = (this.isTouchBg && top?.base) || null;
    if (top) this.#layUnder(top);
    for (const screen of screens) {
      const hint = screen.getChild('hint');
      if (hint) hint.alpha = Number(screen === top);
    }
  }

  #layUnder(screen: Screen): void {
    const { width, height } = UIRoot.gInst().view;
    if (screen !== this.#screen) this.#takeNewVeil();
    this.#screen = screen;
    this.#veil.setSize(width, height);
    this.#veil.clear();
    this.#veil.rectangle({ x: 0, y: 0, width, height }, VEILED);
    this.popUps.addChildAt(this.#veil, this.popUps.getChildIndex(screen));
  }

  /** A second tap that was meant for the pop-up before closes no other. */
  #takeNewVeil(): void {
    this.#veil.dispose();
    this.#veil = new UIDrawing();
    this.#veil.name = 'maskImg';
    this.#veil.onClick(this.#onTap, this);
  }

  /** The second of two quick taps would close what the first one has opened: it comes before that stands. */
  #onTap(): void {
    const view = this.#targetView;
    if (view?.isShowing && !view.maskClickLimit) view.closeView();
  }
}
