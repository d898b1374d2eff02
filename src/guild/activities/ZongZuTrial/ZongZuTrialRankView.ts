/*
 * Shows a popup with two pages, the damage ranking and a preview of the prizes, and below them the
 * player's own place. Everything is drawn from the controller's state: opening draws what is
 * already there and asks for fresh places, whose arrival raises the event that draws again.
 * Switching the page redraws too.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZongZuTrial from './ZongZuTrial.pkg';
import { ZongZuTrialCtrl } from './ZongZuTrialCtrl';

const UNRANKED = -1;
const TITLES = { damage: '伤害排行', prizes: '奖励预览' } as const;

/** The players by their damage, and what both guilds get. */
@OrvaneViewReg(UIConstEnum.zongzu_trial_rank, LayerType.tipsLayer)
export class ZongZuTrialRankView extends component<typeof ZongZuTrial.ZongZuTrialRankView>(
  'ZongZuTrial',
  'ZongZuTrialRankView',
) {
  override onConstruct(): void {
    this.c1.on(UIEvent.STATE_CHANGED, this.#draw, this);
  }

  open(): void {
    this.c1.selectedPage = 'damage';
    this.#draw();
    ZongZuTrialCtrl.gInst().CS_21011();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_trial_rank, this.#draw, this);
  }

  #draw(): void {
    const { trialData, beastSectRankData } = ZongZuTrialCtrl.gInst();
    const page = this.c1.selectedPage as keyof typeof TITLES;
    this.baseBg.title = TITLES[page];
    if (page === 'damage') {
      // Places without player details are left out, as a row would have no name or head to show.
      const places = trialData?.rankList.filter(({ playerBase }) => playerBase) ?? [];
      this.rankList.show(places, (row, place) => row.setData(place));
    } else {
      // As many prize rows as there are guilds in the standings: one guild alone gets one row, and
      // before the standings arrive the list is empty.
      const prizes = Object.values(Config.zzssph_217).slice(0, beastSectRankData.length);
      this.winList.show(prizes, (row, prize) => row.setData(prize));
    }
    this.#drawOwn();
  }

  #drawOwn(): void {
    // The defaults cover the time before the trial data arrives. The server sends the same -1 for
    // someone who has not fought, so both cases read as unranked.
    const { rank = UNRANKED, totalDamage = 0 } = ZongZuTrialCtrl.gInst().trialData ?? {};
    const role = RoleCtrl.gInst().getRoleInfo();
    this.rankLb.text = rank === UNRANKED ? '未上榜' : rank;
    this.nameLb.text = role?.name;
    this.damageLb.text = totalDamage;
    this.head.setData(role?.icon ?? 0, role?.frame ?? 0, role?.level);
  }
}
