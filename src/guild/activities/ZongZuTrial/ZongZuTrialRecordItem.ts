/*
 * Draws one battle of the record list, with its damage, the team that fought and buttons for
 * replay and sharing. setData remembers the report's id, which both buttons use later. The share
 * button opens or closes a small choice of channels, and picking one sends the request through the
 * controller.
 */
import { ChatChannel } from '@/core/enums/ChatChannel';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { SectBeastReport } from './ZongZuTrial.messages';
import type * as ZongZuTrial from './ZongZuTrial.pkg';
import { ZongZuTrialCtrl } from './ZongZuTrialCtrl';

const { zongzu_trial, zongzu_trial_record } = UIConstEnum;
const CHANNELS = [
  { title: '世界', type: ChatChannel.World },
  { title: '跨服', type: ChatChannel.Cross },
];

/** A battle with the beast: it can be seen again, and shown to others. */
export class ZongZuTrialRecordItem extends component<typeof ZongZuTrial.ZongZuTrialRecordItem>(
  'ZongZuTrial',
  'ZongZuTrialRecordItem',
) {
  /**
   * 0 stands for a battle without a record.
   */
  #reportId = 0;

  override onConstruct(): void {
    this.videoBtn.onClick(this.#replay, this);
    this.shareBtn.onClick(() => this.#offerChannels(!this.tabList.visible));
    this.tabList.show(CHANNELS, (button, { title, type }) => {
      button.title = title;
      button.onClick(() => this.#share(type));
    });
  }

  setData({ damage, record }: SectBeastReport, isFirst: boolean): void {
    this.#reportId = record?.reportId ?? 0;
    this.damageLb.text = damage;
    this.myIcon.visible = isFirst;
    // Closes the channel choice, so a row that is filled anew does not keep one opened for an
    // earlier battle.
    this.#offerChannels(false);
    this.petList.show(record?.pointData ?? [], (cell, pet) =>
      cell.setData(CommonUtils.yishouVoByStruct(pet)),
    );
  }

  #offerChannels(on: boolean): void {
    this.tabBg.visible = this.tabList.visible = on;
  }

  #replay(): void {
    // Without a report no replay is requested, but the list closes in either case.
    if (this.#reportId) GlobalCtrl.gInst().CS_707(zongzu_trial, this.#reportId);
    ViewMgr.close(zongzu_trial_record);
  }

  #share(type: ChatChannel): void {
    ZongZuTrialCtrl.gInst().CS_21009(this.#reportId, type);
    ViewMgr.gInst().showTips('分享成功');
    this.#offerChannels(false);
  }
}
