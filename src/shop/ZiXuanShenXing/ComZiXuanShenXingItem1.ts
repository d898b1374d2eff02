/*
 * Draws one step of the star rewards: the pet at the needed stars, the free goods and the paid
 * goods, with their buttons. States come from the shared ZiXuanShenXingVo, and the free button
 * claims through the controller.
 */
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { paidReward } from './chosenStar';
import type * as ZiXuanShenXing from './ZiXuanShenXing.pkg';
import { ZiXuanShenXingCtrl } from './ZiXuanShenXingCtrl';
import { ZiXuanShenXingVo } from './ZiXuanShenXingVo';

const ANY_CAMP = 0;

/** What a number of stars brings, for nothing and for money. */
export class ComZiXuanShenXingItem1 extends component<typeof ZiXuanShenXing.ComZiXuanShenXingItem1>(
  'ZiXuanShenXing',
  'ComZiXuanShenXingItem1',
) {
  #id = 0;

  override onConstruct(): void {
    // Period and row are read at the tap, so one handler set up at construction serves whatever
    // row is shown by then.
    this.btn_mainfei.onClick(() =>
      ZiXuanShenXingCtrl.gInst().CG22301(ZiXuanShenXingVo.gInst().period, this.#id),
    );
  }

  setData(step: Row<'zxsx_245'>): void {
    const { id, star, reward1, czsp } = step;
    const event = ZiXuanShenXingVo.gInst();
    const pet = event.curChooseYishou();
    this.#id = id;
    // These numbers pick pages by position, so they depend on the order of pages in the layout.
    this.c1.selectedIndex = event.getItemState(id);
    this.ptctr.selectedIndex = event.getPuTongLingquState(id);
    this.czctr.selectedIndex = event.getRechargeLingquState(id);
    if (pet) this.item_hero.setData(pet, star);
    else this.item_hero.setData1(ANY_CAMP, star, 0);
    // Kind 0 stands for no pet and adds no fragments.
    const paid = paidReward(step, pet?.base_id ?? 0, Config.hecheng_212);
    this.list_reward0.show(CommonUtils.makeItemListArr(reward1), (cell, item) => cell.setData(item));
    this.list_reward1.show(CommonUtils.makeItemListArr(paid), (cell, item) => cell.setData(item));
    this.btn_cz.setProduct(czsp);
    this.btn_mainfei.checkNotice = event.isFreeRewardWaiting(id);
    // Greying is left to the layout; this is what blocks taps outside state 1.
    for (const button of [this.btn_mainfei, this.btn_cz]) button.touchable = event.getItemState(id) === 1;
  }
}
