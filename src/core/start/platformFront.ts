import { findInstance } from '@/layer/classes';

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
  pay(order: { pay_id: number; orderId: string }): void;
  submitRoleInfo(report: { type: number; roleId?: number; roleName?: string }): void;
  clientEvent(event: string): void;
  getFloadConfig(): void;
  openWeb(address: string): void;
  openConsole(on: boolean): void;
  /** Calls back once the account service has said which game this is. */
  getKqUnionUid(done: (isKnown: boolean) => void): void;
}

/** The front of the platform adapters. */
export function platform(): PlatformFront | undefined {
  return findInstance<PlatformFront>('PlatformMgr');
}
