/*
 * Shows what the player may claim today and, below it, the tiers around his present floor. The two
 * parts go by different floors: today's reward by `dailyReceiveId`, the ladder by `towerId`. Both
 * are drawn once in `open`, and a claim goes out through `DemonTowerCtrl`.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as DemonTower from './DemonTower.pkg';
import { DemonTowerCtrl } from './DemonTowerCtrl';
import { DemonTowerDayRewardVo } from './DemonTowerDayRewardVo';
import { dailyTierOf } from './dailyTier';
import { TOAD } from './toad';

/** Of the ladder, on either side of the player. */
const MOST_ROWS = 5;
/** In view below his own. */
const ROWS_AFTER = 3;

/** Today's reward, and the ladder on which it grows. */
@OrvaneViewReg(UIConstEnum.demon_tower_day_reward, LayerType.tipsLayer)
export class DemonTowerDayRewardView extends component<typeof DemonTower.DemonTowerDayRewardView>(
  'DemonTower',
  'DemonTowerDayRewardView',
) {
  override onConstruct(): void {
    this.lastCon.place.selectedPage = 'today';
    this.getBtn.onClick(this.#claim, this);
  }

  open(): void {
    this.spineComp.setLiHuiById({ id: TOAD });
    this.#drawToday();
    this.#drawLadder();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerEvent(on, ReddotEnum.demonTower_daily, this.getBtn.redImg);
  }

  /**
   * The tier of today's claim, worked out with the same `dailyTierOf` that the server uses, so
   * that both agree. Undefined while no tier is reached.
   */
  get #tier() {
    const { dailyReceiveId, isAtTop } = DemonTowerCtrl.gInst();
    return dailyTierOf(Object.values(Config.jcmeiri_213), dailyReceiveId, isAtTop);
  }

  #drawToday(): void {
    const tier = this.#tier;
    this.lastCon.visible = tier !== undefined;
    this.noneLb.visible = !tier;
    // Passes 0 because the mark for the current tier belongs to the ladder.
    if (tier) this.lastCon.setData(DemonTowerDayRewardVo.create(0, tier));
  }

  #drawLadder(): void {
    const tiers = Object.values(Config.jcmeiri_213);
    const reached = tiers.filter(({ cengshu }) => cengshu <= DemonTowerCtrl.gInst().towerId);
    // With 8 of 12 tiers reached, the rows are tiers 4 to 8 and then 9 to 12, nine in all.
    const ahead = tiers.slice(reached.length, reached.length + MOST_ROWS);
    const current = reached.at(-1);
    // Comparing by identity works since both come from the same `tiers` array. If no tier is
    // reached, no row is marked.
    const rows = [...reached.slice(-MOST_ROWS), ...ahead].map((tier) =>
      DemonTowerDayRewardVo.create(Number(tier === current), tier),
    );
    this.list.show(rows, (row, tier) => row.setData(tier));
    const place = rows.findIndex(({ statue }) => statue);
    // Scrolling past his own row keeps the coming tiers in view. In the example his row is at 4,
    // so it scrolls to 7; near the end the last row is the limit.
    this.list.scrollTo(Math.min(place + ROWS_AFTER, rows.length - 1));
  }

  #claim(): void {
    const tower = DemonTowerCtrl.gInst();
    // The missing tier is checked first, as it leaves nothing to have been claimed.
    if (!this.#tier) ViewMgr.gInst().showTips('没有可领取的昨日奖励');
    else if (tower.dailyReceive) ViewMgr.gInst().showTips('奖励已领取');
    else tower.CS_905();
  }
}
