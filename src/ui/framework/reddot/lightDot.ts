import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { UIConstEnum } from '../ids/UIConstEnum';
import type { ReddotEnum } from './ReddotEnum';
import { ReddotMgr } from './ReddotMgr';

/** The dots of a system that is still locked stay as they are. */
export function lightDot(system: UIConstEnum, dot: ReddotEnum, isLit: () => boolean): void {
  if (FuncOpenCtrl.gInst().isOpen(system)) ReddotMgr.setValue(dot, isLit());
}
