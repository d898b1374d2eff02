import { findClass } from '@/layer/classes';
import { TabController } from '@/ui/framework/tabs/TabController';
import type { ScreenClass } from '@/ui/framework/view/Screen';
import type { BuzhenMapConfig } from './BuzhenMapConfig';
import type { DeployTroopsView } from './DeployTroopsView';

/** What a mode shows of its own on the formation screen. */
export class HostedPage {
  #pages: TabController | undefined;

  open(host: DeployTroopsView, opening: BuzhenMapConfig): void {
    const { multiPageName } = opening;
    if (!multiPageName) return;
    this.#pages ??= new TabController();
    this.#pages.initView(host, host.viewCtrl, [{}]);
    this.#pages.setPanelClassMap([findClass<ScreenClass>(multiPageName) ?? null]);
    this.#pages.tabChange = (_, tab) => {
      tab.data = opening;
      return true;
    };
    this.#pages.registerEvent(true);
    this.#pages.forceUpdate(0);
  }

  close(): void {
    this.#pages?.registerEvent(false);
    this.#pages?.onHide();
  }
}
