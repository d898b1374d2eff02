import { dropRun } from '@/layer/run';
import { registeredViews } from '@/ui/framework/view/viewRegistry';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { findOnScreen } from '../harness/find';
import { reach } from '../harness/reach';
import { samples } from '../samples';

/** Goes along with the built game, for tests that reach into its page. */
const testPage = {
  screens: () => registeredViews().map(({ viewName }) => viewName),
  open(name: string): void {
    const { id, data } = samples[name] ?? {};
    if (id) ViewMgr.open(id, data);
  },
  closeAll: () => ViewMgr.gInst().closeOtherView(),
  shows: (name: string) => findOnScreen(name) !== undefined,
  reach,
  dropRun,
};

export type TestPage = typeof testPage;
declare global {
  var testPage: TestPage;
}
globalThis.testPage = testPage;
