/*
 * Connects the base controller's steps to optional methods of the component, so a screen without
 * one skips that step.
 */
import { guarded } from '@/layer/guarded';
import { ViewFguiBase } from './ViewFguiBase';

/** Hands every step on to the screen's component. */
export class UIViewController extends ViewFguiBase {
  /**
   * Not guarded: an error here must reach the catch in onShow, which opens a way out.
   */
  override open(data: unknown): void {
    this.view.open?.(data);
  }

  override close(arg?: unknown): void {
    guarded(() => this.view.close?.(arg));
  }

  override uiShow(): void {
    guarded(() => this.view.uiShow?.());
  }

  override uiHide(): void {
    guarded(() => this.view.uiHide?.());
  }
}
