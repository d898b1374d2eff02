/*
 * Shows the season's reward pass in the shared counted-pass widget. Opening the view and the
 * zhuxian_zl message both lead to the same draw, which reads the controller's state afresh and
 * hands it over with the steps of the table zxzl_219. A claim goes back through the controller, so
 * nothing is kept here.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showCountedPass } from '@/ui/widgets/pass/showCountedPass';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

const store = () => ZhuXianJianZhenCtrl.gInst();

/** Rewards for the layers cleared in a season, free and paid. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_zl, LayerType.tipsLayer)
export class ZhuXianJianZlView extends component<typeof ZhuXianJianZhen.ZhuXianJianZlView>(
  'ZhuXianJianZhen',
  'ZhuXianJianZlView',
) {
  static readonly uiRes = ['ZhanLing'];

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zhuxian_zl, this.#draw, this);
  }

  /**
   * The pass counts as bought when order contains curZlId, which becomes 1 or 0 for the widget.
   * Free and paid rewards have separate claimed floors.
   */
  #draw(): void {
    const { curZlId, order, totalFloor, rewardFloor, rewardPusFloor } = store();
    showCountedPass(this.comp, {
      screen: UIConstEnum.zhuxianjian_zl,
      id: curZlId,
      count: totalFloor,
      order: {
        buy: Number(order.includes(curZlId)),
        freeFloor: rewardFloor,
        pubFloor: rewardPusFloor,
        endTime: store().getZhanlingEndtime(),
      },
      steps: Object.values(Config.zxzl_219).map(({ cs: need, reward: free, reward2: paid }) => {
        return { need, free, paid };
      }),
      // Sends the floor total read at this draw, not at the tap; a later message redraws with a
      // new one.
      claim: () => store().CS_31017(totalFloor),
    });
  }
}
