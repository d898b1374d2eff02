/*
 * Shows a list of things, marks the one that was tapped and reports its index. `open` stores the
 * choice and fills the list, whose renderer draws each cell from `#choice` and `#chosen`. A tap
 * changes `#chosen` and redraws; the buttons pass the index to a handler and close the view.
 * `close` then releases the press listeners and the handlers, so an answer must be given before
 * it.
 */
import type { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import type { YiShouSelectComp } from '@/pets/YiShou/YiShouSelectComp';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { LongPressHelper } from '@/ui/framework/helpers/LongPressHelper';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '../Common.pkg';
import type { AnyItem } from '../common/itemLists';
import { showTips } from '../common/tooltips';
import { ClaimState, type GridComStatue } from '../items/GridComStatue';
import { type Gain, isItem } from '../rewards/Gain';

/** What to choose from. */
export interface Choice {
  readonly title?: string;
  readonly contentLb?: string;
  readonly itemArr: readonly Gain[];
  /** Hear the chosen index; a cancelled choice may be none, which is -1. */
  readonly onOK?: Handler | null;
  readonly onCancel?: Handler | null;
  /** A long press on an entry tells what it is. */
  readonly longPress?: boolean;
  /** Chosen at the beginning. */
  readonly indexGou?: number;
}

/** Four lines of cells; more are scrolled. */
const MOST_HEIGHT = 468;
/**
 * Height kept below the list, added to its position and height in `open`.
 */
const FOOT = 144;

/** Lets the player choose one of several things. */
@OrvaneViewReg(UIConstEnum.comSelect, LayerType.tipsLayer)
export class ComSelect extends component<typeof Common.ComSelect>('Common', 'ComSelect') {
  #choice: Choice | null = null;
  /**
   * An index into `itemArr`, or -1 as long as nothing is chosen.
   */
  #chosen = -1;
  /** The cells that listen to presses. */
  readonly #cells = new Set<UIObject>();

  static showByParame(choice: Choice): void {
    ViewMgr.open(UIConstEnum.comSelect, choice);
  }

  override onConstruct(): void {
    // The kind of cell depends on the entry, so one list can mix items and pets. `#draw` makes the
    // same distinction and relies on it for its casts.
    this.list.rowUrl = (index) =>
      CommonManager.getCommonUrl(isItem(this.#gainAt(index)) ? 'GridComStatue' : 'YiShouSelectComp') ?? '';
    this.list.renderer = (index, cell) => this.#draw(index, cell);
    this.comfriBtn.on(UIEvent.CLICK, this.#confirm, this);
    this.cancelBtn.on(UIEvent.CLICK, this.#cancel, this);
  }

  open(choice: Choice): void {
    // Both fields must be set before `numItems`, because the cells are built from them.
    this.#choice = choice;
    this.#chosen = choice.indexGou ?? -1;
    // An empty title gets the default as well as a missing one.
    this.baseBg.title = choice.title || '提示';
    this.contentLb.text = choice.contentLb || '长按图标可查看详情';
    this.list.numItems = choice.itemArr.length;
    // The height of the dialog is derived from the fitted list, so the order matters. A list at
    // the full 468 gives its y + 468 + 144.
    this.list.fit(MOST_HEIGHT);
    this.height = this.list.y + this.list.height + FOOT;
    // Without a choice, -1 becomes 0 and the list starts at the top.
    this.list.scrollTo(Math.max(0, this.#chosen));
  }

  refresh(): void {
    this.list.redraw();
  }

  close(): void {
    // Presses were registered with a helper outside the cells and have to be removed for each of
    // them.
    for (const cell of this.#cells) LongPressHelper.clearEventsByTarget(cell);
    this.#cells.clear();
    this.#choice?.onOK?.recover();
    this.#choice?.onCancel?.recover();
  }

  #gainAt(index: number): Gain | undefined {
    return this.#choice?.itemArr[index];
  }

  #draw(index: number, cell: UIObject): void {
    const gain = this.#gainAt(index);
    const isChosen = index === this.#chosen;
    if (isItem(gain)) drawItem(cell as GridComStatue, gain, isChosen);
    else if (gain) drawPet(cell as YiShouSelectComp, gain, isChosen);
    // Cells are drawn repeatedly; the set keeps each one once.
    this.#cells.add(cell);
    const tell = () => {
      // Evaluated at the moment of the press. Pets have no explanation, even if `longPress` is
      // set.
      if (this.#choice?.longPress && isItem(gain)) showTips(gain);
    };
    // Registered anew with each drawing, because a cell can be reused for another index and the
    // callbacks hold `index` and `gain`. The first callback serves the long press, the second the
    // tap.
    LongPressHelper.register(true, cell, tell, () => this.#choose(index), this);
  }

  #choose(index: number): void {
    this.#chosen = index;
    // Redrawing moves the mark from the former entry to the new one.
    this.list.redraw();
  }

  #confirm(): void {
    // Index 0 is a valid choice, hence the comparison with 0 and no test for truth.
    if (this.#chosen < 0) ViewMgr.gInst().showTips('未选择');
    else this.#answer(this.#choice?.onOK);
  }

  #cancel(): void {
    // Passes on what is marked at that moment: -1 if nothing was tapped, but 2 if the third entry
    // was.
    this.#answer(this.#choice?.onCancel);
  }

  #answer(callback: Handler | null | undefined): void {
    // Runs before closing, since `close` calls `recover` on the handlers.
    callback?.runWith(this.#chosen);
    ViewMgr.close(UIConstEnum.comSelect);
  }
}

function drawItem(cell: GridComStatue, item: AnyItem, isChosen: boolean): void {
  // `Taken` serves here as the mark of the chosen entry.
  cell.setData(item, isChosen ? ClaimState.Taken : ClaimState.Idle);
  // Explanations come from the long press set up in `#draw`, so the grid's own are switched off.
  cell.grid.isShowTips = false;
}

function drawPet(cell: YiShouSelectComp, pet: YiShouVo, isChosen: boolean): void {
  cell.setData(pet, 0);
  cell.selected = isChosen;
}
