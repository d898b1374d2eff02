/*
 * Holds goals for which the player is first given plenty, by grants or purchases, and then spends
 * it through requests. Some count as reached when each listed item has increased, which brings()
 * measures around the spending. Others look at the latest message of one type, for which the
 * requests before it must have been sent. Daily limits are met by repeating the same requests over
 * many days.
 */
import { beginActivities } from '@zone/core/activities';
import { buy } from '@zone/core/payments';
import { allRows } from '@zone/tables';
import { CHAOS_PETS } from '@/activities/HunDunAct/chaosPets';
import { CS_23501, CS_23503 } from '@/activities/HunDunAct/HunDunAct.messages';
import { FLAME } from '@/activities/HunDunAct/items';
import { CS_771 } from '@/battle/BuZhen/BuZhen.messages';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { CS_24201, CS_24203, SC_24200 } from '@/challenges/YaoLingMiJing/YaoLingMiJing.messages';
import { CS_10355 } from '@/draws/FaBaoChouJiang/FaBaoChouJiang.messages';
import { DRAW_ITEM, OTHER_SPIRITS } from '@/draws/YuanShengChoujiang/wishedSpirits';
import { CS_10193 } from '@/draws/YuanShengChoujiang/YuanShengChoujiang.messages';
import { CS_10301, CS_10309, SC_10316 } from '@/growth/Fabao/Fabao.messages';
import { CS_213, SC_214 } from '@/player/Bag/Bag.messages';
import { CS_30801 } from '@/player/Vip/Vip.messages';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SCROLLS } from '@/spirits/ShenTong/abilities';
import { CS_31915 } from '@/spirits/ShenTong/ShenTong.messages';
import { fromTo } from '@/tables/fromTo';
import { ITEM } from '@/tables/GoodsList';
import { brings, type Goal, live, makeRich } from './Goal';

/** What pets, spirits and artefacts grow by. */
export const growth: readonly Goal[] = [
  [
    'new stars of all spirits but the best',
    (client) =>
      brings(client, OTHER_SPIRITS, () => {
        client.player.grant([[ITEM, DRAW_ITEM, 1000]]);
        for (const _ of fromTo(1, 100)) client.ask(CS_10193, { type: 2 });
      }),
  ],
  [
    'new stars of divine abilities',
    (client) =>
      brings(
        client,
        SCROLLS.map(([, item]) => item),
        () => {
          makeRich(client);
          for (const { id: giftId, czsp } of allRows('styxlb_266')) {
            // Rows with a product are paid for; those without one are claimed by request.
            if (czsp) buy(client.player, czsp);
            else client.ask(CS_31915, { giftId });
          }
        },
      ),
  ],
  [
    'the sixth place for artefacts, within ten weeks',
    (client) => {
      // Takes the first three of this pinzhi in the table's order.
      const simplest = allRows('fabao_250')
        .filter(({ pinzhi }) => pinzhi === 3)
        .slice(0, 3);
      makeRich(client);
      // The const assertion keeps each entry a tuple of three; otherwise it would widen to a plain
      // array of numbers.
      client.player.grant(simplest.map(({ item }) => [ITEM, item, 600] as const));
      live(client, 70, () => {
        // Takes every gift up to its own limit on each of the 70 days, not just once.
        for (const { id: giftId, xgcs } of allRows('fblzlb_251'))
          for (const _ of fromTo(1, xgcs)) client.ask(CS_10355, { giftId });
      });
      for (const { id: weaponId } of simplest) {
        // Each artefact gets this request once, before the thirty of the other type that build on
        // it.
        client.ask(CS_10301, { weaponId });
        for (const _ of fromTo(1, 30)) client.ask(CS_10309, { weaponId });
      }
      client.beat();
      client.ask(NProtoNum.CS_10315);
      // A missing answer gives undefined, which the comparison turns into false.
      return client.latest(SC_10316)?.fightWeapon.some(({ post }) => post === 6) === true;
    },
  ],
  [
    'the pet of whom VIP gifts bring fragments',
    (client) => {
      makeRich(client);
      // The purchases come before the gifts, since those are asked for by VIP level.
      for (const _ of fromTo(1, 20)) buy(client.player, 6);
      for (const { zzlv: vipLv } of allRows('zzvip_224')) client.ask(CS_30801, { vipLv });
      client.ask(CS_213, { id: 1002, num: 1 });
      // Any answer to the request for a single item is enough.
      return client.latest(SC_214) !== undefined;
    },
  ],
  [
    'all pets of chaos, in the days of their event',
    (client) => {
      // Has to come first, as the requests below belong to an event.
      beginActivities(client.player.zone, Infinity);
      const cores = CHAOS_PETS.map(({ core }) => core);
      return brings(client, cores, () => {
        client.player.grant([[ITEM, FLAME, 1000]]);
        for (const { ID: selectId } of allRows('hdjc_258')) {
          // Each selection is followed by its own six requests, before the next one replaces it.
          client.ask(CS_23503, { selectId });
          for (const _ of fromTo(1, 6)) client.ask(CS_23501, { type: 2 });
        }
      });
    },
  ],
  [
    'the last step of the pass of demon spirits, with a single one of them',
    (client) => {
      makeRich(client);
      const ofFire = [10_001, 10_005, 10_007, 10_011];
      // Positions count from 1 while the array counts from 0: 10_001 stands at position 1 and
      // 10_011 at position 4.
      const pointData = ofFire.map((general, place) => ({ position: place + 1, general }));
      client.ask(CS_771, { sysId: BuzhenType.yaolingMijing, teamData: [{ pointData }] });
      live(client, 28, () => {
        client.ask(CS_24201, { num: 10 });
        // Sixteen a day over 28 days make 448 requests.
        for (const _ of fromTo(1, 16)) client.ask(CS_24203, { id: 104 });
      });
      // Without an answer the progress counts as 0, so the goal fails instead of throwing.
      const { powerTokenProgress = 0 } = client.latest(SC_24200) ?? {};
      // Checks all steps, so the result doesn't depend on the order of the rows.
      return allRows('ylzl_271').every(({ gxcs }) => gxcs <= powerTokenProgress);
    },
  ],
];
