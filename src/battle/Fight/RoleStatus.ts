/*
 * Turns plain numbers into the display over a unit: shares become widths of bars, and rage becomes
 * lit pips. Everything is drawn at once except the buffs, which wait for the next onUpdate, so
 * that of several changes in between the last alone is drawn.
 */
import { component } from '@/layer/layout/component';
import type { UIImage } from '@/layer/pictures/UIImage';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { BuffStacks } from './BuffStacks';
import type * as Fight from './Fight.pkg';

const PIPS = 4;

/** Over a unit's head: its camp, life, shield, rage and buffs. */
export class RoleStatus extends component<typeof Fight.RoleStatus>('Fight', 'RoleStatus') {
  #newBuffs: BuffStacks | null = null;

  /** Many buffs come at once. */
  override onUpdate(): void {
    if (this.#newBuffs) this.#drawBuffs(this.#newBuffs);
    this.#newBuffs = null;
  }

  showSide(isSelf: boolean, camp: number | undefined): void {
    this.sideCtrl.selectedIndex = isSelf ? 0 : 1;
    this.campImg.url = (camp && CommonManager.getCommonUrl(`camp${camp}`)) || '';
  }

  showLife(share: number): void {
    fill(this.hpImg, share);
    fill(this.enemyHpImg, share);
  }

  showShield(share: number): void {
    // Without a shield the bar is hidden; a shield larger than the whole, such as 1.3, fills it
    // and no more.
    this.shieldImg.visible = share > 0;
    fill(this.shieldImg, Math.min(1, share));
  }

  showAnger(anger: number): void {
    const pips = [this.angerImg0, this.angerImg1, this.angerImg2, this.angerImg3];
    // A rage of 2 lights the pips 0 and 1; a rage of 6 lights all four and shows "x6" beside them.
    for (const [index, pip] of pips.entries()) pip.visible = index < anger;
    this.angerLb.visible = anger > PIPS;
    this.angerLb.text = `x${anger}`;
  }

  /** From the next frame on. */
  showBuffs(buffs: BuffStacks): void {
    this.#newBuffs = buffs;
  }

  #drawBuffs({ icons, counts }: BuffStacks): void {
    this.buffList.show(icons, (item, buffId) => item.setData(buffId, counts.get(buffId)));
    this.buffList.fit();
  }
}

function fill(bar: UIImage, share: number): void {
  // Measured from the laid-out width, so repeated calls don't shrink the bar further: half of 81
  // gives 40.
  bar.width = Math.floor(bar.laidOut.width * share);
}
