/*
 * Draws the current wish with its progress bar from the store, and opens the screen for changing
 * it. draw has to be called again after the store changes, as nothing here listens for that.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as YuanShengChoujiang from './YuanShengChoujiang.pkg';
import { Wish, YuanShengChoujiangVo } from './YuanShengChoujiangVo';

/** What the player wishes for, and how near it is. */
export class ComYuanShengChoujiangItem1 extends component<
  typeof YuanShengChoujiang.ComYuanShengChoujiangItem1
>('YuanShengChoujiang', 'ComYuanShengChoujiangItem1') {
  override onConstruct(): void {
    const change = () => ViewMgr.open(UIConstEnum.YuanShengChoujiangChange);
    this.img_touch.onClick(change);
    this.btn_change.onClick(change);
  }

  /** Without a wish it shows the first one. */
  draw(): void {
    const store = YuanShengChoujiangVo.gInst();
    // The fallback means there are goods to show before a choice is made, which is why the page
    // below is set to filled without a check.
    const goods = store.getCurSeleitemInfo() || store.getCfgItemInfoByQs(Wish.First);
    const [item] = CommonUtils.makeItemListArr(goods);
    this.c1.selectedPage = 'filled';
    this.com_grid.setData(item);
    this.txt_name.text = item?.cfg?.name ?? '';
    // Before the info has come the goal is 0.
    this.bar_jindu.max = store.yuanshengChoujiangInfo?.goal ?? 0;
    this.bar_jindu.value = store.getCurJindu();
  }
}
