import { LoginParams } from '@/core/start/LoginParams';
import type { PaymentOrder, RoleReport } from '@/core/start/platformFront';
import type { ChannelFamily } from '@/core/start/settings';
import { BasePlatform } from '../BasePlatform';
import { orderForApp } from '../reports/payment';
import { reportForApp } from '../reports/role';
import { withoutTokens } from '../reports/withoutTokens';
import { restart } from '../restart';
import { useServerList } from '../useServerList';
import { LoginButton } from './LoginButton';

/** What the game asks of the app around it. */
export type PhoneRequest = 'login' | 'logout' | 'pay' | 'reportRole' | 'tellUnionData';

/** Who has logged in to the app. */
export interface PhoneAccount {
  /** Empty when nobody has. */
  readonly uid?: string;
  readonly token?: string;
  readonly platformName?: string;
  readonly platform?: string;
  /** The version of the app. */
  readonly version?: number | string;
}

interface PendingLogin {
  resolve(reply: object): void;
  reject(reason: unknown): void;
}

/** A phone app around the game, which owns the account, the payments and the web pages. */
export abstract class PhonePlatform extends BasePlatform {
  /** The server lists of the channels; all others keep theirs. */
  protected abstract readonly serverLists: Readonly<Partial<Record<string, ChannelFamily>>>;
  #pendingLogin: PendingLogin | null = null;
  #unionDataAsked: ((isKnown: boolean) => void) | null = null;
  readonly #loginButton = new LoginButton(() => this.ask('login'));
  readonly #returnButton = new LoginButton(restart);

  constructor() {
    super();
    LoginParams.gInst().isDebugModel = false;
  }

  protected abstract ask(request: PhoneRequest, details?: object): void;

  /** Ends when the app has named an account and the review state is known. */
  override login(): Promise<object> {
    return new Promise((resolve, reject) => {
      this.#pendingLogin = { resolve, reject };
      console.log('Kova请求登录');
      this.ask('login');
    });
  }

  /** The app answers when it is done. Who has left the game already can begin anew without an answer. */
  override logout(): void {
    this.ask('logout');
    if (!LoginParams.gInst().isEnterGame) this.#returnButton.show();
  }

  override pay(order: PaymentOrder): void {
    this.ask('pay', orderForApp(order));
  }

  override submitRoleInfo(report: RoleReport): void {
    this.ask('reportRole', reportForApp(report));
  }

  override getKqUnionUid(done: (isKnown: boolean) => void): void {
    this.#unionDataAsked = done;
    this.ask('tellUnionData');
  }

  protected async takeAccount(account: PhoneAccount, reply: object): Promise<void> {
    if (!account.uid) {
      this.#loginButton.show();
      console.log('Kova登录回调失败', withoutTokens(reply));
      return;
    }
    this.#loginButton.hide();
    this.useAccount(account);
    console.log('Kova登录回调成功', withoutTokens(reply));
    try {
      await this.getServerVersion();
    } catch (error) {
      this.#pendingLogin?.reject(error);
      return;
    }
    const params = LoginParams.gInst();
    params.audit_state = Number(Number(params.nativeVersion) >= params.audit_state);
    this.#pendingLogin?.resolve(reply);
  }

  protected useAccount({ uid, token, platformName, platform, version }: PhoneAccount): void {
    const account = { uid, token, platformName, platform, nativeVersion: Number(version) };
    Object.assign(LoginParams.gInst(), account);
    useServerList(this.serverLists[platformName ?? '']);
  }

  protected takeUnionData(data: LoginParams['unionData']): void {
    LoginParams.gInst().unionData = data;
    if (!data) return;
    this.#unionDataAsked?.(true);
    this.#unionDataAsked = null;
  }
}
