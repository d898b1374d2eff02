import type { UIComponent } from '@/layer/tree/UIComponent';
import type { ScreenClass } from './Screen';
import { releasePackages } from './screenPackages';
import type { UIViewController } from './UIViewController';

export interface Opening {
  readonly data: unknown;
  /** Later openings lie above earlier ones, whichever arrives first. */
  readonly order: number;
}

/** One live screen class, however many ids it is registered under. */
export class ViewVo {
  /** The id of the latest opening. */
  uid = 0;
  instance: UIViewController | null = null;
  /** Openings whose packages are still on their way. */
  readonly pending = new Set<Opening>();
  /** In milliseconds; null from an opening to the next closing. */
  closedAt: number | null = null;

  constructor(
    readonly viewName: string,
    readonly cls: ScreenClass,
    /** The layer of the latest opening. */
    public layer: UIComponent,
  ) {}

  /** The layer by which the screen is closed together with others. */
  get home(): UIComponent {
    return this.instance?.layer ?? this.layer;
  }

  destroy(): void {
    if (!this.instance) return;
    this.instance.destroy();
    this.instance = null;
    releasePackages(this.cls);
  }
}
