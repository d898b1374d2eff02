/*
 * Shows the result of an arena battle: both players, their scores and the items gained. The record
 * tells only who has won and what was gained; scores, changes and the rival come from
 * `TiandiBangCtrl`, which must be up to date before the view opens.
 */
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as TiandiBang from './TiandiBang.pkg';
import { TiandiBangCtrl } from './TiandiBangCtrl';

/** A battle of the arena is won: what it has done to both scores. */
@OrvaneViewReg(UIConstEnum.tiandibang_battle)
export class TiandiBangBattleView extends component<typeof TiandiBang.TiandiBangBattleView>(
  'TiandiBang',
  'TiandiBangBattleView',
) {
  open({ data, isWin }: ResultRecord): void {
    this.#showPlayers();
    const { myScore, myScoreChange, EnemyRole, enemyScoreChange } = TiandiBangCtrl.gInst();
    const enemyScore = EnemyRole?.score ?? 0;
    this.scoreLeftLb.text = `积分：${myScore}`;
    // The controller keeps the gain of the last victory through a defeat, so the change may be
    // shown only after a victory.
    this.gainLeftLb.text = isWin ? `(+${myScoreChange})` : this.unchanged[0];
    // The own score is already the new one, but the rival's dates from when he was chosen, so the
    // change is added here: 1310 - 21 = 1289.
    this.scoreRightLb.text = `积分：${isWin ? enemyScore + enemyScoreChange : enemyScore}`;
    // The number brings its own minus sign, so none is written.
    this.gainRightLb.text = isWin ? `(${enemyScoreChange})` : this.unchanged[1];
    this.rewardList.show(CommonUtils.makeItemListArr(data.itemStruct), (cell, item) => cell.setData(item));
  }

  /** What stands below both scores when nothing has changed. */
  protected get unchanged(): readonly [string, string] {
    return ['', ''];
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { titleLb, headLeft, nameLeftLb, scoreLeftLb, gainLeftLb, versus } = this;
    const { headRight, nameRightLb, scoreRightLb, gainRightLb, descLb, rewardList } = this;
    const left = [headLeft, nameLeftLb, scoreLeftLb, gainLeftLb];
    const right = [headRight, nameRightLb, scoreRightLb, gainRightLb];
    return [titleLb, ...left, versus, ...right, descLb, rewardList];
  }

  #showPlayers(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (role) this.headLeft.setData(role.icon, role.frame, role.level);
    this.nameLeftLb.text = role?.name;
    const { EnemyRole } = TiandiBangCtrl.gInst();
    // No level is passed, as `ArenaEnemyStrut` has none.
    if (EnemyRole) this.headRight.setData(EnemyRole.head, EnemyRole.headFrame);
    this.nameRightLb.text = EnemyRole?.name;
  }
}
