/*
 * Shows the worn equipment on two pages that share the same twelve tiles. What is drawn comes from
 * EquipCtrl; the view itself keeps just the page and the selected slot. Clicks send requests or
 * open other views, and the answers come back as global events that redraw the page. Some of these
 * events keep the selected slot, while others move it to the weakest one.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { Attribute } from '@/ui/widgets/growth/showAttribute';
import type * as Equip from './Equip.pkg';
import { EquipCtrl } from './EquipCtrl';
import type { EquipSelGrid } from './EquipSelGrid';
import { Master } from './masters';
import { SLOTS } from './slots';

/** By their tabs. */
enum Page {
  /**
   * These values index TABS and TAB_DOTS and are the page indices of the layout's controller, so
   * the order must stay the same in all four places.
   */
  Strengthen,
  Wear,
}

const TABS = [UIConstEnum.EquipSuit, UIConstEnum.Equip];
const TAB_DOTS = [ReddotEnum.equipQianghuangRed, ReddotEnum.equipChuandaiRed];
const COMPANION = 404080;
/** Listed even when nothing is worn. */
const BASIC: readonly Attribute[] = [LIFE, ATTACK, ARMOUR, WARD].map((id) => [id, 0]);

/** The player's equipment: on one page it is worn, on the other strengthened. */
@OrvaneViewReg(UIConstEnum.Equip, LayerType.uiLayer, UIConstEnum.Equip)
@OrvaneViewReg(UIConstEnum.Equip_qianghua, LayerType.uiLayer, UIConstEnum.Equip_qianghua)
export class EquipView extends component<typeof Equip.EquipView>('Equip', 'EquipView') {
  curIndex = Page.Wear;
  /** The slot that the strengthen page explains. */
  curSeleEquipId = 0;
  /**
   * In the order of SLOTS, filled once on construction; each tile carries its own slot number.
   */
  #tiles: readonly EquipSelGrid[] = [];

  override onConstruct(): void {
    this.#tiles = SLOTS.map((slot) => this.#tileOf(slot));
    const openMaster = (kind: Master) => ViewMgr.open(UIConstEnum.EquipSuit, kind);
    this.btn_pzds.on(UIEvent.CLICK, () => openMaster(Master.Quality));
    this.btn_qhds.on(UIEvent.CLICK, () => openMaster(Master.Strengthen));
    this.btn_yjzb.on(UIEvent.CLICK, () => EquipCtrl.gInst().CG357());
    this.btn_yjqh.on(UIEvent.CLICK, this.#strengthenAll, this);
    this.rlBt.on(UIEvent.CLICK, () => {
      ViewMgr.open(UIConstEnum.fusangshu, UIConstEnum.fusangshu_equipSmelting);
    });
    const { tabList } = this.baseBg;
    tabList.on(UIEvent.CLICK_ITEM, () => this.#showPage(tabList.selectedIndex));
  }

  #tileOf(slot: number): EquipSelGrid {
    // The cast is not checked, so each number in SLOTS needs a child of this name in the layout,
    // which has com_equip1 to com_equip12.
    const tile = this.getChild(`com_equip${slot}`) as EquipSelGrid;
    tile.slot = slot;
    tile.on(UIEvent.CLICK, () => this.#select(slot));
    return tile;
  }

  open(id: number): void {
    this.baseBg.setData(TABS, 'equipBg');
    this.pet.setData({ id: COMPANION });
    // An id other than that of the strengthen view leads to the wear page.
    this.#showPage(id === UIConstEnum.Equip_qianghua ? Page.Strengthen : Page.Wear);
  }

  /**
   * Leaves curSeleEquipId alone, so an equip_update in the middle of strengthening does not move
   * the player's selection.
   */
  refresh(): void {
    this.#drawSlots();
    this.#markSlot();
    this.#drawAttributes();
    this.#drawStrengthening();
    const store = EquipCtrl.gInst();
    this.btn_pzds.title = `${store.getPingzhiOrQinghuaLv(Master.Quality)}级`;
    this.btn_qhds.title = `${store.getPingzhiOrQinghuaLv(Master.Strengthen)}级`;
  }

  close(): void {
    this.curIndex = Page.Wear;
    this.curSeleEquipId = 0;
    this.pet.clearData();
  }

  /**
   * One flag both adds and removes the listeners. The methods are passed as they are, with this
   * beside them, so both calls name the same functions; arrow functions written here would differ
   * from call to call.
   */
  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.update_role_attribute, this.#drawStrengthening, this);
    control.register(on, MsgType.msg_bag_item_update, this.#drawStrengthening, this);
    control.register(on, MsgType.equip_update, this.refresh, this);
    control.register(on, MsgType.equip_chuandaiupdate, this.#draw, this);
    control.register(on, MsgType.equip_qianghuaupdate, this.#draw, this);
    ReddotMgr.registerRows(on, TAB_DOTS, this.baseBg.tabList);
    ReddotMgr.registerEvent(on, ReddotEnum.equipChuandaiRed, this.btn_yjzb.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.equipQianghuangRed, this.btn_yjqh.redImg);
  }

  #showPage(page: Page): void {
    // Set before drawing, because #strengthens reads it and nearly every drawing step depends on
    // that.
    this.curIndex = page;
    this.page.selectedIndex = page;
    this.baseBg.tabList.selectedIndex = page;
    this.#draw();
  }

  get #strengthens(): boolean {
    return this.curIndex === Page.Strengthen;
  }

  /**
   * Chooses the slot anew before drawing. After a strengthening the selection thus moves on to
   * whichever slot is now the lowest.
   */
  #draw(): void {
    this.curSeleEquipId = weakestSlot();
    this.refresh();
  }

  /** What has been strengthened since the last drawing shines once. */
  #drawSlots(): void {
    const { texiaoMap } = EquipCtrl.gInst();
    for (const tile of this.#tiles) {
      tile.draw();
      // delete is true just when the slot was marked, so slot 3 shines on one drawing and not on
      // the next. On the wear page the left side stops the evaluation, and the marks wait for the
      // strengthen page.
      tile.showEffect(this.#strengthens && texiaoMap.delete(tile.slot));
    }
  }

  #markSlot(): void {
    for (const tile of this.#tiles) {
      // On the strengthen page a click on a tile selects it, so the grid's tips are switched off
      // there.
      tile.grid.isShowTips = !this.#strengthens;
      tile.selectr.selectedIndex = Number(this.#strengthens && tile.slot === this.curSeleEquipId);
    }
  }

  #drawAttributes(): void {
    // Several pieces may bring the same attribute id, and BASIC may repeat it once more; nothing
    // is added up here before getSortAttr gets the list.
    const attributes = AttrNameConst.getSortAttr([...BASIC, ...wornAttributes()]);
    this.attrList.show(attributes, (row, attribute) => row.setData(attribute));
  }

