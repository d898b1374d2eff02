import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { MainLineGuajiCtrl } from './MainLineGuajiCtrl';

export function clearedStage(): Row<'zhuxian_601'> | undefined {
  return Config.zhuxian_601[MainLineGuajiVo.gInst().getCurGuankaId()];
}

export function nextStage(): Row<'zhuxian_601'> | undefined {
  return Config.zhuxian_601[MainLineGuajiVo.gInst().getNextGuankaId()];
}

/** Whether no stage is left: the last one can be fought again, for its own sake. */
export function isRoadCleared(): boolean {
  const vo = MainLineGuajiVo.gInst();
  return Boolean(vo.getGuajiInfo().insId) && vo.getNextGuankaId() === vo.getCurGuankaId();
}

/** Whether the player's level is high enough for the next stage. */
export function isNextInReach(): boolean {
  return (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) >= (nextStage()?.level ?? 0);
}

/** Whether a chapter is finished whose successor has not been announced yet. */
export function isChapterDue(): boolean {
  const vo = MainLineGuajiVo.gInst();
  return (
    !isRoadCleared() && vo.isJunmzhangjie() && vo.isNottouchtheChapter[clearedStage()?.chapter ?? 0] !== false
  );
}

/** Tells of the next chapter, once. */
export function announceChapter(): void {
  const chapter = clearedStage()?.chapter ?? 0;
  ViewMgr.open(UIConstEnum.MainLineChapterPrompt);
  MainLineGuajiVo.gInst().isNottouchtheChapter = { [chapter]: false };
  MainLineGuajiCtrl.gInst().CG430(chapter);
  GameWorld.control.notify(MsgType.mainlineGuajiguanka_update);
}
