/*
 * Checks that one step in each listed system raises a pet's life and the player's total strength.
 * Each case enters a fresh zone, reads the life, performs its step, then reads the life again from
 * two sources: the pet message and the units of a battle. The two must agree. The last test
 * compares the systems in the table with those that strengtheners reports for a zone, so a
 * strengthener without a case fails here.
 */
import { startRichZone } from '@test/collection';
import { strengtheners } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { TestClient } from '@zone/TestClient';
import { allRows, table } from '@zone/tables';
import { expect, test } from 'vitest';
import { CS_30503 } from '@/arenas/LingXiao/LingXiao.messages';
import { standing } from '@/arenas/TiandiBang/ladder.zone';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { CS_10309 } from '@/growth/Fabao/Fabao.messages';
import { CS_23601 } from '@/growth/LunarMasion/LunarMasion.messages';
import { CS_23901 } from '@/growth/YaoLing/YaoLing.messages';
import { CS_30123 } from '@/guild/activities/ZongZuTuTeng/ZongZuTuTeng.messages';
import { CS_30021 } from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { CS_10401 } from '@/lawforms/Faxiang/Faxiang.messages';
import { CS_23109 } from '@/minigames/ChuiDiao/ChuiDiao.messages';
import { CS_203 } from '@/player/Bag/Bag.messages';
import { CS_185 } from '@/player/JinHua/JinHua.messages';
import { CS_31931 } from '@/player/MainSkin/MainSkin.messages';
import { report } from '@/player/Task/taskBook.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_193 } from '@/protocol/role.messages';
import { tie } from '@/social/XianYuan/bonds.zone';
import { CS_31901 } from '@/spirits/ShenTong/ShenTong.messages';
import { CS_10103, CS_10107 } from '@/spirits/YuanShen/YuanShen.messages';
import { LIFE } from '@/tables/basicAttributes';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_10211 } from '../YiShouSkin/YiShouSkin.messages';
import { SC_506 } from './YiShou.messages';
import { petsOf } from './YiShou.zone';

/**
 * The guid of one owned pet, not the gid of its kind. The pet message and petsOf go by the guid,
 * while the units of a battle are found by the gid.
 */
const PET = 10_001;
const TITLE = 1114;

/**
 * Most steps need the client alone; the player is passed for those that must first change state in
 * the zone directly.
 */
type Raise = (client: TestClient, player: Player) => void;

/** One step in each system that promises life. */
const SOURCES: readonly (readonly [name: string, system: number, Raise])[] = [
  ['equipment', UIConstEnum.Equip, (client) => client.ask(NProtoNum.CS_357)],
  [
    'an artefact',
    UIConstEnum.fabao,
    (client) => {
      for (const _ of [1, 2]) client.ask(CS_10309, { weaponId: 1 });
    },
  ],
  ['a constellation', UIConstEnum.LunarMasion, (client) => client.ask(CS_23601, { id: 101 })],
  ['a demon spirit', UIConstEnum.yaoLing, (client) => client.ask(CS_23901, { id: 101 })],
  [
    'a totem',
    UIConstEnum.zongzu_tuteng,
    (client, { role }) => {
      // The recharge total and the guild come before the totem request, so both are in place when
      // that is handled.
      role.totalRecharge = 10_000;
      client.ask(CS_30021, { name: '青云门', flag: 12 });
      client.ask(CS_30123, { type: 1 });
    },
  ],
  ['a law form', UIConstEnum.faxiang, (client) => client.ask(CS_10401, { lawFormId: 1 })],
  ['an ability', UIConstEnum.shenTong, (client) => client.ask(CS_31901, { id: 1, unitId: 265_001 })],
  ['a skin of the player', UIConstEnum.main_skin, (client) => client.ask(CS_31931, { skinId: 2 })],
  ['fishes', UIConstEnum.chuidiao_zhutian, (client) => client.ask(CS_23109, { fishId: -1 })],
  [
    'a bond',
    UIConstEnum.xianYuan_Main,
    (_, player) => tie([player, 1], [player.zone.players[0] as Player, 1]),
  ],
  ['a title', UIConstEnum.SettingMain, (client) => client.ask(CS_203, { id: TITLE, num: 1 })],
  [
    'the title of a platform',
    UIConstEnum.SettingMain,
    (client, player) => {
      // Object.assign writes into the very object that standing returns, so the ladder's own
      // record changes without a fight being played. It has to happen before the request that
      // depends on it.
      Object.assign(standing(player), { fightTimes: 1, score: 9_000 });
      client.ask(CS_30503, { cfgId: 6, upStage: 1 });
    },
  ],
  [
    'a rank',
    UIConstEnum.jinhua,
    (client, player) => {
      Object.assign(player.role, { level: 60, guanqia: 4010 });
      // For each task id in jd of the first row, progress of 100 is reported under the task's type
      // before CS_185 is sent for that task. CS_183 follows only after the whole loop.
      for (const id of rowIn(table('jhrw_113'), 1).jd) {
        report(player, rowIn(table('jhrwdy_114'), id).type, 100);
        client.ask(CS_185, { taskId: id });
      }
      client.ask(NProtoNum.CS_183);
    },
  ],
  [
    'a worn spirit',
    UIConstEnum.yuanshen,
    (client) => {
      // Takes the ystb of the table's first row instead of a fixed id. Both requests must carry
      // the same osId, since the second puts on the pet what the first one asked for.
      const osId = rowIn(table('ysjcdj_110'), Object.keys(table('ysjcdj_110'))[0] as never).ystb;
      client.ask(CS_10103, { osId });
      client.ask(CS_10107, { guid: PET, osId, post: 1 });
    },
  ],
  ['the resonance', UIConstEnum.gongming, (client) => client.ask(NProtoNum.CS_527)],
  ['the hall', UIConstEnum.xianlingdian, (client) => client.ask(NProtoNum.CS_533)],
  [
    'a skin of a pet',
    UIConstEnum.yishou_skin,
    (client) => {
      // Picks the first skin with a cost that isn't empty.
      const skin = allRows('yspf_209').find(({ cost }) => cost.length);
      client.ask(CS_10211, { skinId: skin?.ID });
    },
  ],
];

