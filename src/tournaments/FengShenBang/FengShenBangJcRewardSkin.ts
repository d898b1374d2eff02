/*
 * Lists the reward tiers for won bets and measures the player against each. Opening draws from the
 * store and then asks for his bets, and fengshenbang_update draws again with what the store holds
 * by then.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { betOn } from './betOn';
import type * as FengShenBang from './FengShenBang.pkg';
import { BET_TIERS, OwnMatches } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';

/** What so many bets that were won bring. */
@OrvaneViewReg(UIConstEnum.fengshenbang_jc_reward, LayerType.tipsLayer)
export class FengShenBangJcRewardSkin extends component<typeof FengShenBang.FengShenBangJcRewardSkin>(
  'FengShenBang',
  'FengShenBangJcRewardSkin',
) {
  open(): void {
    this.#draw();
    // Asked for on each opening, since the count rests on myGussData, which may be out of date.
    FengShenBangCtrl.gInst().CS_31109(OwnMatches.Bets);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#draw, this);
  }

  #draw(): void {
    // Only bets that betOn calls 'won' count. Every row gets the same total, so 4 won bets count
    // as 4 towards each tier and are not used up by a lower one.
    const won = FengShenBangCtrl.gInst().myGussData.filter((match) => betOn(match) === 'won').length;
    this.list.show(BET_TIERS, (row, tier) => row.setData(tier, won));
  }
}
