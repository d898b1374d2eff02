/*
 * Prepares the states in which the seat screens are shown as samples. Most entries run sit, which
 * builds a complete 10252 state, registers it as the answer to 10251 and hands it to the
 * controller before the named window opens. The remaining helpers add battle records, robbers, the
 * answer about a holder and a battle result. Ids are chosen to agree with each other, so a robber
 * or a challenged holder is also found in the first room.
 */
import { NAMES } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { HOUR } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { kindCalled } from '@/pets/YiShou/kinds';
import { NProtoNum } from '@/protocol/NProtoNum';
import { ShowTeamStrut } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { MORTAL_SEAT } from './constants';
import {
  PlaceInfo,
  RecordInfo,
  RevengeInfo,
  RoomInfo,
  RpPlayerInfo,
  SC_10252,
  SC_10254,
} from './SanHuang.messages';
import { SanHuangCtrl } from './SanHuangCtrl';

const screen = UIConstEnum;

/** Zone, name and seat of those in the first room; who has no name is the player. */
const HOLDERS: readonly (readonly [zone: number, name: string | undefined, seat: number])[] = [
  [5, NAMES[0], 1],
  [8, NAMES[1], 2],
  [12, NAMES[2], 3],
  [2, NAMES[3], 4],
  [5, undefined, 5],
  [9, NAMES[4], 7],
];

const own = () => RoleCtrl.gInst().getRoleInfo();

/**
 * The order in the list decides everything but zone, name and seat, so that a sample looks the
 * same each time. The figure steps by three through eight models: order 0 gives 1007, order 1
 * gives 1002, and only order 8 repeats the first.
 */
function holderOf([zone, name, index]: (typeof HOLDERS)[number], order: number): PlaceInfo {
  return PlaceInfo.create({
    index,
    hid: name ? 900_101 + order : own()?.heroId,
    name: `[S${zone}]${name || own()?.name}`,
    modelId: 1001 + ((order * 3 + 6) % 8),
    strength: 2_864_000 - 345_000 * order,
    leftTime: 6 * HOUR - 3_333 * order,
    startTime: ServerTime.gInst().serverTime - 2 * HOUR,
    icon: 2001 + order,
    frame: 3001 + (order % 3),
    level: 98 - order,
  });
}

/** The player sits in the first room, or on another seat, or nowhere. */
function sit(placeIndex = 5): void {
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  // With placeIndex 0 the nameless entry, which is the player, drops out, and whoever follows
  // moves up by one order.
  const others = HOLDERS.filter(([, name]) => name || placeIndex);
  const seats = others.map((holder, order) => {
    const seat = holderOf(holder, order);
    return holder[1] ? seat : { ...seat, index: placeIndex };
  });
  // The first room takes the seats above, and every other room has a single holder. Index 1 gives
  // room 2 with zone 6 on seat 2. Adding 10 to the order keeps these ids apart from those of the
  // first room.
  const rooms = Array.from({ length: 8 }, (_, index) =>
    RoomInfo.create({
      roomId: index + 1,
      placeInfo: index ? [holderOf([index + 5, NAMES[5], 1 + (index % 7)], index + 10)] : seats,
    }),
  );
  // Number turns the comparison into the room id: any seat means room 1, and seat 0 means room 0,
  // which together stand for no seat.
  const state = SC_10252.create({
    roomId: Number(placeIndex > 0),
    placeIndex,
    leftTime: HOUR,
    totalLeftTime: HOUR,
    robTimes: 3,
    meritValue: 12_640,
    hangEarnings: 1_200,
    serverSection: [5],
    roomInfo: rooms,
    orderMeritValue: 2_640,
    orderRewardId: [1, 2, 3],
    recordInfo: records(),
    revengeInfo: robbers(),
  });
  // The same state answers a later request, so a window that asks again on opening keeps the
  // sample as it is.
  OwnAnswers.gInst().give(NProtoNum.CS_10251, () => SanHuangCtrl.gInst().SC_10252(state));
  OwnAnswers.gInst().give(NProtoNum.CS_10273);
  SanHuangCtrl.gInst().SC_10252(state);
}

