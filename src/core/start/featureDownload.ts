import { CtrlManager } from '@/core/ctrl/CtrlManager';
import { Pictures } from '@/layer/pictures/Pictures';
import { BinderManager } from '@/ui/framework/binding/BinderManager';

let download: () => Promise<unknown> = () => Promise.resolve();
/** Like all code it comes once a page, however many runs there are. */
let downloaded: Promise<unknown> | null = null;

/** Says where the features come from: the first download ends with the login. */
export function provideFeatures(source: () => Promise<unknown>): void {
  download = source;
  downloaded = null;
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
  BinderManager.bindAll();
  CtrlManager.instance.initCtrl();
}
