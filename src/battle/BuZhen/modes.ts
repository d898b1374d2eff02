import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Config } from '@/tables/Config';
import { BuzhenType } from './BuzhenType';

/** The modes whose formations can be changed one after the other. */
export function offeredTypes(): BuzhenType[] {
  return Object.values(Config.buzhen_215)
    .filter(({ bq, xitong }) => bq && FuncOpenCtrl.gInst().isOpen(xitong))
    .map(({ xitong }) => xitong);
}

/** The battlefield of a mode; the main line has one for each stage. */
export function sceneOf(type: BuzhenType): string {
  if (type !== BuzhenType.MainStory) {
    return Object.values(Config.buzhen_215).find(({ xitong }) => xitong === type)?.zdcjid ?? '';
  }
  const stage = Config.zhuxian_601[MainLineGuajiVo.gInst().getNextGuankaId()];
  return Config.zdlx_008[stage?.fightid ?? 0]?.scene ?? '';
}
