/*
 * Lists the tiers of the treasure event and opens its ranking. The panel draws from the
 * controller's `juBaoData` and draws again on `jubao_haoli_update`, which is raised for the
 * player's own count as well as for the ranking.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { EventPanel } from '../container/EventPanel';
import { claimedLast } from './claimedLast';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

const { jubao_haoli_rank } = UIConstEnum;

/** Gifts for gathered treasures, and the way to the rank of all who gather. */
@panel(UIConstEnum.jubao_haoli)
export class JuBaoHaoLiView extends component<typeof KaiFuQingDian.JuBaoHaoLiView, EventPanel>(
  'KaiFuQingDian',
  'JuBaoHaoLiView',
  EventPanel,
) {
  override onConstruct(): void {
    // The last argument is the page that JuBaoHaoLiRankView opens with, so this button leads to
    // the ranks and the next one to the rewards.
    this.rankBtn.onClick(() => ViewMgr.open(jubao_haoli_rank, 0));
    this.rewardBtn.onClick(() => ViewMgr.open(jubao_haoli_rank, 1));
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.jubao_haoli_update, this.draw, this);
  }

  override draw(): void {
    const { rewards = [] } = KaiFuQingDianCtrl.gInst().juBaoData ?? {};
    // Without data from the server `rewards` is empty, so every tier passes as unclaimed. The rows
    // also get the activity's `cfgId`, which they send along when a tier is claimed.
    const tiers = claimedLast(Config.jbhl_242, ({ bh }) => rewards.includes(bh));
    this.list.show(tiers, (row, tier) => row.setData(tier, this.activity.cfgId));
  }
}
