import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { Renewal } from '@/core/server/Renewal';
import { PROGRESS_EVENTS } from '@/core/unlock/openConditions';
import type * as messages from '@/protocol/activity.messages';
import type { ActivityStruct } from '@/protocol/activity.messages';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { type CityIcon, CityIcons } from './CityIcons';
import { CustomActVo } from './CustomActVo';
import { ONLY_WHILE_ANNOUNCED } from './constants';

const ENDED = 2;

/** Keeps the tabs under every entry of the main city, and the activities that the server announces. */
@controller
export class CustomActCtrl extends CtrlBase<typeof messages> {
  /** By activity id. */
  actOpenMap = new Map<number, CustomActVo>();
  /** The tabs by entry. */
  actEntryMap = new Map<number, CustomActVo[]>();
  /** Tabs of permanent systems that wait to be unlocked. */
  unOpenActList: CustomActVo[] = [];
  /** Permanent entries that take a locked tab's activity once, by system. */
  actSubPageMap = new Map<number, number>();
  /** The first announcements have come. */
  isGetData = false;

  readonly #icons = new CityIcons();

  /** The systems with a button in the main city. */
  get all_cfgID(): readonly number[] {
    return this.#icons.systems;
  }

  get cityIconData(): ReadonlyMap<number, CityIcon> {
    return this.#icons.records;
  }

  override regNetLit(): void {
    super.regNetLit();
    for (const event of PROGRESS_EVENTS) this.onGlobal(event, this.checkOpen);
    this.onGlobal(MsgType.transfer_open, this.transfer_open);
  }

  /** Builds all tabs anew: the role's data also comes after a lost connection. */
  override reqDataBeforeEnter(): void {
    const hadTransfer = this.actEntryMap.has(UIConstEnum.transfer_enter);
    this.actEntryMap.clear();
    this.unOpenActList = [];
    this.#icons.systems = [];
    for (const row of Object.values(Config.xitong_204 ?? {})) {
      for (const sysId of row.main_icon ?? []) this.#addSystemTab(this.addSysInfo(sysId, row.ID), row.or);
      if (row.weizhi && row.or === 0) this.sumCfg(row.ID);
    }
    this.#icons.offerRecorded();
    for (const tab of this.actOpenMap.values()) if (tab.getIsOpen()) this.#place(tab, tab.entry);
    // It is announced only once a run.
    if (hadTransfer) this.transfer_open();
    this.checkEntryActs();
  }

