/*
 * Does the work that mini-games share, standing between the host's interface and the account
 * service. Payments, role reports and events go to the service, while settings, the clipboard and
 * news of network and memory belong to the host. A subclass supplies the host and turns its
 * subscription answers into Choices. When a role enters the game, the accepted templates go to the
 * game server and the float ball is asked for.
 */
import { type clientEvent, ESubmitType } from '@/core/enums/ComConst';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import type { PaymentOrder, RoleReport } from '@/core/start/platformFront';
import type { ChannelFamily } from '@/core/start/settings';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Config } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { BasePlatform } from '../BasePlatform';
import { besideGame } from '../besideGame';
import { orderForService } from '../reports/payment';
import { reportForService } from '../reports/role';
import { useServerList } from '../useServerList';
import { WechatCtrl } from '../Wechat/WechatCtrl';
import type { Choices } from './Choices';
import { FloatBall } from './FloatBall';
import type { MiniGameHost } from './MiniGameHost';
import type { MiniGameService } from './MiniGameService';
import { tellService } from './tellService';

const DESTROY_MS = 600_000;
/** Closed screens go sooner for a while, once memory is short. */
const HURRIED_DESTROY_MS = 60_000;
const HURRY_SECONDS = 10;
const ACCEPTED = 3;

/** A mini-game. Its host knows the account before it starts; the account service does the rest. */
export abstract class MiniGamePlatform<
  Subscriptions,
  Host extends MiniGameHost<Subscriptions>,
> extends BasePlatform {
  /** Of the latest payment, in fen. */
  protected money = 0;
  /**
   * Made as soon as the constructor of BasePlatform returns, so SDK_kq has to be in place by then.
   */
  protected readonly floatBall = new FloatBall(this.service);
  /**
   * Taken as true at first, since the host reports changes alone.
   */
  #isConnected = true;

  constructor(
    family: ChannelFamily,
    protected readonly miniGame: Host,
  ) {
    super();
    useServerList(family);
    LoginParams.gInst().isDebugModel = false;
    miniGame.onNetworkStatusChange(({ isConnected }) => {
      this.#isConnected = isConnected;
    });
    miniGame.onMemoryWarning(saveMemory);
  }

  protected get service(): MiniGameService {
    return besideGame<MiniGameService>('SDK_kq');
  }

  protected abstract choicesIn(subscriptions: Subscriptions): Choices;

  override pay(order: PaymentOrder): void {
    const details = orderForService(order);
    // Taken from the converted order, so that it agrees with the amount sent to the service.
    this.money = details.amount;
    this.service.sdkPay(details);
  }

  override submitRoleInfo(report: RoleReport): void {
    if (report.type === ESubmitType.enter) {
      this.#syncSubscriptions();
      this.getFloatConfig();
    }
    const details = reportForService(report);
    console.log('上报数据>>>>>>>>>>>>>>', JSON.stringify(details));
    this.service.sdkRole(details);
  }

  /** Tells the game server what the player has accepted in the platform's own settings. */
  #syncSubscriptions(): void {
    const params = LoginParams.gInst();
    // Emptied first, so that no earlier answers remain if the host gives none or the main switch
    // is off.
    params.itemSettings = {};
    this.miniGame.getSetting({
      withSubscriptions: true,
      success: ({ subscriptionsSetting: subscriptions }) => {
        if (!subscriptions?.mainSwitch) return;
        params.itemSettings = this.choicesIn(subscriptions);
        // itemSettings keeps the refusals too; the server gets just the accepted templates that
        // the game knows.
        WechatCtrl.gInst().CS_22501(ACCEPTED, acceptedOf(params.itemSettings));
      },
    });
  }

  override getDeviceUUid(): void {
    this.deviceUUid = String(this.service.getDeviceUUid());
  }

  override kefuDialog(): void {
    this.service.kefuDialog();
  }

  override clientEvent(event: clientEvent, argument?: unknown): void {
    tellService(this.service, event, argument);
  }

  override copyText(data: string): void {
    this.miniGame.setClipboardData({ data, success: () => ViewMgr.gInst().showTips('复制成功') });
  }

  override subscribeMessage(templateIds: readonly string[]): void {
    this.service.subcribeMessage(templateIds, ({ code }) => {
      // The reply has one code for the whole request, so its templates count as accepted together.
      if (code) WechatCtrl.gInst().CS_22501(ACCEPTED, templateIds);
    });
  }

  override onLine(): boolean {
    return this.#isConnected;
  }

  override getFloatConfig(): void {
    this.floatBall.update();
  }
}

function acceptedOf(choices: Choices): string[] {
  // Templates outside table W_118 are dropped even if accepted. With a and b in the table, the
  // choices a: 'accept', b: 'reject', x: 'accept' leave just a.
  const known = Object.values(Config.W_118).map(({ id }) => id);
  const accepted = Object.entries(choices).filter(
    ([id, choice]) => choice === 'accept' && known.includes(id),
  );
  return accepted.map(([id]) => id);
}

function saveMemory(): void {
  console.error('内存警告onMemoryWarningReceive');
  const manager = MainManager.gInst();
  manager.destroyTime = HURRIED_DESTROY_MS;
  SchedulerManager.gInst().scheduleOnce(HURRY_SECONDS, () => {
    // Goes back to the constant, not to the value found before: a second warning within the ten
    // seconds would find the short time and make it last.
    manager.destroyTime = DESTROY_MS;
  });
}
