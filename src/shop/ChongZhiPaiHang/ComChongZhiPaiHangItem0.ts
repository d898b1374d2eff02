/*
 * Draws one of the top cells of the ranking. setData keeps the payer it was given, and the card
 * button, bound once, opens whichever payer is kept at the moment of the tap.
 */
import { component } from '@/layer/layout/component';
import type * as ChongZhiPaiHang from './ChongZhiPaiHang.pkg';
import type { Payer } from './ChongZhiPaiHangVo';
import { nameOf, openCard } from './payerCard';

/** One of the three who have paid the most. */
export class ComChongZhiPaiHangItem0 extends component<typeof ChongZhiPaiHang.ComChongZhiPaiHangItem0>(
  'ChongZhiPaiHang',
  'ComChongZhiPaiHangItem0',
) {
  #payer: Payer | undefined;

  override onConstruct(): void {
    this.cardBtn.onClick(() => openCard(this.#payer));
  }

  setData(place: number, payer: Payer | undefined): void {
    this.#payer = payer;
    // Pages count from 0, so place 1 picks page 0.
    this.c1.selectedIndex = place - 1;
    this.txt_name.text = payer ? nameOf(payer) : '虚位以待';
    if (payer?.playerInfo) this.spineComp.setSetting({ id: payer.playerInfo.model });
    else this.spineComp.removeModel();
  }
}
