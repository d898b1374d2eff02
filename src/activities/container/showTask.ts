import type { UIList } from '@/layer/list/UIList';
import type { PageController } from '@/layer/pages/PageController';
import type { UIText } from '@/layer/text/UIText';
import type { TaskState } from '@/player/Task/Task.messages';
import type { GoodsList } from '@/tables/GoodsList';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { placeOfState } from '@/ui/widgets/items/claimState';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/** A `goalRow`. */
interface TaskRow {
  readonly c1: PageController;
  readonly txt_desc: UIText;
  readonly list_reward: UIList<GridCom>;
  readonly btn_lingqu: ComBtn0;
  readonly btn_weiwanchen: ComBtn1;
}

interface Task {
  readonly name: string;
  readonly progress: number;
  readonly goal: number | undefined;
  readonly state: TaskState;
  readonly reward: GoodsList;
  /** Where it is done; 0 for nowhere. */
  readonly screen: number;
}

export function showTask(row: TaskRow, { name, progress, goal, state, reward, screen }: Task): void {
  row.txt_desc.text = `${name}(${HtmlUtil.font(progress, ColorUtil.GREEN)}/${goal})`;
  row.c1.selectedIndex = placeOfState(state);
  row.btn_lingqu.checkNotice = true;
  row.btn_weiwanchen.greyed = !screen;
  row.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
}
