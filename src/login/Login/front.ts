// STOPGAP until src/platform is there
import { findClass, findInstance } from '@/layer/classes';

interface Front {
  curPlatform: { init(): Promise<unknown>; login(): Promise<unknown>; deviceUUid: string };
  clientEvent(e: string): void;
  openWeb(u: string): void;
  openConsole(on: boolean): void;
  logout(): void;
  getKqUnionUid(cb: (known: boolean) => void): void;
  submitRoleInfo(r: object): void;
}
/**
 * Used when no PlatformMgr instance is found: init and login resolve at once, and logout reloads
 * the page where there is a location.
 */
const none: Front = {
  curPlatform: { init: async () => {}, login: async () => {}, deviceUUid: '' },
  clientEvent() {},
  openWeb() {},
  openConsole() {},
  logout() {
    globalThis.location?.reload();
  },
  // The callback is not called here, so nothing may depend on its answer.
  getKqUnionUid() {},
  submitRoleInfo() {},
};
/**
 * Looked up at each call, so an instance found later takes over from the fallback.
 */
export const PlatformMgr = { gInst: () => findInstance<Front>('PlatformMgr') ?? none };
interface Up {
  init(a: string, b: string): void;
  checkUpdate(): Promise<unknown>;
  retryUpdate(): void;
  startUpdate(o: object): void;
}
export const HotUpdateManager = {
  // Has no fallback: the class must be there before this is called.
  getInstance: () => (findClass('HotUpdateManager') as unknown as { getInstance(): Up }).getInstance(),
};
