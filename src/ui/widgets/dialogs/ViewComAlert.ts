/*
 * Puts one question or notice at a time before the player and reports the answer through the
 * callbacks that came with it. A question arrives in open, which keeps it, fills the texts and
 * picks the pages for buttons and content. A tap goes through #accept or #refuse into #answer,
 * which marks the question as answered, runs the callbacks and then closes the view. close gives
 * every callback back and asks again what an interjection had pushed aside.
 */
import { remindOfLoss } from '@/core/net/connectionLost';
import type { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIRoot } from '@/layer/stage/UIRoot';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '../Common.pkg';
import { type AlertParams, CANCEL, OK, OKANDCANCEL, openComAlert } from '../common/dialogs';
import type { AnyItem } from '../common/itemLists';
import { centreOnRoot } from './centreOnRoot';

/**
 * Used as page numbers of contentCtrl, so the order must stay that of its pages in the layout:
 * plain, items, check, cost, notice. Callers pass the same numbers as contentCtrlIndex.
 */
enum Page {
  Plain,
  Items,
  Check,
  Cost,
  Notice,
}

/** What is given rather than asked for carries a plus. */
const GIVEN_ICON = 13;

/** Every question to the player, and every notice that wants an answer. */
@OrvaneViewReg(UIConstEnum.com_alert, LayerType.tipsLayer)
@OrvaneViewReg(UIConstEnum.com_alert1, LayerType.floaterLayer)
export class ViewComAlert extends component<typeof Common.ViewComAlert>('Common', 'ViewComAlert') {
  static readonly OKANDCANCEL = OKANDCANCEL;
  static readonly OK = OK;
  static readonly CANCEL = CANCEL;

  /**
   * Null while nothing is asked; #answer and close then return without doing anything.
   */
  #question: AlertParams | null = null;
  /** Comes back when the present one is gone. */
  #interrupted: AlertParams | null = null;
  /** From a tap on until the dialog asks again. */
  #isAnswered = false;

  /** Asks at once; a question that stands already gives way. */
  static showByParame(params: AlertParams): void {
    ViewMgr.open(params.layerType ? UIConstEnum.com_alert1 : UIConstEnum.com_alert, params);
  }

  /** Asks unless a question stands already. */
  static show(
    text: string,
    onOK?: Handler | null,
    option?: AlertParams['option'],
    oktext?: string,
    canceltext?: string,
    onCancel?: Handler | null,
    bgEnabled?: boolean,
    onClose?: Handler | null,
    itemListData?: readonly AnyItem[],
    title?: string,
    content1?: string,
    isCheck?: Handler | null,
    costArr?: readonly AnyItem[],
  ): void {
    // The new question is dropped here, and none of its callbacks is run.
    if (ViewMgr.gInst().isShowById(UIConstEnum.com_alert)) return;
    const callbacks = { onOK, onCancel, onClose, isCheck };
    const texts = { text, title, content1, oktext, canceltext };
    openComAlert({ ...texts, ...callbacks, option, bgEnabled, itemListData, costArr });
  }

