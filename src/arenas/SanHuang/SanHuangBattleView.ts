/*
 * Shows the outcome of a rob, with the player on the left and his rival on the right. open takes
 * from the battle result whether it was won, and the rest from the newest attack record that
 * SanHuangCtrl keeps. That record must be in place before open, since the rival and the amounts
 * are read once and not followed afterwards. getAniNodes hands out the parts for the entrance in
 * their order.
 */
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as SanHuang from './SanHuang.pkg';
import { SanHuangCtrl } from './SanHuangCtrl';
import { payOf } from './seats';

/** A rob is over: what has gone from one player to the other. */
@OrvaneViewReg(UIConstEnum.sanhuang_battle)
export class SanHuangBattleView extends component<typeof SanHuang.SanHuangBattleView>(
  'SanHuang',
  'SanHuangBattleView',
) {
  open({ isWin }: ResultRecord): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    // SC_10266 appends new records at the end, so the search from the back finds the latest battle
    // in which the player attacked.
    const record = SanHuangCtrl.gInst().sanhuangData.recordInfo.findLast(
      ({ attackState }) => attackState === 1,
    );
    const rival = record?.rpPlayerInfo.find(({ hid }) => hid !== role?.heroId);
    this.headLeft.setData2(role?.icon, role?.frame, role?.level);
    this.headRight.setData2(rival?.icon, rival?.frame, rival?.level);
    this.nameLeftLb.text = role?.name;
    this.nameRightLb.text = rival?.name;
    this.c1.selectedPage = isWin ? 'won' : 'lost';
    // Something changes hands after a win with a record. With 30 merit and 2 items the left side
    // shows +30 and +2, the right side -30 and -2. After a loss both sides show +0, which is why
    // the sign turns to plus as well.
    const [merit, item] = isWin && record ? [record.meritValue, record.itemNum] : [0, 0];
    const loss = isWin && record ? '-' : '+';
    this.addLeftLb.text = `+${merit}`;
    this.tuTengScoreLeftLb.text = `+${item}`;
    this.addRightLb.text = loss + merit;
    this.tuTengScoreRightLb.text = loss + item;
    const [meritName, itemName] = payOf(1).map(({ cfg }) => `${cfg?.name}：`);
    this.scoreLeftLb.text = this.scoreRightLb.text = meritName;
    this.tuTengLeftLb.text = this.tuTengRightLb.text = itemName;
    const rewards = CommonUtils.getConstItems(Constant.BattleRewards);
    this.rewardList.show(rewards, (cell, reward) => cell.setData(reward));
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    return [
      ...[this.txt_copyName, this.headLeft, this.img_duijue, this.headRight],
      ...[this.nameLeftLb, this.addLeftLb, this.nameRightLb, this.addRightLb],
      ...[this.scoreLeftLb, this.scoreRightLb, this.tuTengLeftLb, this.tuTengScoreLeftLb],
      ...[this.tuTengRightLb, this.tuTengScoreRightLb, this.descLb, this.rewardList],
    ];
  }
}
