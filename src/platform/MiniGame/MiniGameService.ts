import type { GameClubButton } from '../BasePlatform';

/** Code 0 means success, but for `subcribeMessage`. */
interface Reply {
  readonly code: number;
}

type Done<T = unknown> = (reply: T) => void;

type PlainEvent =
  'createPage' | 'initialize' | 'selectServer' | 'finishServer' | 'enterGame' | 'gameTutorialFinish';

/** The maker's account and payment service in mini-games, which put it beside the game as "SDK_kq". */
export interface MiniGameService extends Readonly<Record<PlainEvent, () => void>> {
  sdkPay(order: object): void;
  /** Status 0 means paid. */
  onPayCallback: Done<{ readonly status: number }> | null;
  /** The amount is in fen. */
  gamePaySuccess(amount: number): void;
  sdkRole(report: object): void;
  /** The data are a text in JSON, whose own `data` is the `FloatData`. */
  getFloatConfig(query: object, done: Done<Reply & { readonly data: string }>): void;
  getDeviceUUid(): string;
  kefuDialog(): void;
  mainTask(details: object): void;
  gameLoadReportEvent(event: string): void;
  /** A code other than 0 means that the player has accepted. */
  subcribeMessage(templateIds: readonly string[], done: Done<Reply>): void;
  shareAppMessage(done: Done): void;
  shareMessageGame(first: unknown, second: unknown): void;
  createGameClubButton(options: object): GameClubButton;
  /** The data are a text in JSON. */
  gameClubDecrypt(data: unknown, done: Done<Reply & { readonly data: string }>): void;
  /** On WeChat alone. */
  userSource(done: Done): void;
  /** These on Douyin alone. */
  onFavoriteStateChange(done: Done): void;
  checkSliderGetAward(done: Done<Reply>): void;
  navigateTosidebar(done: Done): void;
  addShortcut(done: Done<Reply>): void;
}
