import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { UIText } from '@/layer/text/UIText';
import { showHead } from '@/player/Rank/showPlayer';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { zoneMark } from '../Ladder/zoneMark';
import type { XiuLuoReport } from './XiuLuoZhanChang.messages';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';

/** An attack, which can be seen again. */
export class ComXiuLuoZhanChangItem2 extends component<typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem2>(
  'XiuLuoZhanChang',
  'ComXiuLuoZhanChangItem2',
) {
  protected report: XiuLuoReport | null = null;

  override onConstruct(): void {
    this.btn_huifang.onClick(() => {
      if (this.report) GlobalCtrl.gInst().CS_707(UIConstEnum.xiuLuoZhanchang_Main, this.report.report);
    });
  }

  setData(report: XiuLuoReport): void {
    this.report = report;
    this.txt_time.text = DateUtil.formatTime(report.time);
    CommonManager.setYijieIcon(this.resultImg, report.result === 1 ? 'win' : 'fail');
    const { head0, txt_leftserverName, txt_leftName, txt_leftpower } = this;
    showSide(report.playerData, head0, txt_leftserverName, txt_leftName, txt_leftpower);
    const { head1, txt_rightserverName, txt_rightName, txt_rightpower } = this;
    showSide(report.enemyData, head1, txt_rightserverName, txt_rightName, txt_rightpower);
  }
}

function showSide(
  player: PlayerBaseStrut | null,
  head: HeadCom,
  zoneLb: UIText,
  nameLb: UIText,
  powerLb: UIText,
): void {
  if (!player) return;
  showHead(head, player);
  zoneLb.text = zoneMark(player.zoneId);
  nameLb.text = player.name;
  powerLb.text = `战力:${StringUtil.convertNumber(player.fight)}`;
}