  /** What the next level of the selected slot gives and costs. */
  #drawStrengthening(): void {
    if (!this.#strengthens) return;
    const store = EquipCtrl.gInst();
    const slot = this.curSeleEquipId;
    // An empty slot counts as level 0. Without a row in the table the former texts stay as they
    // are.
    const row = store.levelOf(slot);
    if (!row) return;
    // Rows are keyed by slot * 10000 + level, so slot 3 at level 7 looks for 30008. At the last
    // level the row stands in for its own successor, and both values come out equal.
    const next = store.levelOf(slot, row.dengji + 1) ?? row;
    this.com_qianghuaLV.setData(row.dengji);
    // Just the first attribute of a row is shown, and the next value is drawn under the current
    // one's id, so both rows must begin with the same attribute.
    this.com_qianghuaAttr.setData(row.shuxing[0], next.shuxing[0][1]);
    fillParts([this.cost_0, this.cost_1], CommonUtils.makeItemListArr(row.xiaohao), (label, cost) =>
      label.setData(cost),
    );
  }

  #select(slot: number): void {
    if (!this.#strengthens) return;
    this.curSeleEquipId = slot;
    this.#markSlot();
    this.#drawStrengthening();
  }

  #strengthenAll(): void {
    const costs = EquipCtrl.gInst().levelOf(this.curSeleEquipId)?.xiaohao ?? [];
    if (CommonUtils.canPay(costs, true)) EquipCtrl.gInst().CG359(0);
  }
}

/** Of the slots in which something is worn, the first with the lowest level. */
function weakestSlot(): number {
  const levels = [...EquipCtrl.gInst().equipViewData.values()];
  // Equal levels are settled by the slot number: with slot 1 at 5 and slots 2 and 4 at 3, slot 2
  // is chosen. The sort works on a copy, so the store's map keeps its order.
  const [weakest] = levels.sort((a, b) => a.strengLv - b.strengLv || a.index - b.index);
  // Nothing is worn, so slot 1 is selected.
  return weakest?.index ?? 1;
}

function wornAttributes(): Attribute[] {
  return SLOTS.flatMap((slot) => {
    const piece = EquipCtrl.gInst().pieceIn(slot);
    // The piece's own attributes come as key and value records and are turned into pairs like
    // those of the table.
    const own = (piece?.attr ?? []).map(({ key, value }): Attribute => [key, value]);
    return [...(piece?.cfg?.attr ?? []), ...own];
  });
}
