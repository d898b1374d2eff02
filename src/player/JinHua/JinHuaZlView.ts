/*
 * Shows the pass as tabs of terms, with the reward rows of the selected term below. Opening
 * settles which terms get a tab, and from then on the tabs, the arrows and the drawing find their
 * term by its index in that one array. An update redraws the tabs and rows but keeps array and
 * index. Claims go out through a handler that is handed to the inner component.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import type { PassTier } from '@/ui/widgets/pass/PassTier';
import { PassTrack } from './JinHua.messages';
import type * as JinHua from './JinHua.pkg';
import { JinHuaCtrl, passOf } from './JinHuaCtrl';

type PassRow = Row<'jhzl_115'>;

/** The pass of the path: each rank has a free reward, and more for who has bought its term. */
@OrvaneViewReg(UIConstEnum.jinhua_zhanling, LayerType.tipsLayer)
export class JinHuaZlView extends component<typeof JinHua.JinHuaZlView>('JinHua', 'JinHuaZlView') {
  static readonly uiRes = ['ZhanLing'];

  /**
   * Not rebuilt by refresh: a term for which checkAllBuy has just become true keeps its tab until
   * the next opening, and the selected index keeps its meaning.
   */
  #terms: number[] = [];

  override onConstruct(): void {
    this.tabList.on(UIEvent.CLICK_ITEM, this.#drawTerm, this);
    this.leftBtn.on(UIEvent.CLICK, () => this.#step(-1));
    this.rightBtn.on(UIEvent.CLICK, () => this.#step(1));
  }

  /** On the term of a rank. */
  open(rank?: number): void {
    const path = JinHuaCtrl.gInst();
    this.#terms = [...path.getQsZlData().keys()].filter((term) => !path.checkAllBuy(term));
    const wanted = rank === undefined ? undefined : path.getRewardById(rank)?.term_id;
    this.#drawTabs();
    // indexOf gives -1 for a missing rank or a term that was filtered out, and Math.max turns that
    // into the first tab.
    this.tabList.selectedIndex = Math.max(0, this.#terms.indexOf(wanted ?? 0));
    this.#drawTerm();
  }

  refresh(): void {
    // Read before the tabs are filled again and put back afterwards, so that the same term stays
    // selected.
    const { selectedIndex } = this.tabList;
    this.#drawTabs();
    this.tabList.selectedIndex = selectedIndex;
    this.#drawTerm();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.jinhua_update, this.refresh, this);
  }

  #drawTabs(): void {
    this.tabList.show(this.#terms, (tab, term) => {
      tab.setData(`jinhua${term}zl`, rowIn(Config.zl_010, passOf(term)).name);
      tab.checkNotice = JinHuaCtrl.gInst().checkZlByQs(term);
    });
  }

  #step(by: number): void {
    const next = this.tabList.selectedIndex + by;
    // The operator tests for an index of the array: with three terms, -1 and 3 are refused, so the
    // arrows stop at both ends.
    if (!(next in this.#terms)) return;
    this.tabList.selectedIndex = next;
    this.#drawTerm();
  }

  #drawTerm(): void {
    const term = this.#terms[this.tabList.selectedIndex];
    // Reached when no term is left or no tab is selected.
    if (term === undefined) return;
    const rows = JinHuaCtrl.gInst().getQsZlData().get(term) ?? [];
    const goods = CommonUtils.makeItemListArr(rows.flatMap(({ award, award2 }) => [...award, ...award2]));
    const preview = CommonUtils.combinItemData(goods);
    // Run without a track, the handler claims both.
    const claims = Handler.create(null, (track = PassTrack.Both) => JinHuaCtrl.gInst().CS_187(track));
    const isBought = JinHuaCtrl.gInst().isBought(term);
    this.comp.setData(UIConstEnum.jinhua_zhanling, passOf(term), preview, isBought, claims);
    this.comp.showTiers(
      rows.map((row) => tierOf(row, isBought)),
      claims,
    );
  }
}

/**
 * At rank 5 the rows up to jhid 5 count as reached and row 6 does not. The paid rewards get the
 * same test whether or not the term is bought; that lock travels separately as isBuy, which is
 * true as long as it is not bought. Without server data, nothing counts as claimed.
 */
function tierOf({ jhid, award, award2 }: PassRow, isBought: boolean): PassTier {
  const { rank, jinHuaData } = JinHuaCtrl.gInst();
  const stateIn = (claimed: readonly number[] = []) => claimState(claimed.includes(jhid), jhid <= rank);
  const [free] = CommonUtils.makeItemListArr(award);
  return {
    free,
    st_Free: stateIn(jinHuaData?.reward),
    num: `jinhua/${jhid}`,
    awards: CommonUtils.makeItemListArr(award2),
    isBuy: !isBought,
    st_awards: stateIn(jinHuaData?.puReward),
    isShowImg: true,
  };
}
