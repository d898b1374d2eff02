/*
 * Offers the player's items of one system, takes a count for each chosen one, previews the gains
 * and sends the request. #begin builds #offer from the table and the bag; taps, buttons and typing
 * then change #counts and #current, and #draw shows everything again from these. The counts are
 * keyed by the ItemVo objects of the present #offer, so a new offer makes the old keys worthless.
 * The chosen items are also entered in FuSangShuCtrl, which has to be kept in step with #counts.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { ItemStruct } from '@/protocol/ItemStruct';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { ClaimState, type GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type * as FuSangShu from '../FuSangShu.pkg';
import { FuSangShuCtrl } from '../FuSangShuCtrl';
import { showHost } from '../showHost';

const ACTIVITIES = 1;
/**
 * The system of a kind serves three ends: the unlock check for its tab, the comparison with sxxt
 * in the table and the sysType of the request.
 */
const KINDS = [
  { system: UIConstEnum.fabao, title: '法宝' },
  { system: UIConstEnum.faxiang, title: '法相' },
  { system: ACTIVITIES, title: '活动道具' },
];
const HOST = 4;
const RULES = 1105;
/** The player is asked before items from this quality on are lost. */
const DEAR = 105003;
const JUMP = 10;
/**
 * Admits neither zero, leading zeros, signs nor fractions: "12" fits, while "0", "012" and "1.5"
 * do not.
 */
const WHOLE_NUMBER = /^[1-9]\d*$/;

