/*
 * Lists the law forms in rows of three, best quality first, and scrolls to one that can still be
 * registered. Opening the view and the faxian_tujian message lead to the same draw. That draw
 * reads FaxiangCtrl anew and keeps no rows of its own.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { inParts } from '@/tables/inParts';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';
import { type FaxiangEntry, FormState } from './FaxiangEntry';

const QUALITIES = [5, 4, 3];
const PER_ROW = 3;

export interface CardRow {
  readonly entries: readonly FaxiangEntry[];
  /** The place of its quality; undefined but for the first row of each. */
  readonly title?: number;
}

/** Every form that is registered here makes the player stronger. */
export class FaxiangTujianView extends component<typeof Faxiang.FaxiangTujianView>(
  'Faxiang',
  'FaxiangTujianView',
) {
  open(): void {
    this.list.scroll.toStart();
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.faxian_tujian, this.#draw, this);
  }

  #draw(): void {
    const rows = QUALITIES.flatMap(rowsOf);
    this.list.show(rows, (row, data) => row.setData(data));
    // The lowest row with a missing form wins. Row 0 needs no scrolling and -1 means that nothing
    // is missing, so neither scrolls.
    const last = rows.findLastIndex(({ entries }) => entries.some(isMissing));
    if (last > 0) this.list.scrollTo(last);
  }
}

function rowsOf(quality: number, title: number): CardRow[] {
  const forms = Object.values(FaxiangCtrl.gInst().faxiangInfo ?? {}).filter(({ cfg }) => cfg.pz === quality);
  // Seven forms of quality 5 make rows of 3, 3 and 1. Only the first gets a title, here 0, the
  // index of 5 in QUALITIES.
  return inParts(forms, PER_ROW).map((entries, row) => ({ entries, ...(row ? {} : { title }) }));
}

function isMissing({ cfg, statue }: FaxiangEntry): boolean {
  return statue === FormState.Active && !FaxiangCtrl.gInst().lawFormIdArr.includes(cfg.id);
}
