import { LoginParams } from '@/core/start/LoginParams';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { UIPackages } from '@/layer/layout/UIPackages';
import type { TableRows } from '@/tables/Tables';
import '@/ui/framework/view/ViewLoadUI';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { pass } from './pass';
import { startWidgets } from './startWidgets';

/** A fresh run in which the view manager shows the shared dialogs, tips and pop-ups. */
export async function startPopUps(rows?: TableRows): Promise<void> {
  await startWidgets(rows);
  UIPackages.gInst().load('Reward', () => {});
  SchedulerManager.gInst().init({});
  LoginParams.gInst().loadResComplete = true;
  ViewMgr.gInst().initMgr();
  await pass();
}
