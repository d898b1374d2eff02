/*
 * Lets the player look through the grand prizes of a pool and settle on one. Touching a cell
 * records its prize in #picked and shows its pet, but sends nothing. Only the confirm button
 * passes the choice on, through CS_23503 with the period from the store, and then closes the view.
 * On opening, the picked prize is marked or, without one, the prize that holds now.
 */
import { during } from '@/activities/container/during';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Choice } from '@/ui/framework/view/Choice';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';
import type { HunDunActGrid } from './HunDunActGrid';
import { petOf } from './petOf';

const { hundun_zhaohuan_change } = UIConstEnum;

const store = () => HunDunActCtrl.gInst();

/** Chooses the grand prize that the draws lead to. */
@OrvaneViewReg(hundun_zhaohuan_change, LayerType.tipsLayer)
@during(UIConstEnum.hundun_zhaohuan)
export class HunDunChangeRewardView extends component<typeof HunDunAct.HunDunChangeRewardView>(
  'HunDunAct',
  'HunDunChangeRewardView',
) {
  /** 0 until the player touches one. The next period has other prizes. */
  readonly #picked = new Choice(
    this,
    () => 0,
    (prize) => !prize || this.#prizes.some(({ ID }) => ID === prize),
  );

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'hundun_change');
    this.list.on(UIEvent.CLICK_ITEM, ({ row }: HunDunActGrid) => {
      this.#picked.value = row.ID;
      this.#showPet(row.ID);
    });
    this.okBt.onClick(this.#confirm, this);
    this.escBt.onClick(() => ViewMgr.close(hundun_zhaohuan_change));
  }

  open(): void {
    const prize = this.#picked.value || this.#present;
    this.list.show(this.#prizes, (cell, row) => cell.setData(row));
    this.list.selectedIndex = this.#prizes.findIndex(({ ID }) => ID === prize);
    this.#showPet(prize);
  }

  close(): void {
    this.spineComp.clearData();
  }

  /** The prize that the draws lead to now. */
  get #present(): number {
    return store().data23550?.selectId ?? 0;
  }

  /**
   * The pool is found through the present prize's own row: prize 201 has jc 2, so the prizes of
   * pool 2 are asked for. Before the state has come, it asks for pool 0.
   */
  get #prizes(): readonly Row<'hdjc_258'>[] {
    return store().getDjCfgData(Config.hdjc_258[this.#present]?.jc ?? 0);
  }

  /**
   * A prize that leads to no pet gives 0 here, and the pet shown before stays.
   */
  #showPet(prize: number): void {
    const pet = petOf(prize);
    if (!pet) return;
    this.spineComp.setData({ id: pet, isShowEff: false });
    this.nameLb.title = rowIn(Config.yishou_209, pet).name;
  }

  /**
   * Without a pick the value is 0, so nothing is sent and the view just closes.
   */
  #confirm(): void {
    const { value: prize } = this.#picked;
    if (prize) store().CS_23503(store().data23550?.qs ?? 0, prize);
    ViewMgr.close(hundun_zhaohuan_change);
  }
}