/** Turns items that have lost their use into currencies. */
export class ChildFuSangFenjie extends component<typeof FuSangShu.ChildFuSangFenjie>(
  'FuSangShu',
  'ChildFuSangFenjie',
) {
  #offer: ItemVo[] = [];
  /** How many of each chosen item. */
  readonly #counts = new Map<ItemVo, number>();
  /** The item that the counter changes. */
  #current: ItemVo | null = null;

  override onConstruct(): void {
    fillTabs({ tabList: this.tab }, KINDS, (tab, { title }) => {
      tab.title = title;
    });
    this.tab.on(UIEvent.CLICK_ITEM, this.#begin, this);
    this.list_sele.on(UIEvent.CLICK_ITEM, ({ vo }: GridComStatue) => {
      if (vo instanceof ItemVo) this.#toggle(vo);
    });
    this.btnAdd.onClick(() => this.#change(1));
    this.btnSub.onClick(() => this.#change(-1));
    // These two buttons move by ten and do not go to the ends; #change does the limiting.
    this.btnMax.onClick(() => this.#change(JUMP));
    this.btnMin.onClick(() => this.#change(-JUMP));
    this.input.on(UIEvent.EDITED, this.#readInput, this);
    this.btn_ronglian.onClick(() => this.#decompose());
    this.help_btn.on(UIEvent.CLICK, () => RuleView.showRule(RULES));
  }

  /** With the items of a system, or else those of activities. */
  open(system?: number | null): void {
    showHost(this.bg, this.spineComp, FuSangShuCtrl.gInst().getTabIndexModel(HOST));
    for (const [index, tab] of this.tab.children.entries())
      tab.visible = FuncOpenCtrl.gInst().isOpen(KINDS[index]?.system ?? 0);
    // Without a system the third tab is chosen, since ACTIVITIES stands at place 2 of KINDS.
    this.tab.selectedIndex = KINDS.findIndex((kind) => kind.system === (system ?? ACTIVITIES));
    this.#begin();
  }

  /**
   * Carries the choice over to a new offer. #begin creates new ItemVo objects and clears the
   * counts, so ids and counts are noted first and matched by id afterwards. An item no longer in
   * the bag is not offered again and so drops out.
   */
  refresh(): void {
    const chosen = new Map([...this.#counts].map(([{ id }, count]) => [id, count]));
    const current = this.#current?.id;
    this.#begin();
    for (const item of this.#offer) {
      const count = chosen.get(item.id);
      if (!count) continue;
      // Choosing an item sets its count to the whole stock, so the old count is put back
      // afterwards, limited by what is left: 8 chosen with 5 left become 5, and 3 chosen stay 3.
      // It also makes the item the current one, which is why #current is restored after the loop.
      this.#toggle(item);
      this.#counts.set(item, Math.min(count, item.count));
    }
    this.#current = this.#offer.find(({ id }) => id === current) ?? null;
    this.#draw();
  }

  close(): void {
    this.spineComp.removeModel();
    FuSangShuCtrl.gInst().clearFenjieFrament();
  }

  registerEvent(on: boolean): void {
    // Once items are decomposed the page starts with an empty choice, unlike refresh, which keeps
    // it.
    GameWorld.control.register(on, MsgType.fusangshu_fenjie_update, this.#begin, this);
  }

  get #type(): number {
    return KINDS[this.tab.selectedIndex]?.system ?? ACTIVITIES;
  }

  #begin(): void {
    FuSangShuCtrl.gInst().clearFenjieFrament();
    this.#counts.clear();
    this.#current = null;
    this.#offer = Object.values(Config.fbspfj_250)
      .filter(({ sxxt, id }) => sxxt === this.#type && CommonUtils.getItemCount(id) > 0)
      .map(({ id }) => ItemVo.create(id, CommonUtils.getItemCount(id)));
    this.#draw();
  }

  #toggle(item: ItemVo): void {
    const id = Number(item.id);
    // Map.delete tells whether the item was chosen and takes it out in the same step. Giving up an
    // item leaves the counter without one, even while others remain chosen.
    if (this.#counts.delete(item)) {
      FuSangShuCtrl.gInst().removeFenjieFrament(id);
      this.#current = null;
    } else {
      FuSangShuCtrl.gInst().addFenjieFrament(id, item);
      this.#counts.set(item, item.count);
      this.#current = item;
    }
    this.#draw();
  }

  #change(by: number): void {
    const count = this.#current && this.#counts.get(this.#current);
    if (!this.#current || !count) {
      ViewMgr.gInst().showTips('请选择物品');
      return;
    }
    // Keeps the count between 1 and the stock. With 7 in stock and 5 chosen, a jump of +10 gives 7
    // and one of -10 gives 1. The tip appears only when the count could not move at all.
    const wanted = Math.min(this.#current.count, Math.max(1, count + by));
    if (wanted === count) ViewMgr.gInst().showTips(by > 0 ? '数量已达上限' : '数量最小为1');
    this.#counts.set(this.#current, wanted);
    this.#draw();
  }

  #readInput(): void {
    const text = this.input.text.trim();
    // Text that is not a whole number above zero counts as 1. The redraw below then replaces the
    // typed text, also when no item is current, in which case the field returns to 0.
    const typed = WHOLE_NUMBER.test(text) ? Number(text) : 1;
    if (this.#current) this.#counts.set(this.#current, Math.min(this.#current.count, typed));
    this.#draw();
  }

  #draw(): void {
    this.emptyTip.visible = !this.#offer.length;
    this.list_sele.show(this.#offer, (cell, item) => {
      cell.setData(item, this.#counts.has(item) ? ClaimState.Taken : ClaimState.Idle);
      cell.grid.isShowTips = false;
    });
    this.input.text = String((this.#current && this.#counts.get(this.#current)) ?? 0);
    const returns = this.#returns;
    this.c1.selectedIndex = Number(returns.length > 0);
    this.list_reward.show(returns, (cell, gain) => cell.setData(gain));
  }

  /**
   * Only the first reward of a table row is used, and its third entry is multiplied by the count:
   * 5 for one item makes 20 for four. Items without a reward add nothing to the preview.
   */
  get #returns() {
    const gains = [...this.#counts].flatMap(([{ id }, count]) => {
      const [gain] = Config.fbspfj_250[Number(id)]?.reward ?? [];
      return gain ? [[gain[0], gain[1], gain[2] * count]] : [];
    });
    return CommonUtils.combinItemData(CommonUtils.makeItemListArr(gains));
  }

  #decompose(): void {
    // The list is fixed before the player is asked, so the request carries the counts as they were
    // at the tap.
    const given = [...this.#counts].map(([{ id }, num]) => {
      return ItemStruct.create({ type: 1, configId: Number(id), num });
    });
    if (!given.length) {
      ViewMgr.gInst().showTips('请选择物品');
      return;
    }
    const send = () => FuSangShuCtrl.gInst().CS_1379(this.#type, given);
    // One item at or above the limit is enough for the question, and then only a confirmation
    // sends the request.
    const isDear = [...this.#counts.keys()].some(({ quality }) => quality >= CommonUtils.getConstNum(DEAR));
    if (!isDear) send();
    else
      CommonUtils.openComAlert({
        text: '您选中了高品质物品，确定要分解？',
        onOK: Handler.create(null, send),
      });
  }
}
