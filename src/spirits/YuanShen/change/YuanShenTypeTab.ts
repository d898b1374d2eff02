import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as YuanShen from '../YuanShen.pkg';

/** What spirits are good for, as a tab; 0 takes all. */
export class YuanShenTypeTab extends component<typeof YuanShen.YuanShenTypeTab, NoticeButton>(
  'YuanShen',
  'YuanShenTypeTab',
  NoticeButton,
) {
  setData(type: number): void {
    this.iconCtrl.selectedIndex = type;
  }
}
