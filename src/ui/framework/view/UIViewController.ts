import { ViewFguiBase } from './ViewFguiBase';

/** Hands every step on to the screen's component. */
export class UIViewController extends ViewFguiBase {
  override open(data: unknown): void {
    this.view?.open?.(data);
  }

  override close(arg?: unknown): void {
    this.view?.close?.(arg);
  }

  override uiShow(): void {
    this.view?.uiShow?.();
  }

  override uiHide(): void {
    this.view?.uiHide?.();
  }
}
