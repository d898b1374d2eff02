import { findOnScreen } from '@test/harness/find';
import type { Samples } from '@test/samples';
import { Clock } from '@/layer/time/Clock';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { levelConfig } from './levels';
import type { MiniGameBeeView } from './MiniGameBeeView';

const { minigameBee: id } = UIConstEnum;

/** As soon as the pieces lie there. */
function solveSoon(): void {
  const [level] = levelConfig;
  Clock.gInst().after(1000, () => {
    const view = findOnScreen('MiniGameBeeView') as MiniGameBeeView;
    if (level) view.board.shuffle({ ...level, initialOrder: '1,2,3,4,5,6,7,8,9' });
  });
}

export default {
  MiniGameBeeView: { id },
  'MiniGameBeeView.complete': { prepare: solveSoon, id, seconds: 31 },
} satisfies Samples;
