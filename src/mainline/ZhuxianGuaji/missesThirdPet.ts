import { GuideCtrl } from '@/player/Guide/GuideCtrl';

const [SUMMON, BEFORE_FIGHT, FIGHT] = [13_001, 13_007, 13_010];

/** The tutorial has three pets in its third battle: who can still summon the last one is led back to that. */
export function missesThirdPet(): boolean {
  const guide = GuideCtrl.gInst();
  return guide.step > SUMMON && guide.step < FIGHT && guide.goesBack(BEFORE_FIGHT);
}
