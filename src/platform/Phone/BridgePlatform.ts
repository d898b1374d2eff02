/*
 * Carries the requests of a phone platform to the app as named messages with JSON text, and leads
 * the app's messages back into the game. Requests go through one table of names on the way out;
 * answers are looked up in another on the way in. A login reply is brought into the common account
 * shape before the base class takes it.
 */
import type { clientEvent } from '@/core/enums/ComConst';
import type { LoginParams } from '@/core/start/LoginParams';
import { Handler } from '@/core/utils/Handler';
import { parseJson } from '@/core/utils/parseJson';
import { webAddress } from '@/layer/host/webAddress';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { besideGame } from '../besideGame';
import { restart } from '../restart';
import { eventForApp } from './eventForApp';
import type { MessageBridge } from './MessageBridge';
import { PhonePlatform, type PhoneRequest } from './PhonePlatform';

const MESSAGES: Readonly<Record<PhoneRequest, string>> = {
  login: 'sdkLogin',
  logout: 'logout',
  pay: 'orvanePay',
  reportRole: 'submitRoleInfo',
  tellUnionData: 'getKqUnionUid',
};

const LOGGED: Readonly<Partial<Record<PhoneRequest, string>>> = {
  pay: '充值参数>>>>>>>>>>>>>>',
  reportRole: '上报数据>>>>>>>>>>>>>>',
};

/** The app's answer to a login. */
interface LoginReply {
  readonly unionUid?: string;
  readonly loginToken?: string;
  readonly platformName?: string;
  readonly platform?: string;
  readonly version?: number | string;
}

/** An app that speaks with the game in messages. */
export abstract class BridgePlatform extends PhonePlatform {
  readonly #bridge = besideGame<MessageBridge>('appBridge');
  /**
   * Keyed by the names that the app sends. A name that is not here is ignored.
   */
  readonly #answers: Readonly<Record<string, (text: string) => void>> = {
    sdkLogin: (text) => this.sdkLogin(parsed(text)),
    logoutSucc: restart,
    kovaExit: () => this.#askToLeave(),
    gsetKqUnionUid: (text) => this.takeUnionData(parseJson(text) as LoginParams['unionData']),
  };

  constructor() {
    super();
    // The base constructor and the fields above have run by now, so a message that comes at once
    // finds its answer.
    this.#bridge.onMessage = (message, text) => this.#answers[message]?.(text);
  }

  protected override ask(request: PhoneRequest, details?: object): void {
    // Without details the text stays undefined, and the message goes out by its name alone.
    const text = details && JSON.stringify(details);
    if (LOGGED[request]) console.log(LOGGED[request], text);
    this.#bridge.send(MESSAGES[request], text);
  }

  override sdkLogin(reply: LoginReply): void {
    const { unionUid, loginToken, ...app } = reply;
    // The account gets the common names uid and token; the reply goes along as it came, since it
    // is what the pending login resolves with.
    void this.takeAccount({ uid: unionUid, token: loginToken, ...app }, reply);
  }

  override clientEvent(event: clientEvent, argument?: unknown): void {
    const details = eventForApp(event, argument);
    if (details) this.#bridge.send('clientEvent', JSON.stringify(details));
  }

  override openWeb(address: string): void {
    this.#open('openWeb', address);
  }

  override openUrl(address: string): void {
    this.#open('openurl', address);
  }

  #open(message: string, address: string): void {
    const url = webAddress(address);
    // An address that webAddress turns down, such as one that begins with "javascript:", sends
    // nothing.
    if (url) this.#bridge.send(message, JSON.stringify({ url }));
  }

  #askToLeave(): void {
    const onOK = Handler.create(null, () =>
      this.#bridge.send('kovaExitOK', JSON.stringify({ isExit: true })),
    );
    // As an interjection the question may come before another alert, which returns when this one
    // is cancelled.
    CommonUtils.openComAlert({ text: '是否确认退出游戏？', onOK, isInterjection: true });
  }
}

function parsed(text: string): LoginReply {
  // Text that yields no value becomes an empty reply. It has no uid, so it counts as nobody being
  // logged in.
  return (parseJson(text) ?? {}) as LoginReply;
}
