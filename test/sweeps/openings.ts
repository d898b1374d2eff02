import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Game } from '../harness/Game';
import { OwnAnswers } from '../OwnAnswers';
import { samples } from '../samples';
import { ownShare } from './ownShare';

/** Added to the name of a sample: its screen as the player's own state fills it. */
export const REAL = ' as it is';

/** All samples; and where one shows made-up news, its screen once more as it is. */
const openings = Object.entries(samples).flatMap(([name, { prepare, id, taps }]) =>
  prepare && id && !taps ? [name, name + REAL] : [name],
);

export const ownOpenings = ownShare(openings);

/** Closes whatever is open first. */
export async function open(game: Game, opening: string): Promise<void> {
  const sample = samples[opening.replace(REAL, '')];
  FightCtrl.gInst().battle_result_close();
  ViewMgr.gInst().closeOtherView();
  OwnAnswers.gInst().end();
  await game.settle();
  if (!opening.endsWith(REAL)) sample?.prepare?.();
  if (sample?.id) ViewMgr.open(sample.id, sample.data);
  await game.settle();
  for (const target of sample?.taps ?? []) await game.tap(target);
  await game.wait(sample?.seconds ?? 0);
}
