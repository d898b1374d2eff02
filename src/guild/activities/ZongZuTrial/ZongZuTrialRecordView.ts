/*
 * Shows the player's battles in a popup, opened with the server's message as its argument. It
 * sorts them and hands each row its battle, whether it is the best, and a shared description of
 * how this trial's records are replayed and shared.
 */
import type { TrialRecords } from '@/battle/JieSuan/TrialRecord';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { component } from '@/layer/layout/component';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { SC_21008 } from './ZongZuTrial.messages';
import type * as ZongZuTrial from './ZongZuTrial.pkg';
import { ZongZuTrialCtrl } from './ZongZuTrialCtrl';

/**
 * Tells a row which system and list page it belongs to, which channels it offers and how to share,
 * so the row needs no knowledge of this trial.
 */
const RECORDS: TrialRecords = {
  system: UIConstEnum.zongzu_trial,
  list: UIConstEnum.zongzu_trial_record,
  channels: [
    { title: '世界', type: ChatChannel.World },
    { title: '跨服', type: ChatChannel.Cross },
  ],
  share(reportId, channel) {
    ZongZuTrialCtrl.gInst().CS_21009(reportId, channel);
    ViewMgr.gInst().showTips('分享成功');
  },
};

/** The player's battles with the beast, the best first. */
@OrvaneViewReg(UIConstEnum.zongzu_trial_record, LayerType.tipsLayer)
export class ZongZuTrialRecordView extends component<typeof ZongZuTrial.ZongZuTrialRecordView>(
  'ZongZuTrial',
  'ZongZuTrialRecordView',
) {
  open({ reportList }: Of<typeof SC_21008>): void {
    // Damages of 300, 900 and 500 become 900, 500 and 300, and index 0 is marked as the best. The
    // copy leaves the message in its own order.
    const sorted = reportList.toSorted((a, b) => b.damage - a.damage);
    this.emptyTip.visible = !sorted.length;
    this.list.show(sorted, (row, battle, index) => row.setData(battle, index === 0, RECORDS));
  }

  /** Reports stay as they were told. */
  refresh(): void {}
}
