/*
 * Plays a round by the rules from the table and hands the score to the controller. Running out and
 * leaving early both end in CS_10477, which closes this screen, and closing stops the field.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { rulesIn } from './CatchRules';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangGameCtrl } from './FaxiangGameCtrl';

/** A round for points. */
@OrvaneViewReg(UIConstEnum.faxiang_game_wal2)
export class FaxiangGameWal2View extends component<typeof Faxiang.FaxiangGameWal2View>(
  'Faxiang',
  'FaxiangGameWal2View',
) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'faxiangGameBg');
    // Reads the score at the moment of the click, so leaving early hands in what has been reached
    // so far.
    this.closeBtn.onClick(() => FaxiangGameCtrl.gInst().CS_10477(this.field.score));
  }

  open(): void {
    this.field.begin(rulesIn(Config.xtcs_206), (score) => FaxiangGameCtrl.gInst().CS_10477(score));
  }

  /** Whatever comes anew, the round goes on. */
  refresh(): void {}

  close(): void {
    this.field.stop();
  }
}
