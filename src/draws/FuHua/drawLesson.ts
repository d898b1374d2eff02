import { findInstance } from '@/layer/classes';

interface Guide {
  /** It taps for the player. */
  readonly isQiangzhi: boolean;
  isFuHuaGuide(): boolean;
}

const guide = () => findInstance<Guide>('GuideCtrl');

/** The tutorial is at its lessons in drawing: only it may hatch and close. */
export function isDrawLesson(): boolean {
  return guide()?.isFuHuaGuide() ?? false;
}

export function isGuided(): boolean {
  return guide()?.isQiangzhi ?? false;
}
