/*
 * Shows a whole match: both players above, the score between them and a row for each fight. It
 * draws from the `SC_10388` message that opened it and keeps no state.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showPerson } from './showPerson';
import type { SC_10388 } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/** How a match went. */
@OrvaneViewReg(UIConstEnum.wanjiebazhu_record, LayerType.tipsLayer)
export class WanJieBaZhuRecodeView extends component<typeof WanJieBaZhu.WanJieBaZhuRecodeView>(
  'WanJieBaZhu',
  'WanJieBaZhuRecodeView',
) {
  open(record: SC_10388): void {
    const { playerInfo, winNum1, winNum2, recordInfo } = record;
    // Each side's controls in the order of `playerInfo`, so one loop fills both. A missing player
    // leaves name and strength undefined and gives stage 0.
    const sides = [
      [this.head1, this.nameLb1, this.powerLb1, this.renown1],
      [this.head2, this.nameLb2, this.powerLb2, this.renown2],
    ] as const;
    for (const [index, [head, name, power, renown]] of sides.entries()) {
      const player = playerInfo[index];
      showPerson(head, player);
      name.text = player?.name;
      power.text = player && StringUtil.convertNumber(player.strength);
      renown.setData(player?.stage ?? 0);
    }
    this.scoreLb.text = `${winNum1} : ${winNum2}`;
    // The rows get the full record too, since the teams aren't part of a single fight.
    this.list.show(recordInfo, (row, fight, index) => row.setData(fight, record, index));
  }
}
