/*
 * Keeps the full screens sorted by their opening order and works out which of them can be seen.
 * Adding and removing only change the list; nothing appears or vanishes until render walks it from
 * the top. Render also checks whether the battle placeholder has entered or left the list since
 * the last time, and hides or restores the pop-ups accordingly.
 */
import { Renewal } from '@/core/server/Renewal';
import { guarded } from '@/layer/guarded';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { Screen } from './Screen';
import type { ViewFguiBase } from './ViewFguiBase';

const BATTLE_PLACEHOLDER = 'ViewTemp';

/** The full screens, last on top. Only the topmost is shown; a battle hides the pop-ups as well. */
export class ViewStack {
  #controllers: ViewFguiBase[] = [];
  #hasTempView = false;
  #hiddenPopUps: ViewFguiBase[] = [];

  constructor(private readonly popUps: UIComponent) {}

  find(viewName: string): ViewFguiBase | undefined {
    return this.#controllers.find((controller) => controller.viewName === viewName);
  }

  below({ order }: ViewFguiBase): ViewFguiBase[] {
    return this.#controllers.filter((controller) => controller.order < order);
  }

  /**
   * Sorting lets a screen whose packages came late slip below one opened after it. Duplicates are
   * not looked for, so the caller removes the screen first.
   */
  add(controller: ViewFguiBase): void {
    this.#controllers.push(controller);
    this.#controllers.sort((a, b) => a.order - b.order);
  }

  remove(controller: ViewFguiBase): void {
    this.#controllers = this.#controllers.filter((other) => other !== controller);
  }

  render(): void {
    let covered = false;
    for (const controller of this.#controllers.toReversed()) {
      // A screen without autoHide neither hides those below it nor is hidden itself.
      if (covered && controller.autoHide) hide(controller);
      else show(controller);
      covered ||= controller.autoHide;
    }
    const hasTempView = this.find(BATTLE_PLACEHOLDER) !== undefined;
    if (hasTempView === this.#hasTempView) return;
    this.#hasTempView = hasTempView;
    if (hasTempView) this.#hidePopUps();
    else this.#showPopUps();
  }

  #hidePopUps(): void {
    for (const { base: controller, visible } of this.popUps.children.toReversed() as Screen[]) {
      if (!visible || !controller) continue;
      controller.view.visible = false;
      controller.uiHide();
      this.#hiddenPopUps.push(controller);
    }
  }

  #showPopUps(): void {
    for (const controller of this.#hiddenPopUps.splice(0)) {
      // Pop-ups closed during the battle are still in the list and are passed over here.
      if (!controller.mgrOpenFlag || controller.view.visible) continue;
      reappear(controller);
    }
  }
}

function show(controller: ViewFguiBase): void {
  if (controller.view.visible) return;
  // Render goes from the top down, so putting each returning screen at the bottom keeps their
  // order.
  controller.layer.addChildAt(controller.view, 0);
  reappear(controller);
}

/** Whoever comes back sees what is now. */
function reappear(controller: ViewFguiBase): void {
  controller.view.visible = true;
  controller.uiShow();
  if (Renewal.gInst().isOnline) guarded(() => controller.refresh());
}

function hide(controller: ViewFguiBase): void {
  if (!controller.view.visible) return;
  controller.view.visible = false;
  controller.view.removeFromParent();
  controller.uiHide();
}
