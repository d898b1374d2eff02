/*
 * Shows the prizes on three pages: one for tiers and two for ranges of places. The selected tab
 * decides which table is read; its rows are wrapped as prizes and given to one shared list. Score,
 * rank and claimed tiers are read from the controller at each drawing, so a redraw is enough after
 * a claim. On the pages of ranges the player's own line is filled as well.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { rowsOf } from './rowsOf';
import type * as TiandiBang from './TiandiBang.pkg';
import { TiandiBangCtrl } from './TiandiBangCtrl';
import { TiandiBangPreVo } from './TiandiBangPreVo';

/** By the pages of ranges. */
const RANGES = { daily: 'T_105', season: 'T_104' } as const;

/** What the tiers bring, to be claimed, and what the places of a day and of a season bring. */
@OrvaneViewReg(UIConstEnum.tiandibang_pre, LayerType.tipsLayer)
export class TiandiBangPreView extends component<typeof TiandiBang.TiandiBangPreView>(
  'TiandiBang',
  'TiandiBangPreView',
) {
  override onConstruct(): void {
    this.tab.on(UIEvent.STATE_CHANGED, this.#turn, this);
  }

  open(): void {
    this.tab.selectedPage = 'tiers';
    // Drawn outright, so that opening does not depend on the tab reporting a change when it
    // already stood on this page.
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.tiandibang_dw, this.#draw, this);
    ReddotMgr.registerEvent(on, ReddotEnum.tiandibang_dw, this.tierTab.redImg);
  }

  #turn(): void {
    // The pages share one list, so a new page would otherwise begin where the last one was
    // scrolled to.
    this.list.scroll.toStart();
    this.#draw();
  }

  #draw(): void {
    // The page names double as keys of RANGES, and the tiers are the one page without a table
    // there.
    const page = this.tab.selectedPage as keyof typeof RANGES | 'tiers';
    if (page === 'tiers') this.#drawTiers();
    else this.#drawRanges(RANGES[page]);
  }

  #drawTiers(): void {
    const { myScore, levelReceive } = TiandiBangCtrl.gInst();
    // The list of claimed tiers is searched by strict equality, so the tier has to be turned into
    // a number first. A score equal to the threshold is enough.
    const stateOf = ({ dw, dcjf }: Row<'T_107'>) =>
      claimState(levelReceive.includes(Number(dw)), myScore >= Number(dcjf));
    this.#list(rowsOf('T_107')?.map((row) => prizeOf(row, row.dw, stateOf(row))));
  }

  /** Who stands beyond the last range belongs to it. */
  #drawRanges(name: 'T_104' | 'T_105'): void {
    const { myRank } = TiandiBangCtrl.gInst();
    const ranges = rowsOf(name);
    this.#list(ranges?.map((row) => prizeOf(row, `${row.zxpm}-${row.zgpm}`)));
    // The last range that starts at or before the rank wins, so the rows must ascend. With starts
    // 1, 4 and 11, rank 7 gets the range from 4, and rank 50 the one from 11. Rank 0 finds none.
    this.myItem.showOwn(
      myRank,
      ranges?.findLast(({ zxpm }) => zxpm <= myRank),
    );
  }

  #list(prizes: readonly TiandiBangPreVo[] | undefined): void {
    // Without a table the list is left as it is.
    if (prizes) this.list.show(prizes, (row, prize) => row.setData(prize));
  }
}

/**
 * The row is created empty and filled here, because create keeps only the id of a row it is given.
 */
function prizeOf(cfg: TiandiBangPreVo['cfg'], index: string, statue = ClaimState.Idle): TiandiBangPreVo {
  return Object.assign(TiandiBangPreVo.create(), { cfg, index, statue });
}
