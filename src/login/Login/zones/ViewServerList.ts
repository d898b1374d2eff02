/*
 * Shows the zones of LoginCtrl's serverData as tabs and rows and announces the one that is picked.
 * refresh splits the data into recent zones and groups and sizes the tabs, then #fillRows puts the
 * zones of the selected tab into #zones. The row renderers and the click handlers both look zones
 * up there by index, so #zones is set before a list gets its numItems. A tap ends in #pick, which
 * either plays the tip or sends select_server_show and closes the view.
 */
import { platformName } from '@/core/enums/ComConst';
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { LoginParams } from '@/core/start/LoginParams';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIList } from '@/layer/list/UIList';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Login from '../Login.pkg';
import { LoginCtrl } from '../LoginCtrl';
import type { ZoneRecord } from './ZoneRecord';
import { NAMELESS, type ZoneGroup, zoneGroups } from './zoneGroups';

/** Zones of a group that ordinary players see. */
const MOST_ZONES = 5;
/** Here everyone sees everything. */
const OPEN_CHANNELS: readonly string[] = [platformName.wechat_kova_gs_H5, platformName.bytedance_kova_gs_H5];

interface ZoneRow extends UIObject {
  setData(zone: ZoneRecord): void;
}

/** Lets the player pick a zone: a tab with those where he plays, then the groups of zones. */
@OrvaneViewReg(UIConstEnum.server_list, LayerType.tipsLayer)
export class ViewServerList extends component<typeof Login.ViewServerList>('Login', 'ViewServerList') {
  #recent: readonly ZoneRecord[] = [];
  #groups: readonly ZoneGroup[] = [];
  /** Those of the selected tab. */
  #zones: readonly ZoneRecord[] = [];

  override onConstruct(): void {
    this.list0.renderer = (index, tab) => {
      // Tab 0 holds the recent zones, so the group at index 0 belongs to tab 1. When there is no
      // group, tab 1 is still there and takes the fallback name.
      tab.title = index ? (this.#groups[index - 1]?.name ?? NAMELESS) : '最近登录';
    };
    this.list0.on(UIEvent.CLICK_ITEM, this.#fillRows, this);
    this.#setUpRows(this.list1);
    this.#setUpRows(this.list2);
    this.bg.on(UIEvent.CLICK, this.#leave, this);
  }

  #setUpRows<Row extends ZoneRow>(list: UIList<Row>): void {
    list.renderer = (index, row) => {
      const zone = this.#zones[index];
      if (zone) row.setData(zone);
    };
    list.on(UIEvent.CLICK_ITEM, (row: Row) => this.#pick(this.#zones[list.indexOf(row)]));
  }

  open(): void {
    this.tipGroup.visible = false;
    // Forgets the tab of an earlier opening: refresh turns -1 into 0, the recent zones, but keeps
    // a tab that is 0 or higher.
    this.list0.selectedIndex = -1;
    this.refresh();
  }

  /** The player stays at his tab. */
  refresh(): void {
    const list = LoginCtrl.gInst().serverData ?? {};
    this.#recent = list.recent ?? [];
    this.#groups = zoneGroups(list);
    // With three groups this makes 4 tabs for those who see everything, and 2 for the others: the
    // recent zones and the first group.
    this.list0.numItems = this.#showsAll ? this.#groups.length + 1 : 2;
    this.list0.selectedIndex = Math.max(0, this.list0.selectedIndex);
    this.#fillRows();
  }

  get #showsAll(): boolean {
    const { isWhitePlayer, isDebugModel, platformName: channel } = LoginParams.gInst();
    return isWhitePlayer || isDebugModel || OPEN_CHANNELS.includes(channel);
  }

  #fillRows(): void {
    const tab = this.list0.selectedIndex;
    this.#zones = this.#zonesOf(tab);
    this.list1.visible = tab === 0;
    this.list2.visible = tab > 0;
    (tab ? this.list2 : this.list1).numItems = this.#zones.length;
    this.noneLb.visible = !this.#zones.length;
  }

  /** Only testers see closed zones. */
  #zonesOf(tab: number): readonly ZoneRecord[] {
    const zones = tab ? (this.#groups[tab - 1]?.zones ?? []) : this.#recent;
    // Depends on isWhitePlayer alone: debug mode and the open channels lift the limit of
    // MOST_ZONES, but closed zones stay hidden there. Filtering comes before the cut, so that
    // closed zones don't use up the five places.
    const visible = LoginParams.gInst().isWhitePlayer ? zones : zones.filter(({ state }) => state !== 0);
    return tab && !this.#showsAll ? visible.slice(0, MOST_ZONES) : visible;
  }

  #pick(zone: ZoneRecord | undefined): void {
    if (!zone) return;
    if (!this.#mayPick(zone)) {
      this.tipGroup.visible = true;
      this.t0.play(() => {
        this.tipGroup.visible = false;
      });
      return;
    }
    MsgCenter.notify(MsgType.select_server_show, zone);
    this.#leave();
  }

  /** The server may restrict players to the zones that they know and the newest. */
  #mayPick({ zoneid }: ZoneRecord): boolean {
    const { check, isWhitePlayer } = LoginParams.gInst();
    const newest = this.#groups[0]?.zones[0];
    // Without groups the first entry is undefined, which equals no zone's number, so the recent
    // zones alone are allowed.
    const allowed = [newest, ...this.#recent].map((zone) => zone?.zoneid);
    return !check || isWhitePlayer || allowed.includes(zoneid);
  }

  #leave(): void {
    ViewMgr.close(UIConstEnum.server_list);
  }
}
