import { SchedulerManager } from '@/core/time/SchedulerManager';
import { layout, text, use } from '@/layer/layout';
import { component } from '@/layer/layout/component';
import { type PackageModule, providePackages, UIPackages } from '@/layer/layout/UIPackages';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import * as viewLayouts from '@/ui/framework/view/view.layout';
import { pass } from './pass';

/** The package "Late" takes this long to arrive; "Sample" is there from the start. */
export const LATE_MS = 500;

const CloseBt = layout({ kind: 'button', size: [80, 80], children: {} });
const btnCloseBase = use('Sample/CloseBt', { right: 0, top: 0 });
const Full = layout({ size: [720, 1280], children: { btnCloseBase } });
const hint = text({ text: '点击空白处关闭', bottom: -64 });
const PopUp = layout({ size: [400, 300], children: { btnCloseBase, hint } });

/** What has happened to the sample screens, in order: "BagView open pets". */
export const heard: string[] = [];

/** The base of a screen that notes what it is told. */
export function sampleScreen(item: 'Full' | 'PopUp', pkg: 'Sample' | 'Late' = 'Sample') {
  return class extends component<typeof Full>(pkg, item) {
    declare base: ViewFguiBase;

    open(data?: unknown): void {
      note(this, 'open', data);
    }

    close(): void {
      note(this, 'close');
    }

    uiShow(): void {
      note(this, 'show');
    }

    uiHide(): void {
      note(this, 'hide');
    }
  };
}

function note(screen: object, ...words: unknown[]): void {
  heard.push([screen.constructor.name, ...words.filter((word) => word !== undefined)].join(' '));
}

/** A fresh run with a view manager and the sample packages. */
export async function startScreens(more: PackageModule = {}): Promise<ViewMgr> {
  dropRun();
  heard.length = 0;
  const late = () => new Promise<void>((resolve) => Clock.gInst().after(LATE_MS, resolve));
  providePackages({
    Common: async () => viewLayouts,
    Sample: async () => ({ CloseBt, Full, PopUp, ...more }),
    Late: () => late().then(() => ({ Full, PopUp })),
  });
  SchedulerManager.gInst().init({});
  for (const name of ['Common', 'Sample']) UIPackages.gInst().load(name, () => {});
  await pass();
  ViewMgr.gInst().initMgr();
  return ViewMgr.gInst();
}
