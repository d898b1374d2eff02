/*
 * Describes the sample screens of the fishing game. An entry has a `prepare` that fills the bag
 * and the store through `fish`, and mostly the id of the screen to open afterwards, with its data.
 * Some add taps, or seconds to let pass.
 */
import type { Samples } from '@test/samples';
import { ServerTime } from '@/core/time/ServerTime';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { FishTokenStrut, SC_23100 } from './ChuiDiao.messages';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';
import { WATERS } from './fishes';

const {
  chuidiao_zhutian,
  chuidiao_chengjiu,
  chuidiao_tujian,
  chuidiao_shuiyu,
  chuidiao_uplevel,
  chuidiao_yugan_upstar,
  chuidiao_yu_uplevel,
  chuidiao_yu_keyuplevel,
  chuidiao_zhanling,
  chuidiao_piaoliuping,
} = UIConstEnum;

/** An angler of some weeks, with fresh fish in his bag. */
function fish(waterArea = 1, rodStar = 3): void {
  // The last fish of each of the first three waters is left out and so remains uncaught.
  const caught = WATERS.slice(0, 3).flatMap(({ fishes }) => fishes.slice(0, -1));
  for (const { item } of caught) BagCtrl.gInst().setCount(item, 6);
  // 130 points reach the sixth step at 20 points a step, and the free track has claimed two of
  // them.
  const tokenInfo = FishTokenStrut.create({
    qs: 22_001,
    num: 130,
    freeList: [1, 2],
    tokenTime: ServerTime.gInst().serverTime + 900_000,
  });
  // Hands the state over as if the server had sent it. The levels go 0, 7, 2, 9, 4 and so on, all
  // below 12; the first fish is thus caught but not activated.
  ChuiDiaoCtrl.gInst().SC_23100(
    SC_23100.create({
      lv: 12,
      exp: 360,
      waterArea,
      rodStar,
      showList: [0, 1],
      tokenInfo,
      lureList: caught.map(({ id }, index) => ({ key: id, value: (index * 7) % 12 })),
    }),
  );
}

/**
 * `fish` is called when the sample is prepared, not while this table is built.
 */
const sample = (id: number, data?: unknown) => ({ prepare: () => fish(), id, data });

export default {
  ChuiDiaoMainView: sample(chuidiao_zhutian),
  'ChuiDiaoMainView.gorge': { prepare: () => fish(2, 0), id: chuidiao_zhutian },
  'ChuiDiaoMainView.casting': {
    ...sample(chuidiao_zhutian),
    taps: ['ChuiDiaoMainView.diaoyuBtn'],
    seconds: 2.5,
  },
  ChuiDiaoLevelUpSucc: { ...sample(chuidiao_uplevel, 12), seconds: 1 },
  ChuiDiaoView: sample(chuidiao_shuiyu),
  'ChuiDiaoView.book': sample(chuidiao_tujian),
  ChuiDiaoYuShengJiView: {
    // Opens the screen by itself, with the row of fish 103 as data, and therefore has no `id`.
    prepare: () => {
      fish();
      ViewMgr.open(chuidiao_yu_uplevel, Config.cdfish_255[103]);
    },
  },
  ChuiDiaoTjYiJianShengJiView: sample(chuidiao_yu_keyuplevel, 1),
  ChuiDiaoUpStar: sample(chuidiao_yugan_upstar),
  'ChuiDiaoUpStar.full': { prepare: () => fish(1, 10), id: chuidiao_yugan_upstar },
  ChuiDiaoPiaoLiuView: sample(chuidiao_piaoliuping, 0),
  ChuiDiaoCjView: sample(chuidiao_chengjiu),
  ChuiDiaoZhanLingView: sample(chuidiao_zhanling),
} satisfies Samples;
