/*
 * Shows one fish with its level, its attributes now and a level later, and the cost of the step.
 * The fish is kept from opening on, and both the button and each redraw read it, so it must be set
 * before either happens. A tap calls the controller, and the update message then brings the new
 * level onto the screen.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';

/** A fish is activated, and then raised, with more of its kind. */
@OrvaneViewReg(UIConstEnum.chuidiao_yu_uplevel, LayerType.tipsLayer)
export class ChuiDiaoYuShengJiView extends component<typeof ChuiDiao.ChuiDiaoYuShengJiView>(
  'ChuiDiao',
  'ChuiDiaoYuShengJiView',
) {
  #fish!: Row<'cdfish_255'>;

  override onConstruct(): void {
    this.upBtn.onClick(() => {
      // The handler is set once for the life of the view and looks up the fish at the tap, so it
      // suits whichever fish was opened last.
      if (CommonUtils.canPay(this.#fish.item, true)) ChuiDiaoCtrl.gInst().CS_23109(this.#fish.ID);
    });
  }

  open(fish: Row<'cdfish_255'>): void {
    this.#fish = fish;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.chuidiao_update, this.#draw, this);
  }

  #draw(): void {
    const store = ChuiDiaoCtrl.gInst();
    const level = store.levelOf(this.#fish);
    const [cost] = CommonUtils.makeItemListArr(this.#fish.item.slice(0, 1));
    this.grid.setData(this.#fish);
    this.nameLb.text = this.#fish.name;
    this.levelLb.text = `${level}级`;
    // Values grow evenly with the level: 12 a level shows 36 and 48 at level 3, and 0 and 12
    // before the fish is activated.
    this.attrList.show(this.#fish.sx, (row, [id, value]) =>
      row.setData(id, value * level, value * (level + 1)),
    );
    this.maxCtrl.selectedPage = level < store.capOf(this.#fish) ? 'open' : 'full';
    if (cost) this.costLb.setData(cost);
    this.upBtn.title = level > 0 ? '升 级' : '激 活';
    this.upBtn.redImg.visible = CommonUtils.canPay(this.#fish.item);
  }
}
