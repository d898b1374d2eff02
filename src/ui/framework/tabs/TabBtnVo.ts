import type { UIObject } from '@/layer/tree/UIObject';
import type { TabPage, TabPageClass } from './TabPage';

/** One tab: its button, the class of its page, and the page once it has been shown. */
export class TabBtnVo {
  index = -1;
  classDef: TabPageClass | null = null;
  panelInst: TabPage | null = null;
  /** What the page opens with next; given once. */
  data: unknown;

  constructor(
    public btn: UIObject | null,
    public visible = true,
  ) {}

  destroy(): void {
    // A page on the screen is disposed with its host.
    if (this.panelInst && !this.panelInst.parent) this.panelInst.dispose();
    this.panelInst = null;
    this.btn = null;
    this.classDef = null;
  }
}
