/*
 * Sets up the war's views as samples, each with its id and data. `comeFar` first brings the player
 * to the same point by handing a made-up `SC_30300` to the controller, so the views read their
 * state as after a real message.
 */
import type { Samples } from '@test/samples';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ChallengeStateEnum } from './ChallengeStateEnum';
import { challengeStage } from './challengeStage';
import { ZhuluzhizhanCtrl } from './ZhuluzhizhanCtrl';
import { ZhuluzhizhanVo } from './ZhuluzhizhanVo';

const {
  ZhuluzhizhanBase,
  ZhuluzhizhanZhangjieReward,
  ZhuluzhizhanTargetReward,
  ZhuluzhizhanRewardPre,
  MainLineChalReward,
} = UIConstEnum;
/**
 * Chapter 3, stage 6: an id is 1000 times the chapter plus the stage.
 */
const LAST = 3006;

/** In the third chapter, with some stars still missing. */
function comeFar(): void {
  MainLineGuajiVo.gInst().setCurGuankaId(2010);
  const war = ZhuluzhizhanVo.gInst();
  // Ids grow with chapter and stage, so comparing them is enough: 8 + 8 + 6 = 22 stages are
  // passed.
  const passed = [...war.ConfigZhangjieInfo.values()].flat().filter((stage) => stage <= LAST);
  // A stage whose id divides by 3 gets two of its three conditions: 3003 lacks a star, 3004 has
  // all.
  const stars = (stage: number) => rowIn(Config.zlzzgk_222, stage).sxtj.slice(0, stage % 3 ? 3 : 2);
  ZhuluzhizhanCtrl.gInst().SC_30300({
    maxPass: LAST,
    passData: passed.map((id) => ({ id, finishIds: stars(id) })),
    rewards: [11, 12],
    dayRewarded: 0,
    lastDayStar: 40,
  });
  // Lives on the shared `ZhuluzhizhanVo`, where an earlier sample may have left another value.
  war.challengeState = ChallengeStateEnum.putong;
}

export default {
  ZhuluzhizhanBaseView: { prepare: comeFar, id: ZhuluzhizhanBase, sweep: 'decides' },
  ZhuluzhizhanView: { prepare: comeFar, id: ZhuluzhizhanBase, seconds: 1, sweep: 'decides' },
  ZhuluzhizhanZhangjieRewardView: {
    prepare: comeFar,
    id: ZhuluzhizhanBase,
    data: { sysId: ZhuluzhizhanZhangjieReward },
    seconds: 1,
  },
  ZhuluzhizhanTargetRewardView: { prepare: comeFar, id: ZhuluzhizhanTargetReward, data: 3 },
  ZhuluzhizhanRewardPreView: { prepare: comeFar, id: ZhuluzhizhanRewardPre },
  'ZhuluzhizhanRewardPreView.stars': { prepare: comeFar, id: ZhuluzhizhanRewardPre, data: 1 },
  ZhuluzhizhanBuzhenComView: {
    // Has no `id` to open: challenging 3007, the first stage not yet passed, has to bring up the
    // view.
    prepare() {
      comeFar();
      challengeStage(LAST + 1);
    },
  },
  ZhuluzhizhanJiesuanView: {
    prepare: comeFar,
    id: MainLineChalReward,
    data: {
      sysid: UIConstEnum.ZhuluzhizhanJiesuan,
      isWin: true,
      data: SC_690.create({ extJson: JSON.stringify({ fid: LAST, stars: '[1]', first: 1 }) }),
    },
    seconds: 3,
  },
} satisfies Samples;
