import { findClass } from '@/layer/classes';
import { TabController } from '@/ui/framework/tabs/TabController';
import type { BuzhenMapConfig } from './BuzhenMapConfig';
import type { DeployTroopsView } from './DeployTroopsView';

/** What a mode shows of its own on the formation screen, with which it grows. */
export class HostedPage extends TabController {
  show(host: DeployTroopsView, opening: BuzhenMapConfig): void {
    const { multiPageName } = opening;
    if (!multiPageName) return;
    this.initView(host, host.viewCtrl, [{}]);
    this.setPanelClassMap([findClass(multiPageName) ?? null]);
    this.tabChange = (_, tab) => {
      tab.data = opening;
      return true;
    };
    this.registerEvent(true);
    this.forceUpdate(0);
  }

  close(): void {
    this.registerEvent(false);
    this.onHide();
  }
}
