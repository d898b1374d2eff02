/*
 * Lists skins and draws the chosen one large, with its bonuses and buttons. The list's selected
 * index is the sole record of the choice: `skin` derives from it, and `refresh` redraws everything
 * from that. Opening goes through `show` and `#choose` to `refresh`, the arrows go through `#turn`
 * and `#choose`, while clicks on the list and update messages enter at `refresh` itself. Wearing a
 * skin just sends a request; the redraw is left to the messages.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { YiShouVo } from '../YiShou/YiShouVo';
import { bonusesOf, bonusText, nameOf } from './bonuses';
import { type AnySkin, type SkinState, stateOf } from './skinState';
import type * as YiShouSkin from './YiShouSkin.pkg';
import { YiShouSkinCtrl } from './YiShouSkinCtrl';

/**
 * Pages of a cell's `c1`, which start over with the second kind of bonus: place 4 gets page 1, as
 * place 1 does.
 */
const MARKS = 3;

/** The skins of a kind of pet, and which of them it wears. */
@OrvaneViewReg(UIConstEnum.yishou_skin)
export class YiShouSkinView extends component<typeof YiShouSkin.YiShouSkinView>(
  'YiShouSkin',
  'YiShouSkinView',
) {
  /**
   * Read when a button is clicked, not in `onConstruct`, so the values of a subclass count.
   */
  protected readonly screens: { own: number; star: number } = {
    own: UIConstEnum.yishou_skin,
    star: UIConstEnum.yishou_skin_lock,
  };
  /**
   * Title of the star button as long as the skin is not owned.
   */
  protected readonly activate: string = '激活';
  #skins: readonly AnySkin[] = [];

  override onConstruct(): void {
    this.baseBg1.btnCloseBase.on(UIEvent.CLICK, () => ViewMgr.close(this.screens.own));
    this.list.on(UIEvent.CLICK_ITEM, this.refresh, this);
    this.leftBtn.on(UIEvent.CLICK, () => this.#turn(-1));
    this.rightBtn.on(UIEvent.CLICK, () => this.#turn(1));
    this.starBtn.on(UIEvent.CLICK, () => ViewMgr.open(this.screens.star, this.skin));
    // One button with two tasks, chosen by the state at the click. `#drawButtons` sets its title
    // by the same condition, so the two must change together.
    this.statueBtn.on(UIEvent.CLICK, () => {
      if (stateOf(this.skin).isOwned) this.wear(this.skin);
      else this.seek(this.skin);
    });
    this.fashionBtn.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.yishou_skin_fashion, this.skin.ID));
    this.searchBtn.on(UIEvent.CLICK, this.#showBonuses, this);
  }

  open({ base_id, skin_jump }: YiShouVo): void {
    this.show(YiShouSkinCtrl.gInst().skinsOf(base_id), skin_jump);
  }

  refresh(): void {
    const state = stateOf(this.skin);
    this.drawSkin(this.skin);
    this.#drawBonuses(state);
    this.#drawButtons(state);
    this.#drawList();
  }

  close(): void {
    this.spineComp.removeModel();
    this.spineComp1.removeModel();
  }

  registerEvent(on: boolean): void {
    const { yishou_skin_update, main_skin_update, msg_bag_item_update } = MsgType;
    for (const event of [yishou_skin_update, main_skin_update, msg_bag_item_update])
      GameWorld.control.register(on, event, this.refresh, this);
  }

  protected get skin(): AnySkin {
    // Falls back to the first skin when nothing is selected or the index is past the end. The cast
    // hides that an empty list gives undefined, so `show` needs at least one skin.
    return (this.#skins[this.list.selectedIndex] ?? this.#skins[0]) as AnySkin;
  }

  /** Begins with the wanted skin, or else with the one that is worn. */
  protected show(skins: readonly AnySkin[], wanted = 0): void {
    this.#skins = skins;
    // The list is filled first, so that the index has a card to select and scroll to. Marks drawn
    // here may still follow the old choice; `#choose` ends in `refresh`, which draws them again.
    this.#drawList();
    // A wanted id of 0 counts as none. If no skin matches, the index is -1, which `#choose` raises
    // to 0, the first skin.
    this.#choose(skins.findIndex((skin) => (wanted ? skin.ID === wanted : stateOf(skin).isWorn)));
  }

  protected drawSkin({ bg, lh, effect }: AnySkin): void {
    CommonManager.setHeroPicUrl(this.bg, bg);
    this.spineComp.setLiHuiById({ id: lh });
    this.spineComp1.removeModel();
    this.spineComp1.setEff({ id: effect });
  }

  protected wear(skin: AnySkin): void {
    // `AnySkin` does not carry `dyys`, so the full row is fetched by id. For a skin already worn
    // nothing is sent.
    const { dyys, ID } = rowIn(Config.yspf_209, skin.ID);
    if (!stateOf(skin).isWorn) YiShouSkinCtrl.gInst().CS_10215(dyys, ID);
  }

  /** Leads to where the player can get a skin. */
  protected seek({ ID }: AnySkin): void {
    const { tz } = rowIn(Config.yspf_209, ID);
    if (tz) ViewMgr.open(tz);
    else ViewMgr.gInst().showTips('请多多关注游戏内活动！');
  }

  #turn(by: number): void {
    // There is no wrapping round: with four skins, a step right from index 3 gives 4, finds no
    // skin and changes nothing.
    const index = this.list.selectedIndex + by;
    if (this.#skins[index]) this.#choose(index);
  }

  #choose(index: number): void {
    this.list.selectedIndex = Math.max(0, index);
    this.list.scrollTo(this.list.selectedIndex);
    this.refresh();
  }

  #drawList(): void {
    // `setData` must come first, because it stores the id with which `setSelect` compares the
    // chosen one.
    this.list.show(this.#skins, (card, skin) => {
      card.setData(skin);
      card.setSelect(this.skin.ID);
    });
  }

  #drawBonuses({ stars }: SkinState): void {
    // A skin without a cost has no stars to raise, and `#showBonuses` uses the same test to refuse
    // the bonus screen.
    this.c1.selectedPage = this.skin.cost.length ? 'bonus' : 'plain';
    const cells = [this.attr1, this.attr2, this.attr3, this.attr4, this.attr5, this.attr6];
    for (const [place, bonus] of bonusesOf(this.skin).entries()) {
      const cell = cells[place];
      if (!cell) continue;
      // Only place 2 gets the longer name; place 5 takes the short one from `nameOf`.
      const name = place === 2 ? '防御加成' : nameOf(bonus, place);
      cell.c1.selectedIndex = place % MARKS;
      // A percentage of 200 per star at 3 stars is 600 / 100 and ends in "+6%"; a plain 4000 per
      // star ends in "+12000". A skin that is not owned counts as 1 star, so it shows what
      // unlocking gives.
      cell.numLb.text = `${name}+${bonusText(bonus, stars)}`;
    }
  }

  #drawButtons({ isOwned, isWorn, isFull, canPay, canRaise }: SkinState): void {
    const isForSale = this.skin.cost.length > 0;
    // The star button must be settled first, as the next two lines read it. Priced and owned shows
    // both buttons; priced, not owned but payable shows the star button alone; in the other cases
    // the second button stands alone. So at least one is visible.
    this.starBtn.visible = isForSale && (isOwned || canPay);
    this.statueBtn.visible = isOwned || !this.starBtn.visible;
    this.buttons.selectedPage = this.starBtn.visible && this.statueBtn.visible ? 'two' : 'one';
    if (isOwned) this.starBtn.title = isFull ? '已满星' : '升 星';
    else this.starBtn.title = this.activate;
    this.starBtn.checkNotice = canRaise;
    if (isOwned) this.statueBtn.title = isWorn ? '已穿戴' : '穿 戴';
    else this.statueBtn.title = '前往获取';
  }

  #showBonuses(): void {
    if (this.skin.cost.length) ViewMgr.open(UIConstEnum.yishou_skin_attr, this.skin);
    else ViewMgr.gInst().showTips('默认皮肤无属性加成');
  }
}
