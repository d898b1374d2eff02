/*
 * Fills the banner of a duel from the details in the report for the enemy and from RoleCtrl for
 * the player; FightSkin calls setData before it shows and plays the banner.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { detailsOf } from './detailsOf';
import type { SC_690 } from './Fight.messages';
import type * as Fight from './Fight.pkg';

interface Opponent {
  readonly icon: number;
  readonly frame: number;
  readonly name: string;
}

interface Duel {
  /** Which of the three bouts it is. */
  readonly index: number;
  readonly enemy: Opponent;
}

/** Announces a bout of the peak duel: who meets whom. */
export class FightStartDianFengduijueEff extends component<typeof Fight.FightStartDianFengduijueEff>(
  'Fight',
  'FightStartDianFengduijueEff',
) {
  setData(report: SC_690): void {
    const { index, enemy } = detailsOf<Duel>(report);
    const role = RoleCtrl.gInst().getRoleInfo();
    // Details without an index count as the first bout, "1/3".
    this.txt_num.text = `${index ?? 1}/3`;
    if (role) {
      this.com_myhead.setData(role.icon, role.frame);
      this.txt_myname.text = role.name;
    }
    // Hidden without an enemy, so that the head from an earlier report doesn't stay.
    this.com_enemyhead.visible = enemy !== undefined;
    if (enemy) this.com_enemyhead.setData(enemy.icon, enemy.frame);
    this.txt_enemyname.text = enemy?.name;
  }
}
