/*
 * Holds goals as pairs of a description and a function that plays towards it and tells whether it
 * was reached. The functions mix requests, as a client would send them, with direct changes in the
 * zone, such as purchases, grants and reported progress. Success is read from the player's pets,
 * from a gain in items, or from the latest message of one type. Preparations come before the claim
 * that they make possible.
 */
import { buy } from '@zone/core/payments';
import { allRows } from '@zone/tables';
import { CS_31521 } from '@/activities/KaiFuQingDian/KaiFuQingDian.messages';
import { standing } from '@/arenas/TiandiBang/ladder.zone';
import { CS_20203, CS_20207, CS_20213 } from '@/arenas/TiandiBang/TiandiBang.messages';
import { ChatChannel } from '@/core/enums/ChatChannel';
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
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_1185 } from '@/shop/Shop/Shop.messages';
import { CS_451 } from '@/social/Chat/Chat.messages';
import { fromTo } from '@/tables/fromTo';
import { ITEM } from '@/tables/GoodsList';
import { brings, type Goal, live, makeRich } from './Goal';

const PRODUCT_FOR_648 = 6;
const FOX_CARDS = 1141;
const CLOTH = 1144;
/** Looks that come by themselves for what a player has done. */
const EARNED_LOOKS = [
  ...[1002, 1003, 1004, 1005, 1006, 1007, 1008, 1011, 2003, 2004, 2005, 2006, 2007, 2008],
  ...[4001, 4003, 5002, 5003],
];
/** Jade for totems, a red packet, and what spirits are refined with. */
const ONLY_IN_SHOPS = [1164, 1165, 3_700_001, 110_913, 110_916];

/** What newcomers are shown. */
export const firstDays: readonly Goal[] = [
  [
    'a twin of each first pet, which its next star takes',
    (client) => {
      makeRich(client);
      for (const _ of fromTo(1, 50)) client.ask(CS_803, { type: IncubationType.Advanced, count: 10 });
      const pets = [...petsOf(client.player).values()];
      // Both kind and star have to fit. A pet of the right kind with another star doesn't count.
      return STARTING_PETS.every(([beast, , star]) =>
        pets.some((pet) => pet.gid === kindCalled(beast) && pet.star === star),
      );
    },
  ],
  [
    'the looks that ask for a deed',
    (client) => {
      const { player } = client;
      for (const _ of fromTo(1, 5)) buy(player, PRODUCT_FOR_648);
      client.ask(guild.CS_30027, { id: 0 });
      for (const _ of fromTo(1, 100)) client.ask(CS_451, { type: ChatChannel.Gang, content: '在' });
      player.grant([[ITEM, CLOTH, 500]]);
      // Rows with a rank get their looks straight from the zone by that rank; the others are
      // requested one by one with their own id.
      for (const { ID: skinId, jhbh: rank } of allRows('zjpf_267')) {
        if (rank) giveSkinsOf(player, rank);
        else client.ask(CS_31931, { skinId });
      }
      // Infinity sets no upper end to the climb.
      climbTo(player, Number.POSITIVE_INFINITY);
      makeRich(client);
      // A season of the arena lasts three days.
      live(client, 6, () => {
        client.ask(NProtoNum.CS_20201);
        client.ask(CS_20207, { num: 5 });
        for (const id of fromTo(1, 15)) {
          client.ask(CS_20213, { id });
          // The opponents are read anew for each request, so a list that has changed since the
          // last one does no harm. With an empty list, rid is undefined.
          client.ask(CS_20203, { rid: standing(player).offered[0]?.id });
        }
      });
      // Searching the message as text finds a look at whatever depth it stands: 1002 is looked for
      // as "key":1002.
      const told = JSON.stringify(client.latest(SC_1320));
      return EARNED_LOOKS.every((look) => told.includes(`"key":${look}`));
    },
  ],
  [
    'the gift for the first recharge among those of the first day',
    (client) => {
      const taskId = allRows('kfqd_244').find(({ rwmz }) => rwmz === '首充有礼')?.id;
      buy(client.player, PRODUCT_FOR_648);
      // The purchase stays outside brings(), so that nothing but the claim itself can account for
      // the new cards.
      return brings(client, [FOX_CARDS], () => client.ask(CS_31521, { taskId }));
    },
  ],
  [
    "the last box for a guild's worships",
    (client) => {
      client.ask(guild.CS_30027, { id: 0 });
      for (const type of [1, 2, 2, 2]) client.ask(guild.CS_30043, { type });
      // The last row stands for the last box, so the goal follows the table when boxes are added
      // at its end.
      const id = allRows('zzljjs_217').at(-1)?.id;
      client.ask(guild.CS_30045, { id });
      return client.latest(guild.SC_30046)?.id === id;
    },
  ],
  [
    "the last tier of a guild's activity",
    (client) => {
      client.ask(guild.CS_30027, { id: 0 });
      live(client, 6, () => {
        for (const { type, id: taskId, cs } of allRows('zzhy_217')) {
          // Reports the progress to the zone directly instead of playing for it. The claim for the
          // same row has to follow.
          report(client.player, type, cs[0]);
          client.ask(guild.CS_30151, { taskId });
        }
      });
      const activeRewardId = allRows('zzhyjl_217').at(-1)?.zhyz;
      client.ask(guild.CS_30153, { activeRewardId });
      return client.latest(guild.SC_30154)?.activeRewardId === activeRewardId;
    },
  ],
  [
    'what comes from nowhere but the shops',
    (client) => {
      makeRich(client);
      // The riches are granted before brings() takes its first count, so they don't pass for
      // something bought. Every listed item has to increase; one that stays the same fails the
      // goal.
      return brings(client, ONLY_IN_SHOPS, () => {
        for (const { id: goodId, shop: shopId, sort } of allRows('fssp_214'))
          client.ask(CS_1185, { shopId, position: sort + 1, goodId, count: 1 });
      });
    },
  ],
];
