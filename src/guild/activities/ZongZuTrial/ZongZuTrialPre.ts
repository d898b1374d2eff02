/*
 * Draws one prize row of the trial, joining the configured reward to the guild that currently
 * holds that place in the controller's standings.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { shortDamage } from './shortDamage';
import type * as ZongZuTrial from './ZongZuTrial.pkg';
import { ZongZuTrialCtrl } from './ZongZuTrialCtrl';

const WINNER = 1;

/** What the guild that wins gets, or the other one. */
export class ZongZuTrialPre extends component<typeof ZongZuTrial.ZongZuTrialPre>(
  'ZongZuTrial',
  'ZongZuTrialPre',
) {
  setData({ sf, reward }: Row<'zzssph_217'>): void {
    // Relies on the winner standing first. With a single guild the loser is undefined, and its
    // name and damage stay blank while the reward is still shown.
    const [winner, loser] = ZongZuTrialCtrl.gInst().beastSectRankData;
    const guild = sf === WINNER ? winner : loser;
    CommonManager.setYijieIcon(this.typeIcon, sf === WINNER ? 'win' : 'fail');
    this.nameLb.text = guild?.sectName ? `[s${guild.zoneId}] ${guild.sectName}` : '';
    this.damageLb.text = guild?.totalDamage ? `总伤害：${shortDamage(guild.totalDamage)}` : '';
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
