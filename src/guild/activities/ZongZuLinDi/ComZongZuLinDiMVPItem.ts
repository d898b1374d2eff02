/*
 * Shows the best player of the season it is given, with the rewards and the points needed. The
 * rewards and the condition are filled in even when nobody has been chosen.
 */
import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { type Season, standingsOf } from './Season';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';

/** The best player of a season. */
export class ComZongZuLinDiMVPItem extends component<typeof ZongZuLinDi.ComZongZuLinDiMVPItem>(
  'ZongZuLinDi',
  'ComZongZuLinDiMVPItem',
) {
  setData(way: Season): void {
    const { mvp, mvpCoin } = standingsOf(way);
    this.c2.selectedPage = mvp ? 'chosen' : 'none';
    this.list_reward.show(CommonUtils.getConstItems(Constant.MvpReward), (cell, item) => cell.setData(item));
    this.txt_jifendesc.text = `个人积分第一且积分≥${CommonUtils.getConstNum(Constant.MvpPoints)}的玩家当选赛季MVP`;
    // From here on everything needs the player's data. The page was set above, so a season without
    // a winner is already marked as `none`.
    if (!mvp) return;
    this.spineComp.setSetting({ id: mvp.model });
    this.head.setData(mvp.head, mvp.headIcon, mvp.level);
    this.txt_ghname.text = `${zoneMark(mvp.zoneId)}${mvp.gang}`;
    this.txt_name.text = mvp.name;
    this.txt_jifenNum.text = `个人积分:${mvpCoin}`;
  }
}
