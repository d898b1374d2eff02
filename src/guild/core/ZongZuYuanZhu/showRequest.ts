/*
 * Fills a progress bar and a reward list from one aid request. Without a record the bar stands at
 * 0 and the list is empty, and ids that the table lacks are left out.
 */
import type { UIList } from '@/layer/list/UIList';
import type { UIBar } from '@/layer/widgets/UIBar';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { AssistData } from './ZongZuYuanZhu.messages';
import { ZongzuYuanZhuVo } from './ZongzuYuanZhuVo';

interface Request {
  readonly bar: UIBar;
  readonly rewardList: UIList<GridCom>;
}

/** Shows how often a member was helped, and what he asks for. */
export function showRequest({ bar, rewardList }: Request, record: AssistData | undefined): void {
  bar.max = ZongzuYuanZhuVo.gInst().needed;
  bar.value = record?.count ?? 0;
  const rewards = record?.ids.flatMap((id) => Config.zzyz_217[id]?.reward ?? []) ?? [];
  rewardList.show(CommonUtils.makeItemListArr(rewards), (grid, item) => grid.setData(item));
}
