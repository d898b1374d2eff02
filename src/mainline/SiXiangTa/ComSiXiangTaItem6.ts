/*
 * Lists the artefacts of a team with their stars.
 */
import { component } from '@/layer/layout/component';
import type { MagicWeaponStruct } from '@/protocol/structs';
import type * as SiXiangTa from './SiXiangTa.pkg';

/** The artefacts of a lent team. */
export class ComSiXiangTaItem6 extends component<typeof SiXiangTa.ComSiXiangTaItem6>(
  'SiXiangTa',
  'ComSiXiangTaItem6',
) {
  setData(artefacts: readonly MagicWeaponStruct[]): void {
    // A star level of 0 is passed on as 1.
    this.list_fabao.show(artefacts, (cell, { weaponId, starLevel }) =>
      cell.setData(weaponId, starLevel || 1),
    );
  }
}
