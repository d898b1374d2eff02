/*
 * Shows one recorded battle, or a notice that there is none, and starts its replay. ComVideoView
 * fills two of these from one answer and passes on the system id, which the replay request needs
 * beside the report id.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import type { RecordStruct } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as VideoView from './VideoView.pkg';

/** A recorded battle: who fought it, when and with which pets. */
export class ComVideoItem extends component<typeof VideoView.ComVideoItem>('VideoView', 'ComVideoItem') {
  setData(record: RecordStruct | null, isFastest: boolean, sysId: number): void {
    // The indices follow the page order in the layout: 0 is lowest and 1 is fastest for c1, 0 is
    // none and 1 is recorded for state.
    this.c1.selectedIndex = isFastest ? 1 : 0;
    this.state.selectedIndex = record ? 1 : 0;
    // An absent record gives an empty list, so pets of an earlier record do not stay on show.
    this.list.show(record?.pointData ?? [], (cell, pet) => cell.setData(CommonUtils.yishouVoByStruct(pet)));
    this.playBtn.onClick(() => {
      // A report id of 0 or none sends no request, yet the window closes all the same.
      if (record?.reportId) GlobalCtrl.gInst().CS_707(sysId, record.reportId);
      ViewMgr.close(UIConstEnum.comVideo);
    });
    if (record) this.#showPlayer(record);
  }

  /**
   * Name and head are left untouched when the record has no player info; the time is written in
   * any case.
   */
  #showPlayer({ playerInfo, time }: RecordStruct): void {
    this.timeLb.text = DateUtil.formatTime(time, 'yyyy-mm-dd hh:uu:ss');
    if (!playerInfo) return;
    const { name, head, headIcon, level, rid: playerId, zoneId } = playerInfo;
    this.nameLb.text = name;
    this.head.setData(head, headIcon, level, { playerId, zoneId });
  }
}
