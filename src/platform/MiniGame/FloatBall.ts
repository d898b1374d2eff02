/*
 * Lays a draggable picture over the game when the account service wants one. Each update sends the
 * role's data, and the reply decides: hide the ball, load its picture or, once the button exists,
 * open customer service or a window. A touch raises the role's click count and asks again, so what
 * it opens depends on the next reply. The button is made once, then shown or hidden.
 */
import { Rectangle } from 'pixi.js';
import { pro_433_key } from '@/core/enums/ComConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { type FloatData, LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { parseJson } from '@/core/utils/parseJson';
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import type { Picture } from '@/layer/pictures/Picture';
import { UIRoot } from '@/layer/stage/UIRoot';
import { Clock } from '@/layer/time/Clock';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { IconBtn } from '@/ui/widgets/buttons/IconBtn';
import type { MiniGameService } from './MiniGameService';

/** The button that the account service may lay over the game for a role. */
export class FloatBall {
  /** After a touch it takes no other for so long. */
  restMs = 0;
  #button: IconBtn | null = null;
  #isShown = false;
  /**
   * Bars a second load while the first is under way, for replies can come faster than the picture.
   */
  #isLoading = false;
  #expiry: ScheduleEntry | undefined;

  constructor(private readonly service: MiniGameService) {}

  /** Asks how the ball should be by now. */
  update(): void {
    this.service.getFloatConfig(roleOfBall(), ({ code, data }) => {
      if (code !== 0) return;
      console.log('获取返回悬浮球结果', data);
      // A text without an inner `data` leaves the ball as it is.
      const { data: ball } = (parseJson(data) ?? {}) as { data?: FloatData };
      if (ball) this.#follow(ball);
    });
  }

  #follow(ball: FloatData): void {
    LoginParams.gInst().floatData = ball;
    this.#show(ball.is_float === 1);
    if (!this.#isShown) return;
    // The first reply that shows a ball opens nothing, but starts the loading. Once the button
    // exists, replies that show it open something at once.
    if (!this.#button) this.#load(ball.float_img);
    else if (ball.float_guide_mod === 1) this.service.kefuDialog();
    else ViewMgr.open(UIConstEnum.kova_float_ball);
    if (ball.float_expire > 0) this.#hideAfter(ball.float_expire);
  }

  #show(isShown: boolean): void {
    this.#isShown = isShown;
    if (this.#button) this.#button.visible = isShown;
    // An expiry set by an earlier reply must not hide the ball that this one shows.
    SchedulerManager.gInst().unschedule(this.#expiry);
  }

  #hideAfter(seconds: number): void {
    const end = GlobalCtrl.gInst().serverTime + seconds;
    const check = () => {
      // The server's time has to pass the end, not just reach it: 5 seconds from 100, the ball is
      // still there at 105 and goes at the first check after that. Hiding it also ends the checks.
      if (end < GlobalCtrl.gInst().serverTime) this.#show(false);
    };
    this.#expiry = SchedulerManager.gInst().schedule(check, 1);
  }

  #load(address: string): void {
    if (this.#isLoading) return;
    this.#isLoading = true;
    MainManager.gInst().resManager.loadRemoteRes(address, (error, picture) => {
      // Cleared on failure too, so that the next reply can try again.
      this.#isLoading = false;
      if (picture) this.#button = this.#make(address, picture);
      else console.log('加载悬浮球图片失败', error);
    });
  }

  #make(address: string, { width, height }: Picture): IconBtn {
    const root = UIRoot.gInst().view;
    const button = root.addChild(IconBtn.createInstance());
    button.icon = address;
    button.setSize(width, height);
    button.setPosition(root.width - width, root.height / 2);
    button.draggable = true;
    button.dragBounds = new Rectangle(0, 0, root.width, root.height);
    // The service may have withdrawn the ball while the picture was loading.
    button.visible = this.#isShown;
    button.on(UIEvent.CLICK, this.#touched, this);
    return button;
  }

  #touched(): void {
    this.#rest();
    const role = RoleCtrl.gInst().getRoleInfo();
    if (!role) return;
    const touches = { key: pro_433_key.xuanfu_qiu, value: role.clickNum };
    findInstance('SetttingController')?.CS_433(touches);
    // Raised after the report but before the update: with clickNum at 0, a touch reports 0 and
    // then asks with click_num 1.
    role.clickNum++;
    this.update();
  }

  #rest(): void {
    const button = this.#button;
    // A restMs of 0 means no rest.
    if (!button || !this.restMs) return;
    button.touchable = false;
    Clock.gInst().after(this.restMs, () => {
      button.touchable = true;
    });
  }
}

function roleOfBall() {
  const role = RoleCtrl.gInst().getRoleInfo();
  const { openDays, openServerTime } = GlobalCtrl.gInst();
  return {
    role_id: String(role?.heroId),
    level: String(role?.level),
    server_id: String(LoginParams.gInst().zoneid),
    click_num: role?.clickNum,
    server_open_day: openDays,
    server_open_time: String(openServerTime),
  };
}
