import { CtrlManager } from '@/core/ctrl/CtrlManager';
import { Pictures } from '@/layer/pictures/Pictures';
import { BinderManager } from '@/ui/framework/binding/BinderManager';

/** It lies in one file with all that a newcomer sees first. */
const FIRST_SEEN = 'dock';

let download: () => Promise<unknown> = () => Promise.resolve();
let fetchRest = () => {};
/** Like all code it comes once a page, however many runs there are. */
let downloaded: Promise<unknown> | null = null;

/** Says where the features come from: the first download ends with the login. */
export function provideFeatures(source: () => Promise<unknown>): void {
  download = source;
  downloaded = null;
}

/** Says how to fetch what the first home can stand without. */
export function provideRest(fetch: () => void): void {
  fetchRest = fetch;
}

/** Fetches it, once a page. */
export function loadRest(): void {
  fetchRest();
  fetchRest = () => {};
}

/** Begins while the login screen stands. Entering a zone waits for it: from then on the features have their places. */
export async function loadFeatures(): Promise<void> {
  downloaded ??= download();
  try {
    await Promise.all([downloaded, Pictures.gInst().useMore()]);
  } catch (error) {
    downloaded = null;
    throw error;
  }
  Pictures.gInst()
    .find(FIRST_SEEN)
    ?.load(() => {});
  BinderManager.bindAll();
  CtrlManager.instance.initCtrl();
}
