/*
 * Shows a group of ranks with the player's own among them, the tasks of one rank, a figure and a
 * glimpse of the pass. Opening and the update messages run the full #draw, while a tap on a rank
 * runs just #drawRank. Two rows must be kept apart: #own decides the attributes and whether the
 * player may rise, #shown decides the selection, tasks and pass cells. They are the same unless an
 * earlier rank was picked.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { Choice } from '@/ui/framework/view/Choice';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState, compareStates } from '@/ui/widgets/items/claimState';
import { MainSkinCtrl } from '../MainSkin/MainSkinCtrl';
import { TaskState } from '../Task/Task.messages';
import { TaskCtrl } from '../Task/TaskCtrl';
import type * as JinHua from './JinHua.pkg';
import { JinHuaCtrl } from './JinHuaCtrl';

const RANKS_SIDE_BY_SIDE = 3;

/**
 * A task the controller has no data for counts as running.
 */
const stateOf = (task: number): TaskState =>
  TaskCtrl.gInst().getTaskData(UIConstEnum.jinhua, task)?.state ?? TaskState.Running;

/** The player's rank on the path of evolution, and what it takes to rise. */
@OrvaneViewReg(UIConstEnum.jinhua, LayerType.tipsLayer)
export class JinHuaView extends component<typeof JinHua.JinHuaView>('JinHua', 'JinHuaView') {
  #ranks: Row<'jhrw_113'>[] = [];
  /**
   * The rank at the last draw, kept to notice a change; 0 before the first one.
   */
  #rank = 0;
  /** An earlier rank that the player looks at until he rises. */
  readonly #former = new Choice<Row<'jhrw_113'> | undefined>(
    this,
    () => undefined,
    (rank) => rank === undefined || this.#ranks.includes(rank),
  );

  override onConstruct(): void {
    this.rankList.on(UIEvent.CLICK_ITEM, this.#choose, this);
    this.upBtn.onClick(this.#rise, this);
    for (const cell of [this.freeGrid, this.paidGrid]) cell.on(UIEvent.CLICK, this.#openPass, this);
    this.previewBtn.onClick(() => ViewMgr.open(UIConstEnum.jinhua_yulan));
    this.skinBtn.onClick(() => {
      ViewMgr.open(UIConstEnum.main_skin);
      ViewMgr.close(UIConstEnum.jinhua);
    });
  }

  open(): void {
    CommonManager.setBg(this.bg, 'jinhua');
    this.skinBtn.visible = FuncOpenCtrl.gInst().isOpen(UIConstEnum.main_skin);
    this.#draw();
  }

  close(): void {
    this.spineComp.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.jinhua_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.task_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.guide, this.#rise, this);
    ReddotMgr.registerEvent(on, UIConstEnum.jinhua_zhanling, this.passRed);
    ReddotMgr.registerEvent(on, ReddotEnum.main_skin, this.skinBtn.redImg);
  }

  get #own(): Row<'jhrw_113'> {
    return rowIn(Config.jhrw_113, JinHuaCtrl.gInst().rank);
  }

  get #shown(): Row<'jhrw_113'> {
    return this.#former.value ?? this.#own;
  }

  /** The ranks stand in threes. */
  #draw(): void {
    const { rank } = JinHuaCtrl.gInst();
    // This must come before anything reads #shown, or a player who has just risen would still see
    // the rank he was looking at.
    if (rank !== this.#rank) this.#former.forget();
    this.#rank = rank;
    const all = JinHuaCtrl.gInst().getCfgData();
    // Rank 5 gives floor(4 / 3) * 3 = 3, so the entries 3 to 5 are taken, which are the ranks 4 to
    // 6. Rank 8 gives 6, and slice returns the two that are left. This relies on rank n standing
    // at index n - 1.
    const first = Math.floor((rank - 1) / RANKS_SIDE_BY_SIDE) * RANKS_SIDE_BY_SIDE;
    this.#ranks = all.slice(first, first + RANKS_SIDE_BY_SIDE);
    this.rankList.show(this.#ranks, (button, row) => button.setData(row));
    // Finishing the tasks is not enough, their rewards must be claimed too. An empty jd also
    // counts as ready, which is why the top rank is tested first when the page is chosen.
    const isReady = this.#own.jd.every((task) => stateOf(task) === TaskState.Claimed);
    if (rank >= (all.at(-1)?.id ?? 0)) this.stateCtrl.selectedPage = 'highest';
    else this.stateCtrl.selectedPage = isReady ? 'ready' : 'busy';
    this.upBtn.enabled = isReady;
    this.#drawAttributes();
    this.#drawRank();
  }

  #drawAttributes(): void {
    const [life, attack, defence, might] = this.#own.jhsx;
    // Life and attack appear as plain numbers, while defence and might are formatted by their
    // attribute type.
    this.attrLb0.text = life?.[1];
    this.attrLb1.text = attack?.[1];
    if (defence) this.attrLb2.text = AttrNameConst.getValByType(...defence);
    if (might) this.attrLb3.text = AttrNameConst.getValByType(...might);
  }

  #drawRank(): void {
    this.rankList.selectedIndex = this.#ranks.indexOf(this.#shown);
    // The model of a worn skin goes first. The || also passes over a dzmodel that is 0 or empty,
    // and then the shown rank's mxid is used, as it is when no skin row is found.
    const worn = Config.zjpf_267[MainSkinCtrl.gInst().curModel?.skinId ?? 0];
    this.spineComp.setLiHuiById({ id: worn?.dzmodel || this.#shown.mxid });
    // Equal states are ordered by id. toSorted returns a new array, so the shared config row keeps
    // its order.
    const tasks = this.#shown.jd.toSorted((a, b) => compareStates(stateOf(a), stateOf(b)) || a - b);
    this.taskList.show(tasks, (row, task) => row.setData(task));
    // The page stays 'highest' while an earlier rank is looked at, so the label has to be hidden
    // by the presence of tasks.
    this.highestLb.visible = !tasks.length;
    this.#drawPass();
  }

  /** What the pass has for the next rank. */
  #drawPass(): void {
    const path = JinHuaCtrl.gInst();
    // Also true when there are no terms at all, which hides the group as well.
    const isOver = [...path.getQsZlData().keys()].every((term) => path.checkAllBuy(term));
    this.passGroup.visible = !isOver && !CommonUtils.isIosHide();
    // While rank 5 is shown, this asks for the reward of rank 6; where there is none, the last row
    // of the pass is used.
    const row = path.getRewardById(this.#shown.id + 1) ?? path.getZlData().at(-1);
    if (!row) return;
    const { reward = [], puReward = [] } = path.jinHuaData ?? {};
    // The pass view gives the reached test as second argument; here it is fixed to false, so the
    // state depends only on whether the reward was claimed.
    const stateIn = (claimed: readonly number[]) => claimState(claimed.includes(row.jhid), false);
    this.freeGrid.setData(CommonUtils.makeItemListArr(row.award)[0], stateIn(reward));
    const isLocked = !path.isBought(row.term_id);
    this.paidGrid.setData(CommonUtils.makeItemListArr(row.award2)[0], stateIn(puReward), isLocked);
    // The click is listened for on the cell, so the grid inside it must not take the touch.
    for (const cell of [this.freeGrid, this.paidGrid]) cell.grid.touchable = false;
  }

  /**
   * Picking the own rank stores undefined, so that #shown goes on following the player. After a
   * refused tap the list has already moved its selection, and #drawRank puts it back on the shown
   * rank.
   */
  #choose(): void {
    const chosen = this.#ranks[this.rankList.selectedIndex];
    const { rank } = JinHuaCtrl.gInst();
    if (chosen && chosen.id <= rank) this.#former.value = chosen.id === rank ? undefined : chosen;
    else ViewMgr.gInst().showTips('请先完成前置进化任务');
    this.#drawRank();
  }

  #openPass(): void {
    ViewMgr.open(UIConstEnum.jinhua_zhanling, this.#shown.id);
  }

  #rise(): void {
    JinHuaCtrl.gInst().CS_183();
  }
}
