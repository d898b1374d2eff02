import type { Screen, ScreenClass } from '../view/Screen';

/** One tab: its button, the class of its page, and the page once it has been shown. */
export class TabBtnVo {
  classDef: ScreenClass | null = null;
  panelInst: Screen | null = null;
  /** What the page opens with next; given once. */
  data: unknown;

  constructor(
    readonly index: number,
    /** Hosts without a strip give anything in place of a button. */
    readonly btn: object,
    public visible: boolean,
  ) {}

  /** A page on the screen is disposed with its host. */
  destroy(): void {
    if (!this.panelInst?.parent) this.panelInst?.dispose();
  }
}
