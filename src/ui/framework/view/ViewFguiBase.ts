import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { fightType } from '@/core/server/fightType';
import { UIEvent } from '@/layer/events/UIEvent';
import { guarded } from '@/layer/guarded';
import { DESIGN, UIRoot } from '@/layer/stage/UIRoot';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { stopTweens, tween } from '@/layer/tween/tween';
import { TabPages } from '../tabs/TabPages';
import { forgetChoices } from './Choice';
import { fillHeight } from './fillHeight';
import { isCovered } from './isCovered';
import { refreshScreen } from './refreshScreen';
import type { Screen, ScreenClass } from './Screen';
import type { ViewMgr } from './ViewMgr';

const POP_IN_FROM = 0.6;
/** What covers the screen shows no edges meanwhile. */
const SETTLE_FROM = 1.1;
const POP_IN_SECONDS = 0.2;

/** Drives one screen: makes its component, shows, places and hides it. */
export abstract class ViewFguiBase {
  readonly view: Screen;
  /** The id of the latest opening. */
  uid = 0;
  /** Later openings lie above earlier ones. */
  order = 0;
  /** Non-zero: a tap beside the pop-up does not close it. */
  maskClickLimit = 0;
  showMask = true;
  /** From the end of the pop-in until the screen is hidden. */
  isShowing = false;
  /** From the start of a show until the screen is hidden. */
  mgrOpenFlag = false;
  /** Hides the full screens below it, and is hidden by those above. */
  autoHide = true;

  /** What the screen was opened with; one that has gone on to something else says so. */
  data: unknown;

  #shows = 0;
  #waiting: (() => void) | null = null;

  constructor(
    readonly uiClass: ScreenClass,
    /** The layer of the first opening; pop-in, stack and bulk closes go by it. */
    readonly layer: UIComponent,
    private readonly manager: ViewMgr,
  ) {
    this.view = uiClass.createInstance();
    this.view.base = this;
    this.view._opaque ??= true;
    this.#fill();
    UIRoot.gInst().view.on(UIEvent.SIZE_CHANGED, this.resize, this);
  }

  get viewName(): string {
    return this.uiClass.name;
  }

  get #frame() {
    return this.view.baseBg ?? this.view.actBaseBg;
  }

  get #topItem() {
    return this.#frame?.topItem ?? this.view.topItem;
  }

  get #closeButton() {
    return this.#frame?.btnCloseBase ?? this.view.btnCloseBase;
  }

  get #tabs(): TabPages | undefined {
    return Object.values(this.view).find((field) => field instanceof TabPages);
  }

  get #isPopUp(): boolean {
    return this.layer === this.manager.tipsLayer;
  }

  /** As pop-ups do, unless they are as large as a full screen, frame and all. */
  get #floats(): boolean {
    const { width } = this.#frame ?? this.view;
    return this.#isPopUp && (width < DESIGN.width || this.view.height < DESIGN.height);
  }

  abstract open(data: unknown): void;
  abstract close(arg?: unknown): void;
  abstract uiShow(): void;
  abstract uiHide(): void;

  onShow(data: unknown): void {
    const show = ++this.#shows;
    this.mgrOpenFlag = true;
    this.data = data;
    try {
      this.#topItem?.open(this.uid);
      forgetChoices(this.view);
      this.open(data);
      // While it opened, the screen may have closed itself or opened itself again.
      if (!this.mgrOpenFlag || show !== this.#shows) return;
      this.showTween();
      this.resize();
      this.registerEvent(true);
      MsgCenter.notify(MsgType.open_view_fixed, this.viewName);
    } catch (error) {
      console.error('捕获到的异常：', error);
      if (this.mgrOpenFlag) this.#letLeave();
    }
  }

  /** A screen that has failed can be closed all the same. Where nothing leads out of a pop-up, it closes. */
  #letLeave(): void {
    guarded(() => this.resize());
    this.#followCloseButton(true);
    if (!this.#isPopUp) return;
    this.isShowing = true;
    this.maskClickLimit = 0;
    if (!this.#floats && !this.#closeButton) guarded(() => this.closeView());
  }

  /** The state has come anew. What the screen shows may be gone. */
  refresh(): void {
    const tabs = this.#tabs;
    if (this.uiClass.checkOpen?.(this.data) === false) this.closeView();
    else if (!tabs || this.view.refresh) refreshScreen(this.view, this.data);
    tabs?.refresh();
  }

  /**
   * For what opens by itself: it never takes the player away from something else, but waits until he looks at this
   * screen. Of several the latest counts, and none once the screen is closed.
   */
  whenSeen(action: () => void): void {
    if (!this.mgrOpenFlag) return;
    this.#waiting = action;
    this.catchUp();
  }

  /** Does what has waited, if nothing lies over the screen any more. */
  catchUp(): void {
    const action = this.#waiting;
    if (!action || !this.view.visible || fightType() || isCovered(this.view)) return;
    this.#waiting = null;
    guarded(action);
  }

  showTween(): void {
    if (!this.#isPopUp) {
      this.#shown();
      return;
    }
    this.view.setPivot(0.5, 0.5);
    const from = this.#floats ? POP_IN_FROM : SETTLE_FROM;
    this.view.setScale(from, from);
    tween(this.view)
      .to({ scaleX: 1, scaleY: 1 }, POP_IN_SECONDS, 'sineIn')
      .onComplete(() => this.#shown());
  }

  #shown(): void {
    this.isShowing = true;
    MsgCenter.notify(MsgType.open_view, this.uid);
  }

  onHide(arg?: unknown): void {
    this.mgrOpenFlag = false;
    this.isShowing = false;
    this.#waiting = null;
    stopTweens(this.view);
    guarded(() => this.#frame?.close?.());
    guarded(() => this.#topItem?.close());
    this.registerEvent(false);
    this.manager.removeFromLayer(this);
    this.close(arg);
  }

  resize(): void {
    if (this.view.resize) this.view.resize();
    else this.#place();
    this.#tabs?.resize();
  }

  #fill(): void {
    if (!this.#floats && !this.view.resize) fillHeight(this.view);
  }

  /** What floats stands in the middle, all else on the bottom edge. */
  #place(): void {
    this.#fill();
    const { view } = this;
    const root = UIRoot.gInst().view;
    const spare = root.height - view.height;
    view.setPosition((root.width - view.width) / 2, this.#floats ? spare / 2 : spare);
  }

  #followCloseButton(on: boolean): void {
    if (on) this.#closeButton?.on(UIEvent.CLICK, this.closeView, this);
    else this.#closeButton?.off(UIEvent.CLICK, this.closeView, this);
  }

  registerEvent(on: boolean): void {
    this.#followCloseButton(on);
    guarded(() => this.view.registerEvent?.(on));
  }

  closeView(): void {
    this.manager.closeView(this);
  }

  destroy(): void {
    this.registerEvent(false);
    UIRoot.gInst().view.off(UIEvent.SIZE_CHANGED, this.resize, this);
    this.#tabs?.destroy();
    this.view.dispose();
  }
}
