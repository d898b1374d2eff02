import { DateUtil } from '@/core/time/DateUtil';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { zoneMark } from '../Ladder/zoneMark';
import type { TopBattleRecord } from './DianFengDuiJue.messages';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

const FIRST_FIGHT = 1;

/** A match of the past, which can be seen again. */
export class ComDianFengDuiJueItem4 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem4>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem4',
) {
  setData({ time, win, attacker, defence }: TopBattleRecord): void {
    this.txt_time.text = DateUtil.formatTime(time);
    this.c1.selectedPage = win ? 'won' : 'lost';
    if (attacker) {
      showHead(this.head0, attacker);
      this.txt_leftserverName.text = `[S${attacker.zoneId}]`;
      this.txt_leftName.text = attacker.name;
      this.txt_leftpower.text = powerOf(attacker.fight);
    }
    if (defence) {
      showHead(this.head1, defence);
      this.txt_rightserverName.text = zoneMark(defence.zoneId);
      this.txt_rightName.text = defence.name;
      this.txt_rightpower.text = powerOf(defence.fight);
    }
    this.btn_huifang.onClick(() => replay(time));
  }
}

const powerOf = (fight: number) => `战力:${StringUtil.convertNumber(fight)}`;

function replay(match: number): void {
  DianFengDuiJueVo.gInst().clearDFDJHuiFang();
  DianFengDuiJueCtrl.gInst().CG31779(UIConstEnum.DianFengDuiJue_Main, match, FIRST_FIGHT);
}
