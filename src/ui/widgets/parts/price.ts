/*
 * Lays out cost plates in a column on the left and buttons from x 328 on, and returns them as one
 * record to be spread into a panel's children. The names passed in become the field names, and the
 * return type carries them on to the panel.
 */
import { column, type Part, use } from '@/layer/layout';
import type { MainBtn } from '../buttons/MainBtn';
import type { CostLb } from '../costs/CostLb';

const BUTTON = { left: 328, size: [352, 92] } as const;
const PLATE = { size: [264, 48] } as const;
const GAP = 10;

/**
 * The last row of a panel: what it costs, and beside it the golden button:
 * `...price(1140, ['costLb0', 'costLb1'], { upBtn: '升级' })`.
 */
export function price<const Cost extends string, const Button extends string>(
  top: number,
  costs: readonly Cost[],
  button: Readonly<Record<Button, string>>,
): { [Name in Cost]: Part<CostLb> } & { [Name in Button]: Part<MainBtn> } {
  // The last gap is taken off, so that the column centres on the button. Two plates are 2 * 58 -
  // 10 = 106 high and start 7 above `top`; one is 48 high and starts 22 below it.
  const height = costs.length * (PLATE.size[1] + GAP) - GAP;
  const plates = costs.map((name) => [name, use<CostLb>('Common/CostLb', PLATE)]);
  const buttons = Object.entries(button).map(([name, title]) => [
    name,
    use<MainBtn>('Common/MainBtn', { ...BUTTON, top, title: String(title) }),
  ]);
  return {
    ...column({ at: [40, top + (BUTTON.size[1] - height) / 2], gap: GAP }, Object.fromEntries(plates)),
    ...Object.fromEntries(buttons),
  };
}
