/*
 * Shows the battle reports that an SC_23518 message carries, and lets the player share one in a
 * chat channel. `open` works from the message and the server's clock, and hands the rows one
 * common object with the ids, the channels and a share callback that already knows the period.
 * Sharing goes out through HunDunActCtrl, and whether a tip appears is decided on the spot from
 * the result of sending.
 */
import { during } from '@/activities/container/during';
import { ALL_CHANNELS as channels, type TrialRecords } from '@/battle/JieSuan/TrialRecord';
import { SendResult } from '@/core/ctrl/Requests';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { SC_23518 } from '../HunDunAct.messages';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';

/**
 * The two ids are renamed to the keys that TrialRecords expects, so that `open` can pass them in
 * shorthand.
 */
const { hundun_trial: system, hundun_trial_record: list } = UIConstEnum;

/** The player's battles in the trial, as the server orders them: the best first. */
@OrvaneViewReg(list, LayerType.tipsLayer)
@during(UIConstEnum.hundun_trial)
export class HunDunTrialRecordView extends component<typeof HunDunAct.HunDunTrialRecordView>(
  'HunDunAct',
  'HunDunTrialRecordView',
) {
  open({ qs, reportList }: SC_23518): void {
    const { serverTime } = GlobalCtrl.gInst();
    // The search stops at the first report of today, so with reports of yesterday, today and today
    // `ofToday` is 1 and the third row is not marked. When none is of today it is -1, which no
    // row's index equals. A report without a record counts as time 0.
    const ofToday = reportList.findIndex(({ record }) => DateUtil.isSameDay(record?.time ?? 0, serverTime));
    const records: TrialRecords = { system, list, channels, share: (id, type) => share(qs, id, type) };
    this.emptyTip.visible = !reportList.length;
    this.list.show(reportList, (row, battle, index) =>
      row.setData(battle, index === 0, records, index === ofToday),
    );
  }

  /** Reports stay as they were told. */
  refresh(): void {}
}

/** Only refusals are answered, so it counts as soon as it is on its way. */
function share(period: number, reportId: number, channel: ChatChannel): void {
  const result = HunDunActCtrl.gInst().CS_23521(period, reportId, channel);
  // A player without a `unionId` has nobody to read the gang channel, so he gets no tip there,
  // although the request has been sent by then.
  const hasHearers = channel !== ChatChannel.Gang || Boolean(RoleCtrl.gInst().getRoleInfo()?.unionId);
  if (result !== SendResult.Dropped && hasHearers) ViewMgr.gInst().showTips('分享成功');
}
