import { FengShenBangCtrl } from './FengShenBangCtrl';
import type { PodiumPlace } from './PodiumPlace';

/** The best three of the last tournament, once it is known who they are. */
export function showPodium(places: readonly PodiumPlace[]): void {
  const ranks = FengShenBangCtrl.gInst().data31102?.ranks;
  if (!ranks) return;
  for (const [index, place] of places.entries()) place.setData(ranks[index], index + 1);
}
