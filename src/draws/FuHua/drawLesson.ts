import { GuideCtrl } from '@/player/Guide/GuideCtrl';

/** The tutorial is at its lessons in drawing: only it may hatch and close. */
export function isDrawLesson(): boolean {
  return GuideCtrl.gInst().isFuHuaGuide();
}

export function isGuided(): boolean {
  return GuideCtrl.gInst().isQiangzhi;
}
