import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { YiShouVo } from '../YiShou/YiShouVo';
import { bonusesOf, bonusText, nameOf } from './bonuses';
import type * as YiShouSkin from './YiShouSkin.pkg';
import { canPay, isEverybodys, YiShouSkinCtrl } from './YiShouSkinCtrl';

const MARKS = 3;

/** The skins of a kind of pet, and which of them it wears. */
@OrvaneViewReg(UIConstEnum.yishou_skin)
export class YiShouSkinView extends component<typeof YiShouSkin.YiShouSkinView>(
  'YiShouSkin',
  'YiShouSkinView',
) {
  #skins: readonly Row<'yspf_209'>[] = [];

  override onConstruct(): void {
    this.baseBg1.btnCloseBase.on(UIEvent.CLICK, () => ViewMgr.close(UIConstEnum.yishou_skin));
    this.list.on(UIEvent.CLICK_ITEM, this.#draw, this);
    this.leftBtn.on(UIEvent.CLICK, () => this.#turn(-1));
    this.rightBtn.on(UIEvent.CLICK, () => this.#turn(1));
    this.starBtn.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.yishou_skin_lock, this.#skin));
    this.statueBtn.on(UIEvent.CLICK, this.#wear, this);
    this.fashionBtn.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.yishou_skin_fashion, this.#skin.ID));
    this.searchBtn.on(UIEvent.CLICK, this.#showBonuses, this);
  }

  open({ base_id, skin_jump }: YiShouVo): void {
    this.#skins = YiShouSkinCtrl.gInst().skinsOf(base_id);
    const wanted = this.#skins.findIndex(({ ID }) => {
      return skin_jump ? ID === skin_jump : YiShouSkinCtrl.gInst().isChuan(ID);
    });
    this.#drawList();
    this.list.selectedIndex = Math.max(0, wanted);
    this.#draw();
    this.list.scrollTo(this.list.selectedIndex);
  }

  close(): void {
    this.spineComp.removeModel();
    this.spineComp1.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yishou_skin_update, this.#draw, this);
  }

  get #skin(): Row<'yspf_209'> {
    return this.#skins[this.list.selectedIndex] ?? this.#skins[0];
  }

  #turn(by: number): void {
    const index = this.list.selectedIndex + by;
    if (!this.#skins[index]) return;
    this.list.selectedIndex = index;
    this.list.scrollTo(index);
    this.#draw();
  }

  #draw(): void {
    const { bg, lh, effect } = this.#skin;
    CommonManager.setHeroPicUrl(this.bg, bg);
    this.spineComp.setLiHuiById({ id: lh });
    this.spineComp1.removeModel();
    this.spineComp1.setEff({ id: effect });
    this.#drawBonuses();
    this.#drawButtons();
    this.#drawList();
  }

  #drawList(): void {
    this.list.show(this.#skins, (card, skin) => {
      card.setData(skin);
      card.setSelect(this.#skin.ID);
    });
  }

  #drawBonuses(): void {
    this.c1.selectedIndex = Number(!isEverybodys(this.#skin));
    const stars = YiShouSkinCtrl.gInst().getSkinStarLevel(this.#skin.ID);
    const cells = [this.attr1, this.attr2, this.attr3, this.attr4, this.attr5, this.attr6];
    for (const [place, bonus] of bonusesOf(this.#skin).entries()) {
      const cell = cells[place];
      if (!cell) continue;
      const name = place === 2 ? '防御加成' : nameOf(bonus, place);
      cell.c1.selectedIndex = place % MARKS;
      cell.numLb.text = `${name}+${bonusText(bonus, stars)}`;
    }
  }

  #drawButtons(): void {
    const skin = this.#skin;
    const store = YiShouSkinCtrl.gInst();
    const isOwned = store.isActiveSkin(skin.ID);
    const isFull = store.getSkinStarLevel(skin.ID) === skin.star_limit;
    this.starBtn.visible = isOwned ? !isEverybodys(skin) : canPay(skin);
    this.starBtn.title = isOwned ? (isFull ? '已满星' : '升 星') : '激活';
    this.starBtn.redImg.visible = canPay(skin) && !isFull;
    this.statueBtn.visible = isOwned || !canPay(skin);
    this.statueBtn.title = isOwned ? (store.isChuan(skin.ID) ? '已穿戴' : '穿 戴') : '前往获取';
  }

  #wear(): void {
    const { ID, dyys, tz } = this.#skin;
    const store = YiShouSkinCtrl.gInst();
    if (store.isChuan(ID)) return;
    if (store.isActiveSkin(ID)) store.CS_10215(dyys, ID);
    else if (tz) ViewMgr.open(tz);
    else ViewMgr.gInst().showTips('请多多关注游戏内活动！');
  }

  #showBonuses(): void {
    if (isEverybodys(this.#skin)) ViewMgr.gInst().showTips('默认皮肤无属性加成');
    else ViewMgr.open(UIConstEnum.yishou_skin_attr, this.#skin);
  }
}
