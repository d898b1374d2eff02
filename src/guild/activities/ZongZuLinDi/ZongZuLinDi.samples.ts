/*
 * Feeds the client an invented season, so that the territory screens can be shown without a
 * server. The constants near the top become message structs, and fight hands these to the
 * controllers: the season first, then the tasks and the battle reports. The exported map tells for
 * a view, or for a variant named after a dot, what to prepare and which screen to open with which
 * data. Entries that go through enter carry no id, since enter opens the screen itself.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { HOUR } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { SC_30200, TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { PlayerBaseStrut } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { join, players } from '../../core/ZongZuBase/ZongZuBase.samples';
import { Season } from './Season';
import {
  ClanCoinStruct,
  SC_21302,
  SC_21314,
  SC_21318,
  TerritoryPlayerBaseStrut,
  TerritoryPlayerStruct,
  TerritoryReportStruct,
  TerritoryStruct,
} from './ZongZuLinDi.messages';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

const screens = UIConstEnum;
/**
 * Guild ids as they appear in clanId; the territory that nobody holds has 0 there.
 */
const [OWN_GUILD, OTHERS] = [1, 2];

/**
 * The coins fall as the index grows, so that rank agrees with them: 4860 is first, from zone 8,
 * and 2980 third, from zone 10.
 */
const coinList = [4860, 4120, 2980].map((coin, index) =>
  ClanCoinStruct.create({
    rank: index + 1,
    coin,
    name: ['啸虎堂', '凌云剑宗', '净莲阁'][index],
    zoneId: 8 + index,
  }),
);
/**
 * Power falls by 350,000 with each index: 2,864,000 for index 0, 1,814,000 for index 3.
 */
const person = (index: number, gang: string) =>
  PlayerBaseStrut.create({ ...players[index], gang, zoneId: 8 + index, fight: 2_864_000 - 350_000 * index });

/** Kind, guild, who holds it and how much is left of his defence. */
const LAND = [
  [1, OTHERS, '啸虎堂', 1, 90],
  [1, OWN_GUILD, '凌云剑宗', 2, 46],
  [2, OTHERS, '净莲阁', 3, 72],
  [2, OWN_GUILD, '凌云剑宗', 4, 100],
  [3, OWN_GUILD, '凌云剑宗', 1, 100],
  [3, 0, '', 0, 100],
] as const;

/**
 * Ids count the rows from 1. A holder of 0 means nobody, so player becomes null, and players[0]
 * can hold nothing here. Only the second row has a helper; he sits in place 1, which leaves place
 * 0 empty.
 */
const territoryList = LAND.map(([type, clanId, gang, holder, curHp], index) =>
  TerritoryStruct.create({
    id: index + 1,
    type,
    clanId,
    maxHp: 100,
    curHp,
    player: holder ? TerritoryPlayerStruct.create({ player: person(holder, gang) }) : null,
    helpList: index === 1 ? [TerritoryPlayerStruct.create({ index: 1, player: person(3, gang) })] : [],
  }),
);

/** The season runs; the player holds a territory. */
function fight(): void {
  join();
  const now = ServerTime.gInst().serverTime;
  // The times are relative to now, so the season is 30 hours old and has 70 to go whenever a
  // sample is opened. Territory 4 is the fourth row, which belongs to the own guild.
  const season = { openTime: now - 30 * HOUR, endTime: now + 70 * HOUR, territoryList, territoryId: 4 };
  const own = { challengeNum: 3, buyNum: 5, coin: 320, getList: [103] };
  const honours = { coinList, mvp: person(1, '啸虎堂'), mvpCoin: 1260 };
  const lands = ZongZuLinDiCtrl.gInst();
  lands.SC_21302(SC_21302.create({ ...season, ...own, ...honours }));
  // The same standings serve as last season's, which the client keeps apart from those of the
  // running one.
  lands.SC_21318(SC_21318.create(honours));
  // Task 103 is also in getList above, so the two messages have to agree about it.
  const taskList = [
    TaskStruct.create({ id: 101, state: 1, progress: 1 }),
    TaskStruct.create({ id: 102, progress: 2 }),
    TaskStruct.create({ id: 103, state: 2, progress: 1 }),
  ];
  TaskCtrl.gInst().SC_30200(SC_30200.create({ sysId: screens.ZongZuLinDi_Main, taskList }));
  lands.SC_21314(SC_21314.create({ reportList: [true, false, true].map(reportOf) }));
  OwnAnswers.gInst().give(NProtoNum.CS_21313);
}

function reportOf(isWin: boolean, index: number): TerritoryReportStruct {
  // A victory leaves the player 64 of 100 and the other side 0; a defeat leaves him 0 and the
  // other side 80.
  const side = { maxHp: 100, type: 2 };
  // The third report has no player on the other side, so the list also has to draw a row without
  // one.
  const playerInfo = index === 2 ? null : person(index + 1, '啸虎堂');
  return TerritoryReportStruct.create({
    time: ServerTime.gInst().serverTime - index * HOUR,
    isWin,
    reportId: index + 1,
    player: TerritoryPlayerBaseStrut.create({
      ...side,
      playerInfo: person(0, '凌云剑宗'),
      curHp: isWin ? 64 : 0,
    }),
    bePlayer: TerritoryPlayerBaseStrut.create({ ...side, playerInfo, curHp: isWin ? 0 : 80 }),
  });
}

const enter = (place: number) => {
  fight();
  const id = place > 3 ? screens.ZongZuLinDi_ZhuShou : screens.ZongZuLinDi_Chal;
  // The territory is read back only after fight has filled the Vo. The place is an index, not an
  // id: 5 is territory 6, the one without a holder.
  ViewMgr.open(id, ZongZuLinDiVo.gInst().getZongZuLinDiInfo().territoryList[place]);
};

export default {
  ZongZuLinDiBaseView: { prepare: fight, id: screens.ZongZuLinDi_Main },
  ZongZuLinDiMainView: { prepare: fight, id: screens.ZongZuLinDi_Main },
  ZongZuLinDiChalView: { prepare: () => enter(0) },
  'ZongZuLinDiChalView.allied': { prepare: () => enter(1) },
  ZongZuLinDiZhuShouView: { prepare: () => enter(5) },
  ZongZuLinDiTaskView: { prepare: fight, id: screens.ZongZuLinDi_Task, data: 0 },
  ZongZuLinDiRecordView: { prepare: fight, id: screens.ZongZuLinDi_Record },
  ZongZuLinDiMVPView: { prepare: fight, id: screens.ZongZuLinDi_MVP, data: { way: Season.This, page: 0 } },
  'ZongZuLinDiMVPView.guilds': {
    prepare: fight,
    id: screens.ZongZuLinDi_MVP,
    data: { way: Season.Last, page: 1 },
  },
  'ZongZuLinDiMVPView.none': {
    // An empty message and no call of fight: last season has neither guilds nor a best player to
    // show.
    prepare: () => ZongZuLinDiCtrl.gInst().SC_21318(SC_21318.create()),
    id: screens.ZongZuLinDi_MVP,
    data: { way: Season.Last, page: 0 },
  },
  ZongZuLinDiNotOpenView: { prepare: join, id: screens.ZongZuLinDi_NotOpen },
  ZongZuLinDiJieSuanView: {
    id: screens.MainLineChalReward,
    data: {
      sysid: screens.ZongZuLinDi_JieSuan,
      isWin: true,
      data: SC_690.create({ extJson: JSON.stringify({ type: 1 }) }),
    },
    seconds: 3,
  },
} satisfies Samples;
