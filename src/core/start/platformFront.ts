import { findInstance } from '@/layer/classes';

/** What the core asks of the platform that the game runs on. */
export interface PlatformFront {
  initPlatform(): void;
  checkVersion(): void;
  logout(): void;
  pay(order: { pay_id: number; orderId: string }): void;
  submitRoleInfo(report: { type: number }): void;
  clientEvent(event: string): void;
  getFloadConfig(): void;
}

/** The front of the platform adapters. */
export function platform(): PlatformFront | undefined {
  return findInstance<PlatformFront>('PlatformMgr');
}
