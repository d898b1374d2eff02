/*
 * Shows an artefact's icon before a gleam.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as FaBaoChouJiang from './FaBaoChouJiang.pkg';

/**
 * Matches the effect 'UI/228' among this feature's figures.
 */
const GLEAM = 228;

/** One of the artefacts on show. */
export class ComFaBaoChouJiangItem6 extends component<typeof FaBaoChouJiang.ComFaBaoChouJiangItem6>(
  'FaBaoChouJiang',
  'ComFaBaoChouJiangItem6',
) {
  override onConstruct(): void {
    // Set once, since it is the same for whichever artefact follows.
    this.com_guang.setUIEff(GLEAM);
  }

  setData(artefact: number): void {
    CommonManager.setFabaoIcon(this.img_icon, artefact);
  }
}
