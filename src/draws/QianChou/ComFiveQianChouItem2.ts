/*
 * Shows one past day of the draw event: a title with the day, and four places that hold its saved
 * results or stay free. Claiming starts with a screen that asks the player to confirm.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { OldSaveRewardInfoList } from './FiveQianChou.messages';
import type * as FiveQianChou from './FiveQianChou.pkg';

const PLACES = [0, 1, 2, 3];

/** The results of a past day. */
export class ComFiveQianChouItem2 extends component<typeof FiveQianChou.ComFiveQianChouItem2>(
  'FiveQianChou',
  'ComFiveQianChouItem2',
) {
  setData({ day, saveRewardInfo, rewardIndex }: OldSaveRewardInfoList): void {
    this.txt_desc.text = `${day === 1 ? '首日' : `第${day}天`}千抽选择`;
    this.list_card.show(PLACES, (cell, place) => {
      const ids = saveRewardInfo[place]?.gid;
      // Places count from 1, so a `rewardIndex` of 0 matches none of them and leaves all the
      // results open to claim.
      const pos = place + 1;
      cell.setData(
        ids && {
          ids,
          screen: UIConstEnum.FiveQianChou_ShowCard,
          isClaimed: rewardIndex === pos,
          isOver: rewardIndex > 0,
          choose: () =>
            ViewMgr.open(UIConstEnum.FiveQianChou_Tips, {
              jmtype: 2,
              tianshu: day,
              pos,
              gidArr: ids,
            }),
        },
      );
    });
  }
}
