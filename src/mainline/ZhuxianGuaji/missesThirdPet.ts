import { GuideCtrl } from '@/player/Guide/GuideCtrl';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

const FIRST_PETS = 101213;
const [SUMMON, FIGHT] = [13_001, 13_010];

/** The tutorial has three pets in its third battle: who has not summoned the last one is led back to that. */
export function missesThirdPet(): boolean {
  const guide = GuideCtrl.gInst();
  if (guide.isFinish() || guide.step <= SUMMON || guide.step >= FIGHT) return false;
  const third = CommonUtils.getConstCfg(FIRST_PETS)?.other[0]?.[2] ?? 0;
  if (guide.getYishouData(third)) return false;
  guide.step = SUMMON;
  guide.updateGuide();
  return true;
}
