/*
 * Sets up the state in which two samples show their pages; they share prepare and differ in the
 * view they open.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_21102 } from './BaiChou.messages';
import { BaiChouCtrl } from './BaiChouCtrl';

function prepare(): void {
  const gifts = BaiChouCtrl.gInst();
  MainLineGuajiVo.gInst().setCurGuankaId(2007);
  OwnAnswers.gInst().give(NProtoNum.CS_21101);
  // By the table, 240 seconds reach the gifts for 1 and 3 minutes but not that for 5, and gift 1
  // is already claimed.
  gifts.SC_21102(SC_21102.create({ onlineTime: 240, loginDay: 4, getList: [1, 4, 5] }));
  gifts.SC_21200({ getList: [1005, 1010] });
}

export default {
  BaiChouEntry: { prepare, id: UIConstEnum.baichou_haoli, sweep: 'once' },
  'BaiChouEntry.chapters': { prepare, id: UIConstEnum.MainLineChapterReward_entry },
} satisfies Samples;
