/*
 * Opens a lost duel with everything the won one shows and adds a list of ways to grow stronger.
 * Passing QieCuoBattleView as the base brings its button handlers and sharing along, so this
 * layout needs the children that the base class uses.
 */
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { waysToGrow } from '../JieSuan/waysToGrow';
import type * as Player from './Player.pkg';
import { QieCuoBattleView } from './QieCuoBattleView';

/** A duel is lost: the same, with the ways to become stronger. */
@OrvaneViewReg(UIConstEnum.qiecuo_fail)
export class QieCuoFailView extends component<typeof Player.QieCuoFailView, QieCuoBattleView>(
  'Player',
  'QieCuoFailView',
  QieCuoBattleView,
) {
  /**
   * The base call stores the battle id, without which sharing from this page would send 0.
   */
  override open(result: ResultRecord): void {
    super.open(result);
    this.list_wayBtn.show(waysToGrow(), (button, sysId) => button.setData(sysId));
  }
}
