import { CtrlManager } from '@/core/ctrl/CtrlManager';
import { Pictures } from '@/layer/pictures/Pictures';
import { BinderManager } from '@/ui/framework/binding/BinderManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

type Download = () => Promise<unknown>;

/** They lie in two files, a coarse and a fine one, with all that a newcomer sees first. */
const FIRST_SEEN = ['dock', 'disc'];

let downloadFeatures: Download = () => Promise.resolve();
let downloadRest: Download | null = null;

/** Says where the features come from: the first download ends with the login. */
export function provideFeatures(download: Download): void {
  downloadFeatures = once(download);
}

/** Says where all comes from that the first home can stand without: most screens. */
export function provideRest(download: Download): void {
  downloadRest = once(download);
}

/** Begins while the login screen stands. Entering a zone waits for it: from then on the features have their places. */
export async function loadFeatures(): Promise<void> {
  await Promise.all([downloadFeatures(), findPictures()]);
  BinderManager.bindAll();
  CtrlManager.instance.initCtrl();
}

async function findPictures(): Promise<void> {
  await Pictures.gInst().useMore();
  for (const path of FIRST_SEEN)
    Pictures.gInst()
      .find(path)
      ?.load(() => {});
}

/** Whether there are screens that can't open yet. */
export function isRestToCome(): boolean {
  return downloadRest !== null;
}

/** Begins when the first home stands, or with the first screen that the player asks for. */
export async function loadRest(): Promise<void> {
  await downloadRest?.();
  downloadRest = null;
  BinderManager.bindAll();
  ViewMgr.gInst().coming.openAll();
}

/** Like all code it comes once a page, however many runs there are. What was lost is asked for again. */
function once(download: Download): Download {
  let running: Promise<unknown> | null = null;
  return async () => {
    running ??= download();
    try {
      await running;
    } catch (error) {
      running = null;
      throw error;
    }
  };
}
