/*
 * Draws one battle in the list of a trial, with buttons to watch and to share it. Whoever fills
 * the row passes a `TrialRecords` along, and later clicks use it together with the report id
 * stored beside it. The list is virtual, so one row may show several battles in turn. Which battle
 * has its channels open is therefore kept by report id and read again on each `setData`.
 */
import { ChatChannel } from '@/core/enums/ChatChannel';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import type { RecordStruct } from '@/protocol/structs';
import type { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Choice } from '@/ui/framework/view/Choice';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Common from './Common.pkg';

/** Between the buttons of the channels. */
const GAP = 8;

export const ALL_CHANNELS = [
  { title: '跨服', type: ChatChannel.Cross },
  { title: '世界', type: ChatChannel.World },
  { title: '宗族', type: ChatChannel.Gang },
];

interface Battle {
  readonly damage: number;
  readonly record: RecordStruct | null;
}

/** Where battles of a trial are listed, and who hears of them. */
export interface TrialRecords {
  readonly system: UIConstEnum;
  /** Closes when a battle is watched. */
  readonly list: UIConstEnum;
  readonly channels: readonly { readonly title: string; readonly type: ChatChannel }[];
  share(reportId: number, channel: ChatChannel): void;
}

/** A battle for damage: it can be seen again, and shown to others. */
export class TrialRecord extends component<typeof Common.TrialRecord>('Common', 'TrialRecord') {
  /**
   * Zero stands for a battle without a report: no replay is requested for it. The choice below
   * uses zero as well, for no channels on offer.
   */
  #reportId = 0;
  #records!: TrialRecords;
  /** The battle whose channels are offered. */
  readonly #shared = new Choice(
    this,
    () => 0,
    (id) => id === this.#reportId,
  );

  override onConstruct(): void {
    this.videoBtn.onClick(this.#replay, this);
    this.shareBtn.onClick(() => this.#offerChannels(!this.tabList.visible));
  }

  setData({ damage, record }: Battle, isBest: boolean, records: TrialRecords, isOfToday = false): void {
    // Has to be set before `#shared` is read further down, because the choice compares its id with
    // this field.
    this.#reportId = record?.reportId ?? 0;
    this.#records = records;
    this.damageLb.text = damage;
    this.flags.myIcon.visible = isBest;
    this.flags.todayIcon.visible = isOfToday;
    this.petList.show(record?.pointData ?? [], (cell, pet) =>
      cell.setData(CommonUtils.yishouVoByStruct(pet)),
    );
    const { channels } = records;
    this.tabList.show(channels, (button, { title, type }) => {
      // One gap is added to the width because there is one gap fewer than there are buttons. For a
      // width of 400 and three channels each button gets (400 + 8) / 3 - 8 = 128, and 3 * 128 + 2
      // * 8 is 400 again.
      button.setSize((this.tabList.width + GAP) / channels.length - GAP, this.tabList.height);
      button.title = title;
      button.onClick(() => this.#share(type));
    });
    // Opens or closes the channels to match the battle now in the row, not the one that it showed
    // before.
    this.#offerChannels(this.#shared.value > 0);
  }

  #offerChannels(on: boolean): void {
    this.#shared.value = on ? this.#reportId : 0;
    this.tabBg.visible = this.tabList.visible = on;
  }

  #replay(): void {
    const { system, list } = this.#records;
    if (this.#reportId) GlobalCtrl.gInst().CS_707(system, this.#reportId);
    ViewMgr.close(list);
  }

  #share(channel: ChatChannel): void {
    this.#records.share(this.#reportId, channel);
    this.#offerChannels(false);
  }
}
