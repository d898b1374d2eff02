/*
 * Runs the bag's two tabs, the player's pets and the pictorial, both narrowed by the chosen camp.
 * Nearly all drawing goes through refresh, which rebuilds the camp tabs and then the list of the
 * current tab from the controllers' data. The view's own state is little more than the selected
 * tab and camp, held by the widgets themselves. Changes of tab, camp or pictorial go through
 * #lead, which refreshes and then scrolls to a waiting reward, while news of pets only refreshes
 * and leaves the scroll position alone.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { hundun_realm } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { Collected } from '../YiShou/Collected';
import { hasChaosPets } from '../YiShou/hasChaosPets';
import { petsOfCamp } from '../YiShou/petsOfCamp';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';
import { pictorialRows } from './pictorialRows';
import type * as YiShouBag from './YiShouBag.pkg';
import type { YiShouBagCard } from './YiShouBagCard';

enum Tab {
  Pets,
  Pictorial,
}

/** All camps, and each of them. */
const CAMPS = [0, 1, 2, 3, 4, 5];
const ALL_CAMPS = 0;

/** The player's pets, and the pictorial of all that there are. */
@OrvaneViewReg(UIConstEnum.yishou, LayerType.towerLayer)
export class YiShouBagView extends component<typeof YiShouBag.YiShouBagView>('YiShouBag', 'YiShouBagView') {
  /**
   * True only while open runs its refresh, so that cards make their entrance then and not at each
   * later update.
   */
  #isOpening = false;

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, (card: YiShouBagCard) => this.#openPet(card.card.vo));
    this.campList.on(UIEvent.CLICK_ITEM, this.#lead, this);
    this.embattleBt.on(UIEvent.CLICK, embattle);
    for (const [button, system] of this.#doors) button.on(UIEvent.CLICK, () => ViewMgr.open(system));
  }

  open(): void {
    CommonManager.setBg(this.bg, 'petsBg');
    this.tabCtrl.selectedIndex = Tab.Pets;
    this.#isOpening = true;
    this.refresh();
    this.#isOpening = false;
  }

  refresh(): void {
    const isPictorial = this.tabCtrl.selectedIndex === Tab.Pictorial;
    this.campList.show(CAMPS, (tab, camp) => {
      tab.setData(camp);
      tab.checkNotice = isPictorial && YiShouCtrl.gInst().checkTjByCamp(camp);
      // The hundun_realm tab appears only once hasChaosPets holds. As this is asked at each
      // refresh, the tab can turn up while the view is open.
      tab.visible = camp !== hundun_realm || hasChaosPets();
    });
    this.campList.selectedIndex = this.#camp;
    this.#drawTab();
  }

  close(): void {
    // Empties both lists and goes back to all camps. The reset of the camp matters because open
    // sets the tab but not the camp.
    this.list.numItems = 0;
    this.list1.numItems = 0;
    this.campList.selectedIndex = ALL_CAMPS;
  }

  /**
   * Called with true and later with false; both calls must name the same handlers and the same
   * this, or a listener would outlive the view.
   */
  registerEvent(on: boolean): void {
    if (on) this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#turn, this);
    else this.tabCtrl.off(UIEvent.STATE_CHANGED, this.#turn, this);
    GameWorld.control.register(on, MsgType.yishou_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.yishou_skin_update, this.refresh, this);
    // Goes to #lead and not to refresh: once a reward is taken, the list moves on to the next one
    // waiting.
    GameWorld.control.register(on, MsgType.tujian_update, this.#lead, this);
    GameWorld.control.register(on, MsgType.update_role_attribute, this.#followMoney, this);
    ReddotMgr.registerEvent(on, UIConstEnum.yishou_level, this.tab0.redImg);
    ReddotMgr.registerEvent(on, UIConstEnum.yishou_tujian, this.tab1.redImg);
    for (const [button, system] of this.#doors) ReddotMgr.registerEvent(on, system, button.redImg);
  }

  /**
   * The single list of buttons that open another system. onConstruct takes the clicks from it and
   * registerEvent the dots, so a button added here gets both.
   */
  get #doors() {
    return [
      [this.btn_gongming, UIConstEnum.gongming],
      [this.xianlingBt, UIConstEnum.xianlingdian],
      [this.btnGongLue, UIConstEnum.gong_lue],
    ] as const;
  }

  /**
   * With nothing selected the list's index is negative, which counts as all camps.
   */
  get #camp(): number {
    return Math.max(ALL_CAMPS, this.campList.selectedIndex);
  }

  #turn(): void {
    this.list.scroll.toStart();
    this.#lead();
  }

  /** In the pictorial to the first reward that waits, or to the top. */
  #lead(): void {
    this.refresh();
    if (this.tabCtrl.selectedIndex === Tab.Pets) return;
    // The index is valid for list1 because #drawPictorial shows the same pictorialRows for the
    // same camp. With no reward waiting findIndex gives -1, which becomes 0, the top.
    const reward = pictorialRows(this.#camp).findIndex(({ pets }) => pets.some(isRewardWaiting));
    this.list1.scrollTo(Math.max(0, reward));
  }

  /** It raises pets. */
  #followMoney(): void {
    // The pictorial doesn't depend on money, so it isn't redrawn.
    if (this.tabCtrl.selectedIndex === Tab.Pets) this.#drawPets();
  }

  #drawTab(): void {
    if (this.tabCtrl.selectedIndex === Tab.Pets) this.#drawPets();
    else this.#drawPictorial();
  }

  #drawPets(): void {
    const pets = petsOfCamp(this.#camp);
    this.list.show(pets, (card, pet, index) => card.setData(pet, index, this.#isOpening));
    // The first number counts the chosen camp only, the second is the capacity for all: 27/100 may
    // become 2/100 on another tab.
    this.numLb.text = `${pets.length}/${YiShouCtrl.gInst().capacity}`;
  }

  #drawPictorial(): void {
    const camp = this.#camp;
    this.list1.show(pictorialRows(camp), (row, { pets, grade }) => row.setData(pets, grade, camp));
  }

  /**
   * The camp goes along, so the opened view knows which selection the pet was chosen from.
   */
  #openPet(vo: YiShouVo | null): void {
    if (vo) ViewMgr.open(UIConstEnum.yishou_level, { vo, camp: this.#camp });
    else console.log('item.vo is null');
  }
}

function isRewardWaiting({ base_id }: YiShouVo): boolean {
  // A kind without an entry gives undefined and so counts as not waiting.
  return YiShouCtrl.gInst().tujianData.get(base_id) === Collected.RewardWaits;
}

function embattle(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.MainStory,
    deploymentStatus: BuzhenViewState.default,
  });
}
