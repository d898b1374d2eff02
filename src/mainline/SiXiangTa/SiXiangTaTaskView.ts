/*
 * Lists the floor gifts of one tower at a time, with a tab for each tower. The chosen type is kept
 * in a field that refresh reads, so every switch stores it first and then redraws. Updates from
 * the server call refresh alone, which leaves out the jump to the start and the rising rows.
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
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaVo } from './SiXiangTaVo';

const towers = () => Object.values(Config.sxtkq_261);

/** What clearing floors brings, tower by tower. */
@OrvaneViewReg(UIConstEnum.SixiangTa_Task, LayerType.tipsLayer)
export class SiXiangTaTaskView extends component<typeof SiXiangTa.SiXiangTaTaskView>(
  'SiXiangTa',
  'SiXiangTaTaskView',
) {
  taType = 1;

  override onConstruct(): void {
    fillTabs(this, towers(), (tab, { name }) => {
      tab.title = name;
    });
    this.tabList.on(UIEvent.CLICK_ITEM, this.#turn, this);
  }

  /**
   * Types count from 1 and tabs from 0: open(3) selects the tab at index 2, and #turn adds the 1
   * back. This needs the table rows to be numbered from 1 without gaps.
   */
  open(type = 1): void {
    this.tabList.selectedIndex = type - 1;
    this.#show(type);
  }

  refresh(): void {
    const vo = SiXiangTaVo.gInst();
    for (const [index, { ID }] of towers().entries()) {
      const tab = this.tabList.rowAt(index);
      if (tab) tab.redImg.visible = vo.hasGift(ID);
    }
    this.list_target.show(shownPrizes(vo.getSXTTaskRewardArr(this.taType)), (row, gift) => row.setData(gift));
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.sixiangtaInfo_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.sixiangta_Task_update, this.refresh, this);
  }

  #turn(): void {
    const type = this.tabList.selectedIndex + 1;
    // A tap on the tab already shown changes nothing, so the reader keeps his place in the list.
    if (type !== this.taType) this.#show(type);
  }

  #show(type: number): void {
    this.taType = type;
    // The rows have to be filled before they are scrolled and raised.
    this.refresh();
    this.list_target.scroll.toStart();
    raiseRows(this.list_target);
  }
}