/**
 * The defaults let the player's own side be built even when no role info is there.
 */
const playerOf = (hid = 0, name = '', order = 0) =>
  RpPlayerInfo.create({
    hid,
    name,
    icon: 2001 + order,
    frame: 3001 + (order % 3),
    level: 98 - order,
    strength: 2_684_000,
  });

/**
 * The two remainders are chosen so that the first four records cover all cases: a lost defence, a
 * won attack, a lost attack and a won defence. Merit falls from 378 to 138 and the items from 43
 * to 15.
 */
function records(): RecordInfo[] {
  return NAMES.slice(0, 5).map((name, order) => {
    const [ownSide, other] = [
      playerOf(own()?.heroId, own()?.name, 5),
      playerOf(900_101 + order, name, order),
    ];
    return RecordInfo.create({
      rpPlayerInfo: [ownSide, other],
      winnerId: (order % 2 ? ownSide : other).hid,
      attackState: order % 3 ? 1 : 0,
      meritValue: 378 - 60 * order,
      itemNum: 43 - 7 * order,
    });
  });
}

function robbers(): RevengeInfo[] {
  // These are the ids that holderOf gives to orders 0 and 3, so both robbers sit in the first room
  // now. The second one holds seat 4 there and not the recorded seat 1, as if he had moved since.
  return [900_101, 900_104].map((hid) => RevengeInfo.create({ hid, roomId: 1, placeIndex: 1 }));
}

function openChallenge(): void {
  sit();
  ViewMgr.open(screen.sanhuang);
  const team = ['fenghuang', 'qinglong', 'baize', 'jiuwei', 'tianma', 'kuiniu'] as const;
  const showTeamStrut = team.map((beast, order) =>
    ShowTeamStrut.create({ gid: kindCalled(beast), starLevel: 10 - order }),
  );
  // Room, seat and id are those of the second entry in HOLDERS, so the answer fits the holder who
  // is drawn on that seat.
  const seat = { roomId: 1, placeIndex: 2, hid: 900_102, meritValue: 1_260, itemNum: 42 };
  SanHuangCtrl.gInst().SC_10254(SC_10254.create({ ...seat, showTeamStrut }));
}

/**
 * Won and lost results differ in isWin alone; both carry one beast of camp 1 with a single count.
 */
function resultOf(isWin: boolean): ResultRecord {
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid: kindCalled('qinglong'), countStruct })];
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  const { sanhuang_battle: sysid, sanhuang: systemID } = screen;
  return { sysid, failSysid: sysid, systemID, isWin, data: SC_690.create({ battleCountStruct }) };
}

const room = { id: screen.sanhuang } as const;

/**
 * Each key is the name of a view, with a variant after the dot. The standing variant has no seat,
 * and the mortal one moves the player out of seat 5.
 */
export default {
  SanHuangView: { ...room, prepare: sit },
  'SanHuangView.standing': { ...room, prepare: () => sit(0) },
  'SanHuangView.mortal': { ...room, prepare: () => sit(MORTAL_SEAT) },
  SanHuangChallengeView: { prepare: openChallenge },
  SanHuangBattleView: {
    prepare: sit,
    id: screen.MainLineChalReward,
    data: resultOf(true),
    seconds: 2,
    sweep: 'once',
  },
  'SanHuangBattleView.lost': {
    sweep: 'once',
    prepare: sit,
    id: screen.MainLineChalReward,
    data: resultOf(false),
    seconds: 2,
  },
  SanHuangSearchView: { prepare: sit, id: screen.sanhuang_search, seconds: 2 },
  'SanHuangSearchView.held': {
    prepare: sit,
    id: screen.sanhuang_search,
    seconds: 2,
    taps: ['SanHuangSearchView.heldTab'],
  },
  SanHuangReportView: { prepare: sit, id: screen.sanhuang_repotr },
  SanHuangGongdeView: { prepare: sit, id: screen.sanhuang_Gongde },
  SanHuangZlView: { prepare: sit, id: screen.sanhuang_zl, sweep: 'decides' },
} satisfies Samples;
