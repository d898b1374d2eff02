/*
 * Shows the treasure ranking on one page and the rewards of its places on another. Both are drawn
 * from the controller's `jubaoRankData`, which `open` asks for anew. The answer raises
 * `jubao_haoli_update`, which leads back to `#draw`, as does a change of page.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { showEvolution } from '@/player/Rank/showPlayer';
import { Config } from '@/tables/Config';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { SC_31404 } from './KaiFuQingDian.messages';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

/**
 * The ranking shows these 50 places even when fewer players are ranked.
 */
const PLACES = fromTo(1, 50);

/** Who has gathered most treasures, and what the places bring. */
@OrvaneViewReg(UIConstEnum.jubao_haoli_rank, LayerType.tipsLayer)
@during(UIConstEnum.jubao_haoli)
export class JuBaoHaoLiRankView extends component<typeof KaiFuQingDian.JuBaoHaoLiRankView>(
  'KaiFuQingDian',
  'JuBaoHaoLiRankView',
) {
  override onConstruct(): void {
    this.pageCtrl.on(UIEvent.STATE_CHANGED, this.#draw, this);
  }

  /**
   * Takes the index of the page to begin with: JuBaoHaoLiView passes 0 for the ranks and 1 for the
   * rewards. What is already known is drawn at once, and the answer to the request draws it again.
   */
  open(page = 0): void {
    this.pageCtrl.selectedIndex = page;
    this.#draw();
    KaiFuQingDianCtrl.gInst().CS_31403();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.jubao_haoli_update, this.#draw, this);
  }

  #draw(): void {
    const { jubaoRankData } = KaiFuQingDianCtrl.gInst();
    // On a first opening the answer has not come yet, and the view waits for the event. Later, 0
    // stands for having no place, and `||` turns it into the text for that.
    if (!jubaoRankData) return;
    const place = jubaoRankData.myrank?.rank ?? 0;
    this.myRankLb.text = place || '未上榜';
    if (this.pageCtrl.selectedPage === 'ranks') this.#drawRanks(jubaoRankData);
    else this.#drawRewards(place);
  }

  #drawRanks({ rankList, myrank }: SC_31404): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    // Rows and entries are paired by index, so the entry for place 1 must come first in
    // `rankList`. Places beyond its end get undefined and appear as free.
    this.rankList.show(PLACES, (row, place, index) => row.setData(place, rankList[index]));
    this.head.setData(role?.icon ?? 0, role?.frame ?? 0, role?.level);
    showEvolution(this.jinhuaImg, role?.militaryRank);
    this.nameLb.text = role?.name;
    this.valueLb.text = myrank?.value ?? 0;
  }

  #drawRewards(place: number): void {
    const rows = Object.values(Config.jbhlph_242);
    // Both ends belong to the range, so [4, 10] takes in places 4 and 10. Place 0 lies before a
    // range that begins at 1 or later, which leaves the player's own list empty.
    const own = rows.find(({ pmqj: [first = 0, last = 0] }) => first <= place && place <= last);
    this.rewardList.show(rows, (row, reward) => row.setData(reward));
    this.myRewardList.show(CommonUtils.makeItemListArr(own?.reward ?? []), (cell, item) =>
      cell.setData(item),
    );
  }
}
