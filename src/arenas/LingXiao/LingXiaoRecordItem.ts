/*
 * Draws one row of a platform's log, with the challenger, the stage, his power and his pets, and
 * starts the replay of that battle. All it shows comes from the record given to `setData`.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { SkyBattleRecordStruct } from './LingXiao.messages';
import type * as LingXiao from './LingXiao.pkg';

const { lingxiao, lingxiao_challenge, lingxiao_record } = UIConstEnum;

/** A challenge, which can be seen again. */
export class LingXiaoRecordItem extends component<typeof LingXiao.LingXiaoRecordItem>(
  'LingXiao',
  'LingXiaoRecordItem',
) {
  setData({ stage, record }: SkyBattleRecordStruct): void {
    const player = record?.playerInfo;
    this.indexLb.text = `第${stage}阶`;
    this.nameLb.text = player?.name;
    this.zhanliLb.text = player && `战力：${player.fight}`;
    // A record without a player gets icon 0 instead, so a reused row doesn't keep the previous
    // head.
    if (player) this.head.setData(player.head, player.headIcon, player.level);
    else this.head.setIcon(0);
    this.list.show(record?.pointData ?? [], (pet, { general }) => pet.setData(YiShouVo.create(general)));
    this.videoBtn.onClick(() => watch(record?.reportId));
  }
}

/**
 * An id of 0 or none requests no replay, yet both dialogs close in either case.
 */
function watch(reportId = 0): void {
  if (reportId) GlobalCtrl.gInst().CS_707(lingxiao, reportId);
  for (const screen of [lingxiao_record, lingxiao_challenge]) ViewMgr.close(screen);
}
