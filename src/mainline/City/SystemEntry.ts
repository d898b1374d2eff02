import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';

/** What an entry at the edge of the city leads to. */
export interface System {
  readonly id: number;
  readonly name: string;
  readonly dot: ReddotKey;
}

/** Opens a system. */
export class SystemEntry extends NoticeButton {
  sysIcon!: UILoader;

  setData({ id, name }: System): void {
    CommonManager.setMainIcon(this.sysIcon, id);
    this.title = name;
    this.onClick(() => ViewMgr.open(id));
  }
}
