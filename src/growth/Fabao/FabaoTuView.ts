/*
 * Lists the artefacts two to a row and switches the same cards between raising them and their
 * pages in the pictorial. The selected tab is the only state: refresh reads it, marks the entries
 * with it and draws the list. Opening and clicks on a tab go through #turn, which also writes the
 * hint and scrolls back, while updates call refresh alone.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { inParts } from '@/tables/inParts';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import { Constant } from './constants';
import type * as Fabao from './Fabao.pkg';
import { FabaoCtrl } from './FabaoCtrl';
import { ListKind } from './FabaoEntry';
import { FabaoVo } from './FabaoVo';

/**
 * The positions are the values of ListKind, and DOTS follows the same order.
 */
const TABS = ['养成', '图鉴'];
const DOTS = [ReddotEnum.fabao_faBao_faBao, ReddotEnum.fabao_faBao_tujian];

/** All artefacts of the game, to be raised, or as pages of the pictorial. */
export class FabaoTuView extends component<typeof Fabao.FabaoTuView>('Fabao', 'FabaoTuView') {
  override onConstruct(): void {
    fillTabs({ tabList: this.tab }, TABS, (tab, title) => {
      tab.title = title;
    });
    this.tab.on(UIEvent.CLICK_ITEM, this.#turn, this);
    this.exchangeBtn.onClick(() => ViewMgr.open(UIConstEnum.shop_fabao));
    this.breakBtn.onClick(() => ViewMgr.open(UIConstEnum.fusangshu_fenjie, { fjId: UIConstEnum.fabao }));
  }

  open(): void {
    // Each opening begins with the artefacts, whichever tab was left open.
    this.tab.selectedIndex = ListKind.Artefacts;
    this.#turn();
  }

  refresh(): void {
    const kind: ListKind = this.tab.selectedIndex;
    const entries = Object.values(FabaoCtrl.gInst().fabaoInfo);
    // The kind is written on the shared entries themselves, and has to be set before the cards are
    // drawn.
    for (const entry of entries) entry.type = kind;
    // Sorts in place, which touches only the array just made by Object.values. The pictorial keeps
    // the order of the store.
    if (kind === ListKind.Artefacts) FabaoVo.gInst().sortArr(entries);
    // Five entries make three rows, the last with a single card.
    this.list.show(inParts(entries, 2), (row, pair) => row.setData(pair));
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fabao_update, this.refresh, this);
    ReddotMgr.registerRows(on, DOTS, this.tab);
  }

  #turn(): void {
    // The constant is in hundredths of a percent: 2500 gives 25%.
    const share = CommonUtils.getConstNum(Constant.ShareOfPets) / 100;
    this.contentLb.text =
      this.tab.selectedIndex === ListKind.Pictorial
        ? '激活或升星法宝可提升图鉴等级'
        : `法宝属性的[color=#59ff97]${share}%[/color]加成全体异兽`;
    this.refresh();
    // Done only on a turn, so that an update leaves the player where he has scrolled to.
    this.list.scroll.toStart();
  }
}
