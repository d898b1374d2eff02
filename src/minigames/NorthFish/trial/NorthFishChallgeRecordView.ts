/*
 * Lists the player's battles in the trial by damage and marks the first as the best. `refresh`
 * asks the server for the records and draws at once what the store holds; the update that follows
 * calls `open` to draw again.
 */
import { during } from '@/activities/container/during';
import { ALL_CHANNELS, type TrialRecords } from '@/battle/JieSuan/TrialRecord';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';
import { NorthFishVo } from '../NorthFishVo';
import { periodOf } from '../periodOf';

/**
 * Goes to each row, which can then share its battle without knowing the trial's messages.
 */
const RECORDS: TrialRecords = {
  system: UIConstEnum.NorthFish_shilian,
  list: UIConstEnum.NorthFish_tiaozhanRecord,
  channels: ALL_CHANNELS,
  share(reportId, channel) {
    NorthFishCtrl.gInst().CG23883(NorthFishVo.gInst().getChallgeInfo().qs ?? 0, channel, reportId);
  },
};

/** The player's battles in the trial, the best first. */
@OrvaneViewReg(UIConstEnum.NorthFish_tiaozhanRecord, LayerType.tipsLayer)
@during(UIConstEnum.NorthFish_shilian)
export class NorthFishChallgeRecordView extends component<typeof NorthFish.NorthFishChallgeRecordView>(
  'NorthFish',
  'NorthFishChallgeRecordView',
) {
  open(): void {
    const { reportList } = NorthFishVo.gInst().getChallgeRecordInfo();
    // No list means that no answer has come, which isn't the same as an empty one: only the latter
    // may show the tip.
    if (!reportList) return;
    // `toSorted` makes a copy, so the store's list keeps its order.
    const sorted = reportList.toSorted((a, b) => b.damage - a.damage);
    this.emptyTip.visible = !sorted.length;
    this.list.show(sorted, (row, battle, index) => row.setData(battle, index === 0, RECORDS));
  }

  refresh(): void {
    NorthFishCtrl.gInst().CG23859(periodOf(UIConstEnum.NorthFish_shilian));
    this.open();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunzhishilian_record_update, this.open, this);
  }
}
