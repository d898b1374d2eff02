/*
 * Shows the overlords of four camps and the time of the next sign-up. Opening draws what is
 * already known and then sends a request; the winner event draws the items again. The items look
 * up their overlords themselves, so a redraw just hands them their camp numbers.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as CampBattle from './CampBattle.pkg';
import { CampBattleCtrl } from './CampBattleCtrl';
import { nextSignUp } from './nextSignUp';

/** Announces the new overlords. */
@OrvaneViewReg(UIConstEnum.campBattleOverlord, LayerType.tipsLayer)
export class CampBattleOverlordView extends component<typeof CampBattle.CampBattleOverlordView>(
  'CampBattle',
  'CampBattleOverlordView',
) {
  open(): void {
    this.lab_time.title = nextSignUp();
    this.#draw();
    CampBattleCtrl.gInst().CS_31663();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.campBattle_winner, this.#draw, this);
  }

  #draw(): void {
    // Camps count from 1 and entries() from 0, so item1 shows camp 1 and item4 camp 4.
    for (const [index, item] of [this.item1, this.item2, this.item3, this.item4].entries())
      item.setData(index + 1);
  }
}
