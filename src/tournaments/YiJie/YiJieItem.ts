/*
 * Draws one card from its mode and leads into that mode on a tap. setData stores the mode, and
 * later refreshes, ticks and taps all work from it. What differs between modes comes from
 * cardRuleOf, which gives an empty rule where none was set.
 */
import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { failedCondition } from '@/core/unlock/openConditions';
import { component } from '@/layer/layout/component';
import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { cardRuleOf } from './cardRules';
import type { Mode } from './modes';
import type * as YiJie from './YiJie.pkg';

/**
 * Cards fade in one after another: the one at position 3 starts after 0.36 seconds.
 */
const SECONDS_BETWEEN = 0.12;

/** The way into a mode: what can be won there, and when. */
export class YiJieItem extends component<typeof YiJie.YiJieItem, NoticeButton>(
  'YiJie',
  'YiJieItem',
  NoticeButton,
) {
  #mode: Mode | undefined;

  override onConstruct(): void {
    this.onClick(this.#enter, this);
  }

  /** Without a mode it announces that more is to come. */
  setData(mode: Mode | undefined, position: number): void {
    // Stored first, because refresh reads it.
    this.#mode = mode;
    this.touchable = mode !== undefined;
    this.refresh();
    this.t0.play(null, SECONDS_BETWEEN * position);
  }

  refresh(): void {
    if (this.#mode) this.#show(this.#mode);
    else this.state.selectedPage = 'toCome';
  }

  showTime(): void {
    const line = this.#mode && cardRuleOf(this.#mode.id).timeLine?.();
    // Without a line the texts stay as they were.
    if (line) [this.timeDes.text, this.tdtimeLb.text] = line;
  }

  #show({ id, name, rewards, crossesFrom }: Mode): void {
    const isOpen = FuncOpenCtrl.gInst().isOpen(id);
    this.state.selectedPage = isOpen ? 'open' : 'locked';
    this.greyed = !isOpen;
    // Empty when no condition fails; the label shows only in the locked state.
    this.lockLb.text = failedCondition(FuncOpenCtrl.gInst().getCfgById(id)?.open) ?? '';
    this.title = name;
    // A mode without crossesFrom never shows the flag; otherwise it shows from that open day on,
    // the day itself included.
    this.crossImg.visible =
      crossesFrom !== undefined && ServerTime.gInst().openDays >= CommonUtils.getConstNum(crossesFrom);
    CommonManager.setYijieIcon(this.getChild('icon') as UILoader, id);
    this.list.show(CommonUtils.getConstItems(rewards), (cell, item) => cell.setData(item));
    this.showTime();
  }

  #enter(): void {
    if (!this.#mode) return;
    const { id } = this.#mode;
    const { enter } = cardRuleOf(id);
    // A rule's own enter replaces both the unlock check and the opening of the screen below.
    if (enter) enter();
    else if (FuncOpenCtrl.gInst().isOpen(id, true)) ViewMgr.open(id);
  }
}
