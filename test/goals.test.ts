import { buy } from '@zone/core/payments';
import { ITEM } from '@zone/goods';
import { purseOf } from '@zone/purse';
import { TestClient } from '@zone/TestClient';
import { allRows } from '@zone/tables';
import { expect, test } from 'vitest';
import { CS_31521 } from '@/activities/KaiFuQingDian/KaiFuQingDian.messages';
import { standing } from '@/arenas/TiandiBang/ladder.zone';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { DAY } from '@/core/time/duration';
import { CS_803 } from '@/draws/FuHua/FuHua.messages';
import { IncubationType } from '@/draws/FuHua/IncubationType';
import * as guild from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { climbTo } from '@/mainline/DemonTower/DemonTower.zone';
import { kindCalled } from '@/pets/YiShou/kinds';
import { STARTING_PETS } from '@/pets/YiShou/startingPets';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { CS_31931 } from '@/player/MainSkin/MainSkin.messages';
import { giveSkinsOf } from '@/player/MainSkin/MainSkin.zone';
import { SC_1320 } from '@/player/Setting/Setting.messages';
import { report } from '@/player/Task/taskBook.zone';
import { CS_1185 } from '@/shop/Shop/Shop.messages';
import { CS_451 } from '@/social/Chat/Chat.messages';
import { startRichZone } from './collection';
import { wealthOf } from './harness/wealthOf';

/** A Monday. */
const MORNING = Date.UTC(2026, 2, 2, 2);
const PRODUCT_FOR_648 = 6;
const CLOTH = 1144;
/** Looks that come by themselves for what a player has done. */
const EARNED_LOOKS = [
  1005, 1006, 1007, 1008, 1011, 2003, 2004, 2005, 2006, 2007, 2008, 4001, 4003, 5002, 5003,
];
/** Jade for totems, and a red packet. */
const ONLY_IN_SHOPS = [1164, 1165, 3_700_001];

/** Every day for a week the player does whatever is asked for. */
function workForGuild(client: TestClient): void {
  for (let day = 0; day < 7; day++) {
    for (const { type, id, cs } of allRows('zzhy_217')) {
      report(client.player, type, cs[0]);
      client.ask(guild.CS_30151, { taskId: id });
    }
    if (day < 6) client.player.zone.calendar.time += DAY;
    client.beat();
  }
}

/** What the game sets as a goal, and what a player with money can do for it. */
test.each<[goal: string, reach: (client: TestClient) => boolean]>([
  [
    'a twin of each first pet hatches, which its next star takes',
    (client) => {
      for (let times = 0; times < 50; times++)
        client.ask(CS_803, { type: IncubationType.Advanced, count: 10 });
      const pets = [...petsOf(client.player).values()];
      return STARTING_PETS.every(([beast, , star]) =>
        pets.some((pet) => pet.gid === kindCalled(beast) && pet.star === star),
      );
    },
  ],
  [
    'looks come for what they name',
    (client) => {
      const { player } = client;
      for (let times = 0; times < 5; times++) buy(player, PRODUCT_FOR_648);
      for (let line = 0; line < 100; line++) client.ask(CS_451, { type: ChatChannel.Gang, content: '在' });
      for (const { ID, jhbh } of allRows('zjpf_267')) {
        if (jhbh) giveSkinsOf(player, jhbh);
        else client.ask(CS_31931, { skinId: ID });
      }
      climbTo(player, Number.POSITIVE_INFINITY);
      Object.assign(standing(player), { score: 9999, fightTimes: 1 });
      client.beat();
      const told = JSON.stringify(client.latest(SC_1320));
      return EARNED_LOOKS.every((look) => told.includes(`"key":${look}`));
    },
  ],
  [
    'the first recharge brings its gift in the first week',
    (client) => {
      buy(client.player, PRODUCT_FOR_648);
      const before = wealthOf(client.player)[1141];
      client.ask(CS_31521, { taskId: 1104 });
      return wealthOf(client.player)[1141] !== before;
    },
  ],
  [
    "the last box of the guild's worships opens",
    (client) => {
      for (const type of [1, 2, 2, 2]) client.ask(guild.CS_30043, { type });
      const { id = 0 } = allRows('zzljjs_217').at(-1) ?? {};
      client.ask(guild.CS_30045, { id });
      return client.latest(guild.SC_30046)?.id === id;
    },
  ],
  [
    "the last tier of the guild's activity is reached in a week",
    (client) => {
      workForGuild(client);
      const { zhyz: activeRewardId = 0 } = allRows('zzhyjl_217').at(-1) ?? {};
      client.ask(guild.CS_30153, { activeRewardId });
      return client.latest(guild.SC_30154)?.activeRewardId === activeRewardId;
    },
  ],
  [
    'shops sell what comes from nowhere else',
    (client) => {
      const before = wealthOf(client.player);
      for (const { id: shopId } of allRows('fslx_214')) {
        const goods = allRows('fssp_214').filter(({ shop }) => shop === shopId);
        goods.forEach(({ id: goodId }, index) => {
          client.ask(CS_1185, { shopId, position: index + 1, goodId, count: 1 });
        });
      }
      const now = wealthOf(client.player);
      return ONLY_IN_SHOPS.every((item) => (now[item] ?? 0) > (before[item] ?? 0));
    },
  ],
])('%s', (_, reach) => {
  const client = TestClient.withRole(
    startRichZone(() => MORNING),
    '林',
  );
  const { player } = client;
  player.grant([...purseOf(player).keys()].map((currency) => [currency, 0, 1e7]));
  player.grant([[ITEM, CLOTH, 500]]);
  client.ask(guild.CS_30027, { id: 0 });
  expect(reach(client)).toBe(true);
});