  #addSystemTab(tab: CustomActVo, entryKind: number): void {
    if (tab.getIsOpen()) {
      this.#tabsOf(tab.entry).push(tab);
      if (!tab.isAct) this.#linkReddot(tab);
    } else if (!tab.isAct) this.unOpenActList.push(tab);
    else if (entryKind === 0) this.actSubPageMap.set(tab.sysId, tab.entry);
  }

  #tabsOf(entry: number): CustomActVo[] {
    const tabs = this.actEntryMap.get(entry) ?? [];
    this.actEntryMap.set(entry, tabs);
    return tabs;
  }

  #linkReddot(tab: CustomActVo): void {
    ReddotMgr.gInst().add(tab.entry, tab.getReddotKey());
  }

  /** Puts a tab in the place of the one that it renews, or at the end. */
  #place(tab: CustomActVo, entry: number): void {
    const tabs = this.#tabsOf(entry);
    const former = tabs.findIndex((other) =>
      other.cfgId === 0 ? other.sysId === tab.sysId : tab.cfgId !== 0 && other.cfgId === tab.cfgId,
    );
    tabs.splice(former < 0 ? tabs.length : former, 1, tab);
  }

  sumCfg(sysId: number): void {
    this.#icons.offer(sysId);
  }

  addSysInfo(sysId: number, entry: number): CustomActVo {
    return CustomActVo.createSys(sysId, entry);
  }

  SC_6600(message: Of<typeof messages.SC_6600>): void {
    CommonUtils.print({ title: 'SC_6600', arg: message });
    this.isGetData = true;
    this.#endOthers(message.activityList);
    this.processActData(message.activityList);
  }

  /** After a lost connection: what has ended meanwhile isn't announced any more. */
  #endOthers(running: readonly ActivityStruct[]): void {
    const ids = new Set(running.map(({ cfgId }) => cfgId));
    const ended = [...this.actOpenMap.values()].filter(({ cfgId }) => !ids.has(cfgId));
    if (ended.length) this.actEnd(ended);
  }

  SC_6602(message: Of<typeof messages.SC_6602>): void {
    CommonUtils.print({ title: 'SC_6602-->', arg: message });
    this.processActData(message.activityList);
    // Screens may be open about what has ended, or has entered its next period.
    Renewal.gInst().renewScreens();
  }

  /** Asks for the activity's own data, which its feature handles. */
  CS_6603(cfgId: number): void {
    if (cfgId) this.sendSocket(NProtoNum.CS_6603, { cfgId });
  }

  processActData(records: readonly ActivityStruct[]): void {
    const icons: CityIcon[] = [];
    const ended: ActivityStruct[] = [];
    for (const record of records) {
      const tab = this.addActInfo(record);
      if (tab.getIsOpen()) icons.push(this.#openActivity(tab));
      else if (tab.state === ENDED) ended.push(record);
    }
    if (ended.length) this.actEnd(ended);
    this.#icons.addList(icons);
    this.notifyGlobal(MsgType.activity_update);
    this.checkEntryActs();
  }

  addActInfo(record: ActivityStruct): CustomActVo {
    const tab = this.actOpenMap.get(record.cfgId) ?? CustomActVo.create(record.cfgId);
    const formerKey = tab.getReddotKey();
    tab.updateData(record);
    // A new period has a dot of its own; the former one must not stay lit under the entry.
    if (tab.getReddotKey() !== formerKey) ReddotMgr.gInst().remove(tab.entry, formerKey);
    this.actOpenMap.set(record.cfgId, tab);
    return tab;
  }

  #openActivity(tab: CustomActVo): CityIcon {
    this.#place(tab, tab.entry);
    this.#linkReddot(tab);
    const permanentEntry = this.actSubPageMap.get(tab.sysId);
    if (permanentEntry !== undefined) this.#place(tab, permanentEntry);
    this.actSubPageMap.delete(tab.sysId);
    this.CS_6603(tab.cfgId);
    const { entry: sysId, startTime, endTime, icon } = tab;
    return { sysId, startTime, endTime, icon };
  }

  actEnd(records: readonly Pick<ActivityStruct, 'cfgId'>[]): void {
    const emptied = records.flatMap(({ cfgId }) => this.removeActInfo(cfgId));
    this.#dropEntries(emptied);
  }

  /** The entry that has lost its last tab, if it has. */
  removeActInfo(cfgId: number): number[] {
    const tab = this.actOpenMap.get(cfgId);
    if (!tab) return [];
    tab.close();
    this.actOpenMap.delete(cfgId);
    if (tab.configNull) return [];
    return this.#removeTab(tab.entry, (other) => other.cfgId === cfgId) ? [tab.entry] : [];
  }

  /** Removes the last tab that matches; true when the entry is empty afterwards. */
  #removeTab(entry: number, matches: (tab: CustomActVo) => boolean): boolean {
    const tabs = this.actEntryMap.get(entry) ?? [];
    const index = tabs.findLastIndex(matches);
    for (const tab of index < 0 ? [] : tabs.splice(index, 1)) {
      tab.close();
      ReddotMgr.gInst().remove(entry, tab.getReddotKey());
    }
    return tabs.length === 0;
  }

  #dropEntries(entries: readonly number[]): void {
    for (const entry of entries) this.actEntryMap.delete(entry);
    this.#icons.deleteList(entries);
    this.notifyGlobal(MsgType.activity_update);
  }

  /** Takes away tabs whose activity the server does not announce, and entries without tabs. */
  checkEntryActs(): void {
    if (!this.isGetData) return;
    const emptied = [...this.actEntryMap].filter(([entry, tabs]) => {
      if (entry !== UIConstEnum.transfer_enter) this.#pruneTabs(entry, tabs);
      return tabs.length === 0;
    });
    if (emptied.length) this.#dropEntries(emptied.map(([entry]) => entry));
  }

  #pruneTabs(entry: number, tabs: readonly CustomActVo[]): void {
    for (const tab of tabs.toReversed()) {
      const onlyWhileAnnounced = Config.xitong_204?.[tab.sysId]?.or === ONLY_WHILE_ANNOUNCED;
      if (onlyWhileAnnounced && !this.getActVoBySysId(tab.sysId).length)
        this.#removeTab(entry, (other) => other === tab);
    }
  }

  /** Opens what the player's progress has unlocked. */
  checkOpen(): void {
    const opened = removeWhere(this.unOpenActList, (tab) => tab.getIsOpen()).toReversed();
    const icons = opened.map((tab) => {
      this.#place(tab, tab.entry);
      this.#linkReddot(tab);
      return { sysId: tab.entry, startTime: 0, endTime: 0 };
    });
    this.#icons.addList(icons);
    this.checkEntryActs();
  }

  /** Removes a system's tab from every entry. */
  removeSysInfo(sysId: number): void {
    const entries = [...this.actEntryMap.keys()];
    this.#dropEntries(entries.filter((entry) => this.#removeTab(entry, (tab) => tab.sysId === sysId)));
  }

  addCityIcon(record: CityIcon): void {
    this.#icons.add(record);
  }

  addCityIconList(records: readonly CityIcon[]): void {
    this.#icons.addList(records);
  }

  deleteCityIcon(sysId: number): void {
    this.#icons.deleteList([sysId]);
  }

  deleteCityIconList(ids: readonly number[]): void {
    this.#icons.deleteList(ids);
  }

  hasIcon(sysId: number): boolean {
    return this.#icons.has(sysId);
  }

  getIconData(sysId: number): CityIcon | undefined {
    return this.#icons.records.get(sysId);
  }

  /** The entry of account transfers shows all its tabs, locked or not. */
  transfer_open(): void {
    const entry = UIConstEnum.transfer_enter;
    if (this.actEntryMap.get(entry)?.length) return;
    for (const sysId of Config.xitong_204?.[entry]?.main_icon ?? []) {
      const tab = this.addSysInfo(sysId, entry);
      this.#tabsOf(entry).push(tab);
      this.#linkReddot(tab);
    }
  }

  getActVoByUid(cfgId: number): CustomActVo | undefined {
    return this.actOpenMap.get(cfgId);
  }

  getEntryActs(entry: number): readonly CustomActVo[] | undefined {
    return this.actEntryMap.get(entry);
  }

  /** The tabs of a system: one an entry for a permanent one, else its announced activities. */
  getActVoBySysId(sysId: number, qs?: number): CustomActVo[] {
    if (sysId === UIConstEnum.transfer_enter || Config.xitong_204?.[sysId]?.or === 0) {
      const entries = [...this.actEntryMap].sort(([a], [b]) => a - b);
      return entries.flatMap(([, tabs]) => tabs.find((tab) => tab.sysId === sysId) ?? []);
    }
    return [...this.actOpenMap.values()]
      .filter((tab) => tab.sysId === sysId && (!qs || tab.qishu === qs))
      .sort((a, b) => a.cfgId - b.cfgId);
  }

  isSingleEntry(entry: number): boolean {
    return this.getEntryActs(entry)?.some((tab) => tab.isSingleEntry()) ?? false;
  }

  /** Asks again for the data of what runs, and removes what does not. */
  onEightHourReset(): void {
    const over: number[] = [];
    for (const tab of [...this.actOpenMap.values()]) {
      if (tab.getIsOpen()) this.CS_6603(tab.cfgId);
      else over.push(...this.removeActInfo(tab.cfgId));
    }
    this.#dropEntries(over);
  }
}

/** Takes out what matches, and gives it back. */
function removeWhere<T>(list: T[], matches: (item: T) => boolean): T[] {
  const removed = list.filter(matches);
  list.splice(0, list.length, ...list.filter((item) => !removed.includes(item)));
  return removed;
}
