import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Utils } from '@/core/utils/Utils2';
import { findClass } from '@/layer/classes';
import { guarded } from '@/layer/guarded';
import { Singleton } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { ItemStruct } from '@/protocol/ItemStruct';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType, STACKED_LAYERS } from './LayerType';
import type { Screen, ScreenClass } from './Screen';
import { UIViewController } from './UIViewController';
import type { ViewFguiBase } from './ViewFguiBase';
import { ViewLayers } from './ViewLayers';
import { ViewMask } from './ViewMask';
import { ViewStack } from './ViewStack';
import { type PendingShow, ViewVo } from './ViewVo';
import { findView, registerView, type UIVo } from './viewRegistry';

const DESTROY_CHECK_MS = 1000;
/** Closing every screen in favour of the main one spares these. */
const LASTING_LAYERS = [
  LayerType.mainBottomLayer,
  LayerType.floaterLayer,
  LayerType.towerLayer,
  LayerType.ModelWarLayer,
];

/** Owns every screen: opens them by id on their layers, stacks, hides, closes and in the end destroys them. */
export class ViewMgr extends Singleton {
  readonly layers = new ViewLayers();
  #views = new Map<string, ViewVo>();
  #closedAt = new Map<string, number>();
  #opened = 0;
  #stack = new ViewStack(this.tipsLayer, (screen) => this.#controllerOf(screen));
  #mask = new ViewMask(this.tipsLayer, (screen) => this.#controllerOf(screen));

  static register(id: number, cls: ScreenClass, data?: unknown, layer?: LayerType | null): void {
    registerView(id, cls, data, layer);
  }

  static open(id: number, data?: unknown): boolean {
    return ViewMgr.gInst().open(id, data);
  }

  static close(id: number): void {
    ViewMgr.gInst().close(id);
  }

  get tipsLayer(): UIComponent {
    return this.layers.get(LayerType.tipsLayer);
  }

  /** Called once the root stands and every package is bound. */
  initMgr(): void {
    Clock.gInst().every(DESTROY_CHECK_MS, () => this.#destroyClosed());
  }

  resizeUiRoot(): void {
    this.layers.resize();
  }

  /** True once the request has passed every check; the screen may appear later. */
  open(id: number, data?: unknown): boolean {
    const wanted = id === UIConstEnum.campBattle ? this.#campBattleStage() : id;
    if (!wanted) return false;
    const registration = findView(wanted);
    if (!registration) {
      this.showTips(`功能暂未开放${wanted}`);
      return false;
    }
    if (!FuncOpenCtrl.gInst().isOpen(wanted, true)) return false;
    return this.#showView(registration, data ?? registration.data);
  }

  #campBattleStage(): number {
    type CampBattle = { gInst(): { onZhenyingBtn2(): number } };
    const Ctrl = findClass('CampBattleCtrl') as unknown as CampBattle | undefined;
    return Ctrl ? Ctrl.gInst().onZhenyingBtn2() : UIConstEnum.campBattle;
  }

  #showView(registration: UIVo, data: unknown): boolean {
    const { id, viewName, cls } = registration;
    console.log('当前打开的界面', viewName);
    const vo = this.#views.get(viewName) ?? new ViewVo(viewName, cls, id);
    this.#views.set(viewName, vo);
    vo.uid = id;
    if (cls.checkOpen && !cls.checkOpen(data)) return false;
    vo.layerType = registration.layer;
    vo.layer = this.layers.get(registration.layer);
    if (registration.layer === LayerType.towerLayer) this.#enterHomeScreen(id);
    this.#closedAt.delete(viewName);
    const show = { data, order: ++this.#opened };
    if (vo.instance?.isShowing) this.#show(vo, show);
    else this.#loadAndShow(vo, show);
    return true;
  }

