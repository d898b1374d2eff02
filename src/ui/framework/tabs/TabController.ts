import type { PageController } from '@/layer/pages/PageController';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import type { ViewFguiBase } from '../view/ViewFguiBase';
import { TabPages } from './TabPages';

/** The pages of a screen with a strip of tabs. */
export class TabController extends TabPages {
  static checkIsTabButton(object: UIObject & { isTab?: boolean }): boolean {
    return object.isTab === true;
  }

  /** The buttons are the children of the strip's list, or else the host's children with `isTab`. */
  initView(
    host: ViewFguiBase | UIComponent | null,
    controller: PageController,
    buttons: readonly object[] | null = null,
    at = -1,
  ): void {
    if (!host) return;
    const { children } = host instanceof UIComponent ? host : host.view;
    this.setUp(host, controller, buttons ?? children.filter(TabController.checkIsTabButton), at);
  }
}
