import { ServerTime } from '@/core/time/ServerTime';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { Activation, type FabaoEntry } from './FabaoEntry';
import { FabaoRows } from './FabaoRows';

type Artefact = Pick<FabaoEntry, 'cfg'>;

export function starRow({ cfg }: Artefact, star: number): Row<'fbxj_250'> | undefined {
  return FabaoRows.gInst().stars.get(cfg.fbid)?.[star];
}

/** The five steps that lead to a star. */
export function stepsTo({ cfg }: Artefact, star: number): Row<'fbsxjd_250'>[] {
  return (
    FabaoRows.gInst()
      .steps.get(cfg.fbid)
      ?.filter((step) => step.star === star) ?? []
  );
}

/** What the next step costs; nothing at the highest star. */
export function costOfStep(entry: FabaoEntry) {
  return CommonUtils.makeItemListArr(stepsTo(entry, entry.star + 1)[entry.starStatue]?.cost ?? []);
}

/** Whether the next step brings the first awakened star. */
export function isAwakening(entry: FabaoEntry): boolean {
  const { star, starStatue, statue } = entry;
  const isLast = starStatue === stepsTo(entry, star + 1).length - 1;
  return (
    statue === Activation.Active && isLast && !starRow(entry, star)?.sfjx && !!starRow(entry, star + 1)?.sfjx
  );
}

/** The day of the server for which an awakening has to wait; 0 once it has come. */
export function dayToWaitFor(entry: FabaoEntry): number {
  const day = CommonUtils.getConstNum(Constant.FirstDayOfAwakening);
  return isAwakening(entry) && ServerTime.gInst().openDays < day ? day : 0;
}

export function canRaiseStar(entry: FabaoEntry): boolean {
  const cost = costOfStep(entry);
  return cost.length > 0 && CommonUtils.checkCost(cost) && !dayToWaitFor(entry);
}

/** The stages of its track. */
export function stagesOf({ cfg }: Artefact): Row<'fbsj_250'>[] {
  return DBRecord.fetchKvs('fbsj_250', { sj_type: cfg.sj_type });
}

export function isFullyTempered(entry: FabaoEntry): boolean {
  return entry.jie >= stagesOf(entry).length - 1;
}

/** How much of a material its present stage has had. */
export function fedTo({ stageProcessInfo }: FabaoEntry, material: number): number {
  return stageProcessInfo.find(({ type }) => type === material)?.process ?? 0;
}

export function canTemper(entry: FabaoEntry): boolean {
  if (isFullyTempered(entry)) return false;
  const needs = stagesOf(entry)[entry.jie]?.sjtj ?? [];
  return needs.some(([material, amount]) => {
    return fedTo(entry, material) < amount && CommonUtils.getItemCount(material) > 0;
  });
}

/** Whether it can be activated, raised or tempered. */
export function canGrow(entry: FabaoEntry): boolean {
  if (entry.statue !== Activation.Active) return entry.statue === Activation.Ready;
  return canRaiseStar(entry) || canTemper(entry);
}

/** Whether its page in the pictorial can be opened, or raised. */
export function canRegister({ statue, weaponManualInfo, star }: FabaoEntry): boolean {
  if (weaponManualInfo) return weaponManualInfo.manualLevel < star;
  return statue === Activation.Active;
}

/** What the star of an artefact has brought. */
export function bonusOf(entry: FabaoEntry): string {
  return `${entry.star}星激活：${starRow(entry, entry.star)?.tips ?? ''}`;
}