  #enterHomeScreen(id: number): void {
    this.closeViewsByLayer(this.layers.get(LayerType.towerLayer), [id]);
    GlobalCtrl.gInst().sysId = id;
  }

  #loadAndShow(vo: ViewVo, show: PendingShow): void {
    const isIndicator = vo.uid === UIConstEnum.load_ui;
    if (CommonManager.commonpkg && !isIndicator) this.open(UIConstEnum.load_ui);
    vo.pending.add(show);
    const entries = [vo.cls.pkg, ...(vo.cls.uiRes ?? [])];
    Utils.getManager().resManager.loadFguiByPathArr('fgui', entries, null, () => {
      // Closing the screen in the meantime has taken the opening back.
      if (vo.pending.delete(show)) this.#show(vo, show);
      if (!isIndicator) this.close(UIConstEnum.load_ui);
    });
  }

  #show(vo: ViewVo, { data, order }: PendingShow): void {
    guarded(() => {
      vo.instance ??= this.#makeController(vo);
      vo.instance.uid = vo.uid;
      vo.instance.order = order;
      this.addToLayer(vo.instance, vo.layer);
      vo.instance.onShow(data);
    });
  }

  #makeController(vo: ViewVo): UIViewController {
    const controller = new UIViewController(vo.cls);
    controller.viewName = vo.viewName;
    controller.layer = vo.layer;
    controller.layerType = vo.layerType;
    controller.initView();
    return controller;
  }

  /** Lays a screen on top of those opened before it. */
  addToLayer(controller: ViewFguiBase, layer: UIComponent | null): void {
    const { view } = controller;
    if (!view) return;
    const place = layer ?? this.layers.get(LayerType.uiLayer);
    view.removeFromParent();
    const above = place.children.findIndex(
      (child) => ((child as Screen).base?.order ?? 0) > controller.order,
    );
    place.addChildAt(view, above < 0 ? place.numChildren : above);
    view.visible = true;
    if (this.#isStacked(place)) this.#stack.push(controller);
    if (place === this.tipsLayer) this.#mask.changeSoon();
  }

  removeFromLayer(controller: ViewFguiBase): void {
    controller.view?.removeFromParent();
    this.#stack.remove(controller);
    if (controller.layer === this.tipsLayer) this.#mask.changeSoon();
  }

  #isStacked(layer: UIComponent): boolean {
    return STACKED_LAYERS.some((type) => this.layers.get(type) === layer);
  }

  close(id: number): void {
    const registration = findView(id);
    if (registration) this.closeView(registration.viewName);
  }

  /** Closes by view name, or by controller. */
  closeView(view: string | ViewFguiBase): void {
    const vo = this.#views.get(typeof view === 'string' ? view : view.viewName);
    if (!vo) return;
    vo.pending.clear();
    if (!vo.instance || !vo.isOpen) return;
    const { uid, viewName } = vo;
    // Set first: the screen may open itself again while it closes, which clears it.
    this.#closedAt.set(viewName, Clock.gInst().now);
    vo.instance.onHide();
    console.log('当前关闭的界面', viewName);
    GameWorld.control.notify(MsgType.close_view_fixed, uid);
  }

  closeAllExceptMainView(): void {
    const lasting = LASTING_LAYERS.map((type) => this.layers.get(type));
    this.#closeWhere((vo) => !vo.place || !lasting.includes(vo.place));
  }

  closeOtherView(exceptNames: readonly string[] | null = null): void {
    this.#closeWhere((vo) => !exceptNames?.includes(vo.viewName));
  }

  closeTipsLayer(): void {
    this.closeViewsByLayer(this.tipsLayer);
  }

  closeViewsByLayer(layer: UIComponent, keepIds: readonly number[] = []): void {
    const kept = keepIds.map((id) => findView(id)?.viewName);
    this.#closeWhere((vo) => vo.place === layer && !kept.includes(vo.viewName));
  }

  #closeWhere(matches: (vo: ViewVo) => boolean): void {
    for (const vo of [...this.#views.values()]) if (matches(vo)) this.closeView(vo.viewName);
  }

  #destroyClosed(): void {
    const now = Clock.gInst().now;
    for (const [viewName, closedAt] of [...this.#closedAt]) {
      if (now - closedAt < MainManager.gInst().destroyTime) continue;
      console.log(`销毁${viewName}界面`);
      this.#views.get(viewName)?.destroy();
      this.#views.delete(viewName);
      this.#closedAt.delete(viewName);
    }
  }

  getUIVoById(id: number): UIVo | undefined {
    return findView(id);
  }

  getViewVoByIdOrViewName(view: string | number): ViewVo | undefined {
    const name = typeof view === 'string' ? view : findView(view)?.viewName;
    return name === undefined ? undefined : this.#views.get(name);
  }

  getViewByViewName(name: string): UIViewController | null {
    return this.#views.get(name)?.instance ?? null;
  }

  getViewById(id: number): UIViewController | null {
    return this.getViewVoByIdOrViewName(id)?.instance ?? null;
  }

  /** The screen of that name among the full screens. */
  getView(viewName: string): ViewFguiBase | undefined {
    return this.#stack.find(viewName);
  }

  isShowByViewName(name: string, visibleToo = false): boolean {
    const controller = this.getViewByViewName(name);
    return !!controller?.view && controller.isShowing && (!visibleToo || controller.view.visible);
  }

  isShowById(id: number, visibleToo = false): boolean {
    const registration = findView(id);
    return !!registration && this.isShowByViewName(registration.viewName, visibleToo);
  }

  getViewCtByLayer(layer: UIComponent): number {
    return [...this.#views.values()].filter(({ instance }) => instance?.isShowing && instance.layer === layer)
      .length;
  }

  /** Opens from a pop-up, and clears the pop-ups away when a full screen came. */
  openFromTipsLayer(id: number, data?: unknown): void {
    if (this.open(id, data) && this.getViewById(id)?.layer !== this.tipsLayer) this.closeTipsLayer();
  }

  /** Whether a tap beside a pop-up closes it, from the next pop-up on. */
  setTouchBg(closes: boolean): void {
    this.#mask.isTouchBg = closes;
  }

  enterBattle(entering: boolean): void {
    const global = GlobalCtrl.gInst();
    if (entering) {
      this.closeTipsLayer();
      GameWorld.control.off(MsgType.close_view_fixed, this.exitBattleView, this);
      this.open(UIConstEnum.temp);
      global.lastId ||= global.sysId;
      global.sysId = UIConstEnum.MainLineChallenge;
      return;
    }
    this.close(UIConstEnum.temp);
    if (global.sysId !== UIConstEnum.MainLineChallenge) return;
    if (global.lastId !== global.sysId) global.sysId = global.lastId;
    if (this.#isFullScreenShowing())
      GameWorld.control.on(MsgType.close_view_fixed, this.exitBattleView, this);
    else this.#reopenLast();
  }

  exitBattleView(): void {
    if (this.#isFullScreenShowing()) return;
    const global = GlobalCtrl.gInst();
    GameWorld.control.off(MsgType.close_view_fixed, this.exitBattleView, this);
    global.sysId = global.lastId;
    this.#reopenLast();
  }

  #reopenLast(): void {
    const global = GlobalCtrl.gInst();
    if (global.lastId) this.open(global.lastId);
    global.lastId = 0;
  }

  #isFullScreenShowing(): boolean {
    return [LayerType.uiLayer, LayerType.fullLayer].some(
      (type) => this.getViewCtByLayer(this.layers.get(type)) > 0,
    );
  }

  /** A floating tip from a text, a status code or an item that was gained. */
  showTips(value: string | number | ItemStruct): void {
    if (!LoginParams.gInst().loadResComplete) return;
    const tip = typeof value === 'number' ? this.#statusText(value) : value;
    if (tip === null) return;
    if (!this.isShowById(UIConstEnum.float_tips)) this.open(UIConstEnum.float_tips, tip);
    else if (typeof tip === 'string') GameWorld.control.notify(MsgType.str_float_tips_evt, tip);
    else GameWorld.control.notify(MsgType.item_float_tips_evt, tip);
  }

  #statusText(code: number): string | null {
    const text = Config.ztm_007?.[code]?.wz;
    if (text === undefined) console.error('状态码表不存在ID', code);
    return text ?? null;
  }

  #controllerOf(screen: Screen): UIViewController | null {
    return screen.viewName ? this.getViewByViewName(screen.viewName) : null;
  }
}
