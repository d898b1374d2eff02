/*
 * Shows one wish of a list, with its item, its name and whether it is chosen. Its own buttons lead
 * to the screen where the player picks the item.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as YuanShengChoujiang from './YuanShengChoujiang.pkg';
import { Wish, YuanShengChoujiangVo } from './YuanShengChoujiangVo';

/** A wish that can be chosen. */
export class ComYuanShengChoujiangItem5 extends component<
  typeof YuanShengChoujiang.ComYuanShengChoujiangItem5,
  UIButton
>('YuanShengChoujiang', 'ComYuanShengChoujiangItem5', UIButton) {
  override onConstruct(): void {
    for (const button of [this.img_touch, this.btn_change]) button.on(UIEvent.CLICK, pick);
  }

  setData(wish: Wish, isChosen: boolean): void {
    const [item] = CommonUtils.makeItemListArr(YuanShengChoujiangVo.gInst().getCfgItemInfoByQs(wish));
    this.c1.selectedPage = wish === Wish.Own ? 'own' : 'given';
    // The touch area over the item works for the player's own wish alone; the given ones have
    // fixed goods.
    this.img_touch.visible = wish === Wish.Own;
    this.btn_check.selected = isChosen;
    this.com_grid.setData(item);
    this.txt_name.text = item?.cfg?.name ?? '';
  }
}

function pick(event: UIEvent): void {
  // Keeps the click from rising to the parents, so that opening the picker does not also count as
  // a click on this row.
  event.stop();
  ViewMgr.open(UIConstEnum.YuanShengChoujiangChoose);
}
