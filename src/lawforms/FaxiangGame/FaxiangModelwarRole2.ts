import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Faxiang from './Faxiang.pkg';
import type { FightSpiritInfo } from './FaxiangGame.messages';
import { PieceKind } from './PieceKind';

/** A piece that falls, or shows its kind in the legend. */
export class FaxiangModelwarRole2 extends component<typeof Faxiang.FaxiangModelwarRole2>(
  'Faxiang',
  'FaxiangModelwarRole2',
) {
  typeId = PieceKind.Gain;
  /** In pixels a frame. */
  speedY = 0;
  /** What it is on the map, until it is taken. */
  vo: FightSpiritInfo | null = null;

  /** Sends it down from the top of the screen. */
  init2(kind: PieceKind, x: number, speed: number): void {
    this.show(kind);
    this.speedY = speed;
    this.setPosition(x, CommonUtils.getPosY(0));
    this.appear.play();
  }

  /** Appears on the map. */
  init(spirit: FightSpiritInfo): void {
    this.vo = spirit;
    this.show(spirit.type === PieceKind.Gain ? PieceKind.Gain : PieceKind.Loss);
    this.appear.play();
  }

  show(kind: PieceKind): void {
    this.typeId = kind;
    this.c1.selectedIndex = kind - 1;
  }
}
