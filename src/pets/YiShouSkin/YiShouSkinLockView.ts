import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { bonusesOf } from './bonuses';
import type * as YiShouSkin from './YiShouSkin.pkg';
import { YiShouSkinCtrl } from './YiShouSkinCtrl';
import type { YiShouSkinItem } from './YiShouSkinItem';

const HELD = '#BBD970';
/** Places of bonuses without a strip behind them. */
const BARE = [1, 4];

/** Activates a skin, or raises its star. */
@OrvaneViewReg(UIConstEnum.yishou_skin_lock, LayerType.tipsLayer)
export class YiShouSkinLockView extends component<typeof YiShouSkin.YiShouSkinLockView>(
  'YiShouSkin',
  'YiShouSkinLockView',
) {
  #skin: Row<'yspf_209'> | null = null;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'yishouSkinBg1');
    this.upBtn.on(UIEvent.CLICK, this.#raise, this);
  }

  open(skin: Row<'yspf_209'>): void {
    this.#skin = skin;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yishou_skin_update, this.#draw, this);
  }

  #draw(): void {
    if (!this.#skin) return;
    const { ID, star_limit } = this.#skin;
    const isOwned = YiShouSkinCtrl.gInst().isActiveSkin(ID);
    const isFull = YiShouSkinCtrl.gInst().getSkinStarLevel(ID) === star_limit;
    this.c1.selectedIndex = Number(isOwned);
    drawCard(this.card1, this.#skin);
    drawCard(this.card2, this.#skin);
    drawCard(this.card3, this.#skin, true);
    this.#drawBonuses(this.#skin);
    this.upBtn.title = isFull ? '已满星' : isOwned ? '升 星' : '解 锁';
    this.#drawCost(this.#skin, isFull);
  }

  #drawBonuses(skin: Row<'yspf_209'>): void {
    const rows = [this.attr1, this.attr2, this.attr3, this.attr4, this.attr5, this.attr6];
    for (const [place, bonus] of bonusesOf(skin).entries()) {
      rows[place]?.setData(skin.ID, bonus);
      if (BARE.includes(place)) rows[place].diImg.visible = false;
    }
  }

  #drawCost(skin: Row<'yspf_209'>, isFull: boolean): void {
    const cost = costOf(skin);
    this.grid.setData(cost);
    this.grid.numLb.visible = false;
    const held = CommonUtils.getItemCount(Number(cost.id));
    this.costLb0.text = `${HtmlUtil.color(held, HELD)}/${cost.count}`;
    this.upBtn.redImg.visible = CommonUtils.checkCost(cost) && !isFull;
  }

  #raise(): void {
    if (!this.#skin) return;
    const { ID, star_limit } = this.#skin;
    const store = YiShouSkinCtrl.gInst();
    if (store.getSkinStarLevel(ID) === star_limit) ViewMgr.gInst().showTips('当前星级已达到上限');
    else if (!CommonUtils.checkCost(costOf(this.#skin), true)) return;
    else if (store.isActiveSkin(ID)) store.CS_10213(ID);
    else store.CS_10211(ID);
  }
}

function costOf({ cost: [first = [1, 0, 0]] }: Row<'yspf_209'>) {
  return CommonUtils.makeItemVo(...first);
}

function drawCard(card: YiShouSkinItem, skin: Row<'yspf_209'>, isPreview = false): void {
  card.setData(skin, isPreview);
  card.setSelect(0);
  card.greyed = false;
  card.redImg.visible = false;
}
