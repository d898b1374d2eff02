/*
 * Shows notices as a list of tabs with the content of the selected one below its title. The list
 * handed to open is kept in #notices, from which both the tab renderer and #showSelected read by
 * index.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Login from '../Login.pkg';
import type { Notice } from './Notice';

/** Shows the operator's notices. */
@OrvaneViewReg(UIConstEnum.login_gonggao, LayerType.tipsLayer)
export class ViewLoginBroadcast extends component<typeof Login.ViewLoginBroadcast>(
  'Login',
  'ViewLoginBroadcast',
) {
  #notices: readonly Notice[] = [];

  override onConstruct(): void {
    this.tabList.renderer = (index, tab) => {
      tab.title = this.#notices[index]?.title ?? '';
    };
    this.tabList.on(UIEvent.CLICK_ITEM, this.#showSelected, this);
    for (const part of [this.bg, this.okBt])
      part.on(UIEvent.CLICK, () => ViewMgr.close(UIConstEnum.login_gonggao));
  }

  open(notices: readonly Notice[] = []): void {
    // Must be set before numItems, because the renderer takes its titles from here.
    this.#notices = notices;
    this.tabList.numItems = notices.length;
    // Starts at the first notice with popUp 1. Without one findIndex gives -1, which becomes 0,
    // the first tab.
    this.tabList.selectedIndex = Math.max(
      0,
      notices.findIndex(({ popUp }) => popUp === 1),
    );
    this.#showSelected();
  }

  #showSelected(): void {
    this.lbContent.words.text = this.#notices[this.tabList.selectedIndex]?.content;
    // Otherwise a new notice would keep the scroll position of the last one.
    this.lbContent.scroll.toStart();
  }
}
