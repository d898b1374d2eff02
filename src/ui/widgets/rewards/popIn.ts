/*
 * Lets parts grow in one after the other, and rows with a flash besides. emptyRows undoes
 * popInRows before its tweens have run out.
 */
import type { UIList } from '@/layer/list/UIList';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';
import type { SpineEffComp } from '../spine/SpineEffComp';

const SECONDS_BETWEEN = 0.1;
const GROW_SECONDS = 0.2;
const FLASH = 222;

interface FlashingRow extends UIObject {
  readonly spineComp: SpineEffComp;
}

/** The parts of a success come one after the other. */
export function popIn(part: UIObject, place: number): void {
  // Hidden at once, or the part would stand there in full while it waits for its turn.
  part.setScale(0, 0);
  part.alpha = 0;
  tween(part)
    .wait(SECONDS_BETWEEN * place)
    .to({ scaleX: 1, scaleY: 1, alpha: 1 }, GROW_SECONDS);
}

/** Each with a flash. */
export function popInRows<Row extends FlashingRow>(list: UIList<Row>): void {
  for (const [place, row] of rowsOf(list).entries()) {
    popIn(row, place);
    tween(row.spineComp)
      .wait(SECONDS_BETWEEN * (place + 1))
      .call(() => row.spineComp.setUIEff(FLASH, false));
  }
}

export function emptyRows<Row extends FlashingRow>(list: UIList<Row>): void {
  for (const row of rowsOf(list)) {
    stopTweens(row);
    // The flash waits on a tween of its own, which stopping the row's doesn't end.
    stopTweens(row.spineComp);
  }
  list.numItems = 0;
}

function rowsOf<Row extends FlashingRow>(list: UIList<Row>): Row[] {
  return Array.from({ length: list.numItems }, (_, index) => list.rowAt(index)).filter((row) => row !== null);
}
