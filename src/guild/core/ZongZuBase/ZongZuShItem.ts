/*
 * Shows one applicant and answers him with CS_30029, which takes a list of ids, here of one, and 0
 * to refuse or 1 to accept.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { showPlayer } from './showPlayer';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** Somebody who wants to join. */
export class ZongZuShItem extends component<typeof ZongZuBase.ZongZuShItem>('ZongZuBase', 'ZongZuShItem') {
  /**
   * Replaced by setData and read at the click, so a row that is reused answers for the applicant
   * it shows now.
   */
  #rid = 0;

  override onConstruct(): void {
    this.refuseBt.on(UIEvent.CLICK, () => ZongZuBaseCtrl.gInst().CS_30029([this.#rid], 0));
    this.acceptBt.on(UIEvent.CLICK, () => ZongZuBaseCtrl.gInst().CS_30029([this.#rid], 1));
  }

  setData(applicant: PlayerBaseStrut): void {
    this.#rid = applicant.rid;
    showPlayer(this, applicant);
  }
}
