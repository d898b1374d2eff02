/*
 * Shows a season's best player and its guild standings on two pages of one dialog. The season is
 * kept in a field because an MVP update calls refresh without arguments. Both pages are filled on
 * each refresh, so switching between them needs no further drawing.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { Season } from './Season';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';

interface Opening {
  readonly way: Season;
  /** The best player, or the guilds. */
  readonly page: number;
}

/** The honours of a season. */
@OrvaneViewReg(UIConstEnum.ZongZuLinDi_MVP, LayerType.tipsLayer)
export class ZongZuLinDiMVPView extends component<typeof ZongZuLinDi.ZongZuLinDiMVPView>(
  'ZongZuLinDi',
  'ZongZuLinDiMVPView',
) {
  #season = Season.Last;

  open({ way, page }: Opening): void {
    // Has to be stored before refresh, which reads it for both pages.
    this.#season = way;
    // Counts along c1 of the layout: 0 is mvp, 1 is standings.
    this.c1.selectedIndex = page;
    this.refresh();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.ZongZuLinDiMVPUpdate, this.refresh, this);
  }

  refresh(): void {
    this.com_mvp.setData(this.#season);
    this.com_rank.setData(this.#season);
  }
}
