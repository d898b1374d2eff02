/*
 * Draws the bag one page at a time. The selected index of tabCtrl decides what is shown: opening,
 * a change of tab and a message about changed items all end in #draw, which reads the holdings
 * afresh from BagCtrl or EquipCtrl and keeps no copy. Two lists share the screen, and each draw
 * fills one and empties the other.
 */
import { bag_type, none } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import type { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIList } from '@/layer/list/UIList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { BagGrid } from '@/ui/widgets/items/BagGrid';
import { GridCom } from '@/ui/widgets/items/GridCom';
import { hasRoomForPets } from '@/ui/widgets/tooltips/hasRoomForPets';
import { EquipCtrl } from '../Equip/EquipCtrl';
import type * as Bag from './Bag.pkg';
import { BagCtrl } from './BagCtrl';
import { dotOf } from './dotOf';
import { pageOf } from './pageOf';

/** By `bag_type`. */
const TABS = [
  UIConstEnum.bag_lunarMasion,
  UIConstEnum.bag_yulei,
  UIConstEnum.bag_baoyu,
  UIConstEnum.bag_miji,
  UIConstEnum.bag_equip,
  UIConstEnum.bag_frag,
  UIConstEnum.bag_item,
];

/** What the player holds, by tabs. */
@OrvaneViewReg(UIConstEnum.bag)
export class BagView extends component<typeof Bag.BagView>('Bag', 'BagView') {
  override onConstruct(): void {
    // A function, so that the cell follows the page at the time of asking: fragments get a
    // BagGrid, other pages a GridCom.
    this.list.rowUrl = () => (this.#page === bag_type.frag ? BagGrid.URL : GridCom.URL);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.hcBt.onClick(this.#composeAll, this);
    this.rlBt.onClick(this.#openSmelting, this);
  }

  open(): void {
    showScenery(this, UIConstEnum.bag);
    this.baseBg.setData(TABS, none);
    // The page has to be chosen before drawing, because #draw reads it from tabCtrl.
    this.tabCtrl.selectedIndex = bag_type.item;
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    if (on) this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#draw, this);
    else this.tabCtrl.off(UIEvent.STATE_CHANGED, this.#draw, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.#draw, this);
    ReddotMgr.registerRows(on, TABS, this.baseBg.tabList);
  }

  get #page(): bag_type {
    return this.tabCtrl.selectedIndex;
  }

  #draw(): void {
    const entries = this.#page === bag_type.equip ? unwornEquipment() : stacksOn(this.#page);
    const usesFirst = this.#page === bag_type.equip || this.#page === bag_type.frag;
    // Emptying the other list keeps entries of the previous page from staying on screen. Going
    // from equipment to items, for example, fills list1 and clears list.
    const [filled, emptied] = usesFirst ? [this.list, this.list1] : [this.list1, this.list];
    fill(filled, entries);
    fill(emptied, []);
    this.emptyTip.visible = !entries.length;
  }

  #composeAll(): void {
    if (!hasRoomForPets(1)) return;
    BagCtrl.gInst().CG215();
    // The request has gone out by now; this only explains why nothing will come of it. dotOf gives
    // undefined for a stack with too few cards, so the tip shows when no stack on the page is
    // complete.
    if (!stacksOn(bag_type.frag).some(dotOf)) ViewMgr.gInst().showTips('碎片不足，无法合成');
  }

  #openSmelting(): void {
    ViewMgr.open(UIConstEnum.fusangshu, UIConstEnum.fusangshu_equipSmelting);
  }
}

function fill(list: UIList<BagGrid | GridCom>, entries: readonly AnyItem[]): void {
  list.show(entries, (cell, entry) => {
    cell.setData(entry);
    // Set on both outcomes, so a cell that showed a dot loses it with its next entry. Equipment is
    // no ItemVo and gets none.
    if (cell instanceof GridCom) {
      cell.redImg.visible = entry instanceof ItemVo && entry.cfg?.isredpoint === 1;
    }
  });
}

function stacksOn(page: bag_type): ItemVo[] {
  return Object.values(BagCtrl.gInst().itemData).filter((item) => pageOf(item) === page);
}

/** By slot, the strongest first. */
function unwornEquipment(): EquipVo[] {
  const pieces = [...EquipCtrl.gInst().equipBagData.values()].filter(({ state }) => !state);
  // The strength counts only when the slots are equal and their difference is 0. Slot 2 with 90,
  // slot 1 with 50 and slot 1 with 80 come out as 80, 50, 90.
  return pieces.sort((a, b) => Number(a.bw) - Number(b.bw) || Number(b.strength) - Number(a.strength));
}
