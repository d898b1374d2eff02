/*
 * Prepares the realm views with made-up progress, so that each can be shown without a server. Most
 * samples call play first, which feeds a message to the controller as if it had arrived; the
 * result view gets its battle as data instead.
 */
import type { Samples } from '@test/samples';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { ItemStruct } from '@/protocol/ItemStruct';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { stageOf } from './realms';
import { YaoLingMiJingCtrl } from './YaoLingMiJingCtrl';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

const { yaoLingMiJing_Main, yaoLingMiJing_Task, yaoLingMiJing_ZhanLing, MainLineChalReward } = UIConstEnum;
/**
 * One level for each of the four spirits, used alike in all realms.
 */
const LEVELS = [12, 13, 13, 14];

/**
 * Goes past stage 2005, which opens the realms.
 */
const comeFar = () => MainLineGuajiVo.gInst().setCurGuankaId(2010);

/** The player has been here for a while. */
function play(): void {
  comeFar();
  // The current state is spread first, so power, remaining purchases and passes stay as they are
  // and only the fields below are replaced.
  const state = YaoLingMiJingVo.gInst().getYaoLingInfo();
  YaoLingMiJingCtrl.gInst().SC_24200({
    ...(state as Required<typeof state>),
    typeList: [1, 2, 3, 4].map((type) => ({
      type,
      ylCard: LEVELS.map((level, index) => {
        // Spirit ids are a hundred for each realm plus the place from 1: the third spirit of realm
        // 2 is 203.
        const key = 100 * type + index + 1;
        return { key, value: stageOf(key, level) };
      }),
      giftList: [100 * type + 1],
    })),
    cardTokenProgress: 22,
    powerTokenProgress: 48,
  });
}

export default {
  YaoLingMiJingMainView: { prepare: play, id: yaoLingMiJing_Main, seconds: 1 },
  YaoLingMiJingRewardView: { prepare: play, id: yaoLingMiJing_Task, data: 1, seconds: 1 },
  YaoLingMiJingZhanLingView: { prepare: play, id: yaoLingMiJing_ZhanLing },
  'YaoLingMiJingZhanLingView.power': { prepare: play, id: yaoLingMiJing_ZhanLing, data: 1 },
  YaoLingMiJingJieSuanView: {
    id: MainLineChalReward,
    data: {
      sysid: UIConstEnum.yaoLingMiJing_JieSuan,
      isWin: true,
      data: SC_690.create({
        extJson: JSON.stringify({ leftCount: 4, id: stageOf(301, 12) }),
        itemStruct: [
          ItemStruct.create({ type: 1, configId: 268_110, num: 4 }),
          ItemStruct.create({ type: 4, num: 20 }),
        ],
      }),
    },
    seconds: 3,
  },
  YaoLingMiJingBuZhenCom: {
    // Has no id because this call opens the view itself; key 101 is the first spirit of the first
    // realm.
    prepare: () =>
      BuzhenCtrl.gInst().openBuzhenViewByType({
        buzhenType: BuzhenType.yaolingMijing,
        agrs: 1,
        key: 101,
        deploymentStatus: BuzhenViewState.attack,
        multiPageName: 'YaoLingMiJingBuZhenCom',
      }),
  },
} satisfies Samples;
