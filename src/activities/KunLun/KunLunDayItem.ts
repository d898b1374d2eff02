/*
 * Draws one gift of the ladder and handles its button. What is shown depends on the gift's own
 * state and on `current`, the place whose turn it is: gifts elsewhere are locked unless already
 * taken. A free gift is claimed through KunLunCtrl, a bought one goes through RoleCtrl with its
 * `charge`.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { wayFrom } from '../container/wayFrom';
import type * as KunLun from './KunLun.pkg';
import { KunLunCtrl } from './KunLunCtrl';

const FREE = 1;

/** A gift of the ladder. */
export class KunLunDayItem extends component<typeof KunLun.KunLunDayItem>('KunLun', 'KunLunDayItem') {
  #gift!: Row<'klzllb_614'>;
  #current = 0;

  override onConstruct(): void {
    this.doBtn.onClick(this.#take, this);
  }

  setData(gift: Row<'klzllb_614'>, current: number, isLast: boolean): void {
    this.#gift = gift;
    this.#current = current;
    // The getter reads both fields, so they must be set first.
    const state = this.#state;
    // A bought gift whose turn it is stays idle, as it cannot be claimed, but it is not locked.
    const isLocked = state === ClaimState.Idle && gift.paixu !== current;
    const product = Config.chongzhi_602[gift.charge];
    this.namelb.text = gift.name;
    this.c1.selectedIndex = gift.colour;
    this.c2.selectedPage = state === ClaimState.Taken ? 'done' : 'open';
    this.wayCtrl.selectedPage = wayFrom(gift.paixu, isLast);
    this.doBtn.title = product ? `${product.price}元` : '领 取';
    this.doBtn.checkNotice = state === ClaimState.Ready;
    this.doBtn.greyed = isLocked;
    this.list.show(CommonUtils.makeItemListArr(gift.award), (cell, item) =>
      cell.setData(item, state, isLocked),
    );
  }

  get #state(): ClaimState {
    const { key, time, paixu, free } = this.#gift;
    // The key appears once for every time the gift was taken; with a `time` of 2, two entries make
    // it taken.
    const taken = KunLunCtrl.gInst().actData?.hasRewardGift.filter((gift) => gift === key).length ?? 0;
    return claimState(taken >= time, paixu === this.#current && free === FREE);
  }

  #take(): void {
    const { key, paixu, free, charge } = this.#gift;
    // Later places get a hint, earlier ones do nothing.
    if (paixu > this.#current) ViewMgr.gInst().showTips('请先购买或领取上一档奖励');
    else if (paixu < this.#current) return;
    else if (free === FREE) KunLunCtrl.gInst().CS_31725(key);
    else RoleCtrl.gInst().CS_135(charge);
  }
}
