/*
 * Prepares the two aid views as samples: taps make a choice in one, and invented requests fill the
 * other.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { join } from '../ZongZuBase/ZongZuBase.samples';
import { AssistData } from './ZongZuYuanZhu.messages';
import { ZongzuYuanZhuCtrl } from './ZongzuYuanZhuCtrl';

function askForAid(): void {
  join();
  // Members 2 to 5 ask for 101 and 115, 102 and 114 and so on, and were helped 4, 3, 2 and 1
  // times.
  const assistData = [2, 3, 4, 5].map((memberId, index) => {
    return AssistData.create({ memberId, ids: [101 + index, 115 - index], count: 4 - index });
  });
  ZongzuYuanZhuCtrl.gInst().SC_30084({ assistData });
}

export default {
  ZongzuYuanZhuchooseView: {
    id: UIConstEnum.ZongzuYuanzhuChoose,
    taps: ['ZongzuYuanZhuchooseView.luxuryList[0]', 'ZongzuYuanZhuchooseView.basicList[1]'],
  },
  ZongzuYuanZhuListView: { prepare: askForAid, id: UIConstEnum.ZongzuYuanzhuList },
} satisfies Samples;
