/*
 * Passes the game's platform calls on to one adapter, which knows the host. Until initPlatform()
 * has run, a plain adapter answers; afterwards the chosen one does. The methods hold no state of
 * their own and read the adapter anew at each call, so callers can keep this front and need not
 * know when the choice is made.
 */
import type { clientEvent } from '@/core/enums/ComConst';
import type { PaymentOrder, PlatformFront, RoleReport } from '@/core/start/platformFront';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { BasePlatform, type GameClubButton } from './BasePlatform';
import { chooseAdapter } from './chooseAdapter';
import { detectPlatform } from './detectPlatform';

/**
 * Adds the class to the shared type of registered classes. This is for the type checker alone; the
 * decorator below acts at run time.
 */
declare module '@/layer/classes' {
  interface Classes {
    PlatformMgr: typeof PlatformMgr;
  }
}

/** The front of everything that differs between the hosts. It chooses one adapter for the run. */
@registered
export class PlatformMgr extends Singleton implements PlatformFront {
  /**
   * Never null, so a call that comes before the choice still has a receiver.
   */
  #adapter = new BasePlatform();

  /** The adapter; a plain page's until the start has chosen. */
  get curPlatform(): BasePlatform {
    return this.#adapter;
  }

  initPlatform(): void {
    // Detection comes first, so that the choice is made on its outcome.
    detectPlatform();
    // Making an adapter can have effects: a phone adapter connects itself to the app in its
    // constructor. A second call would therefore let a new adapter take over the app's answers.
    this.#adapter = chooseAdapter();
  }

  pay(order: PaymentOrder): void {
    this.curPlatform.pay(order);
  }

  submitRoleInfo(report: RoleReport): void {
    this.curPlatform.submitRoleInfo(report);
  }

  logout(): void {
    // On a phone this sends a request, and the app's later answer restarts the game. The player
    // may still be logged in when the call returns.
    this.curPlatform.logout();
  }

  kefuDialog(): void {
    this.curPlatform.kefuDialog();
  }

  /**
   * The argument belongs to some events, such as the number of a main task; phone apps get the
   * others without it.
   */
  clientEvent(event: clientEvent, argument?: unknown): void {
    this.curPlatform.clientEvent(event, argument);
  }

  copyText(text: string): void {
    this.curPlatform.copyText(text);
  }

  subscribeMessage(templateIds: readonly string[]): void {
    this.curPlatform.subscribeMessage(templateIds);
  }

  openConsole(on: boolean): void {
    this.curPlatform.openConsole(on);
  }

  onLine(): boolean {
    return this.curPlatform.onLine();
  }

  shareAppMessage(): void {
    this.curPlatform.shareAppMessage();
  }

  shareMessageGame(first: unknown, second: unknown): void {
    this.curPlatform.shareMessageGame(first, second);
  }

  /**
   * Callers have to expect null in place of a button.
   */
  createGameClubButton(options: object): GameClubButton | null {
    return this.curPlatform.createGameClubButton(options);
  }

  readGameClub(types: readonly { readonly type: number }[], done: (data: string) => void): void {
    this.curPlatform.readGameClub(types, done);
  }

  checkVersion(): void {
    this.curPlatform.checkVersion();
  }

  openWeb(address: string): void {
    this.curPlatform.openWeb(address);
  }

  openUrl(address: string): void {
    this.curPlatform.openUrl(address);
  }

  getKqUnionUid(done: (isKnown: boolean) => void): void {
    this.curPlatform.getKqUnionUid(done);
  }

  getFloadConfig(): void {
    // The adapter spells this method with a "t", so the two names must not be taken for one.
    this.curPlatform.getFloatConfig();
  }

  /**
   * The form of the reply depends on the adapter: message apps send unionUid and loginToken,
   * HarmonyOS sends uid and login_token.
   */
  sdkLogin(reply: object): void {
    this.curPlatform.sdkLogin(reply);
  }

  navigateTosidebar(): void {
    this.curPlatform.navigateTosidebar();
  }

  addShortcut(): void {
    this.curPlatform.addShortcut();
  }

  requestFeedSubscribe(): void {
    this.curPlatform.requestFeedSubscribe();
  }
}
