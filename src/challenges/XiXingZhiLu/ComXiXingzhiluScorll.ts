/*
 * Shifts two pieces of road to the left and lists the main line's pets on them. startNodeScroll
 * lays out the pieces and subscribes to changes of the formation, onUpdate moves them, and
 * clearInfo ends the subscription.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/**
 * The shift per call of onUpdate, so the pace depends on how often that is called.
 */
const SPEED = 2;

/** Two pieces of road overtake each other, and the pets of the main line walk without end. */
export class ComXiXingzhiluScorll extends component<typeof XiXingZhilu.ComXiXingzhiluScorll>(
  'XiXingZhilu',
  'ComXiXingzhiluScorll',
) {
  startNodeScroll(): void {
    const { img_scroll0: first, img_scroll1: second } = this;
    for (const piece of [first, second]) CommonManager.setXiXingzhiluIcon(piece, 'scorll0');
    first.x = 0;
    second.x = first.width;
    GameWorld.control.on(MsgType.BuzhenInfo_update, this.#showPets, this);
  }

  /** Those of the main line walk. */
  askForPets(): void {
    BuzhenCtrl.gInst().getBuzhenPlayerData(BuzhenType.MainStory);
    // Draws what is known already; BuzhenInfo_update draws the list again later.
    this.#showPets();
  }

  clearInfo(): void {
    GameWorld.control.off(MsgType.BuzhenInfo_update, this.#showPets, this);
  }

  override onUpdate(): void {
    const { img_scroll0: first, img_scroll1: second } = this;
    for (const piece of [first, second]) piece.x -= SPEED;
    // A piece that has left goes behind the other's present place, so overshooting opens no gap:
    // 1001 wide, the first is at -1002 and the second at -1, so the first goes to 1000.
    if (first.x <= -first.width) first.x = second.x + second.width;
    else if (second.x <= -second.width) second.x = first.x + first.width;
  }

  #showPets(): void {
    const seats = Object.values(BuzhenVo.gInst().getSelfBuzhenByTypeAndTeamId(BuzhenType.MainStory, 0));
    this.list_hero.show(seats, (walker, { yishouInfo }) => walker.setData(yishouInfo));
  }
}
