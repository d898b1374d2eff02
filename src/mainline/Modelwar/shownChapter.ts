import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { Config } from '@/tables/Config';

/** Whether the player has finished a chapter and gone on to the next one. */
export function hasGoneOn(): boolean {
  const vo = MainLineGuajiVo.gInst();
  return vo.isJunmzhangjie() && vo.isNottouchtheChapter[chapterOf(vo.getCurGuankaId())] === false;
}

/** The chapter whose map the player sees. */
export function shownChapter(): number {
  const vo = MainLineGuajiVo.gInst();
  return chapterOf(hasGoneOn() ? vo.getNextGuankaId() : vo.getCurGuankaId());
}

function chapterOf(stage: number): number {
  return Config.zhuxian_601[stage]?.chapter ?? 1;
}
