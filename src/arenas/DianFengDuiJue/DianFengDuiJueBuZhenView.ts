/*
 * Lets the player switch between the teams while arranging a formation. Tabs are made from
 * TEAM_LIMITS, and both opening and clicking go through one private method, which marks the tab,
 * writes the team's size limit and announces the team index to the rest of the game.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { registered } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { TEAM_LIMITS } from './teamLimits';

/**
 * Adds the class to the shared Classes type only; the decorator does the registering at run time.
 */
declare module '@/layer/classes' {
  interface Classes {
    DianFengDuiJueBuZhenView: typeof DianFengDuiJueBuZhenView;
  }
}

/** The three teams of the duel, on the formation screen. */
@registered
export class DianFengDuiJueBuZhenView extends component<typeof DianFengDuiJue.DianFengDuiJueBuZhenView>(
  'DianFengDuiJue',
  'DianFengDuiJueBuZhenView',
) {
  override onConstruct(): void {
    fillTabs(this, TEAM_LIMITS, (tab, _, team) => {
      tab.title = `${StringUtil.arabicToChineseNumber(team + 1)}队`;
    });
    this.tabList.on(UIEvent.CLICK_ITEM, () => this.#choose(this.tabList.selectedIndex));
  }

  open(): void {
    this.#choose(0);
  }

  /** The teams never change; what they hold the formation shows. */
  refresh(): void {}

  close(): void {
    // Resets the tab alone, without announcing a team, since the screen is going away.
    this.tabList.selectedIndex = 0;
  }

  #choose(team: number): void {
    this.tabList.selectedIndex = team;
    // Indexes count from 0 but names from 1, so index 2 reads as team 3 with the limit at
    // TEAM_LIMITS[2].
    this.txt_limit.text = `队伍${team + 1}限制${TEAM_LIMITS[team]}人`;
    GameWorld.control.notify(MsgType.BuzhenforOtherView_DuiWuIndex_Up, team);
  }
}
