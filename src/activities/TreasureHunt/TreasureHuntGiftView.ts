/*
 * Shows the gift packs and the floor rewards of the hunt on two pages, with the time that is left.
 * Both lists are drawn from the controller when the view opens and again whenever the treasureHunt
 * event arrives. A tap sends a request, and the answer comes back through that event, so the lists
 * are not changed on the spot.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import type { Pack } from '@/tables/Pack';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { compareStates } from '@/ui/widgets/items/claimState';
import { showPacks } from '@/ui/widgets/packs/showPacks';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';

/**
 * Must match the type that the zone treats as daily, or the title would promise another limit than
 * the one that is counted.
 */
const DAILY = 1;

/** Gifts on one page, what the floors bring on the other. */
@OrvaneViewReg(UIConstEnum.treasure_gift, LayerType.tipsLayer)
@during(UIConstEnum.treasure_hunt)
export class TreasureHuntGiftView extends component<typeof TreasureHunt.TreasureHuntGiftView>(
  'TreasureHunt',
  'TreasureHuntGiftView',
) {
  readonly #left = new Countdown((seconds) => {
    this.timeLb.text = `剩余时间：${DateUtil.formatUsedTime2(seconds)}`;
  });

  /**
   * Page 1 holds the floors, and the gifts come up by default. Both lists are drawn whichever page
   * is in front.
   */
  open(page = 0): void {
    this.tabCtrl.selectedIndex = page;
    this.#left.startUntil(TreasureHuntCtrl.gInst().endTime);
    this.#draw();
  }

  close(): void {
    // Ends the ticking, which would otherwise go on writing to the label of a closed view.
    this.#left.stop();
  }

  /**
   * Registers and unregisters with the same method and owner.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.treasureHunt, this.#draw, this);
  }

  #draw(): void {
    const store = TreasureHuntCtrl.gInst();
    const packs = DBRecord.fetchKvs('lytbdb_617', { qs: store.qs }).map(packOf);
    // The list reports a pack by its id, so the pack is looked up again to get at its cost.
    const take = (id: number) => takeGift(packs.find((pack) => pack.id === id));
    const manner = { titleOf, sellsAtOnce: true, freeTitle: '领 取' };
    showPacks(this.list, packs, (id) => store.takenOf(id), take, manner);
    // Sorts by claim state in a copy, so the rows from the table keep their own order.
    const floors = store.floors.toSorted((a, b) => compareStates(store.floorState(a), store.floorState(b)));
    this.list1.show(floors, (row, floor) => row.setData(floor));
  }
}

/**
 * Renames the columns of the gift table to the fields that the shared pack list expects.
 */
function packOf({ key, name, type, cs, czid, item, reward }: Row<'lytbdb_617'>): Pack {
  return { id: key, name, czlx: type, xgcs: cs, czsp: czid, cost: item, reward };
}

function titleOf({ name, czlx, xgcs }: Pack, taken: string): string {
  // For a daily gift taken once out of two, the name is followed by 每日限购:(1/2).
  return `${name} ${czlx === DAILY ? '每日限购' : '限购'}:(${taken}/${xgcs})`;
}

function takeGift(pack: Pack | undefined): void {
  // The cost is checked here first, so a pack that cannot be paid sends no request.
  if (pack && CommonUtils.canPay(pack.cost, true)) TreasureHuntCtrl.gInst().CS_23211(pack.id);
}
