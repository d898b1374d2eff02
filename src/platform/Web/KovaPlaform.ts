/*
 * Connects the game with the account service that the web page puts beside it. The service answers
 * through callbacks with a code, where 0 means success; `login` turns this into a promise, stores
 * the account in `LoginParams` and then asks for the server version. The constructor has by then
 * fitted `LoginParams` to the channel. Payments and role reports are first converted to the form
 * that the service expects.
 */
import { ESubmitType, platformName } from '@/core/enums/ComConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import type { PaymentOrder, RoleReport } from '@/core/start/platformFront';
import type { ChannelFamily } from '@/core/start/settings';
import { host } from '@/layer/host/currentHost';
import { BasePlatform } from '../BasePlatform';
import { besideGame } from '../besideGame';
import { orderForService } from '../reports/payment';
import { reportForService } from '../reports/role';
import { withoutTokens } from '../reports/withoutTokens';
import { restart } from '../restart';
import { useServerList } from '../useServerList';
import type { WebAccount, WebService } from './WebService';

/** All others are the maker's own. */
const SERVER_LISTS: Readonly<Partial<Record<string, ChannelFamily>>> = {
  [platformName.wechat_kova_H5]: 'wechat',
  [platformName.wechat_kova_gs_H5]: 'wechat',
  [platformName.bytedance_kova_H5]: 'bytedance',
  [platformName.bytedance_kova_gs_H5]: 'bytedance',
  [platformName.kova_ios]: 'app',
  [platformName.kova_ios_tishen]: 'app',
};

/**
 * A channel that isn't listed keeps the environment that `LoginParams` already has.
 */
const ENVIRONMENTS: Readonly<Partial<Record<string, string>>> = {
  [platformName.kova_ios]: 'release',
  [platformName.kova_ios_tishen]: 'develop',
};

/**
 * Names the method of the service's `role` object that takes each type of report.
 */
const REPORTS = {
  [ESubmitType.create]: 'create',
  [ESubmitType.up_level]: 'upgrade',
  [ESubmitType.enter]: 'enter',
} as const;

/** A web page that carries the maker's account service. */
export class KovaPlaform extends BasePlatform {
  protected override readonly servicePageChannels = [
    platformName.bytedance_kova_H5,
    platformName.wechat_kova_H5,
    platformName.kova_ios_tishen,
    platformName.kova_ios,
  ];

  /**
   * For `kova_ios` this selects the server list `app` and the environment `release`. Debug mode
   * and `isShowGm` are turned off whatever they were before.
   */
  constructor() {
    super();
    const params = LoginParams.gInst();
    const channel = params.platformName;
    useServerList(SERVER_LISTS[channel] ?? 'kova');
    params.envVersion = ENVIRONMENTS[channel] ?? params.envVersion;
    params.isDebugModel = false;
    params.isShowGm = false;
  }

  override async login(): Promise<void> {
    console.log('Kova登录');
    // A refused login rejects here, so no account is stored and the server version isn't asked
    // for.
    takeAccount(await logIn());
    await this.getServerVersion();
  }

  /** Who has left the game already begins anew, even if the service keeps the account. */
  override logout(): void {
    service().logout((code) => {
      // A refusal while the player is still in the game changes nothing: the session goes on.
      if (code === 0 || !LoginParams.gInst().isEnterGame) void restart();
    });
  }

  /**
   * An open order blocks the same purchase only for a limited time, which runs on while the player
   * is at the cashier. Success renews it under its `pay_id`, so the goods can't be paid for twice
   * while they are on their way. Any other code leaves the order as it is.
   */
  override pay(order: PaymentOrder): void {
    service().pay(orderForService(order), (code, data) => {
      console.log('Kova充值回调', code, withoutTokens(data));
      // Below this cashier the game has played on.
      if (code === 0) RoleCtrl.gInst().orders.renew(order.pay_id);
    });
  }

  override submitRoleInfo(report: RoleReport): void {
    const { serverId, serverName, roleId, roleName, roleLevel, roleTime, vipLevel, power } =
      reportForService(report);
    const { role } = service();
    const call = REPORTS[report.type];
    // The values go by position and have to keep the order of `ReportRole`. Swapping two numbers,
    // such as `roleLevel` and `roleTime`, would still compile.
    role[call](serverId, serverName, roleId, roleName, roleLevel, roleTime, vipLevel, power);
  }

  /**
   * The id arrives through the callback, so `deviceUUid` may not be set yet when this returns; on
   * any code but 0 it stays as it was.
   */
  override getDeviceUUid(): void {
    service().getDeviceUUid((code, id) => {
      if (code === 0) this.deviceUUid = id;
    });
  }

  override openUrl(address: string): void {
    host().leaveFor(address);
  }
}

/**
 * Looked up at each use. On a page without the service it fails with an error that names
 * `kovaH5Sdk`.
 */
function service(): WebService {
  return besideGame<WebService>('kovaH5Sdk');
}

/** Fails when the service lets nobody in. */
function logIn(): Promise<WebAccount> {
  return new Promise((resolve, reject) => {
    service().login((code, data) => {
      // The account carries a token, so it goes through `withoutTokens` before it is logged.
      console.log('Kova登录回调', code, withoutTokens(data));
      if (code === 0) resolve(data);
      else reject(new Error(`The account service refused the login: ${code}`));
    });
  });
}

/**
 * Renames `token` to `access_token`, as `LoginParams` has a `token` of its own that would be
 * overwritten. Only the fields named here are copied, so nothing else that the service sends gets
 * into `LoginParams`.
 */
function takeAccount(account: WebAccount): void {
  const { uid, token: access_token, ip_info, cp_storage, client_type, fu_uid } = account;
  const { record_number, record_number_url } = account;
  const player = { uid, access_token, ip_info, cp_storage, client_type, fu_uid };
  Object.assign(LoginParams.gInst(), player, { record_number, record_number_url });
}
