/*
 * Provides sample states for the screens of the draw events. Each prepare function feeds a made-up
 * server message to the real controller, so the store is filled in the same way as in play, and
 * the screen is then opened by id with the given data. The shared results at the top keep state
 * and opening data in agreement, which some screens check before they open.
 */
import type { Samples } from '@test/samples';
import { ServerTime } from '@/core/time/ServerTime';
import { kindCalled } from '@/pets/YiShou/kinds';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_10220 } from './FiveQianChou.messages';
import { FiveQianChouCtrl } from './FiveQianChouCtrl';
import { SC_22800 } from './TianMingQianChou.messages';
import { TianMingQianChouCtrl } from './TianMingQianChouCtrl';

const ids = UIConstEnum;
const { FiveQianChou, TianMingQianChou, FuYunQianChou } = UIConstEnum;
/**
 * Used both as a time left and as a distance from the server's time.
 */
const LATER = 3000;

/**
 * Ten beasts, as many as a result holds.
 */
const BEASTS: readonly Beast[] = [
  ...(['fenghuang', 'bifang', 'jingwei', 'zhuyan', 'pixiu'] as const),
  ...(['fuzhu', 'gudiao', 'chenghuang', 'tianma', 'yutu'] as const),
];
/**
 * Only the first beast is exchanged: withBest('qilin') is qilin followed by the nine from bifang
 * to yutu, turned into ids.
 */
const withBest = (best: Beast) => [best, ...BEASTS.slice(1)].map(kindCalled);
/**
 * Places count from 1, as in the server's messages.
 */
const results = (...bests: Beast[]) =>
  bests.map((best, place) => ({ index: place + 1, gid: withBest(best) }));
const THREE = results('fenghuang', 'qilin', 'xuanwu');
const FOUR = results('fenghuang', 'qilin', 'xuanwu', 'luanniao');

/**
 * The given fields come last and win over the defaults. By default it is day 3, unlocked, with day
 * 1 claimed at place 2 and day 2 still open, so a past day is waiting and the day has tasks.
 */
const firstDays = (state: Partial<SC_10220> = {}) => {
  FiveQianChouCtrl.gInst().SC_10220(
    SC_10220.create({
      saveRewardInfo: THREE,
      lotteryNum: 260,
      loginDay: 3,
      unlock: 1,
      leftTime: LATER,
      oldList: [
        { day: 1, saveRewardInfo: FOUR, rewardIndex: 2 },
        { day: 2, saveRewardInfo: THREE, rewardIndex: 0 },
      ],
      ...state,
    }),
  );
};
const announced = (actId: number, state: Partial<SC_22800> = {}) => {
  // These events send the moment of the reset, not the time left, so the server's time is added.
  const resetTime = ServerTime.gInst().serverTime + LATER;
  TianMingQianChouCtrl.gInst().SC_22800(
    SC_22800.create({ actId, saveRewardInfo: FOUR, lotteryNum: 66, resetTime, resetNum: 2, ...state }),
  );
};
/**
 * The pets have to be those at place 1 of the prepared state, or checkOpen refuses the screen.
 * THREE and FOUR both begin with fenghuang, so the claim fits either.
 */
const claim = { jmtype: 1, pos: 1, gidArr: withBest('fenghuang') };
/**
 * Four kept results and a new one on top of them, which is the case in which the player has to
 * choose.
 */
const choosing = { saveRewardInfo: FOUR, newRewardList: withBest('baize') };

export default {
  FiveQianChouMainView: { prepare: () => firstDays({ rewardIndex: 0 }), id: FiveQianChou },
  'FiveQianChouMainView.locked': {
    // Day 1 without results also hides the buttons for past days and tasks.
    prepare: () => firstDays({ unlock: 0, loginDay: 1, saveRewardInfo: [] }),
    id: FiveQianChou,
  },
  'FiveQianChouMainView.claimed': { prepare: () => firstDays({ rewardIndex: 2 }), id: FiveQianChou },
  FiveQianChouTiHuanView: { prepare: () => firstDays(choosing), id: ids.FiveQianChou_TiHuan },
  FiveQianChouTipsView: { prepare: firstDays, id: ids.FiveQianChou_Tips, data: claim },
  FiveQianChouShowCardView: { id: ids.FiveQianChou_ShowCard, data: withBest('fenghuang') },
  FiveQianChouTaskView: { prepare: firstDays, id: ids.FiveQianChou_Task },
  FiveQianChouLishiView: { prepare: firstDays, id: ids.FiveQianChou_LiShi },
  TianMingQianChouMainView: {
    // The main screen takes its system in an object, while the screens for replacing, tasks and
    // buying take the bare id.
    prepare: () => announced(TianMingQianChou),
    id: TianMingQianChou,
    data: { sysId: TianMingQianChou },
  },
  'TianMingQianChouMainView.waiting': {
    // A claimed place together with a reset that is still 3000 away.
    prepare: () => announced(FuYunQianChou, { getRewardIndex: 3 }),
    id: FuYunQianChou,
    data: { sysId: FuYunQianChou },
  },
  TianMingQianChouTiHuanView: {
    prepare: () => announced(FuYunQianChou, choosing),
    id: ids.FuYunQianChou_TiHuan,
    data: FuYunQianChou,
  },
  TianMingQianChouTipsView: {
    // The same claim, with the event named, as without an id the default event would be looked up.
    prepare: () => announced(TianMingQianChou),
    id: ids.TianMingQianChou_Tips,
    data: { ...claim, actId: TianMingQianChou },
  },
  TianMingQianChouShowCardView: { id: ids.TianMingQianChou_ShowCard, data: withBest('baize') },
  TianMingQianChouTaskView: { id: ids.FuYunQianChou_Task, data: FuYunQianChou },
  TianMingQianChouBuyTipsView: { id: ids.TianMingQianChou_BuyTips, data: TianMingQianChou },
} satisfies Samples;
