/*
 * Shows a past match with its time, outcome and both sides, and replays it from its first fight on
 * a tap. The time of the match doubles as the key of the recording.
 */
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { showFoes } from '../Ladder/showFoes';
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
    // `win` is a number: 0 is lost, anything else won.
    this.c1.selectedPage = win ? 'won' : 'lost';
    showFoes(this, attacker, defence);
    this.btn_huifang.onClick(() => replay(time));
  }
}

function replay(match: number): void {
  if (refusedInBattle()) return;
  // The old replay is cleared before the request goes out, so the clearing cannot wipe what the
  // answer brings.
  DianFengDuiJueVo.gInst().clearDFDJHuiFang();
  DianFengDuiJueCtrl.gInst().CG31779(UIConstEnum.DianFengDuiJue_Main, match, FIRST_FIGHT);
}
