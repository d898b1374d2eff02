/*
 * Shows a floor with its builder, or an empty one.
 */
import { component } from '@/layer/layout/component';
import type { PengLaiBuilder } from './PengLaiGe.messages';
import type * as PengLaiGe from './PengLaiGe.pkg';

const GOLDEN = 1;

/** A floor of the tower. */
export class ComPengLaiGeItem8 extends component<typeof PengLaiGe.ComPengLaiGeItem8>(
  'PengLaiGe',
  'ComPengLaiGeItem8',
) {
  /** Without a builder it is part of the base. */
  setData(floor: number, builder: PengLaiBuilder | undefined): void {
    // Floor 0 drops the builder even if one is given, so the base shows neither head nor name, and
    // no golden look either, since that needs a player too.
    const player = floor ? builder?.playerBase : undefined;
    this.state.selectedPage = player ? 'finished' : 'empty';
    this.c1.selectedIndex = player && builder?.gold ? GOLDEN : 0;
    if (!player) return;
    this.txt_cengshu.title = `${floor}层`;
    this.head.setData2(player.head, player.headIcon, player.level);
    this.txt_name.text = player.name;
  }
}
