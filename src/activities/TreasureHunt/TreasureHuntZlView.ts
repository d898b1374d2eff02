/*
 * Shows the steps of the pass, the floor reached and the offer to buy the paid pass. Steps and
 * product are looked up by the store's qs, and treasureHunt_zl_back brings a new draw. Claiming
 * and buying just send requests; the view changes when draw runs again.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { VIP_EXPERIENCE } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';
import { TreasureHuntPanel } from './TreasureHuntPanel';

const store = () => TreasureHuntCtrl.gInst();

/** The pass, which the floors fill. */
@panel(UIConstEnum.treasure_zl)
export class TreasureHuntZlView extends component<typeof TreasureHunt.TreasureHuntZlView, TreasureHuntPanel>(
  'TreasureHunt',
  'TreasureHuntZlView',
  TreasureHuntPanel,
) {
  override onConstruct(): void {
    CommonManager.setItemIconUrl(this.loader_vip, VIP_EXPERIENCE);
    this.getBtn.onClick(() => store().CS_23215());
    // The product is looked up at the click, so it fits the qs of that moment.
    this.jinjieBtn.onClick(() => RoleCtrl.gInst().CS_135(passProduct()));
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.treasureHunt_zl_back, this.draw, this);
  }

  override draw(): void {
    // Without the token nothing is drawn, and the panel keeps what it showed before.
    if (!store().data23200?.token) {
      console.error('zlData is null');
      return;
    }
    const steps = DBRecord.fetchKvs('lytbzl_617', { qs: store().qs });
    // Counts the steps whose free reward is taken. With the first four taken the list begins at
    // index 4, the fifth step; this fits as long as steps are claimed in order.
    const claimed = steps.filter((step) => store().passState(step, false) === ClaimState.Taken).length;
    const product = Config.chongzhi_602[passProduct()];
    this.list.show(steps, (row, step) => row.setData(step));
    this.list.beginAt(claimed);
    this.floorLb.text = `已到达第${store().cs}层`;
    // The layout puts the price button and the bonus label in this group, so without a product
    // they are hidden along with it.
    this.buyGro.visible = !store().hasPass && product !== undefined;
    this.jinjieBtn.title = `${product?.price}元`;
    // Takes the third number of the first vip entry: [[1, 2, 50]] gives +50, and no entry gives
    // +0.
    this.lab_exp.text = `+${product?.vip[0]?.[2] ?? 0}`;
  }
}

/**
 * Gives 0 when the table has no row for this kind and qs; draw then looks up product 0 and hides
 * the offer if there is none.
 */
function passProduct(): number {
  return DBRecord.fetchKvs('zl_010', { lx: PassKind.TreasureHunt, qs: store().qs })[0]?.cz ?? 0;
}
