/*
 * Lets the player give each slot of one pet a spirit. Opening stores the pet and works out the
 * page of slots, then draws the slot tabs and the list for the chosen slot. Turning to another
 * slot or type redraws only the list, and a tap on a row becomes the request or window that fits
 * that row. The class changes no spirit itself: it draws anew when yuanshen_update is raised.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import type { YuanShenVo } from '../YuanShenVo';
import type { YuanShenChangeItem } from './YuanShenChangeItem';

/**
 * Has to equal the number of item tabs and of headCtrl pages, since slot numbers are worked out
 * from all three.
 */
const SLOTS_A_PAGE = 8;
const TYPES = [0, 1, 2, 3];
/**
 * Lifts the spirit of the chosen slot above those lifted by FREE, whatever their own weights are,
 * as long as these stay below 100000.
 */
const WORN_HERE = 1_000_000;
const FREE = 100_000;

interface Opening {
  readonly vo: YiShouVo;
  /** A slot, whose page is shown. */
  readonly pos?: number;
}

/** Chooses the spirits for a pet's slots. */
@OrvaneViewReg(UIConstEnum.yuanshen_change, LayerType.tipsLayer)
export class YuanShenChange extends component<typeof YuanShen.YuanShenChange>('YuanShen', 'YuanShenChange') {
  #pet!: YiShouVo;
  /** The slots before those of the page. */
  #offset = 0;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'yaunshen_change');
    this.typeList.show(TYPES, (tab, type) => tab.setData(type));
    this.typeList.on(UIEvent.CLICK_ITEM, this.#turn, this);
    this.headCtrl.on(UIEvent.STATE_CHANGED, this.#turn, this);
    this.list.on(UIEvent.CLICK_ITEM, this.#choose, this);
  }

  open({ vo, pos = 1 }: Opening): void {
    this.#pet = vo;
    // Slots count from 1, pages of headCtrl from 0: slot 3 gives offset 0 and index 2, slot 9
    // gives offset 8 and index 0. Both must be set before refresh(), which reads them.
    this.#offset = pos > SLOTS_A_PAGE ? SLOTS_A_PAGE : 0;
    this.typeList.selectedIndex = 0;
    this.headCtrl.setSilently(pos - this.#offset - 1);
    this.refresh();
    this.list.scroll.toStart();
  }

  refresh(): void {
    const { item0, item1, item2, item3, item4, item5, item6, item7 } = this;
    const tabs = [item0, item1, item2, item3, item4, item5, item6, item7];
    const slots = Object.values(Config.yscw_108).slice(this.#offset);
    fillParts(tabs, slots, (tab, slot) => tab.setData(slot, this.#pet));
    this.#list();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yuanshen_update, this.refresh, this);
  }

  /**
   * The inverse of what open() does: index 2 on the second page is 2 + 8 + 1 = slot 11.
   */
  get #slot(): number {
    return this.headCtrl.selectedIndex + this.#offset + 1;
  }

  get #worn(): YuanShenVo | undefined {
    return YuanShenCtrl.gInst().getVoByIdAndPos(this.#pet.id, this.#slot);
  }

  #turn(): void {
    this.#list();
    this.list.scroll.toStart();
  }

  /** The one in the slot comes first, then those that the pet doesn't wear yet. */
  #list(): void {
    // The index of the tab doubles as the type, because TYPES runs from 0 without gaps.
    const type = this.typeList.selectedIndex;
    const spirits = [...YuanShenCtrl.gInst().yuanshenData.values()]
      .filter(({ cfg }) => !type || cfg.yslx === type)
      .sort((a, b) => this.#weightOf(b) - this.#weightOf(a) || b.book_id - a.book_id);
    this.emptyTip.visible = !spirits.length;
    // An empty slot gives 0, so that no row is ticked.
    const worn = this.#worn?.book_id ?? 0;
    this.list.show(spirits, (row, spirit) => row.setData(spirit, worn, this.#pet));
  }

  /**
   * Quality outweighs stars, and stars outweigh jnmi. With yspz 5, ysxj 3 and jnmi 2 a spirit
   * weighs 5302, or 105302 if the pet doesn't wear it, or 1005302 in the chosen slot.
   */
  #weightOf(spirit: YuanShenVo): number {
    const { yspz, ysxj, jnmi } = spirit.cfg;
    const own = 1000 * yspz + 100 * ysxj + jnmi;
    if (spirit === this.#worn) return WORN_HERE + own;
    return spirit.checkHeroEquip(this.#pet.id) ? own : FREE + own;
  }

  #choose(row: YuanShenChangeItem): void {
    // The mark is read before it is cleared, so a tapped term swallows just that one tap.
    const { vo, isClick, choose } = row;
    row.isClick = false;
    if (isClick) return;
    const pet = this.#pet.id;
    const pos = this.#slot;
    const spirits = YuanShenCtrl.gInst();
    // The order matters: a spirit that the pet has in another slot is refused before room is
    // checked, so the replace window isn't offered for it. Each request has two forms, by page:
    // slot 3 sends CS_10107, slot 11 sends CS_10517.
    if (choose && this.#offset) spirits.CS_10519(pet, vo.book_id, pos);
    else if (choose) spirits.CS_10109(pet, vo.book_id, pos);
    else if (vo.checkHeroEquip(pet)) ViewMgr.gInst().showTips('该元神已经在其他孔位上穿戴');
    else if (!vo.checkEquip()) ViewMgr.open(UIConstEnum.yuanshen_replace, { vo, heroVo: this.#pet, pos });
    else if (this.#offset) spirits.CS_10517(pet, vo.book_id, pos);
    else spirits.CS_10107(pet, vo.book_id, pos);
  }
}
