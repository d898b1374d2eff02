import { findInstance } from '@/layer/classes';

/** Whether testers want to see the home screens without their buttons. */
export function isBare(): boolean {
  return findInstance<{ GMYingChangUI: boolean }>('GmCtrl')?.GMYingChangUI ?? false;
}
