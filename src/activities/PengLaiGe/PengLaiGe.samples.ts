/*
 * Puts the screens of the tower into made-up states, with no zone to answer them. The functions
 * create the messages that a zone would send and hand them straight to the handlers of
 * PengLaiGeCtrl, which is the same way in that real answers take. The export ties a view to the
 * function that prepares it, to the id it opens under, and where needed to its data and some
 * seconds of waiting.
 */
import { madeUpPlayer } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { resultOf } from '@/battle/JieSuan/JieSuan.samples';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { ServerTime } from '@/core/time/ServerTime';
import { Clock } from '@/layer/time/Clock';
import { ComOrderData } from '@/mainline/SiXiangTa/SiXiangTa.messages';
import { kindCalled } from '@/pets/YiShou/kinds';
import { RankStruct } from '@/player/Rank/Rank.messages';
import { ItemStruct } from '@/protocol/ItemStruct';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CRYSTAL } from './items';
import { News } from './News';
import {
  PengLaiBuilder,
  PengLaiMsg,
  SC_31858,
  SC_31870,
  SC_31872,
  SC_31874,
  SC_31876,
  SC_31878,
} from './PengLaiGe.messages';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';

const { PengLaiGe_Ta, PengLaiGe_PersonalTarget, PengLaiGe_ServerTarget, PengLaiGe_DuiHuan } = UIConstEnum;
const { PengLaiGe_XunXian, PengLaiGe_LiBao, PengLaiGe_Rank, PengLaiGe_ZhanLing } = UIConstEnum;

/**
 * Shared by the builders, the news and the ranking, so that the same faces turn up in all of them.
 */
const players = [0, 1, 2, 3].map((index) => madeUpPlayer(index, { zoneId: 1 }));

/** The tower has so many floors. */
function build(curFloor: number, curBuildTime = 252): void {
  // A tower of one floor has one builder, a higher one at most three. The second of them is
  // golden, so both looks are seen at once.
  const topBuilders = players
    .slice(0, Math.min(3, curFloor))
    .map((playerBase, index) => PengLaiBuilder.create({ playerBase, gold: Number(index === 1) }));
  // The floors count down from the current one but not below 1: with 128 they are 128 to 125, with
  // 1 all four lines name floor 1.
  const msgList = players.map(({ name }, index) =>
    PengLaiMsg.create({ brocastId: News.Floor, params: [name, String(Math.max(1, curFloor - index))] }),
  );
  const giftMap = [
    { key: 1002, value: 1 },
    { key: 1005, value: 2 },
  ];
  const state = { actId: PengLaiGe_Ta, curFloor, curBuildTime, godLeftTime: 36 };
  PengLaiGeCtrl.gInst().SC_31870(SC_31870.create({ ...state, topBuilders, msgList, giftMap }));
}

function rank(): void {
  build(128);
  // The values fall by 50 from 301 to 151, and the last of the four players stands in for the
  // player himself.
  const rankList = players.map((playerInfo, index) =>
    RankStruct.create({ rank: index + 1, value: 301 - 50 * index, playerInfo }),
  );
  PengLaiGeCtrl.gInst().SC_31858(SC_31858.create({ page: 1, rankList, myRank: rankList[3] }));
}

function aimAt(): void {
  // The message of the targets carries no number of builds, so the tower, which does, has to be
  // told first.
  build(128);
  const targets = { actId: PengLaiGe_PersonalTarget, round: 3, perRewardIds: [1009] };
  PengLaiGeCtrl.gInst().SC_31872(SC_31872.create(targets));
}

function aimTogether(): void {
  const targets = { actId: PengLaiGe_ServerTarget, serverFloor: 2713, serverRewardIds: [1001] };
  PengLaiGeCtrl.gInst().SC_31874(SC_31874.create(targets));
}

function exchange(): void {
  const convertMap = [
    { key: 1001, value: 3 },
    { key: 1002, value: 5 },
    { key: 1005, value: 2 },
  ];
  PengLaiGeCtrl.gInst().SC_31876(SC_31876.create({ actId: PengLaiGe_DuiHuan, convertMap }));
}

/**
 * A function, so that the time is read when a sample is prepared and not when the module loads.
 */
const now = () => ServerTime.gInst().serverTime;

/** The search, with a meeting at the gate. */
function seek(xunXianId = 0, eventId = 0): void {
  // Both times are set from the present moment, which keeps the countdowns running whenever the
  // sample is opened.
  const comOrder = ComOrderData.create({ qs: 18_001, freeFloor: 10, buy: 0, endTime: now() + 450_000 });
  const counts = { totalTime: 22, leftXunTime: 3, puXunTime: 2, leftBuyTime: 3, comOrder };
  const meeting = { xunXianId, eventId, nextTime: now() + 728 };
  PengLaiGeCtrl.gInst().SC_31878(SC_31878.create({ actId: PengLaiGe_XunXian, ...counts, ...meeting }));
}

/** Somebody comes once the gate has opened. */
function meet(xunXianId: number, eventId = 0): void {
  Clock.gInst().after(1000, () => seek(xunXianId, eventId));
}

/**
 * Takes the data of a won fight and replaces the goods in it and the screen it belongs to. It runs
 * once as the module loads, unlike the `prepare` functions, because its result is a plain value in
 * the export.
 */
function beatPhantom(): ResultRecord {
  const { isWin, data } = resultOf(true, kindCalled('fenghuang'));
  const itemStruct = [ItemStruct.create({ type: 1, configId: CRYSTAL, num: 3 })];
  return { sysid: UIConstEnum.PengLaiGe_JieSuan, isWin, data: SC_690.create({ ...data, itemStruct }) };
}

/**
 * A name with a dot shows the same view in another state. Functions with parameters are wrapped,
 * so that their values are chosen here.
 */
export default {
  PengLaiGeTaView: { prepare: rank, id: PengLaiGe_Ta, seconds: 2 },
  'PengLaiGeTaView.begun': { prepare: () => build(1), id: PengLaiGe_Ta },
  PengLaiGeGeRenTargetView: { prepare: aimAt, id: PengLaiGe_PersonalTarget },
  PengLaiGeQuanfuTargetView: { prepare: aimTogether, id: PengLaiGe_ServerTarget },
  PengLaiGeDuiHuanView: { prepare: exchange, id: PengLaiGe_DuiHuan },
  PengLaiGeLiBaoView: { prepare: () => build(128), id: PengLaiGe_LiBao },
  PengLaiGeRankView: { prepare: rank, id: PengLaiGe_Rank },
  'PengLaiGeRankView.rewards': { prepare: rank, id: PengLaiGe_Rank, data: 1 },
  PengLaiGeJieSuanView: { id: UIConstEnum.MainLineChalReward, data: beatPhantom(), seconds: 2 },
  PengLaiGeXunXianView: { id: PengLaiGe_XunXian },
  'PengLaiGeXunXianView.gift': { prepare: () => meet(41), id: PengLaiGe_XunXian, seconds: 2 },
  'PengLaiGeXunXianView.offer': { prepare: () => meet(52, 5), id: PengLaiGe_XunXian, seconds: 2 },
  PengLaiGeZhanLingView: { prepare: () => seek(), id: PengLaiGe_ZhanLing },
} satisfies Samples;
