/*
 * Frames the five pages of the tree with their tabs and decides which one is shown first. An
 * opening is either a tab id or an object with fjId; open keeps the fjId, hides the tabs that are
 * still locked and has the TabController turn to the page asked for. On a turn, #mayTurn puts the
 * fjId on the tab and checks the unlock again. Tabs, pages and red dots are matched by their place
 * in TABS.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { TabBtnVo } from '@/ui/framework/tabs/TabBtnVo';
import { TabController } from '@/ui/framework/tabs/TabController';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ChildFuSangFenjie } from './decompose/ChildFuSangFenjie';
import { ChildFuSangBingJie } from './dismissal/ChildFuSangBingJie';
import type * as FuSangShu from './FuSangShu.pkg';
import { ChildFuSangCx } from './recultivate/ChildFuSangCx';
import { EquipSmeltingView } from './smelting/EquipSmeltingView';
import { ChildFuSangUpSatr } from './stars/ChildFuSangUpSatr';

const { fusangshu, fusangshu_fenjie, fusangshu_equipSmelting } = UIConstEnum;
const { fusangshu_chongxiu, fusangshu_bingjie, fusangshu_upstar } = UIConstEnum;

const TABS = [
  fusangshu_fenjie,
  fusangshu_equipSmelting,
  fusangshu_chongxiu,
  fusangshu_bingjie,
  fusangshu_upstar,
];
/**
 * Runs parallel to TABS: fusangshu_bingjie and ChildFuSangBingJie both stand at place 3. Moving an
 * entry in one list needs the same move in the other, or a tab shows the wrong page.
 */
const PAGES = [ChildFuSangFenjie, EquipSmeltingView, ChildFuSangCx, ChildFuSangBingJie, ChildFuSangUpSatr];

/** A tab, or what is to be decomposed. */
type Opening = number | { readonly fjId: number } | null;

/** Under the great tree surplus things and pets become useful again. */
@OrvaneViewReg(fusangshu, LayerType.uiLayer)
@OrvaneViewReg(fusangshu_fenjie, LayerType.uiLayer, fusangshu_fenjie)
@OrvaneViewReg(fusangshu_chongxiu, LayerType.uiLayer, fusangshu_chongxiu)
@OrvaneViewReg(fusangshu_equipSmelting, LayerType.uiLayer, fusangshu_equipSmelting)
@OrvaneViewReg(fusangshu_bingjie, LayerType.uiLayer, fusangshu_bingjie)
@OrvaneViewReg(fusangshu_upstar, LayerType.uiLayer, fusangshu_upstar)
export class FuSangShuView extends component<typeof FuSangShu.FuSangShuView>('FuSangShu', 'FuSangShuView') {
  readonly pages = new TabController();
  /** What the page of decomposing begins with, as long as the screen is open. */
  fjId: number | null = null;

  override onConstruct(): void {
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, 0);
    this.pages.setPanelClassMap(PAGES);
    this.pages.tabChange = (index, tab) => this.#mayTurn(index, tab);
    this.pages.registerEvent(true);
  }

  /** By itself on the last tab. */
  open(opening?: Opening): void {
    // The type of null is also 'object', so it has to be ruled out before fjId is read.
    const isItems = typeof opening === 'object' && opening !== null;
    // Set before forceUpdate, so that #mayTurn hands on the value of this opening and not of the
    // one before.
    this.fjId = isItems ? opening.fjId : null;
    for (const [index, tab] of this.baseBg.tabList.children.entries())
      tab.visible = FuncOpenCtrl.gInst().isOpen(TABS[index] ?? 0);
    // Without an argument Number gives NaN, which indexOf does not find; the resulting -1 becomes
    // place 4, the page for stars. An object with fjId leads to place 0.
    const asked = TABS.indexOf(isItems ? fusangshu_fenjie : Number(opening));
    this.pages.forceUpdate(asked < 0 ? TABS.length - 1 : asked);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, TABS, this.baseBg.tabList);
  }

  #mayTurn(index: number, tab: TabBtnVo): boolean {
    tab.data = this.fjId;
    return FuncOpenCtrl.gInst().isOpen(TABS[index] ?? 0, true);
  }
}
