import { CtrlManager } from '@/core/ctrl/CtrlManager';
import * as ComConst from '@/core/enums/ComConst';
import { MainManager } from '@/core/start/MainManager';
import { UIEvent } from '@/layer/events/UIEvent';
import { host } from '@/layer/host/currentHost';
import { HostEvent } from '@/layer/host/Host';
import { useLoaderClass } from '@/layer/pictures/UILoader';
import { Singleton } from '@/layer/run';
import { DESIGN, UIRoot } from '@/layer/stage/UIRoot';
import { Clock } from '@/layer/time/Clock';
import { FguiLoader } from '@/ui/framework/binding/FguiLoader';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { MsgCenter } from './events/MsgCenter';
import { MsgType } from './events/MsgType';
import { RoleCtrl } from './role/RoleCtrl';
import { GlobalCtrl } from './server/GlobalCtrl';
import { LoginParams } from './start/LoginParams';
import { type BattleView, makeBattleView } from './start/makeBattleView';
import { platform } from './start/platformFront';
import { TouchEffect } from './start/TouchEffect';
import { tellCaptainAway } from './start/tellCaptainAway';

/** The constant that says up to which stage of the main line players come back to it; later ones see the city. */
const LAST_STAGE_OF_BEGINNERS = 101206;

/** The world: fits the screen, follows the app into the background and lets the player in. */
export class GameWorld extends Singleton {
  /** How much larger than the design the root is. */
  reverseUiScale = 1;
  /** Whole seconds of the device's clock. */
  onAppHideTimer = 0;
  onAppShowTimer = 0;
  /** Made when the player first enters the game. */
  battleview: BattleView | undefined;
  readonly #touchEffect = new TouchEffect();

  static get instance(): GameWorld {
    return GameWorld.gInst();
  }

  /** The one event bus. */
  static get control(): MsgCenter {
    return MsgCenter.gInst();
  }

  /** The seconds of the latest stay in the background; whoever has used them sets 0. */
  get backGroungTime(): number {
    return this.onAppShowTimer - this.onAppHideTimer;
  }
  set backGroungTime(away: number) {
    // It may be set during a stay, which then counts from here on.
    this.onAppShowTimer = seconds();
    this.onAppHideTimer = this.onAppShowTimer - away;
  }

  initWorld(): void {
    useLoaderClass(FguiLoader);
    this.#fit();
    ViewMgr.gInst().initMgr();
    UIRoot.gInst().view.on(UIEvent.SIZE_CHANGED, this.onWinResize, this);
    host().events.on(HostEvent.Hidden, this.onAppHide, this);
    host().events.on(HostEvent.Shown, this.onAppShow, this);
  }

  #fit(): void {
    const { width, height } = UIRoot.gInst().view;
    this.reverseUiScale = Math.max(width / DESIGN.width, height / DESIGN.height);
  }

  onWinResize(): void {
    this.#fit();
    ViewMgr.gInst().resizeUiRoot();
  }

  onAppHide(): void {
    CommonUtils.print({ title: '切后台', arg: UIRoot.gInst().view.children });
    this.#touchEffect.clear();
    if (LoginParams.gInst().isEnterGame) tellCaptainAway(true);
    this.onAppHideTimer = seconds();
  }

  onAppShow(): void {
    CommonUtils.print({ title: '回到前台' });
    GameWorld.control.notify(MsgType.app_back_update);
    tellCaptainAway(false);
    this.onAppShowTimer = seconds();
  }

  /** Asks every controller for its feature's data. */
  reqDataBeforeEnter(): void {
    CtrlManager.instance.callEach((ctrl) => ctrl.reqDataBeforeEnter());
  }

  enterGame(): void {
    LoginParams.gInst().isEnterGame = true;
    ReddotMgr.gInst().followRules();
    this.battleview ??= makeBattleView();
    ViewMgr.close(UIConstEnum.login_loading);
    ViewMgr.open(UIConstEnum.main_bottom);
    this.#openFirstScreen();
    this.#touchEffect.start();
    MainManager.gInst().soundManager.playEffect('welcome/welcome');
    platform()?.clientEvent(ComConst.clientEvent.enterGame);
  }

  #openFirstScreen(): void {
    const stage = Number(RoleCtrl.gInst().getRoleInfo()?.guanqia) || 0;
    const isBeginner = stage <= CommonUtils.getConstNum(LAST_STAGE_OF_BEGINNERS);
    const open = (id: number) => {
      ViewMgr.open(id);
      GlobalCtrl.gInst().sysId = id;
    };
    if (!isBeginner) open(UIConstEnum.main_city);
    else MainManager.gInst().spineManager.create('Monster/1001', () => open(UIConstEnum.MainLineChallenge));
  }
}

function seconds(): number {
  return Math.floor(Clock.gInst().now / 1000);
}
