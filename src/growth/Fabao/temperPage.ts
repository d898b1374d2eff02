import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { MATERIAL_CONSTANTS } from './FabaoCtrl';
import type { FabaoEntry } from './FabaoEntry';
import type { FabaoTemperView } from './FabaoTemperView';
import { fedTo, isFullyTempered, stagesOf } from './rules';

/** A material of tempering. */
export interface Material {
  /** As much of it as the stage needs. */
  readonly item: AnyItem;
  readonly fed: number;
  /** The constant that says what it adds. */
  readonly constant: number;
  /** No stage is left that would need it. */
  readonly isDone: boolean;
}

export function materialsOf(entry: FabaoEntry): Material[] {
  const needs = stagesOf(entry)[entry.jie]?.sjtj ?? [];
  return MATERIAL_CONSTANTS.map((constant, index) => {
    const id = CommonUtils.getConstNum(constant);
    return {
      item: CommonUtils.makeItemVo(1, id, needs[index]?.[1] ?? 0),
      fed: fedTo(entry, id),
      constant,
      isDone: isFullyTempered(entry),
    };
  });
}

/** The stage of an artefact, and the materials that lead to the next one. */
export function drawTemperPage(view: FabaoTemperView, entry: FabaoEntry, chosen: number): void {
  const isDone = isFullyTempered(entry);
  view.bufflb.text = `【${entry.jie}阶激活】[color=#0b6000]${stagesOf(entry)[entry.jie]?.tips ?? ''}[/color]`;
  view.temperList.show(materialsOf(entry), (row, material, index) => row.setData(material, index === chosen));
  view.upBtn.visible = view.allupBtn.visible = !isDone;
  view.maxImg.visible = isDone;
}
