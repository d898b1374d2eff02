import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Game } from '../harness/Game';
import { OwnAnswers } from '../OwnAnswers';
import { type Samples, samples, samplesByFeature } from '../samples';
import { ownShare } from './ownShare';

/** Added to the name of a sample: its screen as the player's own state fills it. */
export const REAL = ' as it is';

/**
 * Feature by feature, whose screens share buttons, and what is made up last. The largest come first, so that all shares
 * are alike.
 */
const features = samplesByFeature
  .map(([, own]) => openingsOf(own).toSorted((a, b) => Number(isMadeUp(a)) - Number(isMadeUp(b))))
  .sort((a, b) => b.length - a.length);

export const ownOpenings = ownShare(features).flat();

/** All samples; and where one shows made-up news, its screen once more as it is. */
function openingsOf(samples: Samples): string[] {
  return Object.entries(samples).flatMap(([name, { prepare, id, taps }]) =>
    prepare && id && !taps ? [name, name + REAL] : [name],
  );
}

function isMadeUp(opening: string): boolean {
  return !!samples[opening]?.prepare;
}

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
