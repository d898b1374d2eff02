import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UILoader } from '@/layer/pictures/UILoader';
import { bonusesOf, bonusText, nameOf } from '@/pets/YiShouSkin/bonuses';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SkillOwner } from '@/ui/widgets/growth/skillDetails';
import type * as MainSkin from './MainSkin.pkg';
import { MainSkinCtrl } from './MainSkinCtrl';

/** The third bonus stands for both defences. */
const DEFENCE = 2;

/** The player's own skins: what they give, and which one he wears. */
@OrvaneViewReg(UIConstEnum.main_skin)
export class MainSkinView extends component<typeof MainSkin.MainSkinView>('MainSkin', 'MainSkinView') {
  static readonly uiRes = ['YiShouSkin'];

  #skins: readonly Row<'zjpf_267'>[] = [];

  override onConstruct(): void {
    this.baseBg1.btnCloseBase.on(UIEvent.CLICK, () => ViewMgr.close(UIConstEnum.main_skin));
    this.list.on(UIEvent.CLICK_ITEM, this.#draw, this);
    this.leftBtn.on(UIEvent.CLICK, () => this.#turn(-1));
    this.rightBtn.on(UIEvent.CLICK, () => this.#turn(1));
    this.starBtn.onClick(() => ViewMgr.open(UIConstEnum.main_skin_star, this.#skin));
    this.statueBtn.onClick(this.#wear, this);
    this.searchBtn.on(UIEvent.CLICK, this.#showBonuses, this);
    this.fashionBtn.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.yishou_skin_fashion, this.#skin.ID));
    this.frameImg.on(UIEvent.CLICK, () => {
      ViewMgr.open(UIConstEnum.fabao_skill_detail, { type: SkillOwner.Skin, id: this.#skin.ID });
    });
  }

  /** On the skin that the player wears. */
  open(): void {
    this.#skins = Object.values(Config.zjpf_267);
    this.#drawList();
    const worn = this.#skins.findIndex(({ ID }) => MainSkinCtrl.gInst().isChuan(ID));
    this.list.selectedIndex = Math.max(0, worn);
    this.list.scrollTo(this.list.selectedIndex);
    this.#draw();
  }

  close(): void {
    this.spineComp.removeModel();
    this.spineComp1.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.main_skin_update, this.#draw, this);
  }

  get #skin(): Row<'zjpf_267'> {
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
    this.#drawSkill();
    this.#drawList();
  }

  #drawList(): void {
    this.list.show(this.#skins, (card, skin) => {
      card.setData(skin);
      card.setSelect(this.#skin.ID);
    });
  }

  #drawBonuses(): void {
    this.c1.selectedPage = this.#skin.cost.length ? 'bonus' : 'plain';
    const stars = MainSkinCtrl.gInst().getStarLv(this.#skin.ID);
    const cells = [this.attr1, this.attr2, this.attr3];
    for (const [place, bonus] of bonusesOf(this.#skin).entries()) {
      const cell = cells[place];
      if (!cell) continue;
      const name = place === DEFENCE ? '防御加成' : nameOf(bonus, place);
      cell.c1.selectedIndex = place;
      cell.numLb.text = `${name}+${bonusText(bonus, stars)}`;
    }
  }

  #drawButtons(): void {
    const { ID, cost, star_limit } = this.#skin;
    const store = MainSkinCtrl.gInst();
    const isOwned = store.isActiveSkin(ID);
    const canUnlock = cost.length > 0 && CommonUtils.checkCost(CommonUtils.makeItemListArr(cost));
    this.starBtn.visible = isOwned ? cost.length > 0 : canUnlock;
    if (!isOwned) this.starBtn.title = '激 活';
    else this.starBtn.title = store.getStarLv(ID) >= star_limit ? '已满星' : '升 星';
    this.starBtn.checkNotice = store.canRaise(this.#skin);
    this.statueBtn.visible = isOwned || !canUnlock;
    if (isOwned) this.statueBtn.title = store.isChuan(ID) ? '已穿戴' : '穿 戴';
    else this.statueBtn.title = '前往获取';
  }

  #drawSkill(): void {
    const { ID, icon } = this.#skin;
    const hasSkill = Number(icon) !== 0;
    this.frameImg.visible = this.skillLvLb.visible = hasSkill;
    if (!hasSkill) return;
    CommonManager.setSkillIconUrl(this.frameImg.getChild('icon') as UILoader, icon);
    this.frameImg.title = DBRecord.fetchKvs('zjpfjn_267', { pf: ID })[0]?.name ?? '';
    const store = MainSkinCtrl.gInst();
    this.skillLvLb.text = `${store.isActiveSkin(ID) ? store.getStarLv(ID) : 0}级`;
  }

  #wear(): void {
    const { ID, star_limit, jhbh, cost } = this.#skin;
    if (MainSkinCtrl.gInst().isActiveSkin(ID)) {
      MainSkinCtrl.gInst().CS_31933(ID);
      return;
    }
    const [missing] = CommonUtils.makeItemListArr(cost);
    if (star_limit === 1) {
      const rank = Object.values(Config.jhrw_113).find(({ type }) => type === jhbh);
      ViewMgr.gInst().showTips(`妖帝之路达到${rank?.name}激活`);
    } else if (missing) CommonUtils.showTips(missing);
  }

  #showBonuses(): void {
    if (this.#skin.cost.length) ViewMgr.open(UIConstEnum.yishou_skin_attr, this.#skin);
    else ViewMgr.gInst().showTips('默认皮肤无属性加成');
  }
}
