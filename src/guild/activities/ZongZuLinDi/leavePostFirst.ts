import { Handler } from '@/core/utils/Handler';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

/** Nobody is in two territories: who stands guard or helps somewhere is asked before he goes on. */
export function leavePostFirst(question: string, goOn: () => void): void {
  if (!ZongZuLinDiVo.gInst().getMyZongZuLinDiState()) goOn();
  else CommonUtils.openComAlert({ text: question, onOK: Handler.create(null, goOn) });
}
