/*
 * Prepares the views of the guild trial with made-up data, so that they can be shown without a
 * real battle. challenge joins a guild, hands the controller a trial and leaves answers for the
 * two requests about ranks; the record view gets its battles directly as data. The samples at the
 * end combine these with a view's id and the taps that lead to a certain state.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DAY, HOUR } from '@/core/time/duration';
import { kindCalled } from '@/pets/YiShou/kinds';
import { NProtoNum } from '@/protocol/NProtoNum';
import { NpcFeatureStruct, PositionStruct, RecordStruct } from '@/protocol/structs';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { join, players } from '../../core/ZongZuBase/ZongZuBase.samples';
import {
  SC_21002,
  SC_21008,
  SectBeastRank,
  SectBeastReport,
  SectBeastSectRank,
} from './ZongZuTrial.messages';
import { ZongZuTrialCtrl } from './ZongZuTrialCtrl';

const TEAM: readonly Beast[] = ['fenghuang', 'kun', 'qinglong', 'baize', 'xuanwu', 'jiuwei'];

/**
 * The damage falls from 48,206,113 to 10,925,851 over seven players. The index % 3 finds no name
 * for the third and the sixth, who thus appear without a guild.
 */
const rankList = players.slice(0, 7).map((player, index) =>
  SectBeastRank.create({
    rank: index + 1,
    totalDamage: 48_206_113 - index * 6_213_377,
    playerBase: { ...player, gang: ['啸虎堂', '凌云剑宗'][index % 3] ?? '' },
  }),
);
const guilds = [
  { sectId: 1, sectName: '凌云剑宗', zoneId: 12, flag: 3, totalDamage: 132_400_000, win: 1 },
  { sectId: 2, sectName: '啸虎堂', zoneId: 8, flag: 4, totalDamage: 98_605_000 },
];

/**
 * Three battles with the same team in seats 1 to 6, whose stars go down from 9 to 7.
 */
export const battles = [32_608_000, 28_114_206, 9_950_017].map((damage, index) =>
  SectBeastReport.create({
    damage,
    record: RecordStruct.create({
      reportId: index + 1,
      pointData: TEAM.map((beast, seat) =>
        PositionStruct.create({
          position: seat + 1,
          general: kindCalled(beast),
          feature: NpcFeatureStruct.create({ star: 9 - index, level: 120 }),
        }),
      ),
    }),
  }),
);

/** The trial runs, and its rewards are claimed up to one. */
function challenge(hours = 14, duel = guilds): void {
  join();
  const trial = ZongZuTrialCtrl.gInst();
  const now = GlobalCtrl.gInst().serverTime;
  const place = { rank: 5, totalDamage: 3_260_800, rankList };
  // With 14 hours the trial is still running; with −10 it ended ten hours ago, yet still after it
  // had opened.
  const [openTime, endTime] = [now - DAY, now + hours * HOUR];
  // The ids follow the table's 100 × beast + step, so 101 and 102 are the first two steps of beast
  // 1.
  trial.SC_21002(SC_21002.create({ type: 1, ...place, getList: [101, 102], openTime, endTime }));
  const duelRanks = duel.map((guild) => SectBeastSectRank.create(guild));
  OwnAnswers.gInst().give(NProtoNum.CS_21011, () => trial.SC_21012(place));
  OwnAnswers.gInst().give(NProtoNum.CS_21013, () => trial.SC_21014({ rankList: duelRanks }));
}

const { zongzu_trial, zongzu_trial_rank, zongzu_trial_record } = UIConstEnum;
const record = { id: zongzu_trial_record, data: SC_21008.create({ reportList: battles }) };

export default {
  ZongZuTrialView: { prepare: () => challenge(), id: zongzu_trial, seconds: 2 },
  'ZongZuTrialView.over': { prepare: () => challenge(-10, guilds.slice(0, 1)), id: zongzu_trial, seconds: 2 },
  ZongZuTrialRankView: { prepare: () => challenge(), id: zongzu_trial_rank },
  'ZongZuTrialRankView.prizes': {
    prepare: () => {
      challenge();
      // Asks for the guilds before the tap on winBtn, so that their list is there to be shown.
      ZongZuTrialCtrl.gInst().CS_21013();
    },
    id: zongzu_trial_rank,
    taps: ['ZongZuTrialRankView.winBtn'],
  },
  ZongZuTrialRecordView: record,
  'ZongZuTrialRecordView.share': { ...record, taps: ['ZongZuTrialRecordView.list[0].shareBtn'] },
} satisfies Samples;
