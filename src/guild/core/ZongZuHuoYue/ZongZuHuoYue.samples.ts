import type { Samples } from '@test/samples';
import { Clock } from '@/layer/time/Clock';
import { KeyLongValue } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { join } from '../ZongZuBase/ZongZuBase.samples';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';

const SOON = 50;

/** All members have done something. */
function beActive(): void {
  join();
  const guild = ZongZuBaseCtrl.gInst();
  Object.assign(guild.myData ?? {}, { active: 720 });
  guild.CS_30155 = () => {
    const memberActive = [...guild.memData.keys()].map((key, index) =>
      KeyLongValue.create({ key, value: 120 - 7 * index }),
    );
    Clock.gInst().after(SOON, () => guild.SC_30156({ memberActive }));
  };
}

export default {
  'ZongZuMain.activity': {
    prepare: beActive,
    id: UIConstEnum.zongzu_main,
    taps: ['ZongZuMain.baseBg.tabList[1]'],
  },
  ZongZuHuoYueRank: { prepare: beActive, id: UIConstEnum.zongzu_huoyue_rank },
} satisfies Samples;
