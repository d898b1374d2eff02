/*
 * Draws a skin beside its next star, with bonuses and price, and sends the request that unlocks or
 * raises it. `open` sets the one field that the drawing, the price and the click all read, so it
 * has to come before them. How the skin stands is not kept: a draw and a click both ask `stateOf`
 * anew, and the registered messages simply draw again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { bonusesOf } from './bonuses';
import { type AnySkin, type SkinState, stateOf } from './skinState';
import type * as YiShouSkin from './YiShouSkin.pkg';
import { YiShouSkinCtrl } from './YiShouSkinCtrl';
import type { YiShouSkinItem } from './YiShouSkinItem';

/**
 * Colours the amount held, whether or not it is enough.
 */
const HELD = '#BBD970';

/** Unlocks a skin, or raises its star. */
@OrvaneViewReg(UIConstEnum.yishou_skin_lock, LayerType.tipsLayer)
export class YiShouSkinLockView extends component<typeof YiShouSkin.YiShouSkinLockView>(
  'YiShouSkin',
  'YiShouSkinLockView',
) {
  #skin!: AnySkin;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'yishouSkinBg1');
    this.upBtn.onClick(this.#raise, this);
  }

  open(skin: AnySkin): void {
    this.#skin = skin;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    const { yishou_skin_update, main_skin_update, msg_bag_item_update } = MsgType;
    for (const event of [yishou_skin_update, main_skin_update, msg_bag_item_update])
      GameWorld.control.register(on, event, this.#draw, this);
  }

  /** Asks for the next star, or for the skin itself. */
  protected raise(skinId: number, isOwned: boolean): void {
    // The limit and the price are already checked in `#raise`; an override has just the request to
    // choose.
    if (isOwned) YiShouSkinCtrl.gInst().CS_10213(skinId);
    else YiShouSkinCtrl.gInst().CS_10211(skinId);
  }

  get #cost() {
    // The first entry of the cost is the one that counts here. The default keeps the spread below
    // from failing when a skin has no cost.
    const [first = [1, 0, 0] as const] = this.#skin.cost;
    return CommonUtils.makeItemVo(...first);
  }

  #draw(): void {
    const state = stateOf(this.#skin);
    this.c1.selectedPage = state.isOwned ? 'owned' : 'new';
    // All three cards show the same skin, but the third is a preview: with 2 stars out of 5 it
    // draws 3, and at the limit it stays at 5.
    for (const card of [this.card1, this.card2, this.card3]) drawCard(card, this.#skin, card === this.card3);
    this.#drawBonuses();
    this.#drawCost(state);
  }

  /** Every third row, from the second on, has no strip behind it. */
  #drawBonuses(): void {
    // Percentages come first, then numbers, at most three of either, so six rows are enough. The
    // rows without a strip are places 1 and 4, that is `attr2` and `attr5`.
    const rows = [this.attr1, this.attr2, this.attr3, this.attr4, this.attr5, this.attr6];
    for (const [place, bonus] of bonusesOf(this.#skin).entries()) {
      rows[place]?.setData(this.#skin, bonus);
      if (place % 3 === 1 && rows[place]) rows[place].diImg.visible = false;
    }
  }

  #drawCost({ isFull, isOwned }: SkinState): void {
    const cost = this.#cost;
    this.grid.setData(cost);
    // The label below gives both amounts, for example 30/50 with 30 held and 50 needed, so the
    // grid's own number is hidden.
    this.grid.numLb.visible = false;
    const held = CommonUtils.getItemCount(Number(cost.id));
    this.costLb0.text = `${HtmlUtil.color(held, HELD)}/${cost.count}`;
    if (isFull) this.upBtn.title = '已满星';
    else this.upBtn.title = isOwned ? '升 星' : '解 锁';
    this.upBtn.checkNotice = CommonUtils.checkCost(cost) && !isFull;
  }

  #raise(): void {
    // Asked again at the click, since the state may have changed since the last draw. A full skin
    // gets the tip before its price is looked at.
    const { isFull, isOwned } = stateOf(this.#skin);
    if (isFull) ViewMgr.gInst().showTips('当前星级已达到上限');
    else if (CommonUtils.checkCost(this.#cost, true)) this.raise(this.#skin.ID, isOwned);
  }
}

/**
 * The overrides have to follow `setData`, which greys a skin that is not owned and sets the red
 * mark. `setSelect(0)` matches no skin whose id is other than 0, so the card goes to page 1, the
 * unchosen one.
 */
function drawCard(card: YiShouSkinItem, skin: AnySkin, isPreview: boolean): void {
  card.setData(skin, isPreview);
  card.setSelect(0);
  card.greyed = false;
  card.redImg.visible = false;
}
