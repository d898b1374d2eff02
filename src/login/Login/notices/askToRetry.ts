import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Obstacle } from './ViewMaintainServer';

/** Says what has failed on the way into the game, and tries again at the player's tap. */
export function askToRetry(text: string, retry: () => void): void {
  ViewMgr.open(UIConstEnum.loginMaintainServer, { text, retry } satisfies Obstacle);
}

/** Repeats a step until it succeeds. */
export async function insist(step: () => Promise<unknown>, failure: string): Promise<void> {
  try {
    await step();
  } catch (error) {
    console.warn(failure, error);
    await new Promise<void>((retry) => askToRetry(failure, retry));
    await insist(step, failure);
  }
}
