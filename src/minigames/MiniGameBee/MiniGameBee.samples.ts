/*
 * Sets up two pictures of the jigsaw: one just opened, one solved. The second waits 31 seconds,
 * past the 30 after which the button to leave appears.
 */
import { findOnScreen } from '@test/harness/find';
import type { Samples } from '@test/samples';
import { Clock } from '@/layer/time/Clock';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { levelConfig } from './levels';
import type { MiniGameBeeView } from './MiniGameBeeView';

const { minigameBee: id } = UIConstEnum;

/** As soon as the pieces lie there: their picture may take its time. */
function solveSoon(): void {
  const [level] = levelConfig;
  // Polls until pieces exist, then stops itself; dealing them in order completes the level.
  const waiting = Clock.gInst().every(100, () => {
    const view = findOnScreen('MiniGameBeeView') as MiniGameBeeView | undefined;
    if (!level || !view?.board.pieces.length) return;
    Clock.gInst().cancel(waiting);
    view.board.shuffle({ ...level, initialOrder: '1,2,3,4,5,6,7,8,9' });
  });
}

export default {
  MiniGameBeeView: { id },
  'MiniGameBeeView.complete': { prepare: solveSoon, id, seconds: 31, sweep: 'restless' },
} satisfies Samples;
