import { component } from '@/layer/layout/component';
import type { PengLaiBuilder } from './PengLaiGe.messages';
import type * as PengLaiGe from './PengLaiGe.pkg';

const GOLDEN = 1;

/** A floor of the tower. */
export class ComPengLaiGeItem8 extends component<typeof PengLaiGe.ComPengLaiGeItem8>(
  'PengLaiGe',
  'ComPengLaiGeItem8',
) {
  /** Of the first floors the next one can be seen already, as it will be. */
  setData(floor: number, builder: PengLaiBuilder | undefined, isNext: boolean): void {
    const player = floor ? builder?.playerBase : undefined;
    if (player) this.state.selectedPage = 'finished';
    else if (floor) this.state.selectedPage = 'vacant';
    else this.state.selectedPage = isNext ? 'next' : 'none';
    this.c1.selectedIndex = player && builder?.gold ? GOLDEN : 0;
    if (!player) return;
    this.txt_cengshu.title = `${floor}层`;
    this.head.setData2(player.head, player.headIcon, player.level);
    this.txt_name.text = player.name;
  }
}
