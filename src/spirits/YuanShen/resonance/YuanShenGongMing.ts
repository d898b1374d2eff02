/*
 * Shows the resonance groups of the selected tab and puts a notice on each tab where a group can
 * rise. Turning a tab redraws and scrolls back to the start, while news from the server redraws
 * alone, so that the player keeps their place in the list.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';

/** Groups of spirits that strengthen each other. */
@OrvaneViewReg(UIConstEnum.yuanshen_gongming, LayerType.tipsLayer)
export class YuanShenGongMing extends component<typeof YuanShen.YuanShenGongMing>(
  'YuanShen',
  'YuanShenGongMing',
) {
  override onConstruct(): void {
    this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#turn, this);
  }

  open(): void {
    // Set silently so that the change doesn't call `#turn` by itself; the call below then draws
    // once, also when tab 0 was selected already.
    this.tabCtrl.setSilently(0);
    this.#turn();
  }

  registerEvent(on: boolean): void {
    for (const event of [MsgType.yuanshen_update, MsgType.yuanshen_gongming_update])
      GameWorld.control.register(on, event, this.#draw, this);
  }

  #turn(): void {
    this.#draw();
    this.list.scroll.toStart();
  }

  #draw(): void {
    const spirits = YuanShenCtrl.gInst();
    // Controller pages count from 0 and the tabs of the data from 1, so page 2 asks for tab 3. The
    // notices below count the same way.
    this.list.show(spirits.getGmCfgData(this.tabCtrl.selectedIndex + 1), (row, group) => {
      row.setData(Config.ysgm_111[spirits.gmData.get(group) ?? 0], group);
    });
    const { orangeTab, redTab, whiteTab, greenTab } = this.tabList;
    [orangeTab, redTab, whiteTab, greenTab].forEach((tab, index) => {
      const groups = spirits.getGmCfgData(index + 1);
      tab.checkNotice = groups.some((group) => spirits.checkGongMingByGroup(group));
    });
  }
}
