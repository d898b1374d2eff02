/*
 * Shows the growth fund one stage at a time, with a tab for each stage the player's level has made
 * visible. Each update rebuilds tabs, levels and button from the controller's records, and runs on
 * opening, on a change of tab and on each fund message. After opening, the page may move once by
 * itself to a stage with something to claim; moving or a tap on a tab ends that.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { grouped } from '@/tables/grouped';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import type * as Fund from './Fund.pkg';
import { FundCtrl } from './FundCtrl';
import { getFundBuyData } from './FundOffer';
import { FundType } from './FundType';

const { fund_grow, fund_Buy } = UIConstEnum;

/** The fund of growth: rewards for levels, in stages that are bought one by one. */
@panel(UIConstEnum.fund_grow)
export class FundGrowView extends component<typeof Fund.FundGrowView>('Fund', 'FundGrowView') {
  /** Until it has changed the stage, or the player has. */
  #isLeading = false;

  override onConstruct(): void {
    this.tab.on(UIEvent.CLICK_ITEM, this.#chooseStage, this);
    this.buyBtn.onClick(this.#buyOrClaim, this);
  }

  /** On the first stage, unless something waits elsewhere. */
  open(): void {
    showScenery(this, fund_grow);
    this.tab.selectedIndex = 0;
    // Must come before the update, which does the leading; it also starts anew when the page is
    // opened again.
    this.#isLeading = true;
    this.updateView();
  }

  refresh(): void {
    this.updateView();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fund, this.updateView, this);
  }

  get #stage(): number {
    // Tabs count from 0 and stages from 1, which holds because the visible stages are sorted and
    // have no gaps.
    return this.tab.selectedIndex + 1;
  }

  updateView(): void {
    const stages = shownStages();
    // Comes before the rows are picked, since it can change the selected tab.
    if (this.#isLeading) this.#lead(stages);
    const rows = stages[this.tab.selectedIndex] ?? [];
    this.tab.show(stages, (tab, _, index) => {
      tab.title = `${CommonUtils.SectionToChinese(index + 1)}阶`;
      tab.redImg.visible = DBRecord.fetchKvs('czjj_239', { js: index + 1 }).some(isWaiting);
    });
    this.c1.selectedPage = stages.length > 1 ? 'stages' : 'one';
    this.lvLb.title = `等级${RoleCtrl.gInst().getRoleInfo()?.level}`;
    this.list.show(rows, (item, row, index) => item.setData(row, rows[index + 1]));
    const ready = rows.findIndex(isWaiting);
    // Scrolls to the first level with something to claim, or to the last one when nothing waits.
    this.list.scrollTo(ready < 0 ? rows.length - 1 : ready);
    this.#drawButton();
  }

  /** To the first stage with something to claim. */
  #lead(stages: readonly Row<'czjj_239'>[][]): void {
    const waiting = stages.findIndex((stage) => stage.some(isWaiting));
    // Leading stays on when nothing waits or the right tab is already open. So after the first
    // stage has been claimed, the next update can still move on to the second.
    if (waiting < 0 || waiting === this.tab.selectedIndex) return;
    this.#isLeading = false;
    this.tab.selectedIndex = waiting;
  }

  #chooseStage(): void {
    // Cleared first, or the update would carry the player away from the tab just chosen.
    this.#isLeading = false;
    this.updateView();
  }

  #drawButton(): void {
    const isBought = FundCtrl.gInst().checkIsBuy(FundType.grow, this.#stage);
    const price = CommonUtils.getPrice(FundCtrl.gInst().getChargeId(FundType.grow, this.#stage));
    this.lockImg.visible = !isBought;
    this.buyBtn.title = isBought ? '一键领取' : `${price}元购买`;
  }

  #buyOrClaim(): void {
    const funds = FundCtrl.gInst();
    // Asks the same question as the button's title, so label and action agree. The number sent is
    // the stage, which claims all its reached levels at once.
    if (funds.checkIsBuy(FundType.grow, this.#stage)) funds.CS_21701(FundType.grow, this.#stage);
    else ViewMgr.open(fund_Buy, getFundBuyData(FundType.grow, this.#stage));
  }
}

/** The levels that the player knows of, by stage. */
function shownStages(): Row<'czjj_239'>[][] {
  const level = RoleCtrl.gInst().getRoleInfo()?.level ?? 0;
  const rows = Object.values(Config.czjj_239).filter(({ xsdj }) => xsdj <= level);
  // Rows may stand in any order in the table, but the first group has to be stage 1. The sort is
  // stable, so levels within a stage keep their order.
  const sorted = rows.toSorted((one, other) => one.js - other.js);
  // At level 50 this gives two stages, from 80 on three, from 100 on four.
  return [...grouped(sorted, ({ js }) => js).values()];
}

const isWaiting = (row: Row<'czjj_239'>) => FundCtrl.gInst().isWaiting(row);
