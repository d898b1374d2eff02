import { findInstance } from '@/layer/classes';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

interface Guide {
  guilds: string[];
  isFinish(): boolean;
  getYishouData(kind: number): unknown;
  updateGuide(): void;
}

const FIRST_PETS = 101213;
const [SUMMON, FIGHT] = [13_001, 13_010];

/** The tutorial has three pets in its third battle: who has not summoned the last one is led back to that. */
export function missesThirdPet(): boolean {
  const guide = findInstance<Guide>('GuideCtrl');
  const step = Number(guide?.guilds[0]);
  if (!guide || guide.isFinish() || !(step > SUMMON && step < FIGHT)) return false;
  const third = CommonUtils.getConstCfg(FIRST_PETS)?.other[0]?.[2] ?? 0;
  if (guide.getYishouData(third)) return false;
  guide.guilds = [String(SUMMON)];
  guide.updateGuide();
  return true;
}
