/*
 * Shows a row of the fish book, with or without a title, and opens the level view of the fish that
 * is tapped.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { BookRow } from './ChildChuiDiaoTuJian';
import type * as ChuiDiao from './ChuiDiao.pkg';

/**
 * The list hangs from the lower edge, so the shorter height cuts off just the strip where the
 * title stands.
 */
const HEIGHT = { titled: 165, plain: 114 };

/** Up to four fishes of a quality. */
export class ChuiDiaoTuJianItem extends component<typeof ChuiDiao.ChuiDiaoTuJianItem>(
  'ChuiDiao',
  'ChuiDiaoTuJianItem',
) {
  setData({ title, fishes }: BookRow): void {
    this.titleCtrl.selectedPage = title ? 'titled' : 'plain';
    this.height = title ? HEIGHT.titled : HEIGHT.plain;
    this.titleLb.text = title;
    this.list.show(fishes, (cell, fish) => {
      cell.setData(fish, true);
      cell.onClick(() => ViewMgr.open(UIConstEnum.chuidiao_yu_uplevel, fish));
    });
  }
}
