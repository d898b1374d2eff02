import type { clientEvent } from '@/core/enums/ComConst';
import { LoginParams } from '@/core/start/LoginParams';
import type { PaymentOrder, RoleReport } from '@/core/start/platformFront';
import { fetchReviewState } from '@/core/start/reviewState';
import { settings } from '@/core/start/settings';
import { host } from '@/layer/host/currentHost';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { restart } from './restart';

/** A button of the platform itself, which lies over the game. */
export interface GameClubButton {
  show(): void;
  hide(): void;
}

/** What a plain browser page offers. Adapters override what their host does in another way. */
export class BasePlatform {
  /** The device, as the login message names it. */
  deviceUUid = '';
  /** Where the customer service is a web page. */
  protected readonly servicePageChannels: readonly string[] = [];

  constructor() {
    this.getDeviceUUid();
  }

  async init(): Promise<void> {}

  async login(): Promise<unknown> {
    return undefined;
  }

  logout(): void {
    void restart();
  }

  pay(_order: PaymentOrder): void {}

  submitRoleInfo(_report: RoleReport): void {}

  /** Fills `deviceUUid`, at once or later. */
  getDeviceUUid(): void {}

  /** Opens the customer service. */
  kefuDialog(): void {
    const { servicePage } = settings();
    if (servicePage && this.servicePageChannels.includes(LoginParams.gInst().platformName))
      this.openUrl(servicePage);
    else ViewMgr.gInst().showTips('暂无在线客服');
  }

  clientEvent(_event: clientEvent, _argument?: unknown): void {}

  copyText(text: string): void {
    ViewMgr.gInst().showTips(isCopied(text) ? '复制成功' : '复制失败');
  }

  subscribeMessage(_templateIds: readonly string[]): void {}

  openConsole(_on: boolean): void {}

  onLine(): boolean {
    return host().online;
  }

  shareAppMessage(): void {}

  shareMessageGame(_first: unknown, _second: unknown): void {}

  /** Asks what the player does in the game's club; the answer is a text in JSON. */
  readGameClub(_types: readonly { readonly type: number }[], _done: (data: string) => void): void {}

  createGameClubButton(_options: object): GameClubButton | null {
    return null;
  }

  checkVersion(): void {}

  /** Asks for the review state. */
  getServerVersion(): Promise<void> {
    return fetchReviewState();
  }

  openWeb(address: string): void {
    host().openPage(address);
  }

  openUrl(_address: string): void {}

  getKqUnionUid(_done: (isKnown: boolean) => void): void {}

  getFloatConfig(): void {}

  /** Takes the host's answer to a login. */
  sdkLogin(_reply: object): void {}

  navigateTosidebar(): void {}

  addShortcut(): void {}

  requestFeedSubscribe(): void {}
}

function isCopied(text: string): boolean {
  try {
    if (host().copyText(text)) return true;
    console.log('复制到剪贴板失败');
  } catch (error) {
    console.log('复制到剪贴板失败:', error);
  }
  return false;
}
