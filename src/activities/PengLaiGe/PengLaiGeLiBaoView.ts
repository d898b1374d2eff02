/*
 * Offers the help gifts and sends the request to buy one. A draw reads gifts and bought counts
 * from `PengLaiGeVo` and gives them to `showPacks`, with `take` and `titleOf` as callbacks. `take`
 * checks the price before the controller sends, and the answer comes back as an event that draws
 * the list anew.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type { Pack } from '@/tables/Pack';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showPacks } from '@/ui/widgets/packs/showPacks';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';
import { PengLaiGeVo } from './PengLaiGeVo';

const DAILY = 1;

/** Gifts for those who help to build the tower. */
@OrvaneViewReg(UIConstEnum.PengLaiGe_LiBao, LayerType.tipsLayer)
@during(UIConstEnum.PengLaiGe_Ta)
export class PengLaiGeLiBaoView extends component<typeof PengLaiGe.PengLaiGeLiBaoView>(
  'PengLaiGe',
  'PengLaiGeLiBaoView',
) {
  override onConstruct(): void {
    CommonManager.setPengLaiGe(this.meizhoubg, 'zhulilibao_1');
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.penglaigeZhulilibao_update, this.#draw, this);
    // The full build state comes with this event and renews the gift mark as well, so the list
    // follows it too.
    GameWorld.control.register(on, MsgType.penglaigeJianzao_update, this.#draw, this);
  }

  /** What has a price in goods is paid with them, whatever product it names. */
  #draw(): void {
    const state = PengLaiGeVo.gInst();
    // The spread makes a copy, so the gift that the store handed out keeps its own `czsp`. A gift
    // with an empty `cost` passes through unchanged.
    const packs = state.getPLGLibaoArr().map((gift) => (gift.cost.length ? { ...gift, czsp: 0 } : gift));
    const boughtOf = (id: number) => state.getBuyGiftCount(id);
    showPacks(this.list_reward, packs, boughtOf, take, { titleOf, sellsAtOnce: true });
  }
}

function take(id: number): void {
  if (CommonUtils.canPay(Config.plglb_263[id]?.cost, true)) PengLaiGeCtrl.gInst().CG_31855(id);
}

/**
 * With `czlx` 1, `xgcs` 3 and `bought` 1 the title ends in (每日限购：1/3); another `czlx` gives 每期限购
 * instead.
 */
function titleOf({ name, czlx, xgcs }: Pack, bought: string): string {
  return `${name}(${czlx === DAILY ? '每日限购' : '每期限购'}：${bought}/${xgcs})`;
}
