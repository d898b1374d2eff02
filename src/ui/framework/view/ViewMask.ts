import { UIEvent } from '@/layer/events/UIEvent';
import { guarded } from '@/layer/guarded';
import type { UILoader } from '@/layer/pictures/UILoader';
import { UIRoot } from '@/layer/stage/UIRoot';
import { Clock } from '@/layer/time/Clock';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { FguiLoader } from '@/ui/framework/binding/FguiLoader';
import type { Screen } from './Screen';
import type { ViewFguiBase } from './ViewFguiBase';
import { RENDER_DELAY_MS } from './ViewStack';

/** The veil under the topmost pop-up; a tap on it closes the pop-up. */
export class ViewMask {
  /** Whether the next pop-up to get the veil closes at a tap on it. */
  isTouchBg = true;
  #veil: UILoader | null = null;
  #target: ViewFguiBase | null = null;

  constructor(
    private readonly popUps: UIComponent,
    private readonly controllerOf: (screen: Screen) => ViewFguiBase | null,
  ) {}

  changeSoon(): void {
    Clock.gInst().after(RENDER_DELAY_MS, () => guarded(() => this.#change()));
  }

  #change(): void {
    const top = this.popUps.children.findLast((child) => child.visible && this.#wantsVeil(child as Screen));
    this.#target = top ? this.controllerOf(top as Screen) : null;
    if (top) this.#layUnder(top as Screen);
    else this.#drop();
  }

  #wantsVeil(screen: Screen): boolean {
    return this.controllerOf(screen)?.showMask ?? false;
  }

  #layUnder(screen: Screen): void {
    const root = UIRoot.gInst().view;
    this.#veil ??= this.#make();
    this.#veil.setSize(root.width, root.height);
    this.#veil.setPosition(root.width / 2, root.height / 2 - this.popUps.y);
    if (this.isTouchBg) this.#veil.on(UIEvent.CLICK, this.#onTap, this);
    this.#veil.removeFromParent();
    this.popUps.addChildAt(this.#veil, this.popUps.getChildIndex(screen));
  }

  #make(): UILoader {
    const veil = new FguiLoader();
    veil._opaque = true;
    veil.fit = 'stretch';
    veil.setPivot(0.5, 0.5, true);
    veil.url = CommonManager.getCommonUrl('maskImg') ?? '';
    return veil;
  }

  #drop(): void {
    this.#veil?.dispose();
    this.#veil = null;
  }

  #onTap(): void {
    if (this.#target && !this.#target.maskClickLimit) this.#target.closeView();
  }
}
