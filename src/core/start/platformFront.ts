import { findInstance } from '@/layer/classes';
import type { clientEvent, ESubmitType } from '../enums/ComConst';

/** A purchase that the game server has accepted. */
export interface PaymentOrder {
  /** The product, by its row in `chongzhi_602`. */
  readonly pay_id: number;
  readonly orderId: string;
}

/** Why the role is reported. A new one names itself: the game has no data of it yet. */
export interface RoleReport {
  readonly type: ESubmitType;
  readonly roleId?: number;
  readonly roleName?: string;
}

/** What the core and the login ask of the platform that the game runs on. */
export interface PlatformFront {
  /** The adapter that was chosen at the start. */
  readonly curPlatform: {
    readonly deviceUUid: string;
    init(): Promise<unknown>;
    /** Fails when the account can't be logged in; the login then asks the player to try again. */
    login(): Promise<unknown>;
  };
  initPlatform(): void;
  checkVersion(): void;
  logout(): void;
  pay(order: PaymentOrder): void;
  submitRoleInfo(report: RoleReport): void;
  clientEvent(event: clientEvent): void;
  getFloadConfig(): void;
  openWeb(address: string): void;
  openConsole(on: boolean): void;
  /** Calls back once the account service has said which game this is. */
  getKqUnionUid(done: (isKnown: boolean) => void): void;
}

/** The front of the platform adapters. */
export function platform(): PlatformFront | undefined {
  return findInstance('PlatformMgr');
}
