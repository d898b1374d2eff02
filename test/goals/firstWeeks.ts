/*
 * Holds goals that take days or weeks, most of them played with live(), which moves the zone's
 * calendar on by a day before it repeats the day's requests. Where a goal depends on how long the
 * zone has been open, openDays is set first. Whether the end was reached is mostly seen by
 * comparing the latest answer with the last row of a table, so the order of those rows matters.
 */
import { buy } from '@zone/core/payments';
import type { TestClient } from '@zone/TestClient';
import { allRows } from '@zone/tables';
import { CS_22101, SC_22100 } from '@/activities/KaiFuQingDian/KaiFuQingDian.messages';
import { CS_31971, CS_31975, SC_31976 } from '@/draws/NiuDan/NiuDan.messages';
import { CS_10193, CS_10195 } from '@/draws/YuanShengChoujiang/YuanShengChoujiang.messages';
import { CS_30403 } from '@/mainline/DailyTrial/DailyTrial.messages';
import { SC_31842 } from '@/mainline/SiXiangTa/SiXiangTa.messages';
import { CS_359, SC_360 } from '@/player/Equip/Equip.messages';
import { areClaimed } from '@/player/Task/taskBook.zone';
import { CS_6603 } from '@/protocol/activity.messages';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_135 } from '@/protocol/role.messages';
import { SPIRIT_ACTIVITY } from '@/shop/XianDingYuanShen/spiritActivity';
import { CS_31531 } from '@/shop/XianDingYuanShen/XianDingYuanShen.messages';
import { fromTo } from '@/tables/fromTo';
import { EQUIPMENT, JADE } from '@/tables/GoodsList';
import { CS_31605, CS_31617, SC_31620 } from '@/tournaments/XianMoZhiZhan/XianMoZhiZhan.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Goal, live } from './Goal';

/**
 * Raises the level first, so that all trials are asked for at level 100, one request for each row.
 */
function clearTrials(client: TestClient): void {
  client.player.setLevel(100);
  for (const { type } of allRows('MRSLjc_111')) client.ask(CS_30403, { type });
}

/** What has an end after days or weeks of it. */
export const firstWeeks: readonly Goal[] = [
  [
    'the daily strengthening of equipment, after a month of it',
    (client) => {
      clearTrials(client);
      client.ask(NProtoNum.CS_357);
      live(client, 30, () => {
        client.takeHeard();
        client.ask(NProtoNum.CS_30411);
        // Ten tries a day make 300 within the 30 days.
        for (const _ of fromTo(1, 10)) client.ask(CS_359, { index: 0 });
      });
      // Any answer of this type will do; its content isn't looked at.
      return client.latest(SC_360) !== undefined;
    },
  ],
  [
    'the last level of the quality master',
    (client) => {
      clearTrials(client);
      // The last row names the highest level, and the pieces wanted are all those that share its
      // tz.
      const best = allRows('equip_208').filter(({ tz }) => tz === allRows('zbpztz_208').at(-1)?.id);
      // Asks for one of each piece at the same time, so a single missing piece fails the goal.
      return client.player.canPay(best.map(({ id }) => [EQUIPMENT, id, 1]));
    },
  ],
  [
    'all draws of the limited spirit',
    (client) => {
      const { player } = client;
      const tasks = allRows('xdys_248').map(({ ID }) => ID);
      // Granted once, so it has to last for all six days.
      player.grant([[JADE, 0, 10_000]]);
      live(client, 6, () => {
        for (const { id: giftId, czid: chargeId, xhcs: limit } of allRows('Y_122'))
          for (const _ of fromTo(1, limit)) {
            client.ask(CS_10195, { giftId });
            client.ask(CS_135, { chargeId });
          }
        for (const _ of fromTo(1, 40)) client.ask(CS_10193, { type: 1 });
        // Comes after the day's gifts and draws, so that they can count for the tasks. All tasks
        // are asked for again on each day, so one that is finished late is still claimed.
        for (const taskId of tasks) client.ask(CS_31531, { actId: SPIRIT_ACTIVITY, taskId });
      });
      return areClaimed(player, UIConstEnum.XianDingYuanShen, tasks);
    },
  ],
  [
    'the end of the ball machine’s progress',
    (client) => {
      const [actId, packs] = [UIConstEnum.NiuDang_Main, allRows('xynddjq_626')];
      client.player.zone.calendar.openDays = 8;
      live(client, 5, () => {
        client.ask(CS_6603, { cfgId: actId });
        for (const { sp } of packs) buy(client.player, sp);
        for (const _ of fromTo(1, 10)) {
          client.ask(CS_31971, { actId });
          client.ask(CS_31975, { actId });
        }
      });
      return client.latest(SC_31976)?.rewardProgress === allRows('xynd_626').at(-1)?.lc;
    },
  ],
  [
    'the last step of the gazers’ pass, in the shortest month',
    (client) => {
      // With 28 days, the shortest February, the three rounds a day come to 84 of each request.
      live(client, 28, () => {
        for (const _ of fromTo(1, 3)) {
          client.ask(NProtoNum.CS_31843);
          client.ask(NProtoNum.CS_31821);
        }
      });
      // Asks once more after the last day, before the latest state is read.
      client.ask(NProtoNum.CS_31841);
      return client.latest(SC_31842)?.comOrder?.freeFloor === allRows('gxzl_262').at(-1)?.gxcs;
    },
  ],
  [
    'each gift for a level',
    (client) => {
      const gifts = allRows('sjyl_241');
      client.player.setLevel(100);
      for (const { bh: level } of gifts) client.ask(CS_22101, { level });
      // Compares how many levels were claimed with how many gifts there are. Without an answer the
      // length is undefined, and the goal fails.
      return client.latest(SC_22100)?.levels.length === gifts.length;
    },
  ],
  [
    'the summit of the war between immortals and demons',
    (client) => {
      client.player.zone.calendar.openDays = 9;
      // The war begins on its second day.
      live(client, 2, () => client.ask(CS_31605, {}));
      // Others join meanwhile.
      for (const _ of fromTo(1, 40)) client.beat();
      client.ask(CS_31617, { type: 0 });
      for (const _ of fromTo(1, 20)) {
        client.ask(NProtoNum.CS_31639);
        client.ask(CS_31617, { type: 1 });
      }
      client.ask(NProtoNum.CS_31619);
      const climbers = client.latest(SC_31620)?.topTeams.flatMap(({ teamMembers }) => teamMembers);
      // Without an answer there are no climbers to search, and the fallback turns undefined into
      // the boolean that a goal has to return.
      return climbers?.some(({ baseStruct }) => baseStruct?.rid === client.player.id) ?? false;
    },
  ],
];
