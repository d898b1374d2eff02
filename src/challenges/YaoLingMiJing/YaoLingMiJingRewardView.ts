/*
 * Lists the boxes of one realm, with a tab for each realm. Opening the view or turning a tab sets
 * the realm, fills the list and scrolls it to the top. An update from the server only refills the
 * rows, so a claim leaves the player where he has scrolled to.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import { raiseRows } from '@/ui/widgets/growth/raiseRows';
import { shownPrizes } from '@/ui/widgets/items/shownPrizes';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

/** The boxes that the spirits of a realm earn together. */
@OrvaneViewReg(UIConstEnum.yaoLingMiJing_Task, LayerType.tipsLayer)
export class YaoLingMiJingRewardView extends component<typeof YaoLingMiJing.YaoLingMiJingRewardView>(
  'YaoLingMiJing',
  'YaoLingMiJingRewardView',
) {
  #type = 1;

  override onConstruct(): void {
    const realms = Object.values(Config.ylmjlx_271);
    fillTabs(this, realms, (tab, { name }) => {
      tab.title = name;
    });
    this.tabList.on(UIEvent.CLICK_ITEM, this.#turn, this);
  }

  open(type = 1): void {
    // Tabs count from 0 and realms from 1, so realm 3 is tab 2. This needs the realm numbers to
    // run without gaps in table order.
    this.tabList.selectedIndex = type - 1;
    // Called directly because #turn skips a realm that is already set, as realm 1 is at the start.
    this.#show(type);
  }

  refresh(): void {
    const boxes = YaoLingMiJingVo.gInst().getylmjTaskRewardArr(this.#type);
    this.list_target.show(shownPrizes(boxes), (row, box) => row.setData(box));
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yaolingmijing_update, this.refresh, this);
  }

  #turn(): void {
    const type = this.tabList.selectedIndex + 1;
    if (type !== this.#type) this.#show(type);
  }

  #show(type: number): void {
    // Set before the refresh, which reads it to pick the boxes.
    this.#type = type;
    this.refresh();
    this.list_target.scroll.toStart();
    raiseRows(this.list_target);
  }
}
