import { Requests } from '@/core/ctrl/Requests';
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { isRestToCome } from '@/core/start/featureDownload';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import { guarded } from '@/layer/guarded';
import { Singleton } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { ItemStruct } from '@/protocol/ItemStruct';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { BATTLE_SCREENS, BETWEEN_FIGHTS } from './battleScreens';
import { type Closing, ComingScreens } from './ComingScreens';
import { LASTING_LAYERS, LayerType, STACKED_LAYERS } from './LayerType';
import type { Screen } from './Screen';
import { loadPackages, releasePackages } from './screenPackages';
import { UIViewController } from './UIViewController';
import { ViewBattle } from './ViewBattle';
import type { ViewFguiBase } from './ViewFguiBase';
import { ViewLayers } from './ViewLayers';
import { ViewMask } from './ViewMask';
import { ViewStack } from './ViewStack';
import { type Opening, ViewVo } from './ViewVo';
import { findView, registerView, type UIVo } from './viewRegistry';

const DESTROY_CHECK_MS = 1000;
/** Stack and veil follow a new screen this much later, and hide what it covers. */
const COVER_MS = 30;

/** Owns every screen: opens them by id on their layers, stacks, hides, closes and in the end destroys them. */
export class ViewMgr extends Singleton {
  static readonly register = registerView;

  readonly layers = new ViewLayers();
  readonly bg = this.layers.bg;
  readonly battleLayer = this.layers.get(LayerType.battleLayer);
  readonly tipsLayer = this.layers.get(LayerType.tipsLayer);

  /** What was asked for before its code had come. */
  readonly coming = new ComingScreens(this);

  #views = new Map<string, ViewVo>();
  #openings = 0;
  #stack = new ViewStack(this.tipsLayer);
  #mask = new ViewMask(this.tipsLayer);
  #battle = new ViewBattle(this);
  #stackedLayers = STACKED_LAYERS.map((type) => this.layers.get(type));

  static open(id: number, data?: unknown): boolean {
    return ViewMgr.gInst().open(id, data);
  }

  static close(id: number): void {
    ViewMgr.gInst().close(id);
  }

  /** Called once the root stands and every package is bound. */
  initMgr(): void {
    Clock.gInst().every(DESTROY_CHECK_MS, () => this.#destroyClosed());
  }

  resizeUiRoot(): void {
    this.layers.resize();
    this.#mask.render();
  }

  /** True once the request has passed every check; the screen may appear later. */
  open(id: number, data?: unknown): boolean {
    const wanted = id === UIConstEnum.campBattle ? campBattleStage() : id;
    if (!wanted) return false;
    const registration = findView(wanted);
    if (!registration && !isRestToCome()) {
      this.showTips(`功能暂未开放${wanted}`);
      return false;
    }
    if (!FuncOpenCtrl.gInst().isOpen(wanted, true)) return false;
    if (registration) return this.#openView(registration, data ?? registration.data);
    this.coming.add(wanted, data);
    return true;
  }

  #openView(registration: UIVo, data: unknown): boolean {
    console.log('当前打开的界面', registration.viewName);
    if (registration.cls.checkOpen?.(data) === false) return false;
    if (registration.id === UIConstEnum.MainLineChallenge && this.#battle.comeBack()) return true;
    if (registration.layer === LayerType.towerLayer) this.#leaveHomeFor(registration.id);
    const vo = this.#recordOf(registration);
    const opening = { data, order: ++this.#openings };
    if (vo.instance?.isShowing) this.#show(vo, opening);
    else this.#loadAndShow(vo, opening);
    return true;
  }

  /** The home screens take turns. */
  #leaveHomeFor(id: number): void {
    this.closeViewsByLayer(this.layers.get(LayerType.towerLayer), [id]);
    GlobalCtrl.gInst().sysId = id;
  }

  #recordOf({ id, viewName, cls, layer }: UIVo): ViewVo {
    const place = this.layers.get(layer);
    const vo = this.#views.get(viewName) ?? new ViewVo(viewName, cls, place);
    this.#views.set(viewName, vo);
    vo.uid = id;
    vo.layer = place;
    vo.closedAt = null;
    return vo;
  }

