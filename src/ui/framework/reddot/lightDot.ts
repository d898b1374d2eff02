import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { UIConstEnum } from '../ids/UIConstEnum';
import { ReddotMgr } from './ReddotMgr';
import type { ReddotKey } from './ReddotVo';

/** The dots of a system that is still locked stay as they are until it opens. */
export function lightDot(system: UIConstEnum, dot: ReddotKey, isLit: () => boolean): void {
  const light = () => ReddotMgr.setValue(dot, isLit);
  if (FuncOpenCtrl.gInst().isOpen(system)) light();
  else FuncOpenCtrl.gInst().whenOpen(system, dot, light);
}
