import { GmCtrl } from '@/debug/GM/GmCtrl';

/** Whether testers want to see the home screens without their buttons. */
export function isBare(): boolean {
  return GmCtrl.gInst().GMYingChangUI;
}