  #loadAndShow(vo: ViewVo, opening: Opening): void {
    const isIndicator = vo.uid === UIConstEnum.load_ui;
    vo.pending.add(opening);
    if (CommonManager.commonpkg && !isIndicator) this.open(UIConstEnum.load_ui);
    loadPackages(vo.cls, () => {
      // Any closing in the meantime has taken the opening back.
      if (vo.pending.delete(opening)) this.#show(vo, opening);
      else releasePackages(vo.cls);
      if (!isIndicator && !this.#isAwaited()) this.close(UIConstEnum.load_ui);
    });
  }

  /** Whether another screen is still on its way. */
  #isAwaited(): boolean {
    return [...this.#views.values()].some(
      ({ uid, pending }) => uid !== UIConstEnum.load_ui && pending.size > 0,
    );
  }

  #show(vo: ViewVo, { data, order }: Opening): void {
    Requests.gInst().afterLateAnswer(() => this.#refresh(vo));
    guarded(() => {
      vo.instance ??= new UIViewController(vo.cls, vo.layer, this);
      vo.instance.uid = vo.uid;
      vo.instance.order = order;
      this.addToLayer(vo.instance, vo.layer);
      vo.instance.onShow(data);
    });
  }

  /** Lays a screen above those opened before it. */
  addToLayer(controller: ViewFguiBase, layer: UIComponent): void {
    const { view, order } = controller;
    view.removeFromParent();
    const screens = layer.children as readonly Screen[];
    const above = screens.findIndex(({ base }) => base && base.order > order);
    layer.addChildAt(view, above < 0 ? layer.numChildren : above);
    view.visible = true;
    this.#stack.remove(controller);
    if (this.#stackedLayers.includes(layer)) this.#stack.add(controller);
    this.#render(COVER_MS);
  }

  removeFromLayer(controller: ViewFguiBase): void {
    controller.view.removeFromParent();
    this.#stack.remove(controller);
    // Before the next frame is drawn: it would show nothing.
    this.#render(0);
  }

  #render(delay: number): void {
    Clock.gInst().after(delay, () => {
      this.#stack.render();
      this.#mask.render();
      for (const { instance } of [...this.#views.values()]) instance?.catchUp();
    });
  }

  close(id: number): void {
    this.coming.close(id);
    const registration = findView(id);
    if (registration) this.closeView(registration.viewName);
  }

  /** The full screens over which another one lies. */
  closeBelow(id: number): void {
    const screen = this.getViewById(id);
    if (screen) for (const covered of this.#stack.below(screen)) this.closeView(covered);
  }

  /** Several ids can share one screen: it stays when it was opened by another one. */
  closeOpenedAs(id: number): void {
    if (this.isShowById(id) && this.getViewById(id)?.uid === id) this.close(id);
  }

  /** Closes by view name, or by controller. */
  closeView(view: string | ViewFguiBase): void {
    const vo = this.#views.get(typeof view === 'string' ? view : view.viewName);
    if (!vo) return;
    vo.pending.clear();
    // Set first: the screen may open itself again while it closes, which clears it.
    vo.closedAt ??= Clock.gInst().now;
    if (!vo.instance?.mgrOpenFlag) return;
    const { uid, viewName } = vo;
    vo.instance.onHide();
    console.log('当前关闭的界面', viewName);
    MsgCenter.notify(MsgType.close_view_fixed, uid);
  }

  /** Every open screen shows what is now; what floats by has been said already. */
  refresh(): void {
    for (const vo of [...this.#views.values()]) this.#refresh(vo);
  }

  #refresh({ instance, home }: ViewVo): void {
    const isFloating = home === this.layers.get(LayerType.floaterLayer);
    if (instance?.mgrOpenFlag && !isFloating) guarded(() => instance.refresh());
  }

  /** A battle goes on meanwhile, and is found again. */
  closeAllExceptMainView(): void {
    const lasting = LASTING_LAYERS.map((type) => this.layers.get(type));
    const kept = [...BATTLE_SCREENS, ...BETWEEN_FIGHTS].map((id) => findView(id)?.viewName);
    this.#closeWhere(({ home, viewName }) => !lasting.includes(home) && !kept.includes(viewName));
  }

  closeOtherView(exceptNames: readonly string[] | null = null): void {
    this.#closeWhere((vo) => !exceptNames?.includes(vo.viewName));
  }

  closeTipsLayer(): void {
    this.closeViewsByLayer(this.tipsLayer);
  }

  closeViewsByLayer(layer: UIComponent, keepIds: readonly number[] | null = null): void {
    const kept = keepIds?.map((id) => findView(id)?.viewName);
    this.#closeWhere((vo) => vo.home === layer && !kept?.includes(vo.viewName));
  }

  #closeWhere(matches: Closing): void {
    this.coming.closeWhere(matches);
    for (const vo of [...this.#views.values()]) if (matches(vo)) guarded(() => this.closeView(vo.viewName));
  }

  #destroyClosed(): void {
    const latest = Clock.gInst().now - MainManager.gInst().destroyTime;
    for (const vo of this.#views.values()) {
      if (vo.closedAt === null || vo.closedAt > latest) continue;
      console.log(`销毁${vo.viewName}界面`);
      this.#views.delete(vo.viewName);
      vo.destroy();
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
    return this.getViewVoByIdOrViewName(name)?.instance ?? null;
  }

  getViewById(id: number): UIViewController | null {
    return this.getViewVoByIdOrViewName(id)?.instance ?? null;
  }

  /** Whether the player still waits for what it shows. */
  isComing(id: number): boolean {
    return (this.getViewVoByIdOrViewName(id)?.pending.size ?? 0) > 0;
  }

  /** A screen by its name among the stacked ones. */
  getView(viewName: string): ViewFguiBase | undefined {
    return this.#stack.find(viewName);
  }

  isShowByViewName(name: string, visibleToo = false): boolean {
    return isShown(this.getViewByViewName(name), visibleToo);
  }

  isShowById(id: number, visibleToo = false): boolean {
    return isShown(this.getViewById(id), visibleToo);
  }

  /** How many screens a layer shows, with those that are on their way. */
  getViewCtByLayer(layer: UIComponent): number {
    const views = [...this.#views.values()].filter(({ home }) => home === layer);
    return views.filter(({ instance, pending }) => instance?.isShowing || pending.size).length;
  }

  /** Opens from a pop-up, and clears the pop-ups away for a full screen. */
  openFromTipsLayer(id: number, data?: unknown): void {
    if (this.open(id, data) && findView(id)?.layer !== LayerType.tipsLayer) this.closeTipsLayer();
  }

  /** Whether a tap beside a pop-up closes it: it is forbidden from the next pop-up on, and allowed at once. */
  setTouchBg(closes: boolean): void {
    if (closes && !this.#mask.isTouchBg) this.#render(COVER_MS);
    this.#mask.isTouchBg = closes;
  }

  /** A battle begins, or its result is closed and none follows. */
  enterBattle(entering: boolean): void {
    if (entering) this.#battle.enter();
    else this.#battle.leave();
  }

  /** A floating tip from a text, a status code or something that was gained. */
  showTips(value: string | number | ItemStruct): void {
    if (!LoginParams.gInst().loadResComplete) return;
    const tip = typeof value === 'number' ? statusText(value) : value;
    if (tip === undefined) console.error('状态码表不存在ID', value);
    else if (!this.isShowById(UIConstEnum.float_tips)) this.open(UIConstEnum.float_tips, tip);
    else if (typeof tip === 'string') MsgCenter.notify(MsgType.str_float_tips_evt, tip);
    else {
      const item = CommonUtils.makeItemVo(tip.type, tip.configId, tip.num);
      MsgCenter.notify(MsgType.item_float_tips_evt, item);
    }
  }
}

function isShown(controller: ViewFguiBase | null, visibleToo: boolean): boolean {
  return !!controller?.isShowing && (!visibleToo || controller.view.visible);
}

/** The id of the camp battle's screen for its present stage; 0 while there is none. */
function campBattleStage(): number {
  const camps = findInstance('CampBattleCtrl');
  return camps ? camps.onZhenyingBtn2() : UIConstEnum.campBattle;
}

function statusText(code: number): string | undefined {
  return Config.ztm_007?.[code]?.wz;
}
