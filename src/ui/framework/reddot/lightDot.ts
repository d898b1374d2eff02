import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { UIConstEnum } from '../ids/UIConstEnum';
import { ReddotMgr } from './ReddotMgr';
import type { ReddotKey } from './ReddotVo';

/** The dots of a system that is still locked stay as they are. */
export function lightDot(system: UIConstEnum, dot: ReddotKey, isLit: () => boolean): void {
  if (FuncOpenCtrl.gInst().isOpen(system)) ReddotMgr.setValue(dot, isLit());
}
