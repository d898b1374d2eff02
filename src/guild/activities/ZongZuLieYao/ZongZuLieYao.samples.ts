/*
 * Prepares the hunt's views with a made-up state, so that each can be shown without playing up to
 * it. The player first joins a guild, then a complete hunt is built from the list of bosses and
 * handed to the controller as if the zone had sent it. Box openers are real members of that guild,
 * so it has to be joined before boxes are made.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { join } from '../../core/ZongZuBase/ZongZuBase.samples';
import { ZongZuBaseCtrl } from '../../core/ZongZuBase/ZongZuBaseCtrl';
import { PREY } from './prey';
import { BossStruct, BoxRewardStruct, SC_30102 } from './ZongZuLieYao.messages';
import { ZongzuLieYaoBox } from './ZongzuLieYaoBox';
import { ZongzuLieYaoCtrl } from './ZongzuLieYaoCtrl';

const { zongzu_dtLieYao, zongzu_dtLieYaoBx, zongzu_dtLieYaojdjl, zongzu_dtLieYaoRank } = UIConstEnum;
const BOXES = 9;
/** What is left of the bosses of the current stage. */
const HEALTH = [64, 0, 100, 38];
const DEFEATED = 302;
/** Which of the members has opened each box; the first one is the player. */
const OPENED = [2, 4, undefined, undefined, 3, 0, 6];

/**
 * Gives a defeated boss its nine boxes, numbered from 1. Places beyond the end of the openers'
 * list stay closed.
 */
function boxes(isOwnOpen: boolean): BoxRewardStruct[] {
  const members = ZongZuBaseCtrl.gInst().myData?.memberList ?? [];
  return Array.from({ length: BOXES }, (_, place) => {
    const index = place + 1;
    const opener = OPENED[place];
    // Opener 0 is the player, not a closed box: the sixth box is his and stays closed unless his
    // own are to be open. The undefined ones stay closed in either case.
    const info = opener === undefined || (!opener && !isOwnOpen) ? null : members[opener]?.info;
    const opened = info && { memberId: info.rid, name: info.name, rewardId: index };
    return BoxRewardStruct.create({ index, ...opened });
  });
}

/** The guild has come so far. The player has opened boxes in the stages from `openedFrom` on. */
function hunt(stage = 3, openedFrom = stage): void {
  join();
  const { heroId = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  const current = PREY.filter((boss) => boss.stage === stage);
  const bossList = PREY.filter((boss) => boss.stage <= stage).map((boss) => {
    // Bosses of former stages have fallen; those of the current one take their health by their
    // place in it.
    const hpPer = boss.stage < stage ? 0 : HEALTH[current.indexOf(boss)];
    // A living boss has no boxes yet. With stage 3 and opened from 4, the player has no open box
    // at all.
    const rewards = hpPer ? [] : boxes(boss.stage >= openedFrom);
    return BossStruct.create({ id: boss.id, hpPer, state: Number(hpPer !== 0), rewards });
  });
  const hurtList = [3, heroId, 5, 4, 999, 6, 7, 2].map((memberId, index) => {
    // Damage falls by the same step from place to place, which keeps the list in its required
    // order; the eighth still has 11,712,474.
    return { memberId, hurt: 48_206_113 - index * 5_213_377 };
  });
  const challengeTime = { key: 2, value: 1 };
  const hunt = SC_30102.create({ stage, bossList, stepRewardSet: [1], challengeTime, hurtList });
  ZongzuLieYaoCtrl.gInst().SC_30102(hunt);
  // The zone would answer these two requests with its own hunt and damage list, in place of the
  // made-up ones.
  OwnAnswers.gInst().give(NProtoNum.CS_30101);
  OwnAnswers.gInst().give(NProtoNum.CS_30111);
}

const boxesOf = (BossId: number) => ({ openType: ZongzuLieYaoBox.openType1, BossId });

export default {
  ZongZuLieYaoView: { prepare: () => hunt(3, 4), id: zongzu_dtLieYao },
  'ZongZuLieYaoView.one': { prepare: () => hunt(7), id: zongzu_dtLieYao },
  'ZongZuLieYaoView.two': { prepare: () => hunt(4), id: zongzu_dtLieYao },
  'ZongZuLieYaoView.three': { prepare: () => hunt(5), id: zongzu_dtLieYao },
  ZongZuLieYaoBaoxiangView: { prepare: () => hunt(), id: zongzu_dtLieYaoBx, data: boxesOf(DEFEATED) },
  'ZongZuLieYaoBaoxiangView.waiting': {
    sweep: 'decides',
    prepare: () => hunt(),
    id: zongzu_dtLieYaoBx,
    data: ZongzuLieYaoBox.openType2,
  },
  ZongZuLieYaoStageView: { prepare: () => hunt(), id: zongzu_dtLieYaojdjl },
  ZongZuLieYaoRankView: { prepare: () => hunt(), id: zongzu_dtLieYaoRank },
  ZongZuLieYaoJieSuanView: {
    id: UIConstEnum.MainLineChalReward,
    data: {
      sysid: UIConstEnum.zongzu_dtLieYaoJieSuan,
      isWin: true,
      data: SC_690.create({ extJson: '{"hurt":2890751}' }),
    },
    seconds: 3,
  },
} satisfies Samples;
