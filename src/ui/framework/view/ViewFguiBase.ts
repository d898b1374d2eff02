import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Utils } from '@/core/utils/Utils2';
import { UIEvent } from '@/layer/events/UIEvent';
import { guarded } from '@/layer/guarded';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { TabController } from '../tabs/TabController';
import { LayerType } from './LayerType';
import type { Screen, ScreenClass, TopItem } from './Screen';
import { ViewMgr } from './ViewMgr';

const POP_IN_FROM = 0.6;
const POP_IN_SECONDS = 0.2;

/** Drives one screen: makes its component, shows and hides it, and gives everything back at the end. */
export class ViewFguiBase {
  view: Screen | null = null;
  viewData: unknown = null;
  viewName = '';
  /** The id of the latest opening. */
  uid = 0;
  /** The layer of the first opening; pop-in, stack and veil go by it. */
  layer: UIComponent | null = null;
  layerType = LayerType.none;
  /** Later openings lie above earlier ones. */
  order = 0;
  /** Non-zero: a tap beside the pop-up does not close it. */
  maskClickLimit = 0;
  showMask = true;
  /** From the end of the pop-in until the screen is hidden. */
  isShowing = false;
  /** From the start of a show until the screen is hidden. */
  mgrOpenFlag = false;
  /** Hides the screens below it, and is hidden by those above. */
  autoHide = true;
  topItem: TopItem | null = null;

  #shows = 0;

  constructor(readonly uiClass: ScreenClass) {
    UIRoot.gInst().view.on(UIEvent.SIZE_CHANGED, this.resize, this);
    this.view = uiClass.createInstance();
    this.view.owner = this;
  }

  initView(): void {
    if (!this.view) return;
    this.view.base = this;
    this.view.viewName = this.viewName;
    this.topItem = this.#frame?.topItem ?? this.view.topItem ?? null;
  }

  get #frame() {
    return this.view?.baseBg ?? this.view?.actBaseBg;
  }

  get #closeButton(): UIObject | undefined {
    return this.#frame?.btnCloseBase ?? this.view?.btnCloseBase;
  }

  onShow(data: unknown): void {
    const show = ++this.#shows;
    // The screen may close itself, or open itself again, while it opens.
    const goesOn = () => this.mgrOpenFlag && show === this.#shows;
    this.viewData = data;
    this.mgrOpenFlag = true;
    try {
      this.topItem?.open(this.uid);
      this.open(data);
      if (!goesOn()) return;
      this.showTween();
      this.resize();
      this.registerEvent(true);
      this.openViewEvent();
    } catch (error) {
      console.error('捕获到的异常：', error);
    }
  }

  showTween(): void {
    const { view } = this;
    if (!view) return;
    if (this.layerType !== LayerType.tipsLayer) {
      this.#shown();
      return;
    }
    view.setPivot(0.5, 0.5);
    view.setScale(POP_IN_FROM, POP_IN_FROM);
    tween(view)
      .to({ scaleX: 1, scaleY: 1 }, POP_IN_SECONDS, 'sineIn')
      .onComplete(() => this.#shown());
  }

  #shown(): void {
    this.isShowing = true;
    this.showTweenEnd();
    GameWorld.control.notify(MsgType.open_view, this.uid);
  }

  onHide(arg?: unknown): void {
    if (!this.view) return;
    this.mgrOpenFlag = false;
    this.isShowing = false;
    stopTweens(this.view);
    guarded(() => this.#frame?.close?.());
    guarded(() => this.topItem?.close());
    this.registerEvent(false);
    ViewMgr.gInst().removeFromLayer(this);
    this.close(arg);
  }

  /** Pop-ups stand in the middle, all others on the bottom edge. */
  resize(): void {
    const { view } = this;
    if (!view) return;
    if (view.resize) {
      view.resize();
      return;
    }
    const root = UIRoot.gInst().view;
    const spare = root.height - view.height;
    view.setPosition(
      (root.width - view.width) / 2,
      this.layerType === LayerType.tipsLayer ? spare / 2 : spare,
    );
  }

  registerEvent(on: boolean): void {
    const button = this.#closeButton;
    if (on) button?.on(UIEvent.CLICK, this.closeView, this);
    else button?.off(UIEvent.CLICK, this.closeView, this);
  }

  closeView(): void {
    ViewMgr.gInst().closeView(this.viewName);
  }

  openViewEvent(): void {
    GameWorld.control.notify(MsgType.open_view_fixed, this.view?.viewName);
  }

  destroy(): void {
    const { view } = this;
    if (!view) return;
    this.registerEvent(false);
    UIRoot.gInst().view.off(UIEvent.SIZE_CHANGED, this.resize, this);
    const tabs = Object.values(view).find((field) => field instanceof TabController);
    tabs?.destroy();
    view.dispose();
    this.#releasePackages();
    this.view = null;
    this.viewData = null;
    this.layer = null;
    this.topItem = null;
  }

  #releasePackages(): void {
    const { resManager } = Utils.getManager();
    for (const pkg of [...(this.uiClass.uiRes ?? []), this.uiClass.pkg]) {
      if (pkg.includes('#')) continue;
      resManager.removePkgNum(pkg);
      if (!CommonManager.isCommon(pkg) && resManager.getPkgNum(pkg) === 0) UIPackages.gInst().remove(pkg);
    }
  }

  /** For controllers with more to do. */
  open(_data: unknown): void {}
  close(_arg?: unknown): void {}
  uiShow(): void {}
  uiHide(): void {}
  showTweenEnd(): void {}
}
