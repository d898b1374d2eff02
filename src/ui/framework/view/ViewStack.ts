import { Clock } from '@/layer/time/Clock';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { Screen } from './Screen';
import type { ViewFguiBase } from './ViewFguiBase';

/** Screens follow the stack this much later, so that a change of screens draws once. */
export const RENDER_DELAY_MS = 30;
const BATTLE_PLACEHOLDER = 'ViewTemp';

/** The full screens, last on top. Only the topmost is shown; a battle hides the pop-ups as well. */
export class ViewStack {
  #controllers: ViewFguiBase[] = [];
  #inBattle = false;
  #hiddenPopUps: ViewFguiBase[] = [];

  constructor(
    private readonly popUps: UIComponent,
    private readonly controllerOf: (screen: Screen) => ViewFguiBase | null,
  ) {}

  find(viewName: string): ViewFguiBase | undefined {
    return this.#controllers.find((controller) => controller.viewName === viewName);
  }

  push(controller: ViewFguiBase): void {
    this.#take(controller);
    const above = this.#controllers.findIndex((other) => other.order > controller.order);
    this.#controllers.splice(above < 0 ? this.#controllers.length : above, 0, controller);
    this.#renderSoon();
  }

  remove(controller: ViewFguiBase): void {
    if (this.#take(controller)) this.#renderSoon();
  }

  #take(controller: ViewFguiBase): boolean {
    const index = this.#controllers.indexOf(controller);
    if (index >= 0) this.#controllers.splice(index, 1);
    return index >= 0;
  }

  #renderSoon(): void {
    Clock.gInst().after(RENDER_DELAY_MS, () => this.render());
  }

  render(): void {
    let covered = false;
    for (const controller of this.#controllers.toReversed()) {
      if (controller.autoHide && covered) hide(controller);
      else show(controller);
      covered ||= controller.autoHide;
    }
    const inBattle = this.find(BATTLE_PLACEHOLDER) !== undefined;
    if (inBattle === this.#inBattle) return;
    this.#inBattle = inBattle;
    if (inBattle) this.#hidePopUps();
    else this.#showPopUps();
  }

  #hidePopUps(): void {
    for (const screen of this.popUps.children.toReversed() as Screen[]) {
      const controller = this.controllerOf(screen);
      if (!screen.visible || !controller) continue;
      screen.visible = false;
      controller.uiHide();
      this.#hiddenPopUps.push(controller);
    }
  }

  #showPopUps(): void {
    for (const controller of this.#hiddenPopUps.splice(0)) {
      if (!controller.view || controller.view.visible) continue;
      controller.view.visible = true;
      controller.uiShow();
    }
  }
}

function show(controller: ViewFguiBase): void {
  const { view, layer } = controller;
  if (!view || view.visible) return;
  view.visible = true;
  layer?.addChildAt(view, 0);
  controller.uiShow();
}

function hide(controller: ViewFguiBase): void {
  const { view } = controller;
  if (!view?.visible) return;
  view.visible = false;
  view.removeFromParent();
  controller.uiHide();
}
