/*
 * Turns the requests of a phone platform into calls of one helper class in a HarmonyOS app.
 * Answers come the other way as method calls on the adapter, which puts itself among the host's
 * globals when it is made. Both ways share the base class's pending login: a request starts it,
 * and the app's reply settles it once the account and the review state are known.
 */
import { platformName } from '@/core/enums/ComConst';
import { LoginParams } from '@/core/start/LoginParams';
import { settings } from '@/core/start/settings';
import { host } from '@/layer/host/currentHost';
import { webAddress } from '@/layer/host/webAddress';
import { LoginCtrl } from '@/login/Login/LoginCtrl';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { besideGame } from '../besideGame';
import { restart } from '../restart';
import type { HarmonyApp } from './HarmonyApp';
import { type PhoneAccount, PhonePlatform, type PhoneRequest } from './PhonePlatform';

const HELPER = 'entry/src/main/ets/sdk/KovaHelpData';

const METHODS: Readonly<Record<PhoneRequest, string>> = {
  login: 'entry/loginSdk',
  logout: 'entry/logout',
  pay: 'entry/payment',
  reportRole: 'entry/roleInfo',
  tellUnionData: 'entry/getKqUnionUid',
};

/** The app's answer to a login. */
interface LoginReply extends Omit<PhoneAccount, 'token'> {
  readonly login_token?: string;
}

/** Calls into the app, which calls the adapter back by its global name. */
export class HarmonyosNextPlatform extends PhonePlatform {
  protected override readonly serverLists = {
    [platformName.kova_qudao]: 'qudao',
    [platformName.wechat_kova_android]: 'wechat',
  } as const;

  constructor() {
    super();
    // A later adapter takes this place, so after a restart the app's calls reach the new one.
    host().globals.harmonyosNextPlatform = this;
  }

  protected override ask(request: PhoneRequest, details?: object): void {
    this.#call(METHODS[request], details && JSON.stringify(details));
  }

  /** The login chain leaves its next step to this adapter. */
  override async login(): Promise<object> {
    // Resolves after the account is stored and the review state is known. If it rejects, the
    // native step below is not taken.
    const reply = await super.login();
    LoginCtrl.gInst().nativeLogin();
    return reply;
  }

  override sdkLogin(reply: LoginReply): void {
    // The app names its token login_token, so it is copied to the name that the account uses. The
    // other fields already fit.
    void this.takeAccount({ ...reply, token: reply.login_token }, reply);
  }

  gsetKqUnionUid(data: LoginParams['unionData']): void {
    this.takeUnionData(data);
  }

  logoutSucc(): void {
    void restart();
  }

  override kefuDialog(): void {
    this.openUrl(settings().servicePage);
  }

  override copyText(text: string): void {
    // The app reports nothing back about the copy, so the tip follows the call directly.
    this.#call('entry/copyText', text);
    ViewMgr.gInst().showTips('复制成功');
  }

  override openWeb(address: string): void {
    this.openUrl(address);
  }

  override openUrl(address: string): void {
    // An address that webAddress turns down never reaches the app.
    const page = webAddress(address);
    if (page) this.#call('entry/OpenURL', page);
  }

  protected override useAccount(account: PhoneAccount): void {
    super.useAccount(account);
    // This channel's union data comes from the settings as soon as the account is used, without a
    // question to the app.
    if (account.platformName === platformName.kova_qudao)
      LoginParams.gInst().unionData = { kq_fusion_appid: settings().channelAppId };
  }

  #call(method: string, text = ''): void {
    // The app's object is looked up at each call, and the last argument asks for a synchronous
    // one.
    besideGame<HarmonyApp>('harmonyApp').call(HELPER, method, text, true);
  }
}
