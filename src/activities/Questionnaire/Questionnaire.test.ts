/*
 * Checks the way from the entry to the customer service, with the remaining time on the plate.
 */
import { startGame } from '@test/harness/Game';
import { beginActivities } from '@zone/core/activities';
import { expect, test, vi } from 'vitest';
import { openEntry } from '@/mainline/City/openEntry';
import { PlatformMgr } from '@/platform/PlatformMgr';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

test('the questionnaire leads to the customer service as long as it runs', async () => {
  const game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  // Replaced by a stub, so that the call can be counted without a real dialog.
  const openService = vi.spyOn(PlatformMgr.gInst(), 'kefuDialog').mockReturnValue();
  openEntry(UIConstEnum.questionnaire);
  await game.settle();
  // Five days is the term that the questionnaire's zone code sets.
  expect(game.read('QuestionnaireView.timeLb')).toBe('进行中：05天00时');
  await game.tap('QuestionnaireView.goBtn');
  expect(openService).toHaveBeenCalledOnce();
});
