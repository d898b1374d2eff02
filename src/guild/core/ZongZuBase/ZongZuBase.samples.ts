/*
 * Sets up made-up guild data for showing the guild's screens without a real guild. The prepare
 * functions pass messages straight to the `SC_` methods of `ZongZuBaseCtrl`, as if they had been
 * received, and name to `OwnAnswers` the requests concerned. The table at the end ties each sample
 * to a screen, with the preparation and the taps that it needs.
 */
import { madeUpPlayer, NAMES } from '@test/madeUpPlayer';
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { HOUR } from '@/core/time/duration';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  InviteMemberStruct,
  MemberStruct,
  SC_30000,
  UnionApplyStruct,
  UnionPersonStruct,
  UnionSimpleStruct,
} from './ZongZuBase.messages';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/**
 * The order matters: a name's place gives the guild's id, its level and its leader, and the first
 * guild is the one that the player joins.
 */
const GUILDS = ['凌云剑宗', '潜龙殿', '丹凤朝阳宫主', '啸虎堂', '净莲阁', '冷月宫', '鹤鸣宗', '沧澜阁'];

/**
 * Every third player has a title, by turns 4001 and 4002: indexes 0, 3 and 6 get 4001, 4002 and
 * 4001.
 */
export const players = Array.from({ length: 16 }, (_, index) =>
  madeUpPlayer(index, {
    zoneId: 1,
    titleId: index % 3 ? 0 : 4001 + (index % 2),
  }),
);

/**
 * The flags run from 3 to 10 here; the remainder keeps them within the twelve emblems if more
 * guilds are added.
 */
const guilds = GUILDS.map((name, index) =>
  UnionSimpleStruct.create({
    id: index + 1,
    name,
    flag: ((index + 2) % 12) + 1,
    level: 18 - index,
    allExp: 36_200,
    fight: 132_000_000 / (index + 1),
    leadName: players[index]?.name,
  }),
);

/** The player leads a guild with many members. */
export function join(): void {
  const role = RoleCtrl.gInst().getRoleInfo();
  const guild = ZongZuBaseCtrl.gInst();
  const now = GlobalCtrl.gInst().serverTime;
  // Has to equal the id of the first guild, which is passed on as the player's own below.
  Object.assign(role ?? {}, { unionId: 1 });
  // The first member takes the player's own id, so that the list contains him. The first five have
  // set jobs and the rest 0; those at 4, 9 and 14 left as many hours ago, while the others are
  // present.
  const memberList = players.map((info, index) =>
    MemberStruct.create({
      info: index ? info : { ...info, rid: role?.heroId ?? 0 },
      job: [1, 2, 3, 0, 3][index] ?? 0,
      givePoint: 2_860 - index * 90,
      lastLoginOut: index % 5 === 4 ? now - index * HOUR : 0,
    }),
  );
  // Runs from the oldest entry to the newest: 90 hours ago, then 80 down to 65, then one. The last
  // parameter is a job's number as text, which the template's key converts.
  const logs = [
    { id: 3001, time: now - 90 * HOUR, params: [`${NAMES[0]}`, '凌云剑宗'] },
    ...players.map(({ name }, index) => ({ id: 3002, time: now - (80 - index) * HOUR, params: [name] })),
    { id: 3005, time: now - HOUR, params: [...NAMES.slice(0, 2), '2'] },
  ];
  const [union = null] = guilds;
  // The same job as the first member's, because the member screen reads the player's position from
  // here and not from the list.
  const personData = UnionPersonStruct.create({ job: 1, rewardLevels: [1, 2, 3] });
  guild.SC_30000(
    SC_30000.create({
      union: union && { ...union, level: 12 },
      memberList,
      applyList: players.slice(5, 9),
      personData,
      logs,
    }),
  );
  // The tabs for members and applicants send `CS_30051` and `CS_30053` as they open.
  for (const request of [NProtoNum.CS_30049, NProtoNum.CS_30051, NProtoNum.CS_30053])
    OwnAnswers.gInst().give(request);
}

/**
 * Member counts fall from 40 to 26, and the second guild counts as already applied to.
 */
function listGuilds(): void {
  const list = guilds.map((union, index) =>
    UnionApplyStruct.create({ union, num: 40 - 2 * index, apply: Number(index === 1) }),
  );
  ZongZuBaseCtrl.gInst().SC_30026({ list });
  OwnAnswers.gInst().give(NProtoNum.CS_30025);
}

/**
 * Joins first, since inviting takes a guild. Odd indexes get a time other than 0 and so count as
 * absent; the third player is already invited.
 */
function offerPlayers(): void {
  join();
  const offered = players.slice(0, 6).map((info, index) => {
    return InviteMemberStruct.create({ info, lastLoginOut: index % 2, status: Number(index === 2) });
  });
  ZongZuBaseCtrl.gInst().SC_30056({ inviteList: offered });
}

/**
 * Names with a suffix reuse a screen and reach another state of it by taps, such as a different
 * tab or the open menu.
 */
export default {
  ZongZuMain: { prepare: join, id: UIConstEnum.zongzu_main },
  ZongZuMainInfo: { prepare: join, id: UIConstEnum.zongzu_member },
  'ZongZuMainInfo.review': {
    prepare: join,
    id: UIConstEnum.zongzu_member,
    taps: ['ZongZuMainInfo.baseBg.tabList[1]'],
  },
  'ZongZuMainInfo.log': {
    prepare: join,
    id: UIConstEnum.zongzu_member,
    taps: ['ZongZuMainInfo.baseBg.tabList[2]'],
  },
  'ZongZuMainInfo.menu': {
    prepare: join,
    id: UIConstEnum.zongzu_member,
    taps: ['ChildZongZuMember.list[2]'],
    // It closes when members come and go.
    sweep: 'restless',
  },
  ZongZuJoin: { prepare: listGuilds, id: UIConstEnum.zongzu_join_list },
  ZongZuList: { prepare: listGuilds, id: UIConstEnum.zongzu_list },
  ZongZuCreate: { id: UIConstEnum.zongzu_create },
  ZongZuChangeFlag: { id: UIConstEnum.zongzu_flag, data: 1 },
  ZongZuShouYao: {
    prepare: () => ZongZuBaseCtrl.gInst().SC_30014({ invite: guilds.slice(0, 3) }),
    id: UIConstEnum.zongzu_shouyao,
  },
  ZongZuYaoQing: { prepare: offerPlayers, id: UIConstEnum.zongzu_yaoqing },
  ZongZuReward: { prepare: join, id: UIConstEnum.zongzu_level_reward },
  ZongZuChangeName: { prepare: join, id: UIConstEnum.zongzu_change_name },
} satisfies Samples;
