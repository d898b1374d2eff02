/*
 * Lists the bands with their one-time prizes and the player's best place. It draws on opening and
 * again when a claim is answered: a row's button asks the controller, the answer changes the
 * stored ids, and the event leads back to the drawing. Nothing is kept here, so each drawing
 * starts from XiuLuoZhanChangVo.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/** What the best place so far brings, once for each band. */
@OrvaneViewReg(UIConstEnum.xiuLuoZhanchang_changjiu, LayerType.tipsLayer)
export class XiuLuoZhanChangChengJiuView extends component<
  typeof XiuLuoZhanChang.XiuLuoZhanChangChengJiuView
>('XiuLuoZhanChang', 'XiuLuoZhanChangChengJiuView') {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // The same method and owner are passed for on and off, so that the listener can be found
    // again.
    GameWorld.control.register(on, MsgType.XiuLuoZhanchang_cjlingqu_update, this.#draw, this);
  }

  #draw(): void {
    const vo = XiuLuoZhanChangVo.gInst();
    // 0 means that there has been no place yet, and gives way to the text.
    this.txt_paiming.text = vo.getMyhistoryRank() || '未上榜';
    const achievements = vo.getRankRewardArr().map((band) => {
      return { band, state: vo.getCjItemState(band.key) ?? PrizeState.Open };
    });
    // By state first and by band within a state, the best band first. The keys 1, 2 and 3 with the
    // states 1, 0 and 1 come out as 2, 1, 3.
    const sorted = achievements.toSorted((a, b) => a.state - b.state || a.band.key - b.band.key);
    this.list_chengjiu.show(sorted, (row, { band, state }) => row.setData(band, state));
  }
}
