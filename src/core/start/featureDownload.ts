import { CtrlManager } from '@/core/ctrl/CtrlManager';
import { BinderManager } from '@/ui/framework/binding/BinderManager';

let download: () => Promise<unknown> = () => Promise.resolve();

/** Says where the features come from: the first download ends with the login. */
export function provideFeatures(source: () => Promise<unknown>): void {
  download = source;
}

/** Begins while the login screen stands. Entering a zone waits for it: from then on the features have their places. */
export async function loadFeatures(): Promise<void> {
  await download();
  BinderManager.bindAll();
  CtrlManager.instance.initCtrl();
}
