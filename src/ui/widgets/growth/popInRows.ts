import type { UIList } from '@/layer/list/UIList';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';
import { popIn, SECONDS_BETWEEN } from '../common/popIn';
import type { SpineEffComp } from '../spine/SpineEffComp';

interface FlashingRow extends UIObject {
  readonly spineComp: SpineEffComp;
}

/** The flash on what is new. */
export const NEWS = 222;

/** In a pop-up of success the rows appear one after the other, each with a flash. */
export function popInRows<Row extends FlashingRow>(list: UIList<Row>): void {
  for (let index = 0; index < list.numItems; index++) {
    const row = list.rowAt(index);
    if (!row) continue;
    for (const object of [row, row.spineComp]) stopTweens(object);
    popIn(row, index);
    tween<SpineEffComp>(row.spineComp)
      .wait(SECONDS_BETWEEN * (index + 1))
      .call(() => row.spineComp.setUIEff(NEWS, false));
  }
}
