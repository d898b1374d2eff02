/*
 * Shows a pet beside the kind it evolves into, with the price and what the player holds of it.
 * `open` finds the table row and keeps pet, goal and price; the button and the guide message both
 * lead to `#evolve`, which opens the tapping screen. Nothing is paid here: the server charges when
 * that screen sends its request.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as YiShou from '../YiShou.pkg';
import { YiShouVo } from '../YiShouVo';

/** What a pet can turn into, and what that costs. */
@OrvaneViewReg(UIConstEnum.yishou_jinhua, LayerType.tipsLayer)
export class YiShouJinHuaView extends component<typeof YiShou.YiShouJinHuaView>(
  'YiShou',
  'YiShouJinHuaView',
) {
  #pet!: YiShouVo;
  #next = 0;
  /**
   * Empty until `open` has found a row, so a bag update before that draws nothing.
   */
  #cost: AnyItem[] = [];

  override onConstruct(): void {
    this.btn_jinhua.onClick(this.#evolve, this);
  }

  open(pet: YiShouVo): void {
    const row = Object.values(Config.ysjh_209).find(({ old_hero }) => old_hero === pet.base_id);
    if (!row) return;
    this.#pet = pet;
    this.#next = row.new_hero;
    this.#cost = CommonUtils.makeItemListArr(row.cost);
    this.com_hero0.setData(pet);
    // Level carries over but stars don't: a pet with 12 stars may be shown with 5, as the server
    // will set them.
    this.com_hero1.setData(Object.assign(YiShouVo.create(row.new_hero), { lev: pet.lev }));
    this.#drawCost();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.guide_jinhua, this.#evolve, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.#drawCost, this);
  }

  #drawCost(): void {
    const [item] = this.#cost;
    if (!item) return;
    this.com_cost.setData(CommonUtils.makeItemVo(item.gType, Number(item.id), 1));
    this.txt_num.text = `${CommonUtils.getItemCount(Number(item.id))}/${item.count}`;
    this.btn_jinhua.checkNotice = CommonUtils.checkCost(this.#cost);
  }

  #evolve(): void {
    // The guide message gets here without the button, so the price is checked at this point too.
    if (!CommonUtils.checkCost(this.#cost)) {
      ViewMgr.gInst().showTips('道具不足!');
      return;
    }
    ViewMgr.open(UIConstEnum.yishou_jinhuaTx, { oldhero: this.#pet, newGid: this.#next });
    ViewMgr.close(UIConstEnum.yishou_jinhua);
  }
}
