/*
 * Draws one floor's reward row and lets the player pick its grand reward and claim it. The row
 * keeps no state but its floor: choice and claim go to the controller as requests, and the result
 * shows when the list is drawn again with setData.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ComSelect } from '@/ui/widgets/dialogs/ComSelect';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';

const store = () => TreasureHuntCtrl.gInst();

/** What a floor brings, with the grand reward that the player chooses. */
export class TreasureHuntGiftItem1 extends component<typeof TreasureHunt.TreasureHuntGiftItem1>(
  'TreasureHunt',
  'TreasureHuntGiftItem1',
) {
  /**
   * Set by setData, which has to run before a button is used.
   */
  #floor!: Row<'lytbcsjl_617'>;

  override onConstruct(): void {
    // Reads the floor at the time of the click, so a row that is given another floor acts on the
    // new one.
    this.selectBtn.onClick(() => choose(this.#floor));
    this.goBtn.onClick(() => ViewMgr.close(UIConstEnum.treasure_gift));
    this.getBtn.onClick(this.#claim, this);
  }

  setData(floor: Row<'lytbcsjl_617'>): void {
    this.#floor = floor;
    const [prize] = CommonUtils.makeItemListArr(store().chosenFor(floor.key)?.reward ?? []);
    this.titleLb.text = floor.bt;
    // The claim state serves directly as the page index, so the pages must keep the order of
    // ClaimState.
    this.c1.selectedIndex = store().floorState(floor);
    this.c2.selectedPage = prize ? 'chosen' : 'empty';
    this.grid.setData(prize);
    this.selectBtn.title = prize ? '更换' : '选大奖';
    this.getBtn.checkNotice = true;
    this.rewardList.show(CommonUtils.makeItemListArr(floor.reward), (cell, item) => cell.setData(item));
  }

  /**
   * Without a choice no request is sent, as the zone would refuse it without an answer.
   */
  #claim(): void {
    if (store().chosenFor(this.#floor.key)) store().CS_23207(this.#floor.key);
    else ViewMgr.gInst().showTips('请选择奖励');
  }
}

function choose({ key, type }: Row<'lytbcsjl_617'>): void {
  // The row's type picks the pool, the same match that the zone checks before it accepts a choice.
  const pool = DBRecord.fetchKvs('lytbzxjc_617', { qs: store().qs, cs: type });
  ComSelect.showByParame({
    title: '选择大奖',
    itemArr: pool.flatMap(({ reward }) => CommonUtils.makeItemListArr(reward).slice(0, 1)),
    longPress: true,
    onOK: Handler.create(null, (index: number) => store().CS_23203(key, pool[index]?.key ?? 0)),
  });
}
