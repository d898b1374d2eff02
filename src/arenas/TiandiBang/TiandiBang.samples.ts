/*
 * Provides made-up states in which the arena's views can be shown without a zone. Each entry names
 * a view id and may bring data, taps or a `prepare` step. The views read much of what they show
 * from the `TiandiBangCtrl` singleton, so `prepare` writes there, and what it writes stays for
 * whatever is opened next.
 */
import { NAMES } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { ItemStruct } from '@/protocol/ItemStruct';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ArenaEnemyStrut, ArenaReportStrut } from './TiandiBang.messages';
import { TiandiBangCtrl } from './TiandiBangCtrl';

const { MainLineChalReward, tiandibang, tiandibang_battle, tiandibang_battle_fail } = UIConstEnum;

/** Some fights have been fought. */
function fightOften(): void {
  // With 12 fights the rows for 5 and 10 are reached and the first is taken, so one reward is
  // open. The score of 1280 does the same for the tiers at 1050 and 1200.
  const now = { fightTimes: 12, fightTimesReceive: [1], myScore: 1_280, levelReceive: [1], myRank: 36 };
  Object.assign(TiandiBangCtrl.gInst(), now);
}

function openResult(isWin: boolean, gid: number): void {
  const rival = { rid: 1, name: NAMES[0], score: 1_310, head: 2002, headFrame: 3002 };
  const outcome = { myScoreChange: 21, enemyScoreChange: -21, EnemyRole: ArenaEnemyStrut.create(rival) };
  // Has to come before the view opens, because the view takes the rival and both changes from the
  // controller and not from the record. A victory then shows the rival at 1310 - 21 = 1289.
  Object.assign(TiandiBangCtrl.gInst(), outcome);
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid, countStruct })];
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  const itemStruct = [ItemStruct.create({ type: 7, num: 10 }), ItemStruct.create({ type: 5, num: 2_000 })];
  const record: ResultRecord = {
    sysid: tiandibang_battle,
    failSysid: tiandibang_battle_fail,
    systemID: tiandibang,
    isWin,
    data: SC_690.create({ battleCountStruct, itemStruct }),
  };
  ViewMgr.open(MainLineChalReward, record);
}

/**
 * Results run 1, 0, 1, 1, 0, so the list shows victories and defeats, and the times fall from 100
 * to 96.
 */
const reports = NAMES.slice(0, 5).map((name, index) =>
  ArenaReportStrut.create({
    name,
    head: 2001 + (index % 4),
    headFrame: 3001 + (index % 3),
    level: 25 + index,
    result: Number(index % 3 !== 1),
    changeScore: 14 + index * 3,
    time: 100 - index,
  }),
);

export default {
  TiandiBangView: { prepare: fightOften, id: tiandibang, seconds: 1 },
  TiandiBangPreView: { prepare: fightOften, id: UIConstEnum.tiandibang_pre },
  'TiandiBangPreView.season': {
    prepare: fightOften,
    id: UIConstEnum.tiandibang_pre,
    taps: ['TiandiBangPreView.seasonTab'],
  },
  TiandiBangRecordView: { id: UIConstEnum.tiandibang_record, data: reports },
  TiandiBangBattleView: { prepare: () => openResult(true, 404080), seconds: 2 },
  TiandiFailView: { prepare: () => openResult(false, 404540) },
} satisfies Samples;
