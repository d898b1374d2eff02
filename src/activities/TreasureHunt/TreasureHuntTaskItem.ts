import { component } from '@/layer/layout/component';
import type { TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { goWhereAllowed } from '../KunLun/goWhereAllowed';
import type * as TreasureHunt from './TreasureHunt.pkg';

/** A task of the hunt. */
export class TreasureHuntTaskItem extends component<typeof TreasureHunt.TreasureHuntTaskItem>(
  'TreasureHunt',
  'TreasureHuntTaskItem',
) {
  #id = 0;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => TaskCtrl.gInst().CS_30203(UIConstEnum.treasure_task, this.#id));
    this.btn_weiwanchen.onClick(() => {
      const { type1, open } = Config.lytbmrrw_617[this.#id];
      goWhereAllowed(type1, open);
    });
  }

  /** The page: ready, open or claimed. */
  setData({ id, progress }: TaskStruct, page: number): void {
    const { name, cs, reward, open } = Config.lytbmrrw_617[id];
    this.#id = id;
    this.txt_desc.text = `${name}(${HtmlUtil.font(progress, ColorUtil.GREEN)}/${cs[0]})`;
    this.c1.selectedIndex = page;
    this.btn_lingqu.checkNotice = true;
    this.btn_weiwanchen.greyed = !open;
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
