/*
 * Shows today's results in four fixed places. The event passed in brings its own id, store and
 * screens, so nothing here is tied to one event.
 */
import { component } from '@/layer/layout/component';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { DrawEvent } from './drawEvents';
import type * as FiveQianChou from './FiveQianChou.pkg';

/** The results of today, of which one can be claimed. */
export class ComFiveQianChouItem4 extends component<typeof FiveQianChou.ComFiveQianChouItem4>(
  'FiveQianChou',
  'ComFiveQianChouItem4',
) {
  setData({ id, vo, screens }: DrawEvent): void {
    const claimed = vo.getClaimedIndex(id);
    const results = vo.getCurBaoCunCardList(id);
    [this.com_card1, this.com_card2, this.com_card3, this.com_card4].forEach((place, index) => {
      const pos = index + 1;
      // Past the last saved result this is undefined, which leaves the place free. Places count
      // from 1, as 0 means nothing was claimed.
      const ids = results[index]?.gid;
      place.setData(
        ids && {
          ids,
          screen: screens.result,
          isClaimed: claimed === pos,
          isOver: claimed > 0,
          choose: () => ViewMgr.open(screens.claim, { jmtype: 1, pos, gidArr: ids, actId: id }),
        },
      );
    });
  }
}
