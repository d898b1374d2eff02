/*
 * Lists the matches the player has bet on. The stored bets are drawn at once, CS_31109 asks for
 * them anew, and fengshenbang_update draws whatever the store then holds.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as FengShenBang from './FengShenBang.pkg';
import { OwnMatches } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';

/** The matches on which the player has bet, the latest first. */
@OrvaneViewReg(UIConstEnum.fengshenbang_jingcai_log, LayerType.tipsLayer)
export class FengShenBang_JingCai_MyDia extends component<typeof FengShenBang.FengShenBang_JingCai_MyDia>(
  'FengShenBang',
  'FengShenBang_JingCai_MyDia',
) {
  open(): void {
    this.#draw();
    // The same request serves the fought matches too; the argument says which are wanted.
    FengShenBangCtrl.gInst().CS_31109(OwnMatches.Bets);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#draw, this);
  }

  #draw(): void {
    const { myGussData } = FengShenBangCtrl.gInst();
    // The rows keep the order of myGussData; nothing is sorted here.
    this.list.show(myGussData, (row, match) => row.setData(match));
    // The tip stands in for the list when there are no bets.
    this.emptyTip.visible = !myGussData.length;
  }
}
