import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { bonusesOf } from '@/pets/YiShouSkin/bonuses';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as MainSkin from './MainSkin.pkg';
import { MainSkinCtrl } from './MainSkinCtrl';
import type { MainSkinItem } from './MainSkinItem';

const HELD = '#BBD970';

/** Unlocks a skin of the player, or raises its star. */
@OrvaneViewReg(UIConstEnum.main_skin_star, LayerType.tipsLayer)
export class MainSkinUpView extends component<typeof MainSkin.MainSkinUpView>('MainSkin', 'MainSkinUpView') {
  #skin!: Row<'zjpf_267'>;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'yishouSkinBg1');
    this.attr2.diImg.visible = false;
    this.upBtn.onClick(this.#raise, this);
  }

  open(skin: Row<'zjpf_267'>): void {
    this.#skin = skin;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.main_skin_update, this.#draw, this);
  }

  get #isFull(): boolean {
    return MainSkinCtrl.gInst().getStarLv(this.#skin.ID) >= this.#skin.star_limit;
  }

  get #cost() {
    const [first = [1, 0, 0] as const] = this.#skin.cost;
    return CommonUtils.makeItemVo(...first);
  }

  #draw(): void {
    const isOwned = MainSkinCtrl.gInst().isActiveSkin(this.#skin.ID);
    this.c1.selectedPage = isOwned ? 'owned' : 'new';
    drawCard(this.card1, this.#skin);
    drawCard(this.card2, this.#skin);
    drawCard(this.card3, this.#skin, true);
    const rows = [this.attr1, this.attr2, this.attr3];
    for (const [place, bonus] of bonusesOf(this.#skin).entries()) rows[place]?.setData(this.#skin, bonus);
    if (this.#isFull) this.upBtn.title = '已满星';
    else this.upBtn.title = isOwned ? '升 星' : '解 锁';
    this.#drawCost();
  }

  #drawCost(): void {
    const cost = this.#cost;
    this.grid.setData(cost);
    this.grid.numLb.visible = false;
    const held = CommonUtils.getItemCount(Number(cost.id));
    this.costLb0.text = `${HtmlUtil.color(held, HELD)}/${cost.count}`;
    this.upBtn.redImg.visible = CommonUtils.checkCost(cost) && !this.#isFull;
  }

  #raise(): void {
    if (this.#isFull) ViewMgr.gInst().showTips('当前星级已达到上限');
    else if (CommonUtils.checkCost(this.#cost, true)) MainSkinCtrl.gInst().CS_31931(this.#skin.ID);
  }
}

function drawCard(card: MainSkinItem, skin: Row<'zjpf_267'>, isPreview = false): void {
  card.setData(skin, isPreview);
  card.setSelect(0);
  card.greyed = false;
  card.redImg.visible = false;
}
