/*
 * Provides sample data for the won and the lost duel result. Both entries get their record from
 * duelOf, which nests one count into a general, the general into a camp and the camp into an
 * SC_690 message, so the views open with the same shape of data that a real result has.
 */
import { NAMES } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import {
  BattleCountStruct,
  BattleResultStruct,
  CountStruct,
  GeneralCountStruct,
  SC_690,
} from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const { MainLineChalReward, qiecuo, qiecuo_battle, qiecuo_fail } = UIConstEnum;

/**
 * The two system ids are the same for either outcome; isWin is what tells the records apart.
 */
function duelOf(isWin: boolean, gid: number): ResultRecord {
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid, countStruct })];
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  // This is the sole result entry, so the views take it as the rival as long as the player's own
  // heroId is not 1.
  const rival = BattleResultStruct.create({ playerId: 1, playerName: NAMES[0], icon: 2002, frame: 3002 });
  // The views read the rival's level from extJson, not from the result entry, so 88 has to stand
  // here.
  const data = SC_690.create({ battleCountStruct, battleResultStruct: [rival], extJson: '{"level":88}' });
  return { sysid: qiecuo_battle, failSysid: qiecuo_fail, systemID: qiecuo, isWin, data };
}

export default {
  QieCuoBattleView: {
    sweep: 'once',
    id: MainLineChalReward,
    data: duelOf(true, 404080),
    taps: ['QieCuoBattleView.btn_next'],
  },
  QieCuoFailView: { id: MainLineChalReward, data: duelOf(false, 404540), sweep: 'once' },
} satisfies Samples;
