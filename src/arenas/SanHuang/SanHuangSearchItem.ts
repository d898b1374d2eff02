/*
 * Shows a seat found by the search, with its pay and, if it is held, its holder. FoundSeat is the
 * common form into which SanHuangSearchView brings the results of its three tabs. The button
 * announces the room by an event and closes the search, so this row needs no knowledge of the view
 * that shows the rooms.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { PlaceInfo } from './SanHuang.messages';
import type * as SanHuang from './SanHuang.pkg';
import { SanHuangConst } from './SanHuangConst';
import { SanHuangCtrl } from './SanHuangCtrl';
import { kindOf, payOf } from './seats';

/** A seat that the search has found. */
export interface FoundSeat {
  /**
   * Counts from 1, as the names of the rooms are looked up with one less.
   */
  readonly roomId: number;
  readonly seat: number;
  /** Nobody holds a free one. */
  readonly holder?: PlaceInfo;
}

export class SanHuangSearchItem extends component<typeof SanHuang.SanHuangSearchItem>(
  'SanHuang',
  'SanHuangSearchItem',
) {
  /**
   * Replaced by each setData, so the handler attached once leads to the room now shown.
   */
  #roomId = 0;

  override onConstruct(): void {
    this.goBtn.onClick(() => {
      GameWorld.control.notify(MsgType.sanhuang_room, this.#roomId);
      ViewMgr.close(UIConstEnum.sanhuang_search);
    });
  }

  setData({ roomId, seat, holder }: FoundSeat): void {
    this.#roomId = roomId;
    this.c1.selectedIndex = kindOf(seat);
    this.c2.selectedPage = holder ? 'held' : 'free';
    // Room 1 takes the first sign, 乾, and room 8 the last, 坤. The part after the dash comes from
    // the table row of the seat.
    this.titleLb.text = `${SanHuangConst.nameArr[roomId - 1]}-${Config.shwdjt_604[seat]?.gd}`;
    this.#showPay(seat);
    // The page for free seats has been chosen by now, so the labels of the holder are left as they
    // are.
    if (!holder) return;
    this.head.setData(holder.icon, holder.frame, holder.level);
    this.nameLb.text = holder.name;
    this.zhanLb.text = `战力:${holder.strength}`;
  }

  /**
   * Both amounts hold for the same period: 20 merit with a wendaoCd of 10 reads 20/10分钟, the
   * second half in its own colour.
   */
  #showPay(seat: number): void {
    const period = `[color=#384f45]/${SanHuangCtrl.gInst().wendaoCd}分钟[/color]`;
    const [merit, item] = payOf(seat);
    CommonManager.setItemIconUrl(this.item1, merit?.cfg?.icon ?? '');
    CommonManager.setItemIconUrl(this.item2, item?.cfg?.icon ?? '');
    this.leftLb.text = `${merit?.count}${period}`;
    this.rightLb.text = `${item?.count}${period}`;
  }
}
