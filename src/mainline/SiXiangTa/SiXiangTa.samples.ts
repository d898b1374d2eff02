/*
 * Sets up the tower pages with made-up progress, so that they can be shown as samples. climb and
 * gaze hand messages to SiXiangTaCtrl as if the server had sent them, and the pages then read the
 * result from SiXiangTaVo. The store is shared, so a sample without a prepare step shows what it
 * finds there.
 */
import type { Samples } from '@test/samples';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { rankType } from '@/player/Rank/RankConst';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31820, SC_31822 } from './SiXiangTa.messages';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaVo } from './SiXiangTaVo';
import { floorIdOf } from './towers';

/**
 * Floors cleared, by tower: the first entry is that of tower 1.
 */
const CHAPTERS = [27, 14, 62, 8, 0];
const { SixiangTa_MainView, SixiangTa_JieSuan, MainLineChalReward } = UIConstEnum;
/**
 * A function, so the store is fetched when a sample runs and not while the module loads.
 */
const store = () => SiXiangTaVo.gInst();

/** Some floors of each tower are cleared, and a part of their gifts is claimed. */
function climb(): void {
  // Asks for the board of the first tower; the others follow it in rankType.
  RankCtrl.gInst().CS_1451(rankType.qinglongta, 1);
  const tower = CHAPTERS.map((chapter, index) => {
    const type = index + 1;
    // rewardFloor is a row of sxcj_261, here the third gift. In tower 1, row 103 belongs to floor
    // 15; with 27 floors cleared, the gifts of floors 20 and 25 are left to claim.
    return { type, floorId: floorIdOf(type, chapter), rewardFloor: 100 * type + 3 };
  });
  // The message replaces the whole state, so what the store holds is spread first and only the
  // towers and the challenges left are changed.
  SiXiangTaCtrl.gInst().SC_31820(SC_31820.create({ ...store().getData(), tower, leftPassCount: 8 }));
}

/** A prize waits; the pass is half way up. */
function gaze(rewardId: number): void {
  // At 4 gazes a step, 37 gazes unlock 9 steps; the tenth needs 40. A rewardId of 0 means that no
  // prize waits.
  const starStruct = { totalCount: 37, leftSeeCount: 2, rewardId, freeFreshTime: 1, payFreshTime: 5 };
  SiXiangTaCtrl.gInst().SC_31822(SC_31822.create({ starStruct }));
}

/**
 * A key with a suffix after the dot shows the same view in another state. Where data is 1 for the
 * challenge and the tasks, it is the number of a tower; floorIdOf(1, 28) is the floor after the 27
 * that climb clears there.
 */
export default {
  SiXiangTaMainView: { prepare: climb, id: SixiangTa_MainView, seconds: 1 },
  SiXiangTaChallgeView: { prepare: climb, id: UIConstEnum.SixiangTa_Challge, data: 1, seconds: 1 },
  SiXiangTaZhenYinView: { id: UIConstEnum.SixiangTa_ZhenYing, data: floorIdOf(1, 28) },
  SiXiangTaTaskView: { prepare: climb, id: UIConstEnum.SixiangTa_Task, data: 1, seconds: 1 },
  SiXiangTaGuanXingView: { prepare: () => gaze(0), id: UIConstEnum.SixiangTa_Guanxing },
  'SiXiangTaGuanXingView.prize': { prepare: () => gaze(1), id: UIConstEnum.SixiangTa_Guanxing },
  SiXiangTaZhanLingView: { prepare: () => gaze(0), id: UIConstEnum.SixiangTa_ZhanLin, seconds: 1 },
  SiXiangTaZhuQuanView: {
    prepare: () => SiXiangTaCtrl.gInst().CG31835(),
    id: UIConstEnum.SixiangTa_ZhuQuan,
    data: 0,
    seconds: 1,
  },
  'SiXiangTaZhuQuanView.own': { id: UIConstEnum.SixiangTa_ZhuQuan, data: 1, seconds: 1 },
  SiXiangTaJieSuanView: {
    id: MainLineChalReward,
    data: {
      sysid: SixiangTa_JieSuan,
      isWin: true,
      data: SC_690.create({ extJson: JSON.stringify({ floorId: floorIdOf(1, 28), leftCount: 7 }) }),
    },
    seconds: 2,
  },
} satisfies Samples;
