/*
 * Prepares a guild with active members for the samples of the activity page and the ranking
 * dialog, by feeding the controller's message handlers directly.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { NProtoNum } from '@/protocol/NProtoNum';
import { KeyLongValue } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { join } from '../ZongZuBase/ZongZuBase.samples';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';

/** All members have done something. */
function beActive(): void {
  join();
  const guild = ZongZuBaseCtrl.gInst();
  guild.SC_30150({ active: 720 });
  guild.SC_30152({ active: 120 });
  // Values fall by 7 for each member in the order of memData: 120, 113, 106.
  const memberActive = [...guild.memData.keys()].map((key, index) =>
    KeyLongValue.create({ key, value: 120 - 7 * index }),
  );
  // The page asks for the ranks when it opens, so they are given as an answer to that request.
  OwnAnswers.gInst().give(NProtoNum.CS_30155, () => guild.SC_30156({ memberActive }));
}

export default {
  'ZongZuMain.activity': {
    prepare: beActive,
    id: UIConstEnum.zongzu_main,
    taps: ['ZongZuMain.baseBg.tabList[1]'],
  },
  ZongZuHuoYueRank: { prepare: beActive, id: UIConstEnum.zongzu_huoyue_rank },
} satisfies Samples;
