/*
 * Shows the gifts of the period and scrolls to the one whose turn it is. It redraws on `kunlun`,
 * which KunLunCtrl sends after each new state.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as KunLun from './KunLun.pkg';
import { KunLunCtrl } from './KunLunCtrl';
import { KunLunPanel } from './KunLunPanel';

/** A ladder of gifts, free ones and bought ones, to be taken one after another. */
@panel(UIConstEnum.kunlun_day)
export class KunLunDayView extends component<typeof KunLun.KunLunDayView, KunLunPanel>(
  'KunLun',
  'KunLunDayView',
  KunLunPanel,
) {
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunlun, this.draw, this);
  }

  override draw(): void {
    const { curQs, giftPlace } = KunLunCtrl.gInst();
    const gifts = DBRecord.fetchKvs('klzllb_614', { qishu: curQs });
    // After the last gift the place is one too far: with 5 gifts, 6 becomes 5.
    const current = Math.min(giftPlace, gifts.length);
    this.list.show(gifts, (row, gift, index) => row.setData(gift, current, index === gifts.length - 1));
    // Places count from 1 and rows from 0; without gifts the index would be -1.
    this.list.scrollTo(Math.max(0, current - 1));
  }
}