  /**
   * Bound once for the life of the view. The listeners look up #question when they fire, so they
   * serve each later question without being bound again.
   */
  override onConstruct(): void {
    this.itemList.renderer = (index, cell) => cell.setData(this.#question?.itemListData?.[index]);
    this.okBt.on(UIEvent.CLICK, this.#accept, this);
    this.cancelBt.on(UIEvent.CLICK, this.#refuse, this);
    this.close_bg.on(UIEvent.CLICK, this.#refuse, this);
    this.checkBox.on(UIEvent.CLICK, () => this.#question?.isCheck?.runWith(this.checkBox.selected));
  }

  open(question?: AlertParams): void {
    if (!question) return;
    // Only a question that is no interjection itself is put aside. If B interjects on A and C then
    // on B, A stays the one that comes back.
    if (question.isInterjection && !this.#question?.isInterjection) this.#interrupted = this.#question;
    this.#question = question;
    this.#isAnswered = false;
    // An empty string takes the default title here too, not just a missing one.
    this.baseBg.title = question.title || '提示';
    this.okBt.title = question.oktext || '确定';
    this.cancelBt.title = question.canceltext || '取消';
    this.contentLb.text = question.text;
    this.contentLb1.text = question.content1;
    this.stateCtrl.selectedIndex = question.option ?? OKANDCANCEL;
    this.#showContent(question);
    ViewMgr.close(UIConstEnum.reconnect);
  }

  close(): void {
    const question = this.#question;
    // Emptied before any callback runs, so a close that a callback sets off finds null and does
    // not run or recover them a second time.
    this.#question = null;
    if (!question) return;
    const { onOK, onCancel, onClose, isCheck } = question;
    // For a dialog that goes away without an answer. After a tap #isAnswered is true, and onOK or
    // onCancel has had its turn instead.
    if (!this.#isAnswered) onClose?.run();
    for (const callback of [onOK, onCancel, onClose, isCheck]) callback?.recover();
    const interrupted = this.#interrupted;
    // Without this the same question would be asked again each time it is closed.
    this.#interrupted = null;
    if (interrupted) openComAlert(interrupted);
    remindOfLoss();
  }

  /** In the middle on either layer, with the whole screen as its background. */
  resize(): void {
    const { width, height } = UIRoot.gInst().view;
    centreOnRoot(this);
    // The background is a child of the dialog, so its place is undone by the dialog's own. In a
    // view 1560 high a dialog of 1280 stands at y = 140, and the background at -140. The dialog
    // must therefore be centred first.
    this.close_bg.setSize(width, height);
    this.close_bg.setPosition(-this.x, -this.y);
  }

  /**
   * List and cost are set whatever the page, so nothing of the previous question is left in them.
   */
  #showContent(question: AlertParams): void {
    const { itemListData = [], costArr = [] } = question;
    const page = pageFor(question);
    this.contentCtrl.selectedIndex = page;
    this.itemList.numItems = itemListData.length;
    this.itemList.scroll.toStart();
    this.#showCost(costArr[0], page);
  }

  #showCost(cost: AnyItem | undefined, page: Page): void {
    const icon = cost?.cfg?.icon;
    // On the items page icon 13 with a count of 50 reads "+50"; on the cost page the same item
    // reads "50".
    const sign = page === Page.Items && Number(icon) === GIVEN_ICON ? '+' : '';
    // Cleared first, since an item without an icon would otherwise keep the picture of the last
    // question.
    this.itemIcon.url = '';
    if (icon) CommonManager.setItemIconUrl(this.itemIcon, icon);
    this.itemNum.text = cost && `${sign}${cost.count}`;
  }

  #accept(): void {
    this.#answer((question) => question.onOK?.run());
  }

  /** What can only be accepted is accepted by a tap beside it too, unless it is a mere notice. */
  #refuse(): void {
    this.#answer(({ onCancel, onOK, option, contentCtrlIndex }) => {
      onCancel?.run();
      // Looks at the index that the caller gave, not at the page shown: a notice that lists items
      // stands on the items page and still counts as a notice here.
      if (option === OK && contentCtrlIndex !== Page.Notice) onOK?.run();
    });
  }

  /** The answer may have asked the next question, which then stays. */
  #answer(run: (question: AlertParams) => void): void {
    if (!this.#question) return;
    this.#isAnswered = true;
    run(this.#question);
    // A callback that leads into open has set #isAnswered back to false by now, and closing would
    // take the new question away.
    if (this.#isAnswered) ViewMgr.close(UIConstEnum.com_alert);
  }
}

/**
 * Cost goes before items, items before the check box, and that before the index given. Index 3
 * with items gives Cost, while index 4 with isCheck gives Check.
 */
function pageFor({ contentCtrlIndex = Page.Plain, itemListData, isCheck }: AlertParams): Page {
  if (contentCtrlIndex === Page.Cost) return Page.Cost;
  if (itemListData?.length) return Page.Items;
  return isCheck ? Page.Check : contentCtrlIndex;
}
