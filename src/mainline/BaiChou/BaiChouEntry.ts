/*
 * Holds the two pages of early gifts in one window with tabs, and is registered under an id of its
 * own and the id of each page. PAGES ties everything together by position: tab, page class, red
 * dot and the check for gifts left share one index. A tab shows only while its system is open and
 * gifts remain, and the visible tabs decide which page can be opened.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as BaiChou from './BaiChou.pkg';
import { BaiChouCtrl } from './BaiChouCtrl';
import { BaiChouView } from './BaiChouView';
import { MainLineChapterRewardView } from './MainLineChapterRewardView';

const { baichou_haoli_entry, baichou_haoli, MainLineChapterReward_entry } = UIConstEnum;

/** Either page stays until all its gifts are claimed. */
const PAGES = [
  {
    id: MainLineChapterReward_entry,
    Page: MainLineChapterRewardView,
    dot: ReddotEnum.mainLinezjjlRed,
    hasGifts: () => !BaiChouCtrl.gInst().isAllGetChapter(),
  },
  {
    id: baichou_haoli,
    Page: BaiChouView,
    dot: baichou_haoli,
    // Until the server has told of the gifts this tab stays hidden, as nobody can say yet whether
    // some are left.
    hasGifts: () => BaiChouCtrl.gInst().data !== undefined && !BaiChouCtrl.gInst().getAwardAllRec(),
  },
] as const;

/** The gifts of the early game. */
@OrvaneViewReg(baichou_haoli_entry)
@OrvaneViewReg(baichou_haoli, LayerType.uiLayer, baichou_haoli)
@OrvaneViewReg(MainLineChapterReward_entry, LayerType.uiLayer, MainLineChapterReward_entry)
export class BaiChouEntry extends component<typeof BaiChou.BaiChouEntry>('BaiChou', 'BaiChouEntry') {
  readonly pages = new TabController();

  override onConstruct(): void {
    const { tabList } = this.baseBg;
    // The tabs take the order of PAGES, which the class map and tabChange below rely on.
    this.baseBg.setData(PAGES.map(({ id }) => id));
    tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, tabList.children, 0);
    this.pages.setPanelClassMap(PAGES.map(({ Page }) => Page));
    this.pages.tabChange = (index) => FuncOpenCtrl.gInst().isOpen(PAGES[index]?.id ?? 0, true);
    this.pages.registerEvent(true);
  }

  /** On the page of the system, else on the last one that has gifts. */
  open(system?: number): void {
    // Has to come before the choice, which reads the visibility of the tabs.
    this.#showTabs();
    const tabs = this.baseBg.tabList.children;
    const wanted = system
      ? PAGES.findIndex(({ id }) => id === system)
      : tabs.findLastIndex(({ visible }) => visible);
    // With both tabs visible and no system given, index 1 is chosen, the BaiChouView. A hidden or
    // unknown page gives -1, so no page is selected.
    this.pages.forceUpdate(tabs[wanted]?.visible ? wanted : -1);
  }

  refresh(): void {
    this.#showTabs();
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.baichou_zj_reward, this.#showTabs, this);
    // The dots are handed over in the order of the tabs, one for each row.
    ReddotMgr.registerRows(
      on,
      PAGES.map(({ dot }) => dot),
      this.baseBg.tabList,
    );
  }

  #showTabs(): void {
    for (const [index, { id, hasGifts }] of PAGES.entries()) {
      const tab = this.baseBg.tabList.rowAt(index);
      if (tab) tab.visible = FuncOpenCtrl.gInst().isOpen(id) && hasGifts();
    }
  }
}
