/*
 * Fills the level-up window from the level it is opened with, which `SC_23102` passes on when a
 * catch brings a new one.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';

const RISEN = 3;

/** A new fishing level, and which water comes next. */
@OrvaneViewReg(UIConstEnum.chuidiao_uplevel, LayerType.tipsLayer)
export class ChuiDiaoLevelUpSucc extends component<typeof ChuiDiao.ChuiDiaoLevelUpSucc>(
  'ChuiDiao',
  'ChuiDiaoLevelUpSucc',
) {
  static readonly uiRes = ['Reward'];

  open(level: number): void {
    // Undefined once no later water is left to unlock, which switches the text to saying that they
    // are open.
    const next = ChuiDiaoCtrl.gInst().getMaxShuiYu(level);
    this.comp.setData(RISEN);
    this.levelLb.text = `垂钓等级 ${level}`;
    this.waterLb.text = next ? `垂钓等级达到${next.cdlv}级解锁${next.name}` : '已解锁全部水域';
  }
}
