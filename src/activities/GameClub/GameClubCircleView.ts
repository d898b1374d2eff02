/*
 * Shows the club's tasks and lays the platform's own button over the one drawn here. A frame after
 * opening, the button is made and the platform is asked for its data, which goes through report to
 * the server. Task updates then redraw the list. While the view lives, each update checks whether
 * the platform's button may be seen.
 */
import { platformName } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { LoginParams } from '@/core/start/LoginParams';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { host } from '@/layer/host/currentHost';
import { component } from '@/layer/layout/component';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { GameClubButton } from '@/platform/BasePlatform';
import { PlatformMgr } from '@/platform/PlatformMgr';
import type { WechatHost } from '@/platform/Wechat/WechatHost';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { isCovered } from '@/ui/framework/view/isCovered';
import { clubProgress } from './clubProgress';
import type * as GameClub from './GameClub.pkg';
import { GameClubCtrl } from './GameClubCtrl';

const PORTRAIT = 304_030;

/** As the platform would answer, to try the report elsewhere. */
const SAMPLE = JSON.stringify({
  dataList: [
    { dataType: { type: 1 }, value: 1_700_000_000 },
    { dataType: { type: 4 }, value: 0 },
    { dataType: { type: 6 }, value: 1 },
    { dataType: { type: 6 }, value: 1 },
  ],
});

/** Tasks that the platform measures in the game's club. */
export class GameClubCircleView extends component<typeof GameClub.GameClubCircleView>(
  'GameClub',
  'GameClubCircleView',
) {
  /** The platform's own, over ours. */
  #club: GameClubButton | null = null;
  /**
   * The state last told to the platform, so that show and hide are called only on a change.
   */
  #isClubShown = false;
  #entering: ScheduleEntry | undefined;

  open(): void {
    CommonManager.setBg(this.bg, 'gameClub_bg2');
    this.spineComp.setData({ id: PORTRAIT });
    this.#draw();
    // By then the screen has its place.
    this.#entering = SchedulerManager.gInst().scheduleNextFrame(() => this.#enterClub());
  }

  #enterClub(): void {
    // Made once and kept when the view closes; opening this view again uses the same button.
    if (isOnWechat()) this.#club ??= PlatformMgr.gInst().createGameClubButton(this.#buttonOptions());
    this.btnClub.visible = this.#club !== null;
    // Elsewhere than on WeChat the sample stands in for the answer, and only in debug mode.
    if (this.#club) PlatformMgr.gInst().readGameClub(GameClubCtrl.gInst().getDataTypeList(), report);
    else if (!isOnWechat() && LoginParams.gInst().isDebugModel) report(SAMPLE);
  }

  /** The platform's button lies over everything: it goes while another screen needs the touches there. */
  override onUpdate(): void {
    if (this.#club) this.#showClub(!isCovered(this.btnClub));
  }

  #showClub(isShown: boolean): void {
    if (isShown === this.#isClubShown) return;
    this.#isClubShown = isShown;
    if (isShown) this.#club?.show();
    else this.#club?.hide();
  }

  close(): void {
    // If the view closes within its first frame, the button must not appear afterwards.
    SchedulerManager.gInst().unschedule(this.#entering);
    // The platform's button is no child of this view and would stay on the screen if it were not
    // hidden here.
    this.#showClub(false);
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.task_update, this.#draw, this);
  }

  #draw(): void {
    this.list.show(Object.values(Config.pyqfx_604), (row, task) => row.setData(task));
  }

  /** The platform counts in its own pixels. */
  #buttonOptions(): object {
    const { screenWidth, screenHeight } = (host().globals.wx as WechatHost).getWindowInfo();
    const root = UIRoot.gInst().view;
    // Screen pixels for one unit of the stage: 390 pixels over a root 720 wide give about 0.54,
    // and a button 196 wide becomes about 106.
    const [across, down] = [screenWidth / root.width, screenHeight / root.height];
    const { width, height } = this.btnClub;
    // The place within the root, not within the parent, because the platform knows nothing of our
    // containers.
    const { x, y } = this.btnClub.toRoot({ x: 0, y: 0 });
    const style = { left: x * across, top: y * down, width: width * across, height: height * down };
    return { type: 'text', text: ' ', style };
  }
}

const isOnWechat = () => LoginParams.gInst().platform === platformName.wechat_kova;

/**
 * The answer names types, not tasks. The list of ids gives each value its task by position, which
 * lets two tasks use the same type, as 3 and 4 do.
 */
function report(data: string): void {
  GameClubCtrl.gInst().CS_22607(clubProgress(data, GameClubCtrl.gInst().getDataIdList()));
}
