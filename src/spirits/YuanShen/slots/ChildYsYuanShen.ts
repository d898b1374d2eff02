/*
 * Shows the eight slots of one pet, on a page for spirits or one for books, with their total power
 * and buttons to fill or empty the page. `open` sets the pet, and drawing and clicks do nothing
 * without one. Requests go out through YuanShenCtrl and change nothing here; the screen is redrawn
 * when the update messages arrive or the page turns.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { registered } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { isOpenFor } from './SlotCell';
import type { YuanShenGrid } from './YuanShenGrid';

declare module '@/layer/classes' {
  interface Classes {
    ChildYsYuanShen: typeof ChildYsYuanShen;
  }
}

/**
 * Also the place in the slot table where the books begin, so its first eight rows must be the
 * spirit slots.
 */
const SLOTS_A_PAGE = 8;
const PORTRAIT_SCALE = 0.8;

/** The spirits that one of the player's pets wears. */
@registered
export class ChildYsYuanShen extends component<typeof YuanShen.ChildYsYuanShen>(
  'YuanShen',
  'ChildYsYuanShen',
) {
  /**
   * Null while closed, which is also how `open` tells a first opening from a later call.
   */
  #pet: YiShouVo | null = null;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'yuanshen0');
    this.equipBt.onClick(this.#fill, this);
    this.offBt.onClick(this.#empty, this);
    this.tjBt.onClick(() => ViewMgr.open(UIConstEnum.yuanshen));
    for (const cell of this.#cells) cell.onClick(() => this.#tap(cell));
  }

  /** Also called for another pet, and after every change: the page stays then. */
  open(pet: YiShouVo): void {
    // Done before the pet is set: should the page change call `#draw`, it returns at once, and the
    // slots are drawn a single time below.
    if (!this.#pet) this.stateCtrl.selectedPage = 'spirits';
    this.#pet = pet;
    this.#draw();
  }

  close(): void {
    this.#pet = null;
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    for (const event of [MsgType.yishou_update, MsgType.yuanshen_update])
      GameWorld.control.register(on, event, this.#draw, this);
    // Listening ends together with the messages; a listener left on would be added again at the
    // next opening.
    if (on) this.stateCtrl.on(UIEvent.STATE_CHANGED, this.#draw, this);
    else this.stateCtrl.off(UIEvent.STATE_CHANGED, this.#draw, this);
    ReddotMgr.registerEvent(on, UIConstEnum.yuanshen, this.tjBt.redImg);
  }

  /**
   * In the order of the slots on a page, since `fillParts` and the sum of power go by position.
   */
  get #cells(): YuanShenGrid[] {
    const { item0, item1, item2, item3, item4, item5, item6, item7 } = this;
    return [item0, item1, item2, item3, item4, item5, item6, item7];
  }

  get #isOnBooks(): boolean {
    return this.stateCtrl.selectedPage === 'books';
  }

  #draw(): void {
    const pet = this.#pet;
    if (!pet) return;
    const slots = Object.values(Config.yscw_108).slice(this.#isOnBooks ? SLOTS_A_PAGE : 0);
    fillParts(this.#cells, slots, (cell, slot) => cell.setData(slot, pet));
    // Read after the cells are filled, because the sum goes by the ids they hold now. A cell whose
    // id has no row adds 0, so powers of 300 and 200 beside six empty cells give 500. Only the
    // slots of the open page count.
    const worn = this.#cells.map(({ yuanshen_id }) => Config.ysjcdj_110[yuanshen_id]?.ljzl ?? 0);
    this.power.lb.text = StringUtil.convertNumber(worn.reduce((sum, power) => sum + power, 0));
    this.#drawButtons(pet);
    const size = { scaleX: PORTRAIT_SCALE, scaleY: PORTRAIT_SCALE };
    this.spineComp.setData({ id: pet.base_id, isSkin: true, ...size });
  }

  #drawButtons(pet: YiShouVo): void {
    // Each page's button shows the notice of its own kind, while the button for filling follows
    // the page that is open.
    const [hasSpirit, hasBook] = [pet.checkMiJi(), pet.checkBookMj()];
    this.equipBt.checkNotice = this.#isOnBooks ? hasBook : hasSpirit;
    this.lsBt.checkNotice = hasBook;
    this.ysBt.checkNotice = hasSpirit;
    // Stands on the spirits page alone, and there only once its function is unlocked.
    this.lsBt.visible = !this.#isOnBooks && FuncOpenCtrl.gInst().isOpen(UIConstEnum.lianshen_fanxu);
  }

  #fill(): void {
    if (!this.#pet) return;
    const spirits = YuanShenCtrl.gInst();
    if (this.#isOnBooks) spirits.CS_10521(this.#pet.id);
    else spirits.CS_10111(this.#pet.id);
  }

  #empty(): void {
    if (!this.#pet) return;
    const spirits = YuanShenCtrl.gInst();
    // Looks at the open page only: with spirits worn but no books, the books page shows the tip
    // and sends nothing.
    if (this.#cells.every(({ yuanshen_id }) => !yuanshen_id)) ViewMgr.gInst().showTips('没有可卸下的元神');
    else if (this.#isOnBooks) spirits.CS_10523(this.#pet.id);
    else spirits.CS_10113(this.#pet.id);
  }

  #tap({ cfg, pos }: YuanShenGrid): void {
    const pet = this.#pet;
    if (!pet) return;
    // A worn spirit is looked for first, so its details open without asking whether the slot is
    // unlocked. That question decides only what tapping an empty slot does: choosing a spirit, or
    // a tip.
    const worn = YuanShenCtrl.gInst().getVoByIdAndPos(pet.id, pos);
    if (worn) ViewMgr.open(UIConstEnum.yuanshen_tips, { vo: worn, heroVo: pet, pos });
    else if (isOpenFor(cfg, pet)) ViewMgr.open(UIConstEnum.yuanshen_change, { vo: pet, pos });
    else ViewMgr.gInst().showTips('元神未达到槽位解锁条件');
  }
}
