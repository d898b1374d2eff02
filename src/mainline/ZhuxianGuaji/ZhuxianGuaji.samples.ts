/*
 * Supplies the windows of this package with made-up state so that they can be opened as samples.
 * Idle windows are prepared by writing into the shared MainLineGuajiVo, while the result windows
 * receive a battle report built here. Both kinds draw on the same list of goods.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import {
  BattleCountStruct,
  BattleResultStruct,
  CampData,
  CountStruct,
  FormStrut,
  GeneralCountStruct,
  SC_690,
} from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { ServerTime } from '@/core/time/ServerTime';
import { KINDS } from '@/pets/YiShou/kinds';
import { ItemStruct } from '@/protocol/ItemStruct';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { IdleReward } from './IdleReward';

/**
 * In seconds: 7 hours, 12 minutes and 36 seconds, which is 432 whole minutes and agrees with the
 * guajiRewardTime set in idle.
 */
const SEVEN_HOURS = 25_956;

/**
 * Each row holds type, configId and num in this order.
 */
const goods = [
  [5, 0, 621_000],
  [3, 0, 42_400],
  [1, 1201, 1478],
  [1, 1001, 6],
  [4, 0, 80],
  [1, 1120, 4],
  [1, 1145, 1],
].map(([type = 0, configId = 0, num = 0]) => ItemStruct.create({ type, configId, num }));

/** Away for some hours, after the first chapters. */
function idle(stage = 2006): void {
  // Stage ids are the chapter times 1000 plus the stage, so 2006 is the sixth stage of chapter
  // two.
  MainLineGuajiVo.gInst().setCurGuankaId(stage);
  // Writes into the existing object rather than replacing it, so all who read the idle state from
  // the model see the sample.
  Object.assign(MainLineGuajiVo.gInst().getGuajiInfo(), {
    rewardStartTime: ServerTime.gInst().serverTime - SEVEN_HOURS,
    guajiReward: goods,
    kuaisuguajireward: goods,
    guajiRewardTime: 432,
  });
  OwnAnswers.gInst().give(NProtoNum.CS_561);
  ViewMgr.open(UIConstEnum.main_bottom);
  ViewMgr.open(UIConstEnum.MainLineChallenge);
}

/**
 * Builds one side's line-up and its statistics from the same units, so that both parts agree on
 * puid and gid.
 */
function sideOf(camp: number): { campData: CampData; counts: BattleCountStruct } {
  // Camp 1 takes the kinds at 6 to 11 and camp 2 those at 12 to 17, so the sides share none. Their
  // puids run from 10 to 15 and from 20 to 25.
  const units = KINDS.slice(6 * camp, 6 * camp + 6).map(({ id: gid }, index) => ({
    puid: 10 * camp + index,
    gid,
    level: 60 + 4 * index,
    star: 5 + index,
  }));
  // Varies the three counts from unit to unit: index 2 with type 1 gives 9,000 * 3 + 3,200 =
  // 30,200. The remainder keeps values between 3,200 and 48,200, so none is zero.
  const countsOf = (index: number) =>
    [1, 2, 3].map((countType) =>
      CountStruct.create({ countType, countValue: 9_000 * ((index + countType) % 6) + 3_200 }),
    );
  return {
    campData: CampData.create({ camp, formStrut: units.map((unit) => FormStrut.create(unit)) }),
    counts: BattleCountStruct.create({
      camp,
      generalCountStruct: units.map(({ puid, gid }, index) =>
        GeneralCountStruct.create({ puid, gid, countStruct: countsOf(index) }),
      ),
    }),
  };
}

/**
 * A won battle of the main line. The report carries the system that fought, the record around it
 * the window that shows the result.
 */
function victory(): ResultRecord {
  const sides = [sideOf(1), sideOf(2)];
  const data = SC_690.create({
    sysid: UIConstEnum.MainLineChallenge,
    campData: sides.map(({ campData }) => campData),
    battleCountStruct: sides.map(({ counts }) => counts),
    battleResultStruct: [BattleResultStruct.create({ camp: 1, isWin: 1 })],
    itemStruct: goods.slice(0, 4),
  });
  return { sysid: UIConstEnum.MainLineChalSpecificReward, data, isWin: true };
}

export default {
  MainLineChalView: { prepare: idle, seconds: 3 },
  MainLineGuajiView: { prepare: idle, id: UIConstEnum.MainLineGuaji },
  MainLineGuajiRewardView: {
    prepare: idle,
    id: UIConstEnum.MainLineGuajiReward,
    data: IdleReward.Claim,
    sweep: 'once',
  },
  // No player has the level that the last stage asks for.
  MainLineGameSuggesView: { sweep: 'decides', prepare: () => idle(8009), id: UIConstEnum.MainLineSugges },
  MainLineChapterPromptView: { prepare: () => idle(6010), id: UIConstEnum.MainLineChapterPrompt },
  ComChalRewardView: {
    sweep: 'decides',
    // Sets the stage alone; unlike idle it opens no other windows.
    prepare: () => MainLineGuajiVo.gInst().setCurGuankaId(2006),
    id: UIConstEnum.MainLineChalReward,
    // A getter, so the report is built when the sample is read and not while this module loads.
    get data() {
      return victory();
    },
  },
  ComStatistiView: {
    id: UIConstEnum.ComStatisticView,
    // Each read builds a new report, so this window shares no record with the reward window.
    get data() {
      return victory();
    },
  },
} satisfies Samples;
