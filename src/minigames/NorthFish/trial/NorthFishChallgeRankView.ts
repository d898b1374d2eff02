/*
 * Shows the trial's ranking and its rewards as two pages over one list, with the player's own row
 * beside it. A change of tab, the opening and a new ranking all end in `refresh`, which draws the
 * page that the tab has selected. The window requests nothing itself: the trial's page asks for
 * the ranking before opening it.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishVo } from '../NorthFishVo';

const vo = () => NorthFishVo.gInst();

/** Who has done most damage in the trial, and what the places bring. */
@OrvaneViewReg(UIConstEnum.NorthFish_tiaozhanRank, LayerType.tipsLayer)
@during(UIConstEnum.NorthFish_shilian)
export class NorthFishChallgeRankView extends component<typeof NorthFish.NorthFishChallgeRankView>(
  'NorthFish',
  'NorthFishChallgeRankView',
) {
  override onConstruct(): void {
    this.tab.on(UIEvent.STATE_CHANGED, this.refresh, this);
  }

  /** 0 shows the ranking, anything else the rewards. */
  open(page = 0): void {
    this.tab.selectedPage = page ? 'rewards' : 'ranks';
    this.list.scroll.toStart();
    // The tab need not report a page that was selected already, so the first drawing doesn't rely
    // on its event.
    this.refresh();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunzhishilian_rank_update, this.refresh, this);
  }

  refresh(): void {
    if (this.tab.selectedPage === 'ranks') this.#drawRanks();
    else this.#drawRewards();
  }

  #drawRanks(): void {
    const { rankList = [], rank = 0, hort = 0 } = vo().getChallgeRankInfo();
    // Places come from the order of the list, not from its entries. An entry without a player gets
    // an empty score.
    this.list.show(rankList, (row, { player, num }, index) =>
      row.showRank(index + 1, player, player ? StringUtil.convertNumber(num) : ''),
    );
    this.ownItem.showOwn(rank, rank ? StringUtil.convertNumber(hort) : 0);
  }

  #drawRewards(): void {
    const { rank = 0 } = vo().getChallgeRankInfo();
    const brackets = vo().getKZSLRankDataByConfig();
    // Both ends count: place 7 falls in the bracket from 4 to 10. Place 0 means unranked and lies
    // before every bracket, which leaves the reward empty.
    const own = brackets.find(({ pm: [first = 0, last = 0] }) => first <= rank && rank <= last);
    this.list.show(brackets, (row, { pm, reward }) => row.showBracket(pm, reward));
    this.ownItem.showOwnReward(rank, own?.reward ?? []);
  }
}
