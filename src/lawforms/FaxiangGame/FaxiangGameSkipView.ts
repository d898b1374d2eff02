/*
 * Shows what skipping a round yields and lets the player confirm it. The rewards are read from the
 * constants each time the screen opens, and confirming sends the request and closes without
 * waiting for an answer.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangGameCtrl } from './FaxiangGameCtrl';

/** What a round brings that is skipped. */
@OrvaneViewReg(UIConstEnum.faxiang_game_skip, LayerType.tipsLayer)
export class FaxiangGameSkipView extends component<typeof Faxiang.FaxiangGameSkipView>(
  'Faxiang',
  'FaxiangGameSkipView',
) {
  override onConstruct(): void {
    this.doBtn.onClick(() => {
      // The main screen compares today's points with the skip limit before it opens this one, so
      // the request goes out without another check.
      FaxiangGameCtrl.gInst().CS_10479();
      ViewMgr.close(UIConstEnum.faxiang_game_skip);
    });
  }

  open(): void {
    this.list.show(CommonUtils.getConstItems(Constant.SkipReward), (cell, item) => cell.setData(item));
  }
}
