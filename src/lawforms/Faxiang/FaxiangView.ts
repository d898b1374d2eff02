/*
 * Shows the law forms as a row of cards that tabs narrow down by quality. Each turn of a tab, and
 * each faxian_active message, fills the list anew, goes back to its start and lets the cards slide
 * in. Calling refresh alone only fills the list and the dots, without moving anything. The forms
 * come from FaxiangCtrl and their order from FaxiangVo.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';
import { type FaxiangEntry, FormState } from './FaxiangEntry';
import { FaxiangVo } from './FaxiangVo';

/** By the quality that they show; the first one shows all. */
const TABS = [
  { title: '全部', quality: 0 },
  { title: '白金', quality: 5 },
  { title: '红色', quality: 4 },
  { title: '橙色', quality: 3 },
];
const LIGHTS = 243;
/**
 * Each card takes this much longer than the one before it.
 */
const SECONDS_TO_PLACE = 0.17;

/** All law forms, in a row to push. */
export class FaxiangView extends component<typeof Faxiang.FaxiangView>('Faxiang', 'FaxiangView') {
  static readonly uiRes = ['Fabao'];

  override onConstruct(): void {
    this.effComp.setUIEff(LIGHTS);
    fillTabs({ tabList: this.tabList }, TABS, (tab, { title }) => {
      tab.title = title;
    });
    this.tabList.on(UIEvent.CLICK_ITEM, this.#turn, this);
    this.fenjieBtn.onClick(() => {
      ViewMgr.open(UIConstEnum.fusangshu_fenjie, { fjId: UIConstEnum.faxiang });
    });
    this.exchangeBtn.onClick(() => ViewMgr.open(UIConstEnum.shop_faxiang));
  }

  open(): void {
    this.tabList.selectedIndex = 0;
    this.#turn();
  }

  refresh(): void {
    // The sorting works in place, which is harmless to the store because formsOn builds a new
    // array each time.
    const shown = FaxiangVo.gInst().sortArr(formsOn(this.tabList.selectedIndex));
    // Stops slides that still run before the cards get other forms to show.
    this.close();
    this.list.show(shown, (card, entry) => card.setData(entry));
    TABS.forEach((_, index) => {
      const tab = this.tabList.rowAt(index);
      // Each tab is judged by its own forms, so a dot can call the player to a tab that is not
      // open.
      if (tab) tab.redImg.visible = formsOn(index).some(isWaiting);
    });
  }

  close(): void {
    for (const card of this.list.children) stopTweens(card);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.faxian_active, this.#turn, this);
  }

  #turn(): void {
    this.refresh();
    this.list.scroll.toStart();
    this.#slideIn();
  }

  /** One after the other, from the right edge. */
  #slideIn(): void {
    this.list.children.forEach((card, index) => {
      // The place must be read before the card is moved to the edge, as it is where the slide
      // ends.
      const { x } = card;
      card.x = this.list.width;
      // All slides start together: the first card needs 0.17 seconds, the second 0.34, the third
      // 0.51.
      tween(card).to({ x }, SECONDS_TO_PLACE * (index + 1));
    });
  }
}

function formsOn(tab: number): FaxiangEntry[] {
  // Quality 0 lets every form through, and so does an index without a tab.
  const quality = TABS[tab]?.quality;
  return Object.values(FaxiangCtrl.gInst().faxiangInfo ?? {}).filter(
    ({ cfg }) => !quality || cfg.pz === quality,
  );
}

/**
 * True for a form that can be activated now, and for one that the item check of FaxiangCtrl
 * reports.
 */
export function isWaiting({ cfg, statue }: FaxiangEntry): boolean {
  return statue === FormState.Ready || FaxiangCtrl.gInst().faxiangItemRed(cfg.id);
}
