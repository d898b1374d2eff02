import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Game } from '../harness/Game';
import { OwnAnswers } from '../OwnAnswers';
import { type Samples, samples, samplesByFeature } from '../samples';
import { ownShare } from './ownShare';

/** Added to the name of a sample: its screen as the player's own state fills it. */
export const REAL = ' as it is';

/**
 * The openings of each feature, the largest first, so that all shares are alike. They can share a game: a sample brings
 * about what it shows, whatever was there before. What is made up comes last.
 */
const features = samplesByFeature
  .map(([feature, samples]): [feature: string, names: string, openings: string[]] => {
    const openings = openingsOf(samples).toSorted((a, b) => Number(isMadeUp(a)) - Number(isMadeUp(b)));
    return [feature, openings.join(', '), openings];
  })
  .sort(([, , a], [, , b]) => b.length - a.length);

export const ownFeatures = ownShare(features);

export const ownOpenings = ownFeatures.flatMap(([, , openings]) => openings);

/** All samples; and where they show made-up news, the screen once more as it is. */
function openingsOf(samples: Samples): string[] {
  const madeUp = Object.entries(samples).filter(([, { prepare, id, taps }]) => prepare && id && !taps);
  // Without data several samples open the same.
  const real = new Map(madeUp.map(([name, sample]) => ['data' in sample ? name : sample.id, name + REAL]));
  return [...Object.keys(samples), ...real.values()];
}

/** Whether it shows what the zone knows nothing of. */
export function isMadeUp(opening: string): boolean {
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
