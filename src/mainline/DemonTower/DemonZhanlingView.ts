/*
 * Runs the window of the tower's pass, where the player pages through levels and claims rewards.
 * The tabs come from shownLevels(); for the chosen level stepsOf() joins table rows with claim
 * states, and tierOf() turns them into what a row can draw. refresh() repaints in place, while
 * #draw() also scrolls to where claiming stopped. A claim changes nothing here by itself:
 * claimAll() sends the request, and the registered messages bring the repaint.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { kindCalled } from '@/pets/YiShou/kinds';
import { ItemStruct } from '@/protocol/ItemStruct';
import type { GoodsList } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { Choice } from '@/ui/framework/view/Choice';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type { PassTier } from '@/ui/widgets/pass/PassTier';
import type * as DemonTower from './DemonTower.pkg';
import { DemonTowerCtrl } from './DemonTowerCtrl';
import type { DemonTowerZhanlingVo } from './DemonTowerZhanlingVo';
import { isBought, isWaiting, levelToClaim, offerOf, paidStateOf, shownLevels, stepsOf } from './passLevels';

/** Rewards for floors, free and paid, a tab for each level. */
@OrvaneViewReg(UIConstEnum.demon_zhanling, LayerType.tipsLayer)
export class DemonZhanlingView extends component<typeof DemonTower.DemonZhanlingView>(
  'DemonTower',
  'DemonZhanlingView',
) {
  static readonly uiRes = ['ZhanLing'];

  /**
   * Levels in tab order as of the last refresh, so a tab's index is also an index here; #turnTo
   * relies on that.
   */
  #levels: number[] = [];
  /**
   * Starts from the first level with an unclaimed step. The test asks shownLevels() anew because
   * #levels is still empty before the first refresh.
   */
  readonly #level = new Choice(this, levelToClaim, (level) => shownLevels().includes(level));

  override onConstruct(): void {
    this.comp.strip.selectedPage = 'open';
    this.tab.on(UIEvent.CLICK_ITEM, () => this.#turnTo(this.tab.selectedIndex));
    // On the first tab this asks for index -1, and the other arrow on the last tab for one past
    // the end; #turnTo finds no level there and leaves everything as it is.
    this.leftBtn.on(UIEvent.CLICK, () => this.#turnTo(this.tab.selectedIndex - 1));
    this.rightBtn.on(UIEvent.CLICK, () => this.#turnTo(this.tab.selectedIndex + 1));
  }

  open(): void {
    this.spineComp.setLiHui({ id: kindCalled('qinglong') });
    this.#draw();
  }

  /** The player stays at his level, and where he has scrolled to. */
  refresh(): void {
    const level = this.#level.value;
    this.#levels = shownLevels();
    this.tab.show(this.#levels, (tab, shown) => {
      tab.setData(shown);
      tab.redImg.visible = isWaiting(shown);
    });
    // Found again by level, not by position, since the list of levels may have grown.
    this.tab.selectedIndex = this.#levels.indexOf(level);
    const offer = offerOf(level);
    if (!offer) return;
    const steps = stepsOf(level);
    const claims = Handler.create(null, claimAll);
    // Counts the goods of all steps in the level, whether claimed or not, so the total does not
    // shrink as the player claims.
    const total = sumOf(steps.flatMap(({ cfg }) => [...cfg.mianfei, ...cfg.fufei]));
    this.comp.setData(UIConstEnum.demon_zhanling, offer.id, total, isBought(level), claims);
    this.comp.itemList.show(steps, (row, step) => row.setData(tierOf(step), claims));
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    // These two messages redraw and scroll; demon_tower below only refreshes, so the player's
    // scroll position survives it.
    control.register(on, MsgType.demon_tower_commandReward, this.#draw, this);
    control.register(on, MsgType.demon_tower_zl, this.#draw, this);
    control.register(on, MsgType.demon_tower, this.refresh, this);
  }

  #turnTo(index: number): void {
    const level = this.#levels[index];
    if (level === undefined) return;
    this.#level.value = level;
    this.#draw();
  }

  /** Begins with the last step that is claimed. */
  #draw(): void {
    // Must come first: it fills the list and selects the tab that the scrolling below refers to.
    this.refresh();
    const claimed = stepsOf(this.#level.value).filter(({ statue }) => statue === ClaimState.Taken).length;
    // A count serves as an index because claimed steps are those up to one floor, hence the first
    // ones while the table ascends: three claimed give index 2.
    this.comp.itemList.beginAt(claimed - 1);
    this.tab.scrollTo(this.tab.selectedIndex);
  }
}

function tierOf({ cfg, statue, lock }: DemonTowerZhanlingVo<Row<'jcytzl_213'>>): PassTier {
  const [free] = CommonUtils.makeItemListArr(cfg.mianfei);
  return {
    free,
    st_Free: statue,
    num: String(cfg.tongguan),
    awards: CommonUtils.makeItemListArr(cfg.fufei),
    st_awards: paidStateOf(cfg, statue),
    isBuy: lock,
  };
}

/** One entry for what comes several times. */
function sumOf(goods: GoodsList) {
  const structs = goods.map(([type, configId, num]) => ItemStruct.create({ type, configId, num }));
  return CommonUtils.makeItemListArr(CommonUtils.aggregateByArrElements(structs));
}

/** Every level at once. */
function claimAll(): void {
  // Depends on the red dot's value, not on the level in view, so a claim can go out from a tab
  // that has nothing waiting.
  if (ReddotMgr.getValue(ReddotEnum.demonTower_zl)) DemonTowerCtrl.gInst().CS_907();
  else ViewMgr.gInst().showTips('没有可领取奖励');
}
