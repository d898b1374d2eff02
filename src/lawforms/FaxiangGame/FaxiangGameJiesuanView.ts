/*
 * Shows how a round ended, from the message that the controller's SC_10478 hands over when it
 * opens this screen. The score is the round's own, while the prize list and the points still
 * missing come from today's total by way of nextPrize. Both buttons leave the screen, and one of
 * them also asks for another round.
 */
import { component } from '@/layer/layout/component';
import { endPlay } from '@/minigames/endPlay';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as Faxiang from './Faxiang.pkg';
import type { SC_10478 } from './FaxiangGame.messages';
import { FaxiangGameCtrl } from './FaxiangGameCtrl';
import { nextPrize } from './nextPrize';

const TITLE = 15;

/** What a round has brought, and what comes next. */
@OrvaneViewReg(UIConstEnum.faxiang_game_jiesuan, LayerType.tipsLayer)
export class FaxiangGameJiesuanView extends component<typeof Faxiang.FaxiangGameJiesuanView>(
  'Faxiang',
  'FaxiangGameJiesuanView',
) {
  static readonly uiRes = ['Reward'];

  override onConstruct(): void {
    this.closeBtn.onClick(leave);
    this.nextBtn.onClick(() => {
      // The screen goes first, so it is closed even when CS_10471 sends nothing because of a
      // battle.
      leave();
      FaxiangGameCtrl.gInst().CS_10471();
    });
  }

  open({ battlePoint, hisPoint, dailyPoint }: Of<typeof SC_10478>): void {
    endPlay();
    const { missing, items } = nextPrize(dailyPoint);
    this.comp.setData(TITLE);
    this.comp.spineComp.setLiHui({ id: CommonUtils.getConstNum(Constant.Catcher), scaleX: -1 });
    this.scorelb.text = battlePoint;
    this.hisLb.title = `历史最高：${hisPoint}分`;
    // With nothing missing the line is emptied, so no text of an earlier result stays.
    this.contentLb.text = missing ? `再获得${missing}积分领取下一阶段每日奖励` : '';
    this.list.show(items, (cell, item) => cell.setData(item));
  }
}

function leave(): void {
  ViewMgr.close(UIConstEnum.faxiang_game_jiesuan);
}
