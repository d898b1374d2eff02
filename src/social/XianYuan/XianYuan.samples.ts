/*
 * Prepares made-up states in which the bond windows can be shown. Each entry names a window and,
 * where needed, a function that feeds the controller a server message first, so the data takes the
 * same path as a real answer. Some entries add taps to reach a further state of the window.
 */
import { NAMES } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { TaskState, TaskStruct } from '@/player/Task/Task.messages';
import { PlayerBaseStrut } from '@/protocol/structs';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  FormPlayerStruct,
  FormTiesOffer,
  FormTiesPerson,
  FormTiesStruct,
  SC_31940,
  SC_31944,
} from './XianYuan.messages';
import { XianYuanCtrl } from './XianYuanCtrl';

const { xianYuan_Main, xianYuan_Qiang, xianYuan_fabu, xianYuan_jieyuan, xianYuan_attr } = UIConstEnum;
const { xianYuan_baseView, xianYuan_yuanjieshengji, xianYuan_Task, xianYuan_lizeng, xianYuan_xuyuanshu } =
  UIConstEnum;

const { Running, Done, Claimed } = TaskState;

/**
 * States are matched to the table's rows by position, and rows past the end of the list count as
 * Running. A state of 0 gets half the goal, rounded down, so a goal of 5 gives 2; any other state
 * gets the full goal.
 */
function tasks(states: readonly TaskState[]): TaskStruct[] {
  return Object.values(Config.xyrw_270).map(({ id, rwcs: [goal = 0] }, index) => {
    const state = states[index] ?? Running;
    return TaskStruct.create({ id, state, progress: state ? goal : goal >> 1 });
  });
}

/** With the partner's gift, a second ring, and a task that both have finished. */
function bond(): void {
  // The player's own id, name and model are taken from the role, so that one of the two partners
  // is recognised as him.
  const { heroId: rid = 0, name = '', modelId: model = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  const now = ServerTime.gInst().serverTime;
  // Together with the partner's list below, only the first task is Done for both; the second and
  // third are each still Running for one of them.
  const own = FormPlayerStruct.create({
    person: PlayerBaseStrut.create({ rid, name, model }),
    ring: 1,
    otherBuyGift: 1,
    taskInfo: tasks([Done, Done, Running, Claimed]),
  });
  // He left one DAY and 7,200 before now, so he is drawn as offline, and his gift still runs for
  // more than a DAY.
  const partner = FormPlayerStruct.create({
    person: PlayerBaseStrut.create({ rid: 7, name: NAMES[7], model: 1002 }),
    ring: 2,
    logoutTime: now - DAY - 7_200,
    buyGift: 1,
    dayGiftEnd: now + DAY + 30_000,
    taskInfo: tasks([Done, Running, Done, Done]),
  });
  const formTiesData = FormTiesStruct.create({ level: 12, exp: 160, FormPlayers: [own, partner] });
  XianYuanCtrl.gInst().SC_31940(
    SC_31940.create({ formTiesData, hasRing: [1], canRing: [2], baoDi: 36, getRings: [] }),
  );
}

/**
 * An empty message carries no bond, which gives the windows their state for a player who is alone.
 */
function part(): void {
  XianYuanCtrl.gInst().SC_31940(SC_31940.create());
}

const OFFERS = NAMES.slice(0, 5).map((name, index) => {
  // The frames repeat after three: 3001, 3002, 3003, 3001, 3002.
  const person = { rid: 20 + index, name, zoneId: 1, head: 2001 + index, headIcon: 3001 + (index % 3) };
  const formPlayer = FormTiesPerson.create({
    ...person,
    level: 95 - 2 * index,
    vipLv: 8 - index,
    fight: 2_684_000 - 180_000 * index,
  });
  // The level demanded varies by index, and two offers demand 0, so the wall shows both strict and
  // open ones.
  return FormTiesOffer.create({ formPlayer, vipLv: [5, 3, 0, 1, 0][index] });
});

function seek(): void {
  XianYuanCtrl.gInst().SC_31944(SC_31944.create({ formTiesList: OFFERS }));
}

/**
 * XianYuanView appears twice with the same id, once with a bond and once without.
 * XianYuanJieYuanView needs no message, since it gets its offer as opening data.
 */
export default {
  XianYuanView: { prepare: bond, id: xianYuan_Main },
  'XianYuanView.alone': { prepare: part, id: xianYuan_Main },
  XianYuanQiangView: { prepare: seek, id: xianYuan_Qiang },
  XianYuanFbView: {
    prepare: part,
    id: xianYuan_fabu,
    taps: ['XianYuanFbView.list_limit[1]', 'XianYuanFbView.list_jiezhi[0].boxBtn'],
  },
  XianYuanJieYuanView: { id: xianYuan_jieyuan, data: OFFERS[0] },
  XianYuanJieziUplevelView: { prepare: bond, id: xianYuan_yuanjieshengji },
  XianYuanAttrView: { prepare: bond, id: xianYuan_attr },
  XianYuanBaseView: { prepare: bond, id: xianYuan_baseView, seconds: 1 },
  XianYuanTaskView: {
    prepare: bond,
    id: xianYuan_Task,
    taps: ['XianYuanTaskView.btn_cj'],
    seconds: 1,
  },
  XianYuanLiZengView: { prepare: bond, id: xianYuan_lizeng },
  XianYuanXuYuanShuView: { prepare: bond, id: xianYuan_xuyuanshu },
} satisfies Samples;
