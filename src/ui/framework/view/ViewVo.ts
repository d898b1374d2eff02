import type { UIComponent } from '@/layer/tree/UIComponent';
import type { LayerType } from './LayerType';
import type { ScreenClass } from './Screen';
import type { UIViewController } from './UIViewController';

/** An opening whose packages are still on their way. */
export interface PendingShow {
  readonly data: unknown;
  /** Later openings lie above earlier ones, whichever arrives first. */
  readonly order: number;
}

/** One live screen class, however many ids it is registered under. */
export class ViewVo {
  instance: UIViewController | null = null;
  layer: UIComponent | null = null;
  layerType: LayerType = 0;
  readonly pending = new Set<PendingShow>();

  constructor(
    readonly viewName: string,
    readonly cls: ScreenClass,
    /** The id of the latest opening. */
    public uid: number,
  ) {}

  /** Where the screen lies, or will lie once it has loaded. */
  get place(): UIComponent | null {
    return this.instance?.layer ?? this.layer;
  }

  get isOpen(): boolean {
    return this.instance?.mgrOpenFlag ?? false;
  }

  destroy(): void {
    this.instance?.destroy();
    this.instance = null;
    this.uid = 0;
    this.layerType = 0;
  }
}
