import type { FabaoBattleItem } from './FabaoBattleItem';
import { FabaoCtrl } from './FabaoCtrl';

/** Shows in each cell what its place holds; the first cell is place 1. */
export function drawPlaces(cells: readonly FabaoBattleItem[]): void {
  const store = FabaoCtrl.gInst();
  cells.forEach((cell, index) => {
    const post = index + 1;
    const taken = store.fightWeapon.find((place) => place.post === post);
    cell.setData(store.getFabaoInfo(taken?.weaponId ?? 0), post);
  });
}
