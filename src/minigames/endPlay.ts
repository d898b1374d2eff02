import { UIRoot } from '@/layer/stage/UIRoot';
import { LastTap } from '@/layer/touch/LastTap';

/** Before the result of a game of skill shows: fingers that still play come down anywhere, and don't mean it. */
export function endPlay(): void {
  LastTap.gInst().renew(UIRoot.gInst().view);
}
