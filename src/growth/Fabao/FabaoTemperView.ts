/*
 * Shows one artefact on two tabs, where its stars are raised and its stage is tempered. Taps send
 * requests through FabaoCtrl and change nothing on the artefact here; the screen is redrawn when
 * an update of artefacts or of the bag is announced. What is drawn comes from the shown entry and
 * the chosen material, and a change of artefact, tab or material goes through #choose, which ends
 * in a refresh.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Tempering } from './Fabao.messages';
import type * as Fabao from './Fabao.pkg';
import { FabaoCtrl } from './FabaoCtrl';
import type { FabaoEntry } from './FabaoEntry';
import { canRaiseStar, canTemper, costOfStep, dayToWaitFor } from './rules';
import { drawStarPage } from './starPage';
import { drawTemperPage, materialsOf } from './temperPage';

/**
 * The order is that of the pages of c1 and of the dots in refresh.
 */
const TABS: readonly number[] = [UIConstEnum.fabao_star, UIConstEnum.fabao_temper];
const TEMPER = 1;
const NONE = -1;

/** Raises the stars of an activated artefact, and tempers it. */
@OrvaneViewReg(UIConstEnum.fabao_temper)
@OrvaneViewReg(UIConstEnum.fabao_star)
export class FabaoTemperView extends component<typeof Fabao.FabaoTemperView>('Fabao', 'FabaoTemperView') {
  /**
   * Serves mainly for its id: what is drawn is looked up anew through #entry.
   */
  #shown!: FabaoEntry;
  /** The place of the chosen material. */
  #chosen = NONE;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'fabaoBg2');
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.c1);
    // A click on a tab drops the chosen material and redraws both pages.
    this.baseBg.tabList.on(UIEvent.CLICK_ITEM, () => this.#choose(NONE));
    // Only a player who leaves goes back to the list: whoever closes all screens has another one in mind.
    this.baseBg.btnCloseBase.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.fabao));
    this.temperList.on(UIEvent.CLICK_ITEM, (row) => this.#choose(this.temperList.indexOf(row)));
    this.leftBtn.onClick(() => this.#step(-1));
    this.rightBtn.onClick(() => this.#step(1));
    this.upStarBtn.onClick(this.#raiseStar, this);
    this.upBtn.onClick(() => this.#temper(Tempering.Once));
    this.allupBtn.onClick(() => this.#temper(Tempering.WithAll));
    this.starSearchBtn.onClick(() => FabaoCtrl.gInst().CS_10321(this.#id));
    this.helpBtn.onClick(() => ViewMgr.open(UIConstEnum.fabao_temper_attr, this.#entry));
    for (const head of [this.head, this.starHead]) head.onClick(this.#explainSkill, this);
  }

  open(entry: FabaoEntry): void {
    // The index is the id of a screen, not a position. Without one, or with an id that is not
    // among the tabs, the tempering page opens.
    const { index = UIConstEnum.fabao_temper } = entry;
    this.c1.selectedIndex = TABS.includes(index) ? TABS.indexOf(index) : TEMPER;
    this.#show(entry);
  }

  /**
   * Draws both pages, the hidden one too, so that a change of tab finds it up to date. The choice
   * of material is kept, which lets repeated single feedings go on without choosing again.
   */
  refresh(): void {
    const entry = this.#entry;
    const { name, pinzhi } = entry.cfg;
    this.nameLb.title = name;
    this.nameLb.setMarks({}, { text: `${entry.jie}阶` });
    CommonManager.setFabaoIcon(this.nameLb.leftImg, `tab${pinzhi}`);
    drawStarPage(this, entry);
    drawTemperPage(this, entry, this.#chosen);
    const dots = [canRaiseStar(entry), canTemper(entry)];
    for (const [index, isLit] of dots.entries()) {
      // The dots follow the order of TABS; a tab that has no row is passed over.
      const tab = this.baseBg.tabList.rowAt(index);
      if (tab) tab.checkNotice = isLit;
    }
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fabao_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.refresh, this);
  }

  /** A reconnection brings new entries. */
  get #entry(): FabaoEntry {
    // Falls back on the entry it was opened with when the store has none under this id.
    return FabaoCtrl.gInst().fabaoInfo[this.#shown.cfg.fbid] ?? this.#shown;
  }

  get #id(): number {
    return this.#shown.cfg.fbid;
  }

  #show(entry: FabaoEntry): void {
    this.#shown = entry;
    this.spineComp.setLiHui({ id: entry.cfg.fbzy });
    // A position chosen for one artefact must not carry over to the next; this call also draws the
    // page.
    this.#choose(NONE);
  }

  #choose(material: number): void {
    this.#chosen = material;
    this.refresh();
  }

  /**
   * Without a neighbour on that side the screen stays as it is.
   */
  #step(by: 1 | -1): void {
    const next = FabaoCtrl.gInst().getNeighbour(this.#id, by);
    if (next) this.#show(next);
  }

  /**
   * Checks the day first, then the goods, and gives one answer at most. An empty cost sends no
   * request, as there is no step to pay.
   */
  #raiseStar(): void {
    const day = dayToWaitFor(this.#entry);
    const cost = costOfStep(this.#entry);
    if (day) ViewMgr.gInst().showTips(`开服${day}天后才能觉醒`);
    else if (!CommonUtils.checkCost(cost)) ViewMgr.gInst().showTips('材料不足');
    else if (cost.length) FabaoCtrl.gInst().CS_10309(this.#id);
  }

  #temper(kind: Tempering): void {
    // With NONE the index is -1, which finds no material and so leads to the tip.
    const material = materialsOf(this.#entry)[this.#chosen];
    if (!material) {
      ViewMgr.gInst().showTips('请先选择消耗材料');
      return;
    }
    const id = Number(material.item.id);
    // Feeding with all ends the choice, even when the bag turns out to be empty. The id was read
    // before, so the request still names the right material.
    if (kind === Tempering.WithAll) this.#choose(NONE);
    if (CommonUtils.getItemCount(id)) FabaoCtrl.gInst().CS_10307(this.#id, kind, [id]);
    else ViewMgr.gInst().showTips('材料不足');
  }

  #explainSkill(): void {
    ViewMgr.open(UIConstEnum.fabao_skill_detail, { id: this.#id, star: this.#entry.star });
  }
}
