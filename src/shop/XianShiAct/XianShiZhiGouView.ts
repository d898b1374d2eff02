/*
 * Shows the packs of the current period and draws them again whenever xianshi_zhigou is sent. The
 * controller holds the period and the counts by pack id, the table holds the packs, and draw joins
 * the two.
 */
import { EventPanel } from '@/activities/container/EventPanel';
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as XianShiAct from './XianShiAct.pkg';
import { XianShiActCtrl } from './XianShiActCtrl';

/** Packs for money, each so many times until the event ends; those that are sold out stand at the end. */
@panel(UIConstEnum.xianshi_zhigou)
export class XianShiZhiGouView extends component<typeof XianShiAct.XianShiZhiGouView, EventPanel>(
  'XianShiAct',
  'XianShiZhiGouView',
  EventPanel,
) {
  override get endTime(): number {
    // An end time of 0 falls through to that of the base panel.
    return XianShiActCtrl.gInst().endTime || super.endTime;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianshi_zhigou, this.draw, this);
  }

  override draw(): void {
    const { qs, zhigouData } = XianShiActCtrl.gInst();
    const boughtOf = ({ id }: Row<'xszg_236'>) => zhigouData[id] ?? 0;
    // Given as 0 or 1 so that the sort can subtract.
    const isSoldOut = (pack: Row<'xszg_236'>) => Number(boughtOf(pack) >= pack.xgcs);
    const packs = DBRecord.fetchKvs('xszg_236', { qs });
    // With pack 1 sold out, packs 1, 2, 3 come out as 2, 3, 1.
    packs.sort((a, b) => isSoldOut(a) - isSoldOut(b) || a.id - b.id);
    this.list.show(packs, (row, pack) => row.setData(pack, boughtOf(pack)));
  }
}