/** A player who can pay for everything. */
function enter() {
  // Each call starts its own zone, so what one case raises can't leak into the next.
  const zone = startRichZone();
  const client = TestClient.withRole(zone, '梅');
  const { player } = client;
  // After two fixed grants come 200 of every row in daoju_201. Object.keys gives strings, hence
  // the Number around each id.
  player.grant([
    [4, 0, 1_000_000],
    [5, 0, 10_000_000],
    ...Object.keys(table('daoju_201')).map((id) => [1, Number(id), 200] as const),
  ]);
  return { zone, client, player };
}

/** The life of the first pet: as it is told, and as it enters a battle. */
function livesOf(client: TestClient, player: Player): [told: number, fighting: number] {
  const pet = client.latest(SC_506)?.generalAttrList.find(({ guid }) => guid === PET);
  // The request must go out before SC_690 is read; otherwise latest would give the units of an
  // earlier battle, or none.
  client.ask(CS_193, { hid: player.zone.players[0]?.id });
  const units = client.latest(SC_690)?.campData[0]?.formStrut ?? [];
  const kind = petsOf(player).get(PET)?.gid;
  // A missing pet or attribute counts as 0, as does a missing unit below. A lost message therefore
  // shows up as a failed comparison and not as an exception.
  const lifeOf = (list: typeof pet) => list?.attrList.find(({ attrKey }) => attrKey === LIFE)?.attrValue ?? 0;
  return [lifeOf(pet), units.find(({ gid }) => gid === kind)?.hpMax ?? 0];
}

test.each(SOURCES)('%s makes pets stronger, at home and in battle', (_, __, raise) => {
  const { client, player } = enter();
  // The baseline is the life in battle. Told must exceed it and fighting must equal told, so
  // together the two checks prove that both figures rose.
  const [, before] = livesOf(client, player);
  // Read before the step, because the role is updated in place and the old number would be gone
  // afterwards.
  const power = player.role.totalStrendth;
  raise(client, player);
  const [told, fighting] = livesOf(client, player);
  expect(told).toBeGreaterThan(before);
  expect(fighting).toBe(told);
  // Only pets with a formState other than 0 count towards the player's strength; the others are
  // owned but add nothing to the sum.
  const team = [...petsOf(player).values()].filter(({ formState }) => formState);
  expect(player.role.totalStrendth).toBe(team.reduce((sum, { strength }) => sum + strength, 0));
  expect(player.role.totalStrendth).toBeGreaterThan(power);
});

test('every system that makes pets stronger is among them', () => {
  // Sets, because SettingMain stands twice in SOURCES, once for each kind of title, and order
  // doesn't matter. Equality works both ways: a system too many fails as well as one too few.
  expect(new Set(SOURCES.map(([, system]) => system))).toEqual(new Set(strengtheners(startRichZone())));
});
