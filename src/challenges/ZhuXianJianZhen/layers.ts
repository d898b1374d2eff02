import { StringUtil } from '@/core/utils/StringUtil';

export const LAYERS = 4;
/** Of each layer's board. */
export const CELLS = 25;
export const CELLS_A_ROW = 5;
/** Who may not go further has cleared the run with this one. */
export const USUAL_LAST = 3;

const NAMES = ['戮仙阵', '陷仙阵', '绝仙阵', '诛仙阵'];

export function titleOf(layer: number): string {
  return `第${StringUtil.arabicToChineseNumber(layer)}层：${NAMES[layer - 1]}`;
}
